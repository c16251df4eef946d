import { randomUUID } from "node:crypto";
import type { OrderSeat } from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { found, listIn, operations } from "../chain/operations.ts";
import { check, oneOf, optional, record, text } from "../chain/shapes.ts";
import { switchesOf } from "../chain/switches.ts";
import { outstandingAmount, saveOrder } from "../orders/answer.ts";
import { createOrder } from "../orders/orders.ts";
import { replaceSeats, seatsForOrder } from "../orders/seats.ts";
import { ticketPricesOf } from "../tickets/prices.ts";
import { createTicketLines } from "../tickets/ticketLines.ts";
import { ticketTypesOf } from "../tickets/ticketTypes.ts";
import { completeOrder } from "./completion.ts";
import { openPayment, settlePayment } from "./webPayments.ts";

/** Someone at the cinema's counter buys these seats and pays there. */
const sellAtCounter = (chain: Chain, showtimeId: string, seatIds: string[]) => {
  const showtime = found(findShowtime(chain, showtimeId), "showtime");
  const seats = seatsForOrder(chain, showtime, seatIds, "");
  const ordinary = ticketPricesOf(chain, showtime).filter((row) => row.restrictions.length === 0);
  const ticketFor = ({ areaCategoryId }: OrderSeat) =>
    found(
      ordinary.find((row) => {
        const ticketType = ticketTypesOf(chain).get(row.ticketTypeId);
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
  const fault = completeOrder(chain, entry);
  if (fault) throw new Error(fault);
  return { orderId: entry.order.id };
};

/** What happens while a guest is ordering, without their doing. */
export const otherGuestControls = operations({
  "GET /demo/take-seats": ({ chain, query }) =>
    switchesOf(chain).oneAtATime(async () =>
      sellAtCounter(chain, text(query.get("showtimeId"), "showtimeId"), listIn(query, "seatIds")),
    ),

  "GET /demo/lock": ({ chain, query }) => {
    const { on } = check(
      Object.fromEntries(query),
      record<{ on: string }>({ on: oneOf("true", "false") }),
    );
    switchesOf(chain).setLock(on === "true");
    return { on };
  },

  /** Ends a payment on the web as its provider would; without an order the last one that was begun. */
  "GET /demo/settle-payment": ({ chain, query }) => {
    const { orderId, outcome } = check(
      Object.fromEntries(query),
      record<{ orderId?: string; outcome: "Completed" | "Declined" }>({
        orderId: optional(text),
        outcome: oneOf("Completed", "Declined"),
      }),
    );
    return switchesOf(chain).oneAtATime(async () => {
      const payment = openPayment(chain, orderId);
      settlePayment(chain, payment, outcome);
      return { orderId: payment.orderId, status: payment.status };
    });
  },
});
