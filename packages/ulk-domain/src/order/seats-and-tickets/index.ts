export { isOrderSeat, isOrderWithoutShowtimes } from "./orderShowtimes.ts";
export { countOrderTickets } from "./orderTickets.ts";
