/*
 * Brings together the texts for redeeming a code: messages for the form as a whole, and the label,
 * placeholder and validation messages of its fields. The form's messages are exported as an
 * object, while the field texts stay private and are reached by field name through a lookup. A
 * caller of that lookup gets either the entry or an exception.
 */
import type { CheckedBy } from "ulk-domain/validation";
import type { textFieldDisplayTextSchema } from "../../forms/field/fieldTexts.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";

/**
 * The ${...} parts are unfilled when a caller reads them. The message for a single day uses
 * endDate, not startDate, so the day has to be supplied under that name.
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
export type RedemptionCodeFormTexts = typeof redemptionCodeFormTexts;

/**
 * Each value equals its key, so the union of keys below also describes the values.
 */
export const TicketRedemptionCodeFormFieldName = {
  Code: "Code",
  Type: "Type",
  VoucherPin: "VoucherPin",
} as const;
export type TicketRedemptionCodeFormFieldName = keyof typeof TicketRedemptionCodeFormFieldName;

type FieldTexts = CheckedBy<typeof textFieldDisplayTextSchema>;

/**
 * An entry may replace the placeholder, as its texts are spread last, but not the label, which the
 * parameter type leaves out.
 */
const textsOf = (label: string, texts: Omit<FieldTexts, "label">) => ({
  label,
  placeholder: label,
  ...texts,
});

/**
 * The Record type makes the compiler ask for an entry per field name. Type has only a
 * requiredMessage, so readers of the other messages must cope with undefined.
 */
const fieldTexts: Record<TicketRedemptionCodeFormFieldName, FieldTexts> = {
  Code: textsOf("Enter a voucher or card number", {
    requiredMessage: "You must enter a voucher or card number.",
    lengthMessage: "Your voucher or card number must be at least ${minLength} characters long.",
    formatMessage: "Your barcode contains invalid characters.",
  }),
  Type: textsOf("Select voucher/card", {
    requiredMessage: "You must select a voucher or card type.",
  }),
  VoucherPin: textsOf("PIN", {
    requiredMessage: "You must enter a PIN.",
    lengthMessage: "A valid PIN must be between ${minLength} and ${maxLength} characters.",
    formatMessage: "A voucher PIN only contains numbers.",
  }),
};

/** The default texts of the field with the given name. */
export const getRedemptionCodeFieldDefaults = (given: object) => {
  // The cast proves nothing at runtime; the check that follows does.
  const name = String((given as { name?: unknown }).name) as TicketRedemptionCodeFormFieldName;
  if (!Object.hasOwn(fieldTexts, name))
    throw new UnsupportedFieldNameError("TicketRedemptionCodeFormFieldProps", name);
  // Hands out the shared entry itself, so a caller that changed it would change the defaults for
  // later calls.
  return { displayText: fieldTexts[name] };
};
