import { subtractMonetaryValue, sumMonetaryValues, zeroMonetaryValue } from "../../money/money.ts";
import { groupBy } from "../../records/lists.ts";
import type { OrderItemLine, OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { ticketChoiceKey } from "../contents/orderTickets.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";

type Line = OrderTicketLine | OrderItemLine;

/** Equal kinds mean the same thing, reduced by the same one. */
const kindOf = (line: Line) =>
  ticketChoiceKey("itemId" in line ? { ...line, ticketTypeId: line.itemId } : line);

const withoutDeal = (line: Line): Line => ({
  ...line,
  dealId: undefined,
  price: sumMonetaryValues(line.price, line.amountSaved),
  amountSaved: zeroMonetaryValue,
});

const reduceLike = (line: Line, { dealId, amountSaved }: Line): Line => ({
  ...line,
  dealId,
  price: subtractMonetaryValue(line.price, amountSaved),
  amountSaved: sumMonetaryValues(line.amountSaved, amountSaved),
});

const getSavedLines = (): Line[] => {
  const { showtimes, items } = getOrder() ?? {};
  return [...(showtimes ?? []).flatMap(({ tickets }) => tickets ?? []), ...(items ?? [])];
};

/**
 * The chosen lines with the prices that they will probably have. With each save the server looks anew what the
 * order's deals fit. Until then, a deal goes with equal lines, and ends if one of them is missing.
 */
export const applyDeals = (chosen: readonly Line[]) => {
  const reduced = getSavedLines().filter(({ dealId }) => dealId);
  let lines = chosen.map((line) => (line.dealId ? withoutDeal(line) : line));
  for (const parts of groupBy(reduced, ({ dealId = "" }) => dealId).values()) {
    const changed = [...lines];
    const fits = parts.every((part) => {
      const index = changed.findIndex((line) => !line.dealId && kindOf(line) === kindOf(part));
      const line = changed[index];
      if (line) changed[index] = reduceLike(line, part);
      return line !== undefined;
    });
    if (fits) lines = changed;
  }
  return lines;
};
