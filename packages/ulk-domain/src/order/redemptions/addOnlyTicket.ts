import type { TicketSource } from "../../sales-api/contract/orders.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";
import { tryAddOrderTicketForShowtime } from "../seats-and-tickets/chooseTickets.ts";

/**
 * Selects the ticket that a voucher or card was added for, unless several prices accept it. If the
 * order has reached its limit, the voucher or card stays without a ticket.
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
