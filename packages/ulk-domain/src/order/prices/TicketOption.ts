import type { TicketSource } from "../../sales-api/contract/orders.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";

/** A ticket that can be bought now, with what it would be paid for or reduced by. */
export type TicketOption = Pick<TicketPrice, "ticketTypeId" | "price" | "bookingFee"> &
  TicketSource;
