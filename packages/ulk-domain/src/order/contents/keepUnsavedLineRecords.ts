/*
 * Carries the records behind the guest's unsaved lines across a clearing of the sales data. The
 * ids come from the current selections, their entries are picked from the maps of the menu's and
 * the showtime's offers, then the callback runs and the entries are merged back under the same
 * keys. The picking has to come before the callback, which may empty those maps.
 */
import { ensureMap, getLastPayload } from "../../stores/loadable.ts";
import type { LoadableMap } from "../../stores/loadable.ts";
import { offerKey } from "../../stores/Offer.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderSelections } from "../lifecycle/currentOrder.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";
import { getItemLineModifiers } from "./orderItems.ts";

/**
 * Takes whole entries rather than payloads, so they go back as they were. Repeated ids count once,
 * and ids without an entry are dropped.
 */
const pickEntries = <Payload>(map: LoadableMap<Payload> | undefined, ids: readonly string[]) =>
  [...new Set(ids)].flatMap((id) => {
    const entry = map?.get(id);
    return entry ? [[id, entry] as const] : [];
  });

/**
 * Clears what is for sale, except the records of unsaved lines: the saved order doesn't have them yet,
 * and the cart is drawn with them while the menu is loaded again.
 */
export const keepUnsavedLineRecords = (clear: () => void) => {
  const { items = [], showtime } = getOrderSelections();
  const { itemsByOffer, itemModifierGroupsByOffer, ticketTypesByOffer } = stores.salesData.data;
  const menuKey = offerKey(getMenuPlace());
  const showtimeKey = offerKey({ showtimeId: showtime?.showtimeId });
  const itemsById = itemsByOffer.get(menuKey);

  const itemIds = items.flatMap((line) => [
    line.itemId,
    ...(line.parentSalesItemId ? [line.parentSalesItemId] : []),
    ...getItemLineModifiers(line).map(({ itemId }) => itemId),
  ]);
  // Components and modifier groups can be followed only from items that have a payload; the others
  // add no further ids.
  const records = itemIds.flatMap((id) => getLastPayload(itemsById?.get(id)) ?? []);
  const componentIds = records.flatMap(({ components }) => components ?? []);
  const groupIds = records.flatMap(({ modifierGroups }) => modifierGroups ?? []);
  const kept = {
    items: pickEntries(itemsById, [...itemIds, ...componentIds.map(({ itemId }) => itemId)]),
    groups: pickEntries(
      itemModifierGroupsByOffer.get(menuKey),
      groupIds.map(({ itemModifierGroupId }) => itemModifierGroupId),
    ),
    ticketTypes: pickEntries(
      ticketTypesByOffer.get(showtimeKey),
      (showtime?.tickets ?? []).map(({ ticketTypeId }) => ticketTypeId),
    ),
  };

  clear();
  // Read again after clearing, as the maps fetched above may have been replaced.
  const { data } = stores.salesData;
  ensureMap(data.itemsByOffer, menuKey).merge(kept.items);
  ensureMap(data.itemModifierGroupsByOffer, menuKey).merge(kept.groups);
  ensureMap(data.ticketTypesByOffer, showtimeKey).merge(kept.ticketTypes);
};
