import type { Showtime } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

export const orderBookingModePickerDefaults = {
  config: { showOrderAlreadyExistsActionButton: true },
  displayText: {
    optionPaidModeHeading: "Buy tickets",
    optionPaidModeDescription: "Buy your tickets now and skip the queue at the cinema.",
    optionPaidModeAdvanceBookingPeriodNotificationFormat:
      "Bookings available from ${startsAt|d|Do of MMMM, h:mm A}.",
    optionPaidModeAdvanceBookingPeriodTodayNotificationFormat:
      "Tickets available today from ${startsAt|d|h:mm A}.",
    optionUnpaidModeHeading: "Make a reservation",
    optionUnpaidModeDescription:
      "Pick and reserve your seats now, then pay for tickets when you arrive at the cinema. You can make reservations up to ${unpaidBookingCutoffTime} minutes before the movie starts.",
    optionUnpaidModeAdvanceBookingPeriodNotificationFormat:
      "Reservations available from ${startsAt|d|Do of MMMM, h:mm A}.",
    optionUnpaidModeAdvanceBookingPeriodTodayNotificationFormat:
      "Reservations available today from ${startsAt|d|h:mm A}.",
    orderAlreadyExistsTitle: "Order already in progress",
    orderAlreadyExistsMessage:
      "You already have an order in progress. Please return to your order or start a new one.",
    orderAlreadyExistsActionButtonLabel: "Start new order",
  },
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
  displayText: textsSchema(orderBookingModePickerDefaults.displayText),
  assets: object({ orderAlreadyExistsIconName: nonEmptyString }),
  events: object({
    /** Called after the order in progress was discarded. */
    onOrderAlreadyExistsActionButtonClicked: optional(fn<() => void>()),
  }),
});

export type OrderBookingModePickerProps = CheckedBy<typeof orderBookingModePickerSchema>;
