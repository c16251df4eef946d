/*
 * Works out validity, total price and savings for the three kinds of in-progress item. Each
 * function returns a copy and leaves the given item as it was. The results come after the spread,
 * so they replace older totals when a complete item is passed in.
 */
import { multiplyMonetaryValue, sumMonetaryValues, zeroMonetaryValue } from "../../money/money.ts";
import type { ItemPrice } from "../../sales-api/contract/items.ts";
import type {
  NormalInProgressItem,
  ParentSalesInProgressItem,
  WeightBasedInProgressItem,
} from "../../stores/InProgressItem.ts";
import { isDiscountItemPrice } from "../prices/itemPriceRestrictions.ts";

// Every change of an in-progress item goes through one of these, which keep its totals up to date.

type WithoutTotals<Item> = Omit<Item, "isValid" | "totalPrice" | "totalSavings">;

/**
 * Undefined stands for no discount, and is handed on to the money functions as it is.
 */
const getAmountSaved = (price: ItemPrice) =>
  isDiscountItemPrice(price) ? price.discount?.amountSaved : undefined;

export const withNormalTotals = (
  item: WithoutTotals<NormalInProgressItem>,
): NormalInProgressItem => {
  const { modifierGroups, selectedPrice } = item;
  const groupSavings = modifierGroups.map(({ totalSavings }) => totalSavings);
  // An item without modifier groups is valid, since `every` is true for an empty list.
  return {
    ...item,
    isValid: modifierGroups.every((group) => group.minimumReached && !group.maximumExceeded),
    totalPrice: sumMonetaryValues(
      selectedPrice.price,
      ...modifierGroups.map(({ totalPrice }) => totalPrice),
    ),
    // Modifiers are only ever cheaper together with their item.
    totalSavings: isDiscountItemPrice(selectedPrice)
      ? sumMonetaryValues(getAmountSaved(selectedPrice), ...groupSavings)
      : zeroMonetaryValue,
  };
};

export const withParentSalesTotals = (
  item: WithoutTotals<ParentSalesInProgressItem>,
): ParentSalesInProgressItem => {
  const options = [...item.selectedInProgressItems.values()];
  // The totals of an option are for one piece, so they are multiplied before they are added: two
  // at 3.00 and one at 4.00 make 10.00.
  const sum = (field: "totalPrice" | "totalSavings") =>
    sumMonetaryValues(
      ...options.map((option) => multiplyMonetaryValue(option.item[field], option.quantity)),
    );
  // An empty choice is invalid because of the first condition. The second looks at entries with
  // quantity 0 as well.
  return {
    ...item,
    isValid:
      options.some(({ quantity }) => quantity > 0) &&
      options.every((option) => option.item.isValid),
    totalPrice: sum("totalPrice"),
    totalSavings: sum("totalSavings"),
  };
};

/**
 * The price and the amount saved are per unit of weight. A weight of 0 makes the item invalid.
 */
export const withWeightBasedTotals = (
  item: WithoutTotals<WeightBasedInProgressItem>,
): WeightBasedInProgressItem => ({
  ...item,
  isValid: item.weight > 0,
  totalPrice: multiplyMonetaryValue(item.selectedPrice.price, item.weight),
  totalSavings: multiplyMonetaryValue(getAmountSaved(item.selectedPrice), item.weight),
});
