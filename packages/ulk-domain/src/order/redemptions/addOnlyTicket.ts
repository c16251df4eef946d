import type { TicketSource } from "../../sales-api/contract/orders.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";
import { tryAddOrderTicketForShowtime } from "../seats-and-tickets/chooseTickets.ts";

/**
 * Chooses the ticket that a voucher or card has been added for. With several prices that accept it
 * the guest chooses. Where no ticket fits any more, the voucher or card stays without one.
 */
export const addOnlyTicket = (
  showtimeId: string,
  ticketPrices: readonly TicketPrice[],
  source: TicketSource,
) => {
  const [ticketPrice, ...others] = ticketPrices;
  if (!ticketPrice || others.length > 0) return;
  const { ticketTypeId, price, bookingFee } = ticketPrice;
  tryAddOrderTicketForShowtime(showtimeId, { ticketTypeId, price, bookingFee, ...source });
};
