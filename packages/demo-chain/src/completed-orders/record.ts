/*
 * Builds the full record of a completed order: its current state, the other completed orders of
 * the same visit, and the data that all of them refer to. Refund, swap and survey states are
 * worked out at each call, so a record is true only for that moment.
 */
import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
  Order,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { deliveryWindowsById, serviceAreasById } from "../items/preparation.ts";
import { relatedToOrders } from "../orders/orderResponse.ts";
import { areaCategoriesById } from "../seats/areaCategories.ts";
import { orderNow, ordersOfSameVisit } from "./state.ts";

export const relatedToCompletedOrders = (
  chain: Chain,
  orders: Order[],
): CompletedOrderRelatedData => ({
  ...relatedToOrders(chain, orders),
  areaCategories: [...areaCategoriesById.values()],
  itemServiceAreas: [...serviceAreasById.values()],
  itemShowtimeDeliveryWindows: [...deliveryWindowsById.values()],
});

export const recordOf = (chain: Chain, order: Order): CompletedOrderRecord => {
  // The visit includes the order itself, which must not be listed as linked to itself.
  const others = ordersOfSameVisit(chain, order)
    .filter((entry) => entry.order.id !== order.id)
    .map((entry) => orderNow(chain, entry.order));
  return {
    order: orderNow(chain, order),
    linkedOrders: others.map((other) => ({ order: other })),
    relatedData: relatedToCompletedOrders(chain, [order, ...others]),
  };
};
