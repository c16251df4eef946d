import { errorOnce, warnOnce } from "../../logger/warnOnce.ts";
import { compareMonetaryValues } from "../../money/money.ts";
import { fail } from "../../records/fail.ts";
import type { ItemPrice, ItemPriceRestriction } from "../../sales-api/contract/items.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { getRemainingDiscountQuantity, getRequiredRewardIds } from "./discounts.ts";
import { OrderEntityType } from "./orderEntities.ts";
import { getRewardAvailableQuantity } from "./rewards.ts";

const item = { type: OrderEntityType.Item };

/** How many more items of the order the reward pays for, directly or through a discount. */
const getRemainingRewardItemQuantity = (rewardId: string) => {
  const used = getOrderItems().filter(
    (line) =>
      line.rewardId === rewardId || getRequiredRewardIds(line.discountId, item)?.includes(rewardId),
  );
  return Math.max(0, getRewardAvailableQuantity([rewardId]) - used.length);
};

type ItemPrices = readonly ItemPrice[];

/** How many more items of the order can have a price. Only modifiers have inherited prices. */
const quantitiesByRestriction: Partial<Record<ItemPriceRestriction, (price: ItemPrice) => number>> =
  {
    MemberReward: ({ rewardId }) => getRemainingRewardItemQuantity(rewardId ?? ""),
    Discount: ({ discountId }) => getRemainingDiscountQuantity(discountId ?? "", item),
  };

/** How many more items can have a price; undefined if nothing can be sold at it. */
export const findRemainingQuantity = (price: ItemPrice) => {
  const [restriction, ...others] = price.restrictions ?? [];
  if (!restriction) return Infinity;
  return others.length === 0 ? quantitiesByRestriction[restriction]?.(price) : undefined;
};

/** Whether this guest can have one more item at the price now. */
export const isItemPriceSellable = (price: ItemPrice) => {
  const quantity = findRemainingQuantity(price);
  if (quantity === undefined)
    warnOnce(`Cannot sell items at a price with the restrictions: ${price.restrictions.join()}.`);
  return quantity !== undefined && quantity > 0;
};

/** The cheapest price that the guest can have, the first of equal ones. */
export const getLowestPrice = (prices: ItemPrices) => {
  const [lowest] = prices
    .filter(isItemPriceSellable)
    .sort((a, b) => compareMonetaryValues(a.price, b.price));
  if (!lowest) errorOnce("No prices are available");
  return lowest;
};

/** Whether the cheapest price that the guest can have is of a kind. */
export const isLowestPrice = (prices: ItemPrices, isOfKind: (price: ItemPrice) => boolean) => {
  const lowest = getLowestPrice(prices);
  return lowest !== undefined && isOfKind(lowest);
};

export const getDefaultPrice = (prices: ItemPrices) =>
  prices.find(({ isDefault }) => isDefault) ?? fail("Failed to find default price.");
