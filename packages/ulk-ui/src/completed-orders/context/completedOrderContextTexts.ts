/**
 * Default texts for a missing or failed order; each key begins with the message type, from which
 * the message component builds it.
 */
export const completedOrderContextTexts = {
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading your order again.",
  failedToLoadDataRetryButtonLabel: "Try again",
  orderNotFoundTitle: "Sorry, we couldn't find your order.",
  orderNotFoundMessage:
    "Your order may have expired, or the URL may be invalid. Please contact cinema support for assistance.",
};
