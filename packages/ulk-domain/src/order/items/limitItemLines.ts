import { subtractMonetaryValue, sumAmountsSaved, sumPrices } from "../../money/money.ts";
import type { OrderItemLine, OrderItemModifier } from "../../sales-api/contract/orders.ts";
import { getItemLineModifiers } from "../contents/orderItems.ts";

// Functions that shorten lists of lines. None of them changes the given list.

type Lines = readonly OrderItemLine[];

/** Keeps the first lines of an item, and all of others. */
export const limitItem = (lines: Lines, itemId: string, limit: number) => {
  let left = limit;
  return lines.filter((line) => line.itemId !== itemId || left-- > 0);
};

const isUseOf = (itemId: string) => (modifier: OrderItemModifier) => modifier.itemId === itemId;

export const countModifierUses = (lines: Lines, itemId: string) =>
  lines.flatMap(getItemLineModifiers).filter(isUseOf(itemId)).length;

/**
 * Removes the first uses of a modifier from a line, with their price. Others may become free
 * instead, which the till calculates when the line is saved.
 */
const removeUses = (line: OrderItemLine, itemId: string, count: number): OrderItemLine => {
  const removed = getItemLineModifiers(line).filter(isUseOf(itemId)).slice(0, count);
  if (removed.length === 0) return line;
  return {
    ...line,
    price: subtractMonetaryValue(line.price, sumPrices(removed)),
    amountSaved: subtractMonetaryValue(line.amountSaved, sumAmountsSaved(removed)),
    modifierGroups: line.modifierGroups?.map((group) => ({
      ...group,
      modifiers: group.modifiers.filter((modifier) => !removed.includes(modifier)),
    })),
  };
};

/** Limits how often an item is used as a modifier. It is removed from the last lines first. */
export const limitModifier = (lines: Lines, itemId: string, limit: number) => {
  let excess = countModifierUses(lines, itemId) - limit;
  const fromLast = [...lines].reverse().map((line) => {
    if (excess <= 0) return line;
    const count = Math.min(excess, countModifierUses([line], itemId));
    excess -= count;
    return removeUses(line, itemId, count);
  });
  return fromLast.reverse();
};
