import type {
  DiscountCalculation,
  Order,
  OrderItemLine,
  OrderTicketLine,
  TicketSource,
} from "ulk-domain/sales-api/contract";
import { noMoney, total } from "../chain/money.ts";
import type { GoodId } from "../items/goods.ts";
import { reduce } from "../tickets/reduce.ts";
import type { TicketKindId } from "../tickets/ticketKinds.ts";
import { kindsByType } from "../tickets/ticketTypes.ts";

interface Deal {
  /** What must be in the order together. */
  parts: (TicketKindId | GoodId)[];
  /** How the price of the last part is reduced. */
  calculation: DiscountCalculation;
  isOnlyAtTheCounter?: true;
}

/** By the type code of their vouchers. */
export const deals: Record<string, Deal> = {
  PAIR: { parts: ["adult", "adult"], calculation: { type: "PercentageOff", percentageOff: 50 } },
  POPCORN: { parts: ["adult", "popcorn-large"], calculation: { type: "PriceOff", priceOff: 4.5 } },
  COUNTER: {
    parts: ["senior", "coffee"],
    calculation: { type: "PriceOff", priceOff: 3.2 },
    isOnlyAtTheCounter: true,
  },
};

type Line = OrderTicketLine | OrderItemLine;

const withoutDeal = <T extends Line>(line: T): T =>
  line.dealId
    ? {
        ...line,
        dealId: undefined,
        price: total(line.price, line.amountSaved),
        amountSaved: noMoney,
      }
    : line;

/** Lines that are reduced already get no deal. */
const hasOrdinaryPrice = (line: Line & TicketSource) =>
  !(line.rewardId ?? line.voucherId ?? line.ticketRedemptionCardId ?? line.discountId);

/** One line for each part, or an empty list if one is missing. */
const findParts = (lines: Iterable<Line>, parts: string[], nameOf: (line: Line) => unknown) => {
  const left = [...lines];
  const chosen = parts.flatMap((part) => {
    const place = left.findIndex((line) => nameOf(line) === part);
    return place < 0 ? [] : left.splice(place, 1);
  });
  return chosen.length === parts.length ? chosen : [];
};

/** The order with its lines reduced by its deals. Each line is in one deal at most. */
export const applyDeals = (order: Order): Order => {
  const showtimes = order.showtimes.map((showtime) => ({
    ...showtime,
    tickets: showtime.tickets.map(withoutDeal),
  }));
  const items = order.items.map(withoutDeal);
  const lines: Line[] = [...showtimes.flatMap(({ tickets }) => tickets), ...items];
  const free = new Set(lines.filter(hasOrdinaryPrice));
  const nameOf = (line: Line) =>
    "itemId" in line ? line.itemId : kindsByType.get(line.ticketTypeId);

  const changes = new Map<Line, Partial<Line>>();
  for (const { id: dealId, voucherId } of order.deals) {
    const voucher = order.vouchers.find(({ id }) => id === voucherId);
    const deal = deals[voucher?.voucherTypeCode ?? ""];
    const chosen = deal ? findParts(free, deal.parts, nameOf) : [];
    chosen.forEach((line, index) => {
      const isLast = index === chosen.length - 1;
      changes.set(line, { dealId, ...(deal && isLast && reduce(line.price, deal.calculation)) });
      free.delete(line);
    });
  }
  const change = <T extends Line>(line: T): T => ({ ...line, ...changes.get(line) });
  return {
    ...order,
    showtimes: showtimes.map((showtime) => ({
      ...showtime,
      tickets: showtime.tickets.map(change),
    })),
    items: items.map(change),
  };
};
