import { errorOnce, warnOnce } from "../../logger/warnOnce.ts";
import { fail } from "../../records/fail.ts";
import { isDeepEqual } from "../../records/isDeepEqual.ts";
import { mapDefined } from "../../records/lists.ts";
import type {
  DiscountCalculation,
  DiscountCalculationType,
} from "../../sales-api/contract/discounts.ts";
import { ItemType } from "../../sales-api/contract/items.ts";
import type { ItemPrice } from "../../sales-api/contract/items.ts";
import { keepList, selector } from "../../stores/selector.ts";
import { getSalesItem } from "../contents/salesItems.ts";
import { isDiscountItemPrice, isPromotionItemPrice } from "../prices/itemPriceRestrictions.ts";
import { getDefaultPrice, getLowestPrice, isLowestPrice } from "../prices/itemPrices.ts";
import {
  isInheritedDiscountPriceApplicable,
  isInheritedRewardPriceApplicable,
} from "../prices/itemPromotions.ts";
import type { ItemButton } from "./createInProgressItem.ts";

/** Without those of buttons that have no price for this guest. */
export const getLowestPrices = (buttons: readonly ItemButton[]) =>
  keepList(mapDefined(buttons, ({ prices }) => getLowestPrice(prices)));

export const getDefaultPrices = selector((buttons: readonly ItemButton[]) =>
  buttons.map(({ prices }) => getDefaultPrice(prices)),
);

const getValueByType: Record<
  DiscountCalculationType,
  (calculation: DiscountCalculation) => unknown
> = {
  PercentageOff: ({ percentageOff }) => percentageOff,
  PriceOff: ({ priceOff }) => priceOff,
  SpecialPrice: ({ specialPrice }) => specialPrice,
};

const isSameCalculation = (one?: DiscountCalculation, other?: DiscountCalculation) => {
  if (!one || one.type !== other?.type) return false;
  const getValue = (getValueByType as Partial<typeof getValueByType>)[one.type];
  if (!getValue) warnOnce(`Cannot compare price with unknown discount '${one.type}'.`);
  return getValue !== undefined && getValue(one) === getValue(other);
};

/** Whether one label fits all prices: the same discount, or the same amount without any. */
export const arePricesAlike = (prices: readonly ItemPrice[]) => {
  const [first] = prices;
  if (!prices.some(isDiscountItemPrice))
    return prices.every(({ price }) => isDeepEqual(price, first?.price));
  return (
    prices.every(isDiscountItemPrice) &&
    prices.every(({ discount }) =>
      isSameCalculation(discount?.calculation, first?.discount?.calculation),
    )
  );
};

/** What a modifier costs with an item: less if the item's discount or reward covers it. */
export const getModifierPriceForButton = (button: ItemButton, modifier: ItemButton) =>
  modifier.prices.find(
    (price) =>
      isInheritedRewardPriceApplicable(price, button) ||
      isInheritedDiscountPriceApplicable(price, button),
  ) ?? getDefaultPrice(modifier.prices);

const isDiscounted = ({ prices }: ItemButton) => isLowestPrice(prices, isDiscountItemPrice);

/** Whether the guest gets the item, or one of its options, cheaper with a discount. */
export const hasDiscountedPrice = (button: ItemButton) => {
  const item = getSalesItem(button.itemId);
  if (!item) errorOnce(`Could not find item with ID: ${button.itemId}.`);
  if (item?.type === ItemType.ParentSales) return (item.options ?? []).some(isDiscounted);
  return item?.type === ItemType.Normal && isDiscounted(button);
};

/** Whether the guest gets the item cheaper with a discount or a reward. */
export const hasPromotionPrice = ({ itemId, prices }: ItemButton) => {
  const item = getSalesItem(itemId) ?? fail(`Cannot find item with ID: ${itemId}.`);
  return item.type === ItemType.Normal && isLowestPrice(prices, isPromotionItemPrice);
};
