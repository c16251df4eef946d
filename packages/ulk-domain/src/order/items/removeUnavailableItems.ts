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

/** What a refused order of items has lost, for a page to say so. */
export interface UnavailableItems {
  itemAvailabilityErrors: readonly ItemAvailabilityError[];
  /** Items that went because too few modifiers were left for them. */
  itemsWithInsufficientModifiersIds: string[];
  unavailableModifierIds: string[];
}

/** Leaves as many of an item as there are, by itself and as a modifier. Tells of lost modifiers. */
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

/** Takes what the till hasn't got out of the guest's choice, so that the rest can be saved. */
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
