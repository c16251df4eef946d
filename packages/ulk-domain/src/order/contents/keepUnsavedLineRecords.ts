import { getLastPayload } from "../../stores/loadable.ts";
import type { LoadableMap } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderSelections } from "../lifecycle/currentOrder.ts";
import { getItemLineModifiers } from "./orderItems.ts";

const pickEntries = <Payload>(map: LoadableMap<Payload>, ids: readonly string[]) =>
  [...new Set(ids)].flatMap((id) => {
    const entry = map.get(id);
    return entry ? [[id, entry] as const] : [];
  });

/**
 * Clears what is for sale, except the records of unsaved lines: the saved order doesn't have them yet,
 * and the cart is drawn with them while the menu is loaded again.
 */
export const keepUnsavedLineRecords = (clear: () => void) => {
  const { items = [], showtime } = getOrderSelections();
  const { itemsById, itemModifierGroupsById, ticketTypesById } = stores.salesData.data;
  const itemIds = items.flatMap((line) => [
    line.itemId,
    ...(line.parentSalesItemId ? [line.parentSalesItemId] : []),
    ...getItemLineModifiers(line).map(({ itemId }) => itemId),
  ]);
  const records = itemIds.flatMap((id) => getLastPayload(itemsById.get(id)) ?? []);
  const componentIds = records.flatMap(({ components }) => components ?? []);
  const groupIds = records.flatMap(({ modifierGroups }) => modifierGroups ?? []);
  const kept = {
    items: pickEntries(itemsById, [...itemIds, ...componentIds.map(({ itemId }) => itemId)]),
    groups: pickEntries(
      itemModifierGroupsById,
      groupIds.map(({ itemModifierGroupId }) => itemModifierGroupId),
    ),
    ticketTypes: pickEntries(
      ticketTypesById,
      (showtime?.tickets ?? []).map(({ ticketTypeId }) => ticketTypeId),
    ),
  };

  clear();
  const { data } = stores.salesData;
  data.itemsById.merge(kept.items);
  data.itemModifierGroupsById.merge(kept.groups);
  data.ticketTypesById.merge(kept.ticketTypes);
};
