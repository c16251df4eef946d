/*
 * Finds the words that mark an item as cheaper, either by a discount or by a member reward.
 * `getItemPromotionLabel` takes the lowest prices of a normal item or of a parent's options, and
 * the helpers turn them into one label. Undefined means that nothing is marked. `getDiscountLabel`
 * can also be used alone, with any price that may carry a discount.
 */
import { logger } from "ulk-domain/logger";
import { isZeroMonetaryValue } from "ulk-domain/money";
import { getSalesItem } from "ulk-domain/order/contents";
import { arePricesAlike, getLowestPrices } from "ulk-domain/order/items";
import type { ItemButton } from "ulk-domain/order/items";
import { isDiscountItemPrice, isMemberRewardItemPrice } from "ulk-domain/order/prices";
import { DiscountCalculationType, ItemType } from "ulk-domain/sales-api/contract";
import type { ItemPrice } from "ulk-domain/sales-api/contract";
import type { UlkContextValue } from "../../../frame/useUlkContext.ts";

type Ulk = Pick<UlkContextValue, "displayText" | "i18n">;
type Discount = NonNullable<ItemPrice["discount"]>;

const getAmountSavedLabel = ({ displayText, i18n }: Ulk, { amountSaved }: Discount) =>
  i18n.template(displayText.price.priceOffDiscountFormat, {
    discount: i18n.monetaryValue(amountSaved),
  });

/**
 * The `Record` type makes the compiler ask for an entry when a calculation type is added. Only a
 * percentage is read from the calculation; the other two show the amount saved.
 */
const discountLabels: Record<
  DiscountCalculationType,
  (ulk: Ulk, discount: Discount) => string | undefined
> = {
  [DiscountCalculationType.PercentageOff]: ({ displayText, i18n }, { calculation }) =>
    i18n.template(displayText.price.percentageOffDiscountFormat, {
      discount: calculation.percentageOff,
    }),
  [DiscountCalculationType.PriceOff]: getAmountSavedLabel,
  [DiscountCalculationType.SpecialPrice]: getAmountSavedLabel,
};

/** By how much an item or ticket is cheaper than usual. */
export const getDiscountLabel = (
  ulk: Ulk,
  { price, discount }: Pick<ItemPrice, "price" | "discount">,
) => {
  // The order matters: a discount that saves nothing gets no label, even at a price of zero. Then
  // a price of zero counts as free, whatever the calculation. A price of 9.90 with 1.50 saved goes
  // on to the label for its type.
  if (!discount || isZeroMonetaryValue(discount.amountSaved)) return undefined;
  if (isZeroMonetaryValue(price)) return ulk.displayText.price.freeDiscountLabel;
  const { type } = discount.calculation;
  // The cast admits that data may hold a type the enum doesn't know. Such a discount is logged and
  // gets no label, instead of failing while the menu renders.
  const getLabel = (discountLabels as Partial<typeof discountLabels>)[type];
  if (!getLabel) logger.warn(`Cannot get discount label with unknown discount '${type}'.`);
  return getLabel?.(ulk, discount);
};

/** Why a price is lower than usual. */
const getPricePromotionLabel = (ulk: Ulk, price: ItemPrice) => {
  // A price that is both a discount and a reward is labelled as a discount.
  if (isDiscountItemPrice(price)) return getDiscountLabel(ulk, price);
  return isMemberRewardItemPrice(price) ? ulk.displayText.member.rewardExclusiveLabel : undefined;
};

/** The discount that all options have, or else what is special about some. */
const getOptionsPromotionLabel = (
  ulk: Ulk,
  prices: readonly ItemPrice[],
  genericDiscountLabel: string,
) => {
  const [first] = prices;
  if (!first) return undefined;
  // Only if all options have the same kind of price can the label of the first speak for all of
  // them.
  if (prices.every(isDiscountItemPrice) && arePricesAlike(prices))
    return getDiscountLabel(ulk, first);
  // Some options are discounted, or all of them differently, so no single amount would be true.
  // This also takes precedence over rewards.
  if (prices.some(isDiscountItemPrice)) return genericDiscountLabel;
  const reward = prices.find(isMemberRewardItemPrice);
  return reward && getPricePromotionLabel(ulk, reward);
};

/** Marks an item that this guest gets for less than others or than usual. */
export const getItemPromotionLabel = (
  ulk: Ulk,
  texts: { parentSalesItemGenericDiscountLabel: string },
  button: ItemButton,
) => {
  const item = getSalesItem(button.itemId);
  if (!item) throw new Error(`Cannot find item with ID: ${button.itemId}.`);
  if (item.type === ItemType.Normal) {
    // Only the first of the button's lowest prices decides. A discount that isn't the lowest price
    // isn't mentioned.
    const [lowest] = getLowestPrices([button]);
    return lowest && getPricePromotionLabel(ulk, lowest);
  }
  // Other item types are never marked.
  if (item.type !== ItemType.ParentSales) return undefined;
  const prices = getLowestPrices(item.options ?? []);
  return getOptionsPromotionLabel(ulk, prices, texts.parentSalesItemGenericDiscountLabel);
};
