import { randomUUID } from "node:crypto";
import type {
  OrderTicketLine,
  SetShowtimeRequest,
  Showtime,
  TicketPrice,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { noMoney, price } from "../chain/money.ts";
import { Refusal } from "../chain/operations.ts";
import { unsoldLine } from "../orders/lines.ts";
import { ticketPricesOf } from "./prices.ts";

type TicketRequest = SetShowtimeRequest["tickets"][number];

const findPrice = (prices: TicketPrice[], { ticketTypeId }: TicketRequest) =>
  prices.find((row) => row.ticketTypeId === ticketTypeId && row.restrictions.length === 0);

/** The lines of an order for the tickets that a guest asks for, with the till's own prices. */
export const createTicketLines = (
  chain: Chain,
  showtime: Showtime,
  tickets: TicketRequest[],
): OrderTicketLine[] => {
  const prices = ticketPricesOf(chain, showtime);
  return tickets.map((ticket) => {
    const row = findPrice(prices, ticket);
    if (!row)
      throw new Refusal(400, { message: `No price for ticket type "${ticket.ticketTypeId}".` });
    return {
      ...unsoldLine,
      id: ticket.id ?? randomUUID(),
      ticketTypeId: ticket.ticketTypeId,
      type: "Normal",
      admissionStatus: "NotAdmitted",
      price: row.price,
      amountSaved: noMoney,
      bookingFee: row.bookingFee && {
        ...unsoldLine,
        id: randomUUID(),
        amount: price(row.bookingFee.amountIncludingTax),
      },
    };
  });
};
