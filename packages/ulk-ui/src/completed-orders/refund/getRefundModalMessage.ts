/*
 * Chooses the text of the refund dialog in two steps: an order that can be refunded gets one of
 * two texts depending on its booking fee, any other a text for the reason, with a general one as
 * the last resort.
 */
import { getRefundUnavailableReason, isFullRefundAvailable } from "ulk-domain/order/completion";
import type { FullRefundUnavailableReason } from "ulk-domain/order/completion";
import type { Order } from "ulk-domain/sales-api/contract";
import type { CompletedOrderProps } from "../settings/CompletedOrder.defaults.ts";

type Texts = CompletedOrderProps["displayText"];

/**
 * Partial, because a reason may lack a text of its own; its lookup then gives undefined.
 */
const unavailableMessageKeys: Partial<Record<FullRefundUnavailableReason, keyof Texts>> = {
  NotEnabled: "refundUnavailableModalNotEnabledMessage",
  AlreadyRefunded: "refundUnavailableModalAlreadyRefundedMessage",
  UnsupportedPaymentMethod: "refundUnavailableModalUnsupportedPaymentMethodMessage",
  ItemDeliveryPreparationStarted: "refundUnavailableModalItemDeliveryPreparationStartedMessage",
  ShowtimeRefundWindowEnded: "refundUnavailableModalShowtimeRefundWindowEndedMessage",
  ActiveChildOrders: "refundUnavailableModalActiveChildOrdersMessage",
  NoRefundableOrderLines: "refundUnavailableModalNonRefundableOrderLinesMessage",
};

/** What will be refunded, or why nothing can be. */
export const getRefundModalMessage = (order: Order, texts: Texts) => {
  // A missing refundAvailability counts as a fee that isn't refunded, so the guest isn't promised
  // too much.
  if (isFullRefundAvailable(order))
    return order.refundAvailability?.isBookingFeeRefundable
      ? texts.refundAvailableModalMessage
      : texts.refundAvailableModalBookingFeeNonRefundableMessage;
  const reason = getRefundUnavailableReason(order);
  // AlreadyRefunded leads to refundUnavailableModalAlreadyRefundedMessage; no reason, or one
  // without an entry, leads to refundUnavailableModalMessage.
  return texts[(reason && unavailableMessageKeys[reason]) ?? "refundUnavailableModalMessage"];
};
