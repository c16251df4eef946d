/*
 * Stores the guest's seats or tickets for a showtime as one selection, in which the ticketing mode
 * decides whether the other half is kept or emptied.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { TicketingMode } from "../../configuration/vocabulary.ts";
import type { OrderTicketLine } from "../../sales-api/contract/orders.ts";
import type { OrderSeat } from "../../sales-api/contract/seats.ts";
import {
  getOrderShowtimeSeats,
  getOrderShowtimeTickets,
} from "../contents/orderShowtimeContents.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";

// What a guest picks first, seats or tickets, clears what they have picked second.

const areSeatsFirst = () =>
  configurationSettings.data.order.ticketingMode === TicketingMode.SeatFirst;

export const selectSeats = (showtimeId: string, seats: readonly OrderSeat[]) => {
  // With seats first, even swapping one seat empties the tickets, as they were chosen for the
  // former seats.
  const tickets = areSeatsFirst() ? [] : getOrderShowtimeTickets(showtimeId);
  updateOrderSelections({ showtime: { showtimeId, seats: [...seats], tickets: [...tickets] } });
};

/**
 * Unlike the seats, this array is passed on uncopied, so callers shouldn't change it afterwards.
 */
export const selectTickets = (showtimeId: string, tickets: OrderTicketLine[]) => {
  const seats = areSeatsFirst() ? getOrderShowtimeSeats(showtimeId) : [];
  updateOrderSelections({ showtime: { showtimeId, seats: [...seats], tickets } });
};
