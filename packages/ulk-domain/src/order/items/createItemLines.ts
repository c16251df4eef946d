/*
 * Turns an in-progress item into order lines that are not saved yet. A normal or weight-based item
 * gives one line, while a parent item gives one line for each unit of its chosen options and none
 * for itself. Modifier quantities are likewise spread out into single units. An item that isn't
 * valid is refused before any line is made.
 */
import { zeroMonetaryValue } from "../../money/money.ts";
import { createUuid } from "../../records/createUuid.ts";
import { fail } from "../../records/fail.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { OrderItemLine, OrderItemModifier } from "../../sales-api/contract/orders.ts";
import type {
  InProgressItem,
  InProgressItemModifier,
  NormalInProgressItem,
  ParentSalesInProgressItem,
  WeightBasedInProgressItem,
} from "../../stores/InProgressItem.ts";
import { unsavedLine } from "../lifecycle/unsavedLine.ts";
import { isDiscountItemPrice } from "../prices/itemPriceRestrictions.ts";
import { getModifierSavings } from "./modifierGroups.ts";

/** The units one by one, first those that are included in the price of the item. */
const toModifierUnits = (modifier: InProgressItemModifier, isDiscounted: boolean) =>
  Array.from({ length: modifier.quantity }, (_, index): OrderItemModifier => {
    const { itemId, freeQuantity, selectedPrice } = modifier;
    // With quantity 3 and freeQuantity 1, the unit at index 0 costs nothing and those at 1 and 2
    // cost the selected price. Savings count only for paid units of an item sold at a discount
    // price.
    const isFree = index < freeQuantity;
    return {
      itemId,
      price: isFree ? zeroMonetaryValue : selectedPrice.price,
      amountSaved: isFree || !isDiscounted ? zeroMonetaryValue : getModifierSavings(selectedPrice),
    };
  });

/**
 * The defaults of unsavedLine come first so that the item's values replace them. Each call creates
 * a new id, which keeps lines apart even when they come from the same record.
 */
const createLine = (item: NormalInProgressItem | WeightBasedInProgressItem): OrderItemLine => ({
  ...unsavedLine,
  id: createUuid(),
  itemId: item.item.id,
  type: item.type,
  price: item.totalPrice,
  amountSaved: item.totalSavings,
  discountId: item.discountId,
  rewardId: item.rewardId,
  comment: item.comment,
});

const createNormalLine = (item: NormalInProgressItem): OrderItemLine => ({
  ...createLine(item),
  modifierGroups: item.modifierGroups.map(({ itemModifierGroupId, modifiers }) => ({
    itemModifierGroupId,
    modifiers: modifiers.flatMap((modifier) =>
      toModifierUnits(modifier, isDiscountItemPrice(item.selectedPrice)),
    ),
  })),
});

const createOptionLines = (parent: ParentSalesInProgressItem) =>
  [...parent.selectedInProgressItems.values()].flatMap(({ item, quantity }) =>
    Array.from({ length: quantity }, (): OrderItemLine => {
      // Called once per unit, so that each unit has its own id: quantities 2 and 1 of two options
      // give three lines, and quantity 0 gives none.
      const line = createNormalLine(item);
      // An option's own promotion wins; only without one does the line take over the discount and
      // reward of the parent.
      const hasPromotion = line.discountId ?? line.rewardId;
      return {
        ...line,
        ...(!hasPromotion && { discountId: parent.discountId, rewardId: parent.rewardId }),
        parentSalesItemId: parent.item.id,
        // The till refuses comments on items that need no preparation.
        comment: item.item.isPreparationRequired ? parent.comment : undefined,
      };
    }),
  );

/** One copy of an item as the order is expected to have it once it is saved. */
export const createItemLines = (item: InProgressItem): OrderItemLine[] => {
  if (!item.isValid)
    fail(`The in-progress item ${item.id} is not yet ready to be added to an order`);
  switch (item.type) {
    case ItemType.Normal:
      return [createNormalLine(item)];
    case ItemType.ParentSales:
      return createOptionLines(item);
    case ItemType.WeightBased:
      return [
        {
          ...createLine(item),
          weight: item.weight,
          unitAbbreviation: item.item.unitAbbreviation,
        },
      ];
  }
};
