/**
 * Holds the English wording of the ticket picker: its counter and table headings, the warnings
 * about a selection that does not fit the seats, and the notices for failed loading or saving.
 * Entries ending in "Format" are patterns whose ${...} parts are filled in later by name. They
 * stand in ordinary quotes, so the placeholders stay literal text here; in backticks JavaScript
 * would evaluate them while the module loads and fail on the unknown names. With 2 of 5
 * redemptions left, "${remainingRedemptions}/${maximumRedemptions} available" is meant to read
 * "2/5 available". Renaming a placeholder also requires renaming the value given to it.
 */
export const ticketPickerTexts = {
  counterLabel: "Number of tickets selected:",
  tableColumnItemHeaderLabel: "Item",
  tableColumnPriceHeaderLabel: "Price",
  tableColumnQuantityHeaderLabel: "Quantity",
  tableColumnSubtotalHeaderLabel: "Subtotal",
  errorTooManyTicketsSelectedMessage:
    "You have too many tickets. Remove tickets or add more seats to your order.",
  errorTooFewTicketsSelectedMessage: "Your selected tickets count is less than the seats count.",
  errorTicketsDoNotMatchAreaCategoriesMessage:
    "Your selected tickets do not match your selected seats.",
  errorNoTicketsSelectedMessage: "You must select at least one ticket.",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading ticket options again.",
  errorNoStandardTicketsAvailableTitle: "No standard tickets are available for current showtime",
  errorNoStandardTicketsAvailableMessage: "Try signing in or entering a voucher/code.",
  includedBookingFeeFormat: "includes booking fee of ${bookingFee}",
  excludedBookingFeeFormat: "plus booking fee of ${bookingFee}",
  errorFailedToSaveTitle: "Failed to save ticket selection!",
  errorFailedToSaveMessage: "Refresh your browser to try saving again.",
  errorInsufficientSeatsAvailableTitle: "Not enough seats left!",
  errorInsufficientSeatsAvailableMessage:
    "Sorry, it looks like we don't have enough seats left in this showtime. Please adjust your order or try another showtime.",
  ticketSingleUseRedemptionDetailsFormat: "${formattedCodeDetails}",
  ticketMultiUseRedemptionDetailsFormat:
    "${formattedCodeDetails} (${remainingRedemptions}/${maximumRedemptions} remaining)",
  ticketUnlimitedUseRedemptionDetailsFormat: "${formattedCodeDetails}",
  ticketRedemptionCodeDetailsFormat: "${maskedCode}",
  ticketRedemptionCodeDetailsNamedFormat: "${formattedMemberName}",
  discountedTicketWithLimitedRedemptionsDetailsFormat:
    "${remainingRedemptions}/${maximumRedemptions} available",
  discountedTicketExpiringSoonDetailsFormat: "Expires ${expiresAt|d|DateLong}",
  discountedTicketDetailsFormat:
    "${remainingRedemptions}/${maximumRedemptions} available. Expires ${expiresAt|d|DateLong}.",
  errorFailedToLoadRewardAvailabilitiesTitle: "Failed to load reward tickets",
  errorFailedToLoadRewardAvailabilitiesMessage:
    "Refresh your browser to try loading your reward ticket options again.",
  errorTicketUnavailableForTicketRedemptionCardMessage:
    "This ticket is not available for the applied card.",
};
