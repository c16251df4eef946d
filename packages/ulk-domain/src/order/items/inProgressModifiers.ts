/*
 * Changes and reads the modifiers of the normal item in progress. An update finds the group's
 * state on the item, rebuilds its list of choices, derives a new state from them and stores a copy
 * of the item with that state and fresh totals. The readers return a group's state, or the highest
 * quantity that one modifier may take in it. They all fail when the item in progress isn't a
 * normal one, or the group isn't on it.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { logger } from "../../logger/logger.ts";
import { fail } from "../../records/fail.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { ItemModifierGroup, ItemPrice } from "../../sales-api/contract/items.ts";
import type { NormalInProgressItem } from "../../stores/InProgressItem.ts";
import { getItemModifierGroup } from "../contents/salesItems.ts";
import { changeInProgressItem, getInProgressItem } from "./inProgressItems.ts";
import { withNormalTotals } from "./inProgressTotals.ts";
import { computeModifierGroupState, findModifierProblem } from "./modifierGroups.ts";

const getNormalItem = (problem: string): NormalInProgressItem => {
  const item = getInProgressItem();
  return item?.type === ItemType.Normal ? item : fail(problem);
};

const findGroup = ({ modifierGroups }: NormalInProgressItem, groupId: string) =>
  modifierGroups.find(({ itemModifierGroupId }) => itemModifierGroupId === groupId);

type QuantityLimit = ItemModifierGroup["quantityLimit"];

/**
 * A maximum of 0 means that the group sets none, so the configured maximum applies. A maximum of 3
 * is used as it is, even if the configured one is lower.
 */
const getMaximumQuantity = ({ isUnlimited, maximum }: QuantityLimit) => {
  const { maximumModifiersPerItem } = configurationSettings.data.order;
  return isUnlimited || maximum === 0 ? maximumModifiersPerItem : maximum;
};

/** If only one modifier can be chosen, it replaces the other. */
export const updateInProgressModifier = (
  groupId: string,
  quantityLimit: QuantityLimit,
  quantity: number,
  modifierItemId: string,
  price?: ItemPrice,
) => {
  const item = getNormalItem(
    "Cannot update in-progress item modifiers without an in-progress normal item.",
  );
  const former =
    findGroup(item, groupId) ??
    fail(
      `Could not find modifier group with ID: ${groupId} on in-progress item with ID: ${item.id}`,
    );
  const group =
    getItemModifierGroup(groupId) ?? fail(`Could not find modifier group with ID: ${groupId}`);

  // With A at 1 and B at 0, setting B to 1 gives A 0 and B 1. The others become 0 whatever the new
  // quantity is.
  const isOnlyOne = !quantityLimit.isUnlimited && quantityLimit.maximum === 1;
  const choices = former.modifiers.map((modifier) =>
    modifier.itemId === modifierItemId
      ? {
          itemId: modifierItemId,
          quantity: Math.min(quantity, getMaximumQuantity(quantityLimit)),
          price,
        }
      : {
          itemId: modifier.itemId,
          quantity: isOnlyOne ? 0 : modifier.quantity,
          price: modifier.selectedPrice,
        },
  );
  // The state is computed from the complete list, because totals and limits depend on the other
  // modifiers of the group too.
  const state = computeModifierGroupState(group, choices);
  const problem = findModifierProblem(group, choices, state);
  // A problem doesn't stop the update. The new state is stored anyway, and withNormalTotals
  // decides from it whether the item is valid.
  if (problem) logger.error(problem);
  // The comparison is by identity, so `former` has to come from this same item object.
  const modifierGroups = item.modifierGroups.map((one) => (one === former ? state : one));
  changeInProgressItem(withNormalTotals({ ...item, modifierGroups }));
};

export const getInProgressModifierGroup = (groupId: string) => {
  const item = getNormalItem("Cannot get modifier group without an in-progress normal item.");
  return (
    findGroup(item, groupId) ??
    fail(`Could not find modifier group ${groupId} on in-progress item ${item.id}`)
  );
};

/** For the input of one modifier: its quantity, and the maximum with the others. */
export const getAllowedModifierQuantity = (
  { id, quantityLimit }: ItemModifierGroup,
  modifierItemId: string,
) => {
  const {
    selectedQuantity: quantityOfGroup,
    maximumReached,
    modifiers,
  } = getInProgressModifierGroup(id);
  const selectedQuantity = modifiers.find(({ itemId }) => itemId === modifierItemId)?.quantity ?? 0;
  const { maximumModifiersPerItem } = configurationSettings.data.order;
  const limit = quantityLimit.isUnlimited ? Infinity : quantityLimit.maximum;
  // With a limit of 5, a higher configured maximum and 3 chosen in the group, 2 of them this
  // modifier, the room is 2 and its maximum 4. Once the group is full the room is 0, so this
  // modifier can keep its quantity or go down.
  const room = maximumReached ? 0 : Math.min(limit, maximumModifiersPerItem) - quantityOfGroup;
  return { max: room + selectedQuantity, selectedQuantity };
};
