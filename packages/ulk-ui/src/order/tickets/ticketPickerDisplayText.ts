/*
 * Holds the picker's default texts, and derives from them the schema that checks an app's own
 * texts and the type that components read. A text added to the defaults therefore reaches all
 * three.
 */
import type { CheckedBy } from "ulk-domain/validation";
import { displayTextValueSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { ticketPickerTexts } from "./ticketPickerTexts.ts";

/**
 * The film messages use startDate and endDate, the names that formatFilmUnavailableMessage fills
 * in. For a single day both are the same, so that text can use endDate.
 */
export const ticketPickerDisplayText = {
  ...ticketPickerTexts,
  errorDiscountInvalidForPublicHolidayMessage: "This discount is not available on public holidays.",
  errorDiscountInvalidForFilmDistributorMessage:
    "This discount is not available for films from this distributor.",
  errorDiscountInvalidForFilmMessage: "This discount is not available for this film.",
  errorDiscountInvalidForFilmFromDateMessage:
    "This discount is not available for this film from ${startDate|d|DateShort}.",
  errorDiscountInvalidForFilmUntilDateMessage:
    "This discount is not available for this film until ${endDate|d|DateShort}.",
  errorDiscountInvalidForFilmBetweenDatesMessage:
    "This discount is not available for this film from ${startDate|d|DateShort} until ${endDate|d|DateShort}.",
  errorDiscountInvalidForFilmOnDateMessage:
    "This discount is not available for this film on ${endDate|d|DateShort}.",
};

/**
 * The two fee formats get their own schema because TicketPrice passes them to DisplayText as a
 * label, instead of formatting them as plain text.
 */
export const ticketPickerTextsSchema = textsSchema(ticketPickerDisplayText, {
  includedBookingFeeFormat: displayTextValueSchema,
  excludedBookingFeeFormat: displayTextValueSchema,
});
export type TicketPickerTexts = CheckedBy<typeof ticketPickerTextsSchema>;
