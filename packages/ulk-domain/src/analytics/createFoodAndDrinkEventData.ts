/*
 * Turns item lines into the event that clients get when food is added or removed. Only the items
 * come from the lines; site and showtime are read from the order in progress, so that has to be in
 * the store still. A record that it can't do without makes it fail, which notifyClients catches
 * and logs.
 */
import { getShowtime } from "../browsing/showtimes.ts";
import { getSite } from "../browsing/sites.ts";
import { getCompletedOrder } from "../order/contents/completedOrders.ts";
import { getCompletedOrderShowtimes, getOrderShowtimes } from "../order/contents/orderShowtimes.ts";
import { getSalesItem } from "../order/contents/salesItems.ts";
import { getOrderSiteId, getParentOrderId } from "../order/lifecycle/currentOrder.ts";
import { fail } from "../records/fail.ts";
import { groupBy } from "../records/lists.ts";
import type { OrderItemLine } from "../sales-api/contract/orders.ts";
import type { FoodAndDrinkEventData } from "./AnalyticsClient.ts";
import { getShowtimeDateHour } from "./getShowtimeDateHour.ts";

/** The showtime that the food is for: of this order, or of the completed one it is added to. */
const findShowtime = () => {
  const [first] = getOrderShowtimes();
  if (first)
    return (
      getShowtime(first.showtimeId) ?? fail(`Could not find showtime with ID ${first.showtimeId}`)
    );
  // Food ordered without tickets may belong to an earlier visit. With no parent order either, the
  // event has no showtime.
  const parentOrderId = getParentOrderId();
  if (!parentOrderId) return undefined;
  const parentOrder =
    getCompletedOrder(parentOrderId) ??
    fail(`Could not find parent order with ID ${parentOrderId}`);
  // Unlike the order's own showtime, one of the parent order that can't be found is left
  // undefined.
  const [parentShowtime] = getCompletedOrderShowtimes(parentOrder);
  return parentShowtime && getShowtime(parentShowtime.showtimeId);
};

/** Describes item lines of the order in progress. Items that are no longer known are left out. */
export const createFoodAndDrinkEventData = (
  lines: readonly OrderItemLine[],
): FoodAndDrinkEventData => {
  const siteId = getOrderSiteId() ?? fail("No site ID found. Aborting event tracking.");
  const showtime = findShowtime();
  // Popcorn lines at 4.5 and 2.25 become one entry with quantity 2 and price 4.5, that of the
  // first line.
  const items = [...groupBy(lines, ({ itemId }) => itemId)].flatMap(([id, group]) => {
    const item = getSalesItem(id);
    if (!item) return [];
    const { name, itemClassId } = item;
    const price = group[0].price.valueIncludingTax;
    return { id, name: name.text, quantity: group.length, price, itemClassId };
  });
  const site = getSite(siteId) ?? fail(`No site found for site id ${siteId}`);
  return {
    items,
    showtime,
    siteId,
    siteName: site.name.text,
    showtimeDateHour: showtime && getShowtimeDateHour(showtime),
  };
};
