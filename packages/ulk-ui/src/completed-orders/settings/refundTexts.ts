/**
 * Holds the English wording for refunds, in three groups: the outcome of an attempt, the summary
 * to confirm before one, and the reasons why none is possible. Each reason has its own message,
 * next to a general one that names no cause. The summary has two wordings, of which one adds that
 * booking fees are kept, so a change to their shared first sentence belongs in both. The message
 * for an order already refunded contains a line break (\n), which shows as a new line only where
 * the page preserves white space.
 */
export const refundTexts = {
  createRefundErrorFailedMessage:
    "Sorry, your refund could not be processed at this time. Please contact cinema support for assistance or try again later.",
  createRefundErrorFailedPaymentDeclinedMessage:
    "Sorry, your refund was declined. Please contact your payment provider.",
  createRefundErrorFailedPaymentUnsettledMessage:
    "Sorry, your refund could not be processed because your payment is still being processed. Please contact cinema support for assistance or try again later.",
  createRefundErrorFailedTitle: "Refund failed",
  createRefundErrorFailedTooSoonAfterEmailConfirmationMessage:
    "It is too soon to refund your order. Please try again in a few minutes.",
  createRefundSuccessMessage:
    "Your order has been refunded. Please note it can take a few days for the refund to appear in your account.",
  createRefundSuccessTitle: "Refund successful",
  refundAvailableButtonLabel: "Refund order",
  refundAvailableModalBookingFeeNonRefundableMessage:
    "The following items will be refunded to the payment method used. Please note, booking fees cannot be refunded.",
  refundAvailableModalCloseButtonLabel: "Cancel",
  refundAvailableModalConfirmButtonLabel: "Refund order",
  refundAvailableModalHeading: "Refund summary",
  refundAvailableModalMessage:
    "The following items will be refunded to the payment method used to pay for your order.",
  refundUnavailableButtonLabel: "Refund unavailable",
  refundUnavailableModalActiveChildOrdersMessage:
    "Food was added to this order later. Refund the food first, then you can refund this order too.",
  refundUnavailableModalAlreadyRefundedMessage:
    "Your order has already been refunded to the payment method used. It can take a few days for the refund to appear in your account.\nPlease contact cinema support if you require assistance.",
  refundUnavailableModalChildOrderButtonLabel: "Show the food",
  refundUnavailableModalCloseButtonLabel: "OK",
  refundUnavailableModalHeading: "Refund unavailable",
  refundUnavailableModalItemDeliveryPreparationStartedMessage:
    "Sorry, this order cannot be refunded because it has already been collected or prepared. Please contact cinema support for assistance.",
  refundUnavailableModalMessage:
    "Sorry, this order cannot be automatically refunded. Please contact cinema support for assistance.",
  refundUnavailableModalNonRefundableOrderLinesMessage:
    "Sorry, this order cannot be refunded because some item(s) are non-refundable. Please contact cinema support for assistance.",
  refundUnavailableModalNotEnabledMessage:
    "Sorry, this order cannot be automatically refunded because refunds are not enabled. Please contact cinema support for assistance.",
  refundUnavailableModalShowtimeRefundWindowEndedMessage:
    "Sorry, this order cannot be automatically refunded because it is too close to the showtime start time. Please contact cinema support for assistance.",
  refundUnavailableModalUnsupportedPaymentMethodMessage:
    "Sorry, this order cannot be automatically refunded because of the payment method used. Please contact cinema support for assistance.",
};
