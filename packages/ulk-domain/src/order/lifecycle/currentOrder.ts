import { hasPassed } from "../../records/hasPassed.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { isStandardOrder, isSubscriptionOrder } from "./orderKinds.ts";

/** The order in progress. */
export const getOrder = () => stores.order.data.order;

export const getOrderId = () => getOrder()?.id;

export const hasOrder = () => getOrder() !== undefined;

export const getOrderType = () => getOrder()?.type;

export const getOrderSelections = () => stores.order.data.selections;

/** Whether the guest has an order in progress, or has chosen seats, tickets or food for the next one. */
export const isOrdering = () => {
  const { showtime, items, subscription } = getOrderSelections();
  const chosen = [showtime?.seats, showtime?.tickets, items];
  return hasOrder() || subscription !== undefined || chosen.some((lines) => lines?.length);
};

/** A standard order's field, or the guest's choice until it exists. Other orders have none. */
const getStandardOrderValue = <Value>(
  read: (order: Readonly<Order>) => Value | null | undefined,
  chosen: Value,
) => {
  const order = getOrder();
  if (order && !isStandardOrder(order)) return undefined;
  return (order && read(order)) ?? chosen;
};

export const getOrderBookingMode = () =>
  getStandardOrderValue((order) => order.booking?.mode, getOrderSelections().bookingMode);

export const getOrderSiteId = () =>
  getStandardOrderValue((order) => order.siteId, getOrderSelections().siteId);

export const getOrderSiteOrderLocationId = () =>
  getStandardOrderValue(
    (order) => order.siteOrderLocationId,
    getOrderSelections().siteOrderLocationId,
  );

export const getOrderExpiresAt = selector(() => {
  const order = getOrder();
  return order && new Date(order.expiresAt);
});

export const isOrderExpired = () => hasPassed(getOrder()?.expiresAt);

export const hasOrderCustomer = () => getOrder()?.hasCustomer ?? false;

/** Set on orders that add food to a completed one. */
export const getParentOrderId = () => {
  const order = getOrder();
  return isStandardOrder(order) ? (order.parentOrderId ?? undefined) : undefined;
};

/** The subscription that the order in progress buys, or the unsaved choice in its place. */
export const getOrderSubscription = () => {
  const order = getOrder();
  return (
    getOrderSelections().subscription ??
    (isSubscriptionOrder(order) ? (order.subscription ?? undefined) : undefined)
  );
};
