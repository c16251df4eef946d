/**
 * Holds the default English texts of the card picker. `${maskedCardNumber}` stands in ordinary
 * quotes, so it remains a literal placeholder and isn't interpolated here.
 */
export const redemptionCardPickerTexts = {
  heading: "Your cards",
  errorCardDeclinedTitle: "Card declined",
  errorCardDeclinedMessage: "Card ${maskedCardNumber} can't be used for this showtime.",
  errorCardUnavailableTitle: "Card unavailable",
  errorCardUnavailableMessage: "Card ${maskedCardNumber} can't be used for this showtime.",
  errorAddCardFailedTitle: "Failed to add card",
  errorAddCardFailedMessage:
    "Card ${maskedCardNumber} could not be added to the order. Please try again.",
};
