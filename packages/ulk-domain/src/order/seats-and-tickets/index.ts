export { setOrderTicketQuantityForShowtime } from "./chooseTickets.ts";
export { createTicketLine } from "./createTicketLine.ts";
export { findTicketPriceForTicket } from "./findTicketPriceForTicket.ts";
export { getOrderShowtime, getOrderShowtimes } from "./getOrderShowtimes.ts";
export { getSeatSelectionLimits } from "./getSeatSelectionLimits.ts";
export { getTicketLimits, TicketLimitStatus } from "./getTicketLimits.ts";
export {
  getMatchingTicketCount,
  getOrderCartCount,
  getOrderShowtimeSeatCount,
  getOrderShowtimeSeats,
  getOrderShowtimeTicketCount,
  getSavedOrderSeatIds,
} from "./orderShowtimeContents.ts";
export { getFirstOrderShowtime, getOrderShowtimeFilm } from "./orderShowtimeRecords.ts";
export { isOrderSeat, isOrderWithoutShowtimes } from "./orderShowtimes.ts";
export { countOrderTickets } from "./orderTickets.ts";
export { saveOrderSeats, saveOrderTickets } from "./saveOrderShowtime.ts";
export { setOrderSeats } from "./setOrderSeats.ts";
export { getRemainingTicketCount, getRemainingTicketQuantity } from "./ticketRoom.ts";
export { toOrderSeat } from "./toOrderSeat.ts";
export { hasUnsavedSeatChanges, hasUnsavedTicketChanges } from "./unsavedShowtimeChanges.ts";
export { TicketValidationError, validateTicketSelections } from "./validateTicketSelections.ts";
