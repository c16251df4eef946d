import type { Showtime } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { bookingModeTexts } from "./bookingModeTexts.ts";

export const orderBookingModePickerDefaults = {
  config: { showOrderAlreadyExistsActionButton: true },
  displayText: bookingModeTexts,
  assets: { orderAlreadyExistsIconName: "ticket-error-message" },
  events: {},
};

const { boolean, fn, nonEmptyString, object, optional } = validators;

export const orderBookingModePickerSchema = object({
  config: object({
    /** Further restricts for which showtimes seats can be reserved. */
    unpaidBookingModeAvailabilityPredicate: optional(fn<(showtime: Showtime) => boolean>()),
    /** Lets the guest discard an order in progress. */
    showOrderAlreadyExistsActionButton: boolean(),
  }),
  displayText: textsSchema(bookingModeTexts),
  assets: object({ orderAlreadyExistsIconName: nonEmptyString }),
  events: object({
    /** Called after the order in progress was discarded. */
    onOrderAlreadyExistsActionButtonClicked: optional(fn<() => void>()),
  }),
});

export type OrderBookingModePickerProps = CheckedBy<typeof orderBookingModePickerSchema>;
