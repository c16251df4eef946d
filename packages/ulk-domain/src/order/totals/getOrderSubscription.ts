import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { isSubscriptionOrder } from "../lifecycle/orderKinds.ts";

/** The subscription that the order in progress buys, or the unsaved choice in its place. */
export const getOrderSubscription = () => {
  const order = getOrder();
  return (
    getOrderSelections().subscription ??
    (isSubscriptionOrder(order) ? (order.subscription ?? undefined) : undefined)
  );
};
