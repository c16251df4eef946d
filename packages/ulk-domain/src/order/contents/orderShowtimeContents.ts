import type { OrderTicketLine } from "../../sales-api/contract/orders.ts";
import type { OrderSeat } from "../../sales-api/contract/seats.ts";
import { selector } from "../../stores/selector.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";
import { getOrderItems } from "./orderItems.ts";
import {
  getOrderShowtime,
  getOrderShowtimes,
  getOrderTicketLines,
  getShowtimeSeatsOfOrder,
} from "./orderShowtimes.ts";
import type { TicketOption } from "./orderTickets.ts";
import { countAdmissions, ticketChoiceKey } from "./orderTickets.ts";

const noSeats: readonly OrderSeat[] = [];
const noTickets: readonly OrderTicketLine[] = [];

/** The seats of a showtime in the order in progress. */
export const getOrderShowtimeSeats = (showtimeId: string) =>
  getOrderShowtime(showtimeId)?.seats ?? noSeats;

export const getOrderShowtimeSeatCount = (showtimeId: string) =>
  getOrderShowtimeSeats(showtimeId).length;

/** Cached, as every option reads its lines at every tap. */
const getTicketsByChoice = selector((showtimeId: string) => {
  const linesByChoice = new Map<string, OrderTicketLine[]>();
  for (const line of getOrderShowtime(showtimeId)?.tickets ?? []) {
    const key = ticketChoiceKey(line);
    linesByChoice.set(key, [...(linesByChoice.get(key) ?? []), line]);
  }
  return linesByChoice;
});

/** The ticket lines of a showtime in the order in progress: all, or those of one option. */
export const getOrderShowtimeTickets = (showtimeId: string, option?: TicketOption) =>
  (option
    ? getTicketsByChoice(showtimeId).get(ticketChoiceKey(option))
    : getOrderShowtime(showtimeId)?.tickets) ?? noTickets;

/** How many people the tickets of a showtime admit. */
export const getOrderShowtimeTicketCount = (showtimeId: string) =>
  countAdmissions(getOrderShowtimeTickets(showtimeId));

/** How many tickets of an option are chosen, a package counting as one. */
export const getMatchingTicketCount = (showtimeId: string, option: TicketOption) =>
  getOrderShowtimeTickets(showtimeId, option).length;

export const getOrderTicketsByShowtime = selector(
  () => new Map(getOrderShowtimes().map(({ showtimeId, tickets }) => [showtimeId, tickets ?? []])),
);

/** How many people the order in progress admits. */
export const getOrderAdmissionCount = () => countAdmissions(getOrderTicketLines());

/** The number on the cart's badge. */
export const getOrderCartCount = () => getOrderItems().length + getOrderAdmissionCount();

/** The seats that the server holds for the order, whatever the guest has chosen since. */
export const getSavedOrderSeatIds = selector((showtimeId: string) => {
  const order = getOrder();
  const seats = isStandardOrder(order) ? getShowtimeSeatsOfOrder(order, showtimeId) : [];
  return seats.map(({ seatId }) => seatId);
});
