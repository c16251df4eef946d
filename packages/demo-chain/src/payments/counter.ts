/*
 * Sells seats in one pass without a guest's session or a payment page. It prices the seats of a
 * showtime, creates an order, puts seats, tickets and one payment into it, and completes it. The
 * payment comes after the first save because its value is the amount outstanding once the tickets
 * are in the order.
 */
import { randomUUID } from "node:crypto";
import type { OrderSeat } from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { found } from "../chain/operations.ts";
import { outstandingAmount, saveOrder } from "../orders/orderResponse.ts";
import { createOrder } from "../orders/orders.ts";
import { replaceSeats } from "../orders/seatHolds.ts";
import { seatsForOrder } from "../orders/seats.ts";
import { ticketPricesOf } from "../tickets/prices.ts";
import { createTicketLines } from "../tickets/ticketLines.ts";
import { ticketTypesById } from "../tickets/ticketTypes.ts";
import { completeOrder } from "./completion.ts";

/** Sells these seats at the cinema's counter, where they are also paid. */
export const sellAtCounter = (chain: Chain, showtimeId: string, seatIds: string[]) => {
  const showtime = found(findShowtime(chain, showtimeId), "showtime");
  const seats = seatsForOrder(chain, showtime, seatIds, "");
  // Prices with restrictions are left out, so a counter sale doesn't depend on any condition that
  // the buyer would have to meet.
  const ordinary = ticketPricesOf(chain, showtime).filter((row) => row.restrictions.length === 0);
  const ticketFor = ({ areaCategoryId }: OrderSeat) =>
    found(
      ordinary.find((row) => {
        // The price row doesn't tell its area, so the ticket type is looked up; a seat whose area
        // has no unrestricted Normal ticket makes the whole sale fail before an order exists.
        const ticketType = ticketTypesById.get(row.ticketTypeId);
        return ticketType?.type === "Normal" && ticketType.areaCategoryId === areaCategoryId;
      }),
      "ticket for everybody",
    );
  const tickets = createTicketLines(
    chain,
    showtime,
    seats.map((seat) => ({ ticketTypeId: ticketFor(seat).ticketTypeId })),
  );
  const entry = createOrder(chain, { type: "Standard", siteId: showtime.siteId });
  replaceSeats(chain, showtime, entry.order.id, [], seats);
  saveOrder(chain, entry, { showtimes: [{ showtimeId, seats, tickets }] });
  const payment = {
    id: randomUUID(),
    type: "CinemaProcessed",
    value: outstandingAmount(entry.order),
  } as const;
  saveOrder(chain, entry, { payments: [payment] });
  // A failed completion is returned rather than thrown, so it is turned into an error here.
  const problem = completeOrder(chain, entry);
  if (problem) throw new Error(problem);
  return { orderId: entry.order.id };
};
