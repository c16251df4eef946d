/*
 * Finds the reason why an item can't be had, at a showtime or now. Its status is checked first,
 * then its selling hours, then its required modifiers, and the first obstacle is the one reported.
 * A modifier is judged by the same steps as the item itself, so the functions call each other. The
 * public result is that reason, with a flag derived from it.
 */
import { getSiteNow } from "../../browsing/siteTime.ts";
import { fail } from "../../records/fail.ts";
import {
  ItemAvailabilityStatus,
  ItemRestriction,
  ItemType,
} from "../../sales-api/contract/items.ts";
import type { Item } from "../../sales-api/contract/items.ts";
import { getOfOffer } from "../../stores/Offer.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderShowtimeRecord } from "../contents/orderRecords.ts";
import { getOrderShowtimes } from "../contents/orderShowtimes.ts";
import { getItemModifierGroup, getSalesItem } from "../contents/salesItems.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";
import { getAvailableHoursStatus } from "./availableHours.ts";
import { ItemUnavailableReason } from "./ItemUnavailableReason.ts";

/** Late shows belong to the evening before, so a showtime of today may have yesterday's date. */
const isShowtimeToday = (showtimeId: string) => {
  const showtime = getOrderShowtimeRecord(showtimeId);
  // Today is the date at the site, not on the phone. ISO dates sort as text, so "2026-07-06" <=
  // "2026-07-07" holds for a late show. If the showtime or the site's time is unknown, it doesn't
  // count as today.
  const today = showtime && getSiteNow(showtime.siteId)?.toPlainDate().toString();
  return today !== undefined && showtime !== undefined && showtime.schedule.businessDate <= today;
};

/** Items that the server doesn't list count as sold out. */
const isItemSoldOut = (itemId: string) => {
  const availability = getOfOffer(
    stores.salesData.data.itemAvailabilitiesByOffer,
    getMenuPlace(),
    itemId,
  );
  if (availability?.status === ItemAvailabilityStatus.Available) return false;
  // Any other status, or none at all, means sold out whatever the date of the order.
  if (availability?.status !== ItemAvailabilityStatus.SoldOutForCurrentBusinessDate) return true;
  // Sold out for today matters to an order without showtimes, which is for now, and to one with at
  // least one showtime of today. An order for tomorrow alone can still have the item.
  const showtimes = getOrderShowtimes();
  return showtimes.length === 0 || showtimes.some(({ showtimeId }) => isShowtimeToday(showtimeId));
};

/** Whether each required modifier group has an available modifier. */
const hasRequiredModifiers = ({ modifierGroups }: Item, showtimeId?: string) =>
  (modifierGroups ?? []).every(({ itemModifierGroupId }) => {
    // A group that can't be found isn't treated as required. A required group without modifiers
    // makes the item unavailable, since `some` is false for an empty list.
    const group = getItemModifierGroup(itemModifierGroupId);
    const isRequired = group !== undefined && group.quantityLimit.minimum > 0;
    return !isRequired || group.modifiers.some(({ itemId }) => isItemAvailable(itemId, showtimeId));
  });

const findUnavailableReason = (itemId: string, showtimeId?: string): ItemUnavailableReason => {
  const item = getSalesItem(itemId) ?? fail(`Cannot find item with ID: ${itemId}.`);
  if (isItemSoldOut(itemId)) return ItemUnavailableReason.SoldOut;

  const { availableHoursId, restrictions } = item;
  // Hours apply only if the item has both the restriction and an ID of hours. One without the
  // other leaves it unrestricted.
  const hasHours = restrictions?.includes(ItemRestriction.AvailableHours) && availableHoursId;
  const status = hasHours ? getAvailableHoursStatus(availableHoursId, showtimeId) : "NotApplicable";
  // The status of the hours uses the same values as the reasons, so it can be returned as it is.
  if (status !== ItemUnavailableReason.NotApplicable) return status;

  return item.type !== ItemType.Normal || hasRequiredModifiers(item, showtimeId)
    ? ItemUnavailableReason.NotApplicable
    : ItemUnavailableReason.UnavailableModifiers;
};

const isItemAvailable = (itemId: string, showtimeId?: string): boolean =>
  findUnavailableReason(itemId, showtimeId) === ItemUnavailableReason.NotApplicable;

const toAvailability = selector((unavailableReason: ItemUnavailableReason) => ({
  isAvailable: unavailableReason === ItemUnavailableReason.NotApplicable,
  unavailableReason,
}));

/** Whether an item is available at a showtime, or else now. */
export const getItemAvailability = (itemId: string, showtimeId?: string) =>
  toAvailability(findUnavailableReason(itemId, showtimeId));
