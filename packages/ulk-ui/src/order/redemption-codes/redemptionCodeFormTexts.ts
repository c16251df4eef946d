/**
 * Holds the default messages for adding a card or voucher, and the label for vouchers.
 * Placeholders such as ${startDate|d|DateShort} stand in ordinary quotes, not in a template
 * literal, so JavaScript leaves them alone and the code that shows the text has to fill them in.
 * The message between two dates needs both startDate and endDate, the one from a date only
 * startDate.
 */
export const redemptionCodeFormTexts = {
  errorFailedToAddMessage: "Your card or voucher could not be added",
  errorFailedToLoadThirdPartyMemberSchemesMessage: "Failed to load third-party member schemes",
  errorNoValidTicketsAvailableForThirdPartyMemberCardMessage:
    "The card you entered cannot be used for this showtime",
  errorThirdPartyMemberCardDeclinedMessage: "The card you entered could not be added",
  errorThirdPartyMemberCardAlreadyAddedMessage:
    "The card you entered has already been added to your order",
  errorNoVoucherRedemptionsLeftMessage: "This voucher has no redemptions left",
  errorTicketVoucherInvalidForFilmBetweenDatesMessage:
    "This voucher is not available for this film from ${startDate|d|DateShort} until ${endDate|d|DateShort}.",
  errorTicketVoucherInvalidForFilmDistributorMessage:
    "This voucher is not available for films from this distributor.",
  errorTicketVoucherInvalidForFilmFromDateMessage:
    "This voucher is not available for this film from ${startDate|d|DateShort}.",
  errorTicketVoucherInvalidForFilmMessage: "This voucher is not available for this film.",
  errorTicketVoucherInvalidForFilmOnDateMessage:
    "This voucher is not available for this film on ${endDate|d|DateShort}.",
  errorTicketVoucherInvalidForFilmUntilDateMessage:
    "This voucher is not available for this film until ${endDate|d|DateShort}.",
  errorTicketVoucherInvalidForPublicHolidayMessage:
    "This voucher is not available on public holidays.",
  errorVoucherAlreadyAddedMessage: "The voucher you entered has already been added to your order",
  errorVoucherCredentialsInvalidMessage: "The voucher number or PIN you entered was incorrect",
  errorVoucherExpiredMessage: "This voucher has expired",
  errorVoucherInvalidatedMessage: "This voucher cannot be used",
  errorVoucherInvalidForOrderMessage: "This voucher is not valid for this order",
  voucherCodeTypeLabel: "Voucher",
};
/**
 * Derived from the object, so a key added there is part of the type at once. The values are typed
 * as string, not as the exact words, which lets other texts take their place.
 */
export type RedemptionCodeFormTexts = typeof redemptionCodeFormTexts;
