import type { Order, OrderShowtime } from "../../sales-api/contract/orders.ts";
import { getOrderShowtimeRecord, findOrderTicketType } from "../contents/orderRecords.ts";
import { countAdmissions } from "../contents/orderTickets.ts";

/** Whether each seat has its ticket, and the other way round. */
export const isShowtimeComplete = ({ showtimeId, ...contents }: OrderShowtime) => {
  // Without seats to choose, the tickets are enough.
  if (!getOrderShowtimeRecord(showtimeId)?.isAllocatedSeating) return true;
  const seats = contents.seats ?? [];
  const tickets = (contents.tickets ?? []).map((line) => ({
    line,
    ticketType: findOrderTicketType(line.ticketTypeId),
  }));
  const admissions = countAdmissions(tickets.map(({ line }) => line));
  if (seats.length !== admissions) return false;
  return (
    // What isn't known here, the server decides.
    tickets.some(({ ticketType }) => !ticketType) ||
    seats.every(({ areaCategoryId: area }) => {
      const ofArea = tickets.filter(({ ticketType }) => ticketType?.areaCategoryId === area);
      return (
        seats.filter((seat) => seat.areaCategoryId === area).length ===
        countAdmissions(ofArea.map(({ line }) => line))
      );
    })
  );
};

/**
 * The first showtime of a saved order that has another number of seats than of tickets in some area.
 * The server takes money for such an order, but can't complete it.
 */
export const findIncompleteShowtime = ({ showtimes }: Order) =>
  (showtimes ?? []).find((showtime) => !isShowtimeComplete(showtime));
