/**
 * Holds the default texts of the picker, its options and the message about an order in progress.
 * The option keys contain the mode, "Paid" or "Unpaid", because the option component builds them
 * from it. The placeholders stand in plain quotes, so they stay in the text until it is drawn.
 * Keep the cutoff time in a sentence of its own, as that whole sentence is removed when the cutoff
 * is 0.
 */
export const bookingModeTexts = {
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
};
