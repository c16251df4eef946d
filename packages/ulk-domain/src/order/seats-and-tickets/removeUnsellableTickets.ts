import { getOrderShowtimeTickets } from "../contents/orderShowtimeContents.ts";
import { ticketChoiceKey } from "../contents/orderTickets.ts";
import { getSellableTicketOptions } from "../prices/sellableTickets.ts";
import { selectTickets } from "./selectShowtime.ts";

/**
 * Takes away the tickets that this guest can't have any more, as after the end of a discount. They
 * stand on no list where the guest could do it, and every save would be refused for them.
 */
export const removeUnsellableTickets = (showtimeId: string) => {
  const options = getSellableTicketOptions(showtimeId);
  if (!options) return;
  const choices = new Set(options.map(ticketChoiceKey));
  const tickets = getOrderShowtimeTickets(showtimeId);
  const sellable = tickets.filter((line) => choices.has(ticketChoiceKey(line)));
  if (sellable.length < tickets.length) selectTickets(showtimeId, sellable);
};
