import { groupBy } from "../../records/lists.ts";
import type { OrderItemModifier, OrderTicketLine } from "../../sales-api/contract/orders.ts";

/** Lines that are shown as one. */
interface OrderLineGroup<Line> {
  key: string;
  /** The first of them. */
  line: Line;
  quantity: number;
}

/** One group for each key, in the order of the lines. */
export const groupOrderLines = <Line>(
  lines: readonly Line[],
  getKey: (line: Line) => string,
): OrderLineGroup<Line>[] =>
  [...groupBy(lines, getKey)].map(([key, group]) => ({
    key,
    line: group[0],
    quantity: group.length,
  }));

/** Equal keys mean the same ticket at the same price, bought with the same thing. */
export const ticketLineGroupKey = (line: OrderTicketLine) =>
  // Undefined and null give the same text.
  JSON.stringify([
    line.ticketTypeId,
    line.price.valueIncludingTax,
    line.bookingFee?.amount.valueIncludingTax,
    line.rewardId,
    line.ticketRedemptionCardId,
    line.voucherId,
    line.discountId,
    line.dealId,
  ]);

export const itemModifierGroupKey = ({ itemId, price }: OrderItemModifier) =>
  JSON.stringify([itemId, price.valueIncludingTax]);
