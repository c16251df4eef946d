import type { Order, OrderTicketLine, Showtime } from "ulk-domain/sales-api/contract";
import type { MemberEntry } from "../members/members.ts";

/** Who buys tickets, as far as the server knows. */
export interface Buyer {
  /** As it is before the tickets are saved. */
  order?: Order;
  member?: MemberEntry;
}

/** For rewards and member prices that the buyer can't use. */
export const invalidLoyaltyRecognition = 10001;

/** The tickets of the order's other showtimes. */
export const otherTicketsOf = ({ id }: Showtime, order?: Order): OrderTicketLine[] =>
  (order?.showtimes ?? []).flatMap(({ showtimeId, tickets }) => (showtimeId === id ? [] : tickets));
