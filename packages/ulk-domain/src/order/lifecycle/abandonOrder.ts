import { runInAction } from "mobx";
import { logger } from "../../logger/logger.ts";
import { defaultOrderSelections } from "../../stores/OrderSelections.ts";
import { stores } from "../../stores/stores.ts";
import { cancelOrderById } from "./cancelOrderById.ts";
import { getMenuPlace } from "./menuPlace.ts";
import { isPaymentUndecided } from "./webPayments.ts";

/** Clears the order in progress and its selections, but not the completed orders. */
export const clearOrderState = () =>
  runInAction(() => {
    const { data } = stores.order;
    data.formerPlace = getMenuPlace();
    data.order = undefined;
    data.selections = defaultOrderSelections;
    data.orderVoucherRedemptionDetailsById.clear();
    data.orderTicketRedemptionCardRedemptionDetailsById.clear();
    data.webPaymentStatuses = {};
    data.refusedPromotions = undefined;
    data.reducedPaymentIds = undefined;
    data.emptyCardPaymentIds = undefined;
    stores.orderTemporary.data.customer = undefined;
  });

/** An expired order is cancelled first, and cleared later: one request is enough. */
let cancelledOrderId: string | undefined;

/**
 * Cancels the order in progress. An expired one stays readable with `clearState` false. Doesn't
 * wait for the server: during a token refresh, the request needs the token that is being refreshed.
 */
export const abandonOrder = (clearState = true) => {
  const orderId = stores.order.data.order?.id;
  const isBeingPaid = isPaymentUndecided();
  const hasEnded = stores.orderTemporary.data.end?.orderId === orderId;
  if (clearState) clearOrderState();
  stores.orderTemporary.reset();
  if (!orderId || hasEnded) return;
  if (isBeingPaid)
    logger.info("Order cancellation API call skipped because an embedded payment is in-progress.");
  else if (orderId !== cancelledOrderId) {
    cancelledOrderId = orderId;
    void cancelOrderById(orderId);
  }
};
