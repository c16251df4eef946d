/** Why a guest can't go on with a showtime. */
export const orderContextTexts = {
  futureAdvanceBookingPeriodTitle: "Showtime not yet available",
  futureAdvanceBookingPeriodMessage:
    "This is an advance booking showtime. Tickets on sale from ${bookingPeriodStartsAt|d|Do of MMMM, h:mm A}.",
  futureAdvanceBookingPeriodTodayMessage:
    "This is an advance booking showtime. Tickets on sale today from ${bookingPeriodStartsAt|d|h:mm A}.",
  noShowtimeForScreenTitle: "Showtime unavailable",
  noShowtimeForScreenMessage: "We can't access this showtime at the moment. Please try again soon.",
  messageActionButtonLabel: "Return to home",
};
