import {
  compareMonetaryValues,
  isZeroMonetaryValue,
  multiplyMonetaryValue,
  sumMonetaryValues,
  zeroMonetaryValue,
} from "../../money/money.ts";
import type { ItemModifierGroup, ItemPrice } from "../../sales-api/contract/items.ts";
import type {
  InProgressItemModifier,
  InProgressItemModifierGroup,
} from "../../stores/InProgressItem.ts";
import { isInheritedDiscountItemPrice } from "../prices/itemPriceRestrictions.ts";
import { getDefaultPrice } from "../prices/itemPrices.ts";

/** How many of a modifier the guest wants, at its default price unless another one is given. */
interface ModifierChoice {
  itemId: string;
  quantity: number;
  price?: ItemPrice;
}

/** What a discount on the item saves on each unit of a modifier. */
export const getModifierSavings = (price: ItemPrice) =>
  (isInheritedDiscountItemPrice(price) ? price.discount?.amountSaved : undefined) ??
  zeroMonetaryValue;

/** The cheapest first: these are included in the item's price, unless they cost nothing anyway. */
const priceModifiers = (
  { includedQuantity, modifiers }: ItemModifierGroup,
  choices: readonly ModifierChoice[],
): InProgressItemModifier[] => {
  let includedLeft = includedQuantity ?? 0;
  return modifiers
    .flatMap(({ itemId, prices }) => {
      const choice = choices.find((one) => one.itemId === itemId);
      if (!choice) return [];
      return { ...choice, selectedPrice: choice.price ?? getDefaultPrice(prices) };
    })
    .sort((a, b) => compareMonetaryValues(a.selectedPrice.price, b.selectedPrice.price))
    .map(({ itemId, quantity, selectedPrice }) => {
      const { price } = selectedPrice;
      const freeQuantity = isZeroMonetaryValue(price) ? 0 : Math.min(quantity, includedLeft);
      includedLeft -= freeQuantity;
      return {
        itemId,
        quantity,
        freeQuantity,
        selectedPrice,
        totalPrice: multiplyMonetaryValue(price, quantity - freeQuantity),
        totalSavings: multiplyMonetaryValue(
          getModifierSavings(selectedPrice),
          quantity - freeQuantity,
        ),
      };
    });
};

/** The state of a modifier group with these choices, which may be too few or too many. */
export const computeModifierGroupState = (
  group: ItemModifierGroup,
  choices: readonly ModifierChoice[],
): InProgressItemModifierGroup => {
  const { minimum, maximum, isUnlimited } = group.quantityLimit;
  const selectedQuantity = choices.reduce((sum, { quantity }) => sum + quantity, 0);
  const modifiers = priceModifiers(group, choices);
  return {
    itemModifierGroupId: group.id,
    selectedQuantity,
    minimumReached: selectedQuantity >= minimum,
    maximumReached: !isUnlimited && selectedQuantity >= maximum,
    maximumExceeded: !isUnlimited && selectedQuantity > maximum,
    modifiers,
    totalPrice: sumMonetaryValues(...modifiers.map(({ totalPrice }) => totalPrice)),
    totalSavings: sumMonetaryValues(...modifiers.map(({ totalSavings }) => totalSavings)),
  };
};

/** What is wrong with the choices; undefined if they are valid. */
export const findModifierProblem = (
  { modifiers }: ItemModifierGroup,
  choices: readonly ModifierChoice[],
  { minimumReached, maximumExceeded }: InProgressItemModifierGroup,
) => {
  const unknownChoice = choices.find(
    ({ itemId }) => !modifiers.some((modifier) => modifier.itemId === itemId),
  );
  if (unknownChoice) return `Item ${unknownChoice.itemId} is not part of the modifier group`;
  if (!minimumReached) return "Minimum modifier quantity not reached";
  return maximumExceeded ? "Maximum modifier quantity exceeded" : undefined;
};
