import { subtractMonetaryValue, sumMonetaryValues, zeroMonetaryValue } from "../../money/money.ts";
import { groupBy } from "../../records/lists.ts";
import type {
  OrderItemLine,
  OrderShowtime,
  OrderTicketLine,
} from "../../sales-api/contract/orders.ts";
import { selector } from "../../stores/selector.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { ticketChoiceKey } from "./orderTickets.ts";

type Line = OrderTicketLine | OrderItemLine;

const kindOf = (line: Line) => ("itemId" in line ? line.itemId : ticketChoiceKey(line));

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
  amountSaved,
});

const getTickets = (showtimes: readonly Pick<OrderShowtime, "tickets">[]) =>
  showtimes.flatMap(({ tickets }) => tickets ?? []);

/** The saved lines, and those that the order will have once the guest's choice is saved. */
const getSavedAndChosenLines = () => {
  const order = getOrder();
  const showtimes = order?.showtimes ?? [];
  const items = order?.items ?? [];
  const { showtime: chosen, items: chosenItems = items } = getOrderSelections();
  const others = showtimes.filter(({ showtimeId }) => showtimeId !== chosen?.showtimeId);
  return {
    saved: [...getTickets(showtimes), ...items],
    chosen: [...getTickets(chosen ? [...others, chosen] : others), ...chosenItems],
  };
};

/**
 * The chosen lines that a deal reduces, or no longer does, by their ids. With each save the server looks anew what
 * the deals of an order fit. Until then, one goes with equal lines, and ends if one of them is missing.
 */
const getDealLines = selector((): ReadonlyMap<string, Line> => {
  const { saved, chosen } = getSavedAndChosenLines();
  const reduced = saved.filter(({ dealId }) => dealId);
  if (reduced.length === 0) return new Map();

  const lines = new Map(
    chosen.map((line) => [line.id, line.dealId ? withoutDeal(line) : line] as const),
  );
  for (const parts of groupBy(reduced, ({ dealId = "" }) => dealId).values()) {
    const free = [...lines.values()].filter(({ dealId }) => !dealId);
    const found = parts.flatMap((part) => {
      const index = free.findIndex((line) => kindOf(line) === kindOf(part));
      return index < 0 ? [] : free.splice(index, 1).map((line) => reduceLike(line, part));
    });
    if (found.length === parts.length) for (const line of found) lines.set(line.id, line);
  }
  return lines;
});

/** Lines of the order in progress with the prices that its deals give them. */
export const applyDeals = <AnyLine extends Line>(lines: readonly AnyLine[]) => {
  const dealLines = getDealLines();
  return dealLines.size === 0
    ? lines
    : lines.map((line) => (dealLines.get(line.id) as AnyLine | undefined) ?? line);
};
