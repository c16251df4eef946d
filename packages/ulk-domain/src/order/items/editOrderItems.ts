import { logger } from "../../logger/logger.ts";
import { fail } from "../../records/fail.ts";
import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { getOrderItems, isLineOfItem } from "../contents/orderItems.ts";
import type { Promotion } from "../../stores/orderStates.ts";
import { getOrderRelatedItem } from "../contents/salesItems.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { createItemLines } from "./createItemLines.ts";
import { countModifierUses, limitItem, limitModifier } from "./limitItemLines.ts";

/**
 * Keeps only these lines. The till refuses a comment to the kitchen if there is nothing to prepare,
 * so it is removed with the last such line.
 */
export const keepOrderItems = (items: readonly OrderItemLine[]) => {
  const isAnyPrepared = items.some(
    ({ itemId }) => getOrderRelatedItem(itemId)?.isPreparationRequired,
  );
  updateOrderSelections({
    items: [...items],
    ...(!isAnyPrepared && { itemDeliveriesComment: null }),
  });
};

/** Adds the item in progress, each copy as separate lines, and returns the new lines. */
export const addInProgressItemsToOrder = () => {
  const newLines = stores.orderTemporary.data.inProgressItems.flatMap(createItemLines);
  updateOrderSelections({ items: [...getOrderItems(), ...newLines] });
  return newLines;
};

export const removeOrderItem = (lineId: string) => {
  assertIds("Cannot remove order item", { id: lineId });
  const others = getOrderItems().filter(({ id }) => id !== lineId);
  if (others.length < getOrderItems().length) keepOrderItems(others);
  else logger.debug(`Cannot find order item to remove with id: ${lineId}.`);
};

/** Removes all lines of an item, or those of exactly one promotion. */
export const removeOrderItemsOfItem = (itemId: string, promotion?: Promotion) => {
  const isRemoved = isLineOfItem(itemId, promotion);
  keepOrderItems(getOrderItems().filter((line) => !isRemoved(line)));
};

export const limitOrderItemQuantity = (itemId: string, limit: number) => {
  if (!itemId) fail("Cannot limit order item quantity as no itemId was provided.");
  if (getOrderItems().some(isLineOfItem(itemId)))
    keepOrderItems(limitItem(getOrderItems(), itemId, limit));
  else logger.debug(`Cannot find order item to limit with id: ${itemId}.`);
};

const limitUses = (task: "remove" | "limit", modifierItemId: string, limit: number) => {
  assertIds(`Cannot ${task} order item modifier`, { id: modifierItemId });
  const isUsed = countModifierUses(getOrderItems(), modifierItemId) > 0;
  if (isUsed) keepOrderItems(limitModifier(getOrderItems(), modifierItemId, limit));
  else logger.debug(`Cannot find order item modifier to ${task} with id: ${modifierItemId}.`);
  return isUsed;
};

/** Removes a modifier from all lines, and returns whether there were any. */
export const removeOrderItemModifier = (modifierItemId: string) =>
  limitUses("remove", modifierItemId, 0);

export const limitOrderItemModifierQuantity = (modifierItemId: string, limit: number) =>
  void limitUses("limit", modifierItemId, limit);

/** Removes all food from the cart. The order keeps its items until that is saved. */
export const clearOrderItemSelections = () =>
  updateOrderSelections({ items: [], itemDeliveries: [], itemDeliveriesComment: null });
