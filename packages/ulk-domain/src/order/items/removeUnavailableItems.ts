import { runInAction } from "mobx";
import { ItemAvailabilityErrorStatus } from "../../sales-api/contract/items.ts";
import type { ItemAvailabilityError } from "../../sales-api/contract/items.ts";
import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { getOrderItemQuantity, getOrderItems } from "../contents/orderItems.ts";
import { getItemModifierGroup } from "../contents/salesItems.ts";
import {
  keepOrderItems,
  limitOrderItemModifierQuantity,
  limitOrderItemQuantity,
  removeOrderItemModifier,
  removeOrderItemsOfItem,
} from "./editOrderItems.ts";

/** What was removed from the selection after a refusal, for a page to show. */
export interface UnavailableItems {
  itemAvailabilityErrors: readonly ItemAvailabilityError[];
  /** Items that were removed because too few of their modifiers were left. */
  itemsWithInsufficientModifiersIds: string[];
  unavailableModifierIds: string[];
}

/** Limits an item to what is left, also as a modifier. Returns the ids of removed modifiers. */
const removeUnavailable = ({ itemId, status, availableQuantity }: ItemAvailabilityError) => {
  if (status === ItemAvailabilityErrorStatus.InvalidQuantity && availableQuantity) {
    limitOrderItemQuantity(itemId, availableQuantity);
    limitOrderItemModifierQuantity(itemId, availableQuantity - getOrderItemQuantity(itemId));
    return [];
  }
  removeOrderItemsOfItem(itemId);
  return removeOrderItemModifier(itemId) ? [itemId] : [];
};

const hasEnoughModifiers = ({ modifierGroups }: OrderItemLine) =>
  (modifierGroups ?? []).every(({ itemModifierGroupId, modifiers }) => {
    const group = getItemModifierGroup(itemModifierGroupId);
    return group !== undefined && modifiers.length >= group.quantityLimit.minimum;
  });

/** Removes unavailable items from the selection, so that the rest can be saved. */
export const removeUnavailableItems = (
  itemAvailabilityErrors: readonly ItemAvailabilityError[],
): UnavailableItems =>
  runInAction(() => {
    const unavailableModifierIds = itemAvailabilityErrors.flatMap(removeUnavailable);
    const incomplete = getOrderItems().filter((line) => !hasEnoughModifiers(line));
    keepOrderItems(getOrderItems().filter(hasEnoughModifiers));
    const incompleteIds = new Set(incomplete.map(({ itemId }) => itemId));
    return {
      itemAvailabilityErrors,
      itemsWithInsufficientModifiersIds: [...incompleteIds],
      unavailableModifierIds,
    };
  });
