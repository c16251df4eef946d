/*
 * Turns a menu button into a fresh in-progress item with its own new id. The button's id leads to
 * the sales item, whose type selects a creator in createByType, and that creator passes its record
 * through the totals function for the type. An unknown item, an unknown modifier group or a type
 * without a creator ends in fail, so no half-built item is returned.
 */
import { createUuid } from "../../records/createUuid.ts";
import { fail } from "../../records/fail.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { Item, ItemPrice, PricedItem } from "../../sales-api/contract/items.ts";
import type { InProgressItem, NormalInProgressItem } from "../../stores/InProgressItem.ts";
import { getItemModifierGroup, getSalesItem } from "../contents/salesItems.ts";
import { getDefaultPrice } from "../prices/itemPrices.ts";
import { getItemPromotion } from "../prices/itemPromotions.ts";
import {
  withNormalTotals,
  withParentSalesTotals,
  withWeightBasedTotals,
} from "./inProgressTotals.ts";
import { computeModifierGroupState } from "./modifierGroups.ts";

/** A button of the menu, an option or a modifier: an item with the prices that apply there. */
export type ItemButton = Pick<PricedItem, "itemId" | "prices">;

const createModifierGroup = (itemModifierGroupId: string) => {
  const group =
    getItemModifierGroup(itemModifierGroupId) ??
    fail(`Cannot find modifier group with ID: ${itemModifierGroupId}`);
  // Every modifier of the group is listed, even at quantity 0, so the group state is computed from
  // the complete list. The price is the first in the modifier's list, undefined if that list is
  // empty.
  const noneSelected = group.modifiers.map(({ itemId, prices }) => ({
    itemId,
    quantity: 0,
    price: prices[0],
  }));
  return computeModifierGroupState(group, noneSelected);
};

export const createNormalInProgressItem = (
  item: Item,
  selectedPrice: ItemPrice,
): NormalInProgressItem => {
  const modifierGroups = item.modifierGroups ?? [];
  return withNormalTotals({
    ...getItemPromotion(selectedPrice),
    type: ItemType.Normal,
    id: createUuid(),
    item,
    selectedPrice,
    initiallyDisplayAsValid: modifierGroups.length > 0,
    modifierGroups: modifierGroups.map((group) => createModifierGroup(group.itemModifierGroupId)),
  });
};

type Create = (item: Item, button: ItemButton, price?: ItemPrice) => InProgressItem;

/**
 * Partial because not every item type can be customised; a type without an entry is refused in
 * createInProgressItem. The defaults apply when the price is left out or undefined.
 */
const createByType: Partial<Record<ItemType, Create>> = {
  Normal: (item, { prices }, price = getDefaultPrice(prices)) =>
    createNormalInProgressItem(item, price),
  // A parent item gets no default price, as its options carry the prices. Without a given price
  // the spread adds nothing.
  ParentSales: (item, _, price) =>
    withParentSalesTotals({
      ...(price && getItemPromotion(price)),
      type: ItemType.ParentSales,
      id: createUuid(),
      item,
      selectedInProgressItems: new Map(),
    }),
  WeightBased: (item, { prices }, selectedPrice = getDefaultPrice(prices)) =>
    withWeightBasedTotals({
      ...getItemPromotion(selectedPrice),
      type: ItemType.WeightBased,
      id: createUuid(),
      item,
      selectedPrice,
      weight: 0,
    }),
};

/** Creates an item for the guest to customise, at its default price unless another is given. */
export const createInProgressItem = (button: ItemButton, price?: ItemPrice) => {
  const { itemId } = button;
  const item = getSalesItem(itemId) ?? fail(`Cannot find item with ID: ${itemId}.`);
  const create = createByType[item.type] ?? fail(`Unsupported item type: ${item.type}`);
  return create(item, button, price);
};
