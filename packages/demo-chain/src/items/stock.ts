/*
 * Tells which items a cinema can still sell, and sets aside those of limited stock for an order.
 * What is left is the fixed count of the house minus the reservations of other orders, so selling
 * never changes the count itself. The general status knows no order, while the errors depend on
 * when an order's items are wanted and how many. Checking reserves nothing: takeFromStock does
 * that separately.
 */
import type {
  ItemAvailabilityError,
  ItemAvailabilityStatus,
  Order,
  Site,
} from "ulk-domain/sales-api/contract";
import { currentDay, dateOf } from "../browsing/days.ts";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { extrasSoldOut } from "./extras.ts";
import { houseAt } from "./houses.ts";
import { isWithinHours } from "./siteHours.ts";
import { reservedByOthers, reserve } from "./reservations.ts";

/**
 * The site is part of the key, so each cinema has its own stock of the same item.
 */
const stockOf = (siteId: string, itemId: string) => `item ${siteId} ${itemId}`;

const goodAt = (siteId: string, itemId: string) => houseAt(siteId).goods.get(itemId);

/**
 * The cinema's own mark comes first, and the extras' mark counts only where there is none.
 */
const soldOutOf = (siteId: string, itemId: string) =>
  goodAt(siteId, itemId)?.soldOut ?? extrasSoldOut.get(itemId);

/** How many are left for an order, without those that other orders have reserved. */
const leftFor = (chain: Chain, siteId: string, itemId: string, orderId?: string) => {
  // Goods without a count are unlimited, whereas 0 is a real count and means that none are left.
  const left = goodAt(siteId, itemId)?.left;
  return left === undefined
    ? Infinity
    : left - reservedByOthers(chain, stockOf(siteId, itemId), orderId);
};

export const availabilityOf = (
  chain: Chain,
  siteId: string,
  itemId: string,
): ItemAvailabilityStatus => {
  // Without an order's id, the reservations of every current order are subtracted. Hours play no
  // part in this status.
  const soldOut = soldOutOf(siteId, itemId);
  if (soldOut === "today") return "SoldOutForCurrentBusinessDate";
  return soldOut || leftFor(chain, siteId, itemId) <= 0 ? "SoldOutIndefinitely" : "Available";
};

/** When the items of an order are wanted: for its first showtime, or at once. */
const occasionOf = (chain: Chain, site: Site, { showtimes }: Order) => {
  const today = dateOf(chain, currentDay(chain, site.ianaTimeZoneName));
  // A showtime that isn't found is skipped; if none remain, the order counts as wanted now and
  // today.
  const schedules = showtimes.flatMap(
    ({ showtimeId }) => findShowtime(chain, showtimeId)?.schedule ?? [],
  );
  const starts = schedules.map(({ startsAt }) => Date.parse(startsAt));
  // With one showtime today and one tomorrow, the start is today's, and one showtime today is
  // enough for isToday.
  return {
    start: starts.length > 0 ? Math.min(...starts) : chain.now(),
    isToday: schedules.length === 0 || schedules.some((one) => one.businessDate === today),
  };
};

/** The requested items that are unavailable, and why. */
export const availabilityErrors = (
  chain: Chain,
  site: Site,
  order: Order,
  quantities: Map<string, number>,
): ItemAvailabilityError[] => {
  const { start, isToday } = occasionOf(chain, site, order);
  return [...quantities].flatMap(([itemId, quantity]): ItemAvailabilityError[] => {
    const soldOut = soldOutOf(site.id, itemId);
    const hours = goodAt(site.id, itemId)?.hours;
    // An item that is sold out just for today can still be ordered for showtimes on later days.
    if (soldOut === "today" && isToday)
      return [{ itemId, status: "SoldOutForCurrentBusinessDate" }];
    if (hours && !isWithinHours(hours, start, site))
      return [{ itemId, status: "OutsideAvailableHours" }];
    // The order's own reservation isn't subtracted, so it can be changed. With 5 in stock and 2
    // reserved by others, a request for 4 gets InvalidQuantity with 3 available.
    const left = soldOut === "for good" ? 0 : leftFor(chain, site.id, itemId, order.id);
    if (left >= quantity) return [];
    return left > 0
      ? [{ itemId, status: "InvalidQuantity", availableQuantity: left }]
      : [{ itemId, status: "SoldOutIndefinitely" }];
  });
};

/** Reserves the items of limited stock for an order, in place of those it had. */
export const takeFromStock = (
  chain: Chain,
  { id, siteId }: Order,
  quantities: Map<string, number>,
) => {
  // Quantities have to cover the whole order: limited goods that are missing from them are set to
  // 0, which gives back what the order had reserved.
  for (const [itemId, { left }] of houseAt(siteId).goods)
    if (left !== undefined)
      reserve(chain, stockOf(siteId, itemId), id, quantities.get(itemId) ?? 0);
};
