export { setOrderTicketQuantityForShowtime } from "./chooseTickets.ts";
export { createTicketLine } from "./createTicketLine.ts";
export { findIncompleteShowtime } from "./findIncompleteShowtime.ts";
export { findTicketPriceForTicket } from "./findTicketPriceForTicket.ts";
export { getOrderSeatMapData } from "./getOrderSeatMapData.ts";
export {
  getRemainingRedemptions,
  getTicketLimits,
  getTicketLimitStatus,
  TicketLimitStatus,
} from "./getTicketLimits.ts";
export { saveOrderSeats, saveOrderTickets } from "./saveOrderShowtime.ts";
export { setOrderSeats, toOrderSeat } from "./setOrderSeats.ts";
export {
  getTicketDescription,
  getTicketPickerOptions,
  removeDearerTicketOptions,
  sortTicketOptions,
} from "./ticketPickerOptions.ts";
export { getRemainingTicketCount } from "./ticketRoom.ts";
export { hasUnsavedSeatChanges, hasUnsavedTicketChanges } from "./unsavedShowtimeChanges.ts";
export { TicketValidationError, validateTicketSelections } from "./validateTicketSelections.ts";
