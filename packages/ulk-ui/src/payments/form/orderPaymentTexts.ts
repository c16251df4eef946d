/**
 * Holds the English texts of the payment form, with a title and a message for each kind of
 * failure. Placeholders such as ${maskedCardNumber} stand in ordinary quotes, so JavaScript leaves
 * them as they are until the text is filled in; backticks would evaluate them on loading and fail.
 * A card ending in 0010 thus appears as "Gift card: ...0010". Browser tests look for some of these
 * texts word for word, among them "Remaining" and "Complete order".
 */
export const orderPaymentTexts = {
  completeOrderButtonLabel: "Complete order",
  maskedGiftCardNumberFormat: "Gift card: ${maskedCardNumber}",
  giftCardToEnterAgainFormat: "Please enter gift card ${maskedCardNumber} again",
  memberBalancePaymentFormat: "${balanceTypeName}: ${units}",
  failedToRemoveGiftCardErrorMessage:
    "Failed to remove gift card: ${maskedCardNumber}. Please try again.",
  failedToRemoveMemberBalancePaymentErrorMessage:
    "Failed to remove payment of ${units}. Please try again.",
  costRemainingLabel: "Remaining",
  overpaidLabel: "Paid too much",
  overpaidMessage: "Your order costs less than you have paid. Remove a payment to continue.",
  paymentButtonLabel: "Pay now",
  paymentMethodsHeading: "Your payment options",
  paymentFailedTitle: "Sorry, something went wrong.",
  paymentFailedMessage: "Refresh your browser to try loading this payment method again.",
  orderCompletionFailedTitle: "Sorry, something went wrong.",
  orderCompletionFailedMessage: "Please contact cinema support for assistance.",
  failedToInitialiseConnectorTitle: "Sorry, something went wrong.",
  failedToInitialiseConnectorMessage:
    "Refresh your browser to try loading this payment method again.",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading the payment form again.",
  paymentDeclinedTitle: "Sorry, your payment was declined.",
  paymentDeclinedMessage:
    "Please check if you have sufficient funds to complete the payment or try a different payment method.",
  processingPaymentMessage: "Processing payment",
  paymentDeclinedTryAgainButtonLabel: "Try again",
};
