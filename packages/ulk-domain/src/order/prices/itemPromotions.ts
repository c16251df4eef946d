import type { ItemPrice } from "../../sales-api/contract/items.ts";
import { countOrderItemsOfItem } from "../contents/orderItems.ts";
import type { Promotion } from "../../stores/orderStates.ts";
import { getRequiredRewardIds } from "./discounts.ts";
import {
  isDiscountItemPrice,
  isInheritedDiscountItemPrice,
  isInheritedMemberRewardItemPrice,
  isMemberRewardItemPrice,
  isPercentageOffDiscountItemPrice,
  isPromotionItemPrice,
} from "./itemPriceRestrictions.ts";
import { findRemainingQuantity, isLowestPrice } from "./itemPrices.ts";
import { OrderEntityType } from "./orderEntities.ts";

/** The discount or reward behind a price. */
export const getItemPromotion = (price: ItemPrice): Promotion => ({
  discountId: isDiscountItemPrice(price) ? price.discountId : undefined,
  rewardId: isMemberRewardItemPrice(price) ? price.rewardId : undefined,
});

/**
 * How many items the discount or reward of a price still allows; 0 for any other price. With
 * `includeSelected`, the selected lines that have the price are counted too.
 */
export const getItemPromotionCap = (price: ItemPrice, itemId: string, includeSelected = false) => {
  if (!isPromotionItemPrice(price)) return 0;
  const selected = includeSelected ? countOrderItemsOfItem(itemId, getItemPromotion(price)) : 0;
  return (findRemainingQuantity(price) ?? 0) + selected;
};

const isPaidByReward = ({ discountId, rewardId }: Promotion, discounted: Promotion) =>
  !discountId &&
  rewardId !== undefined &&
  (getRequiredRewardIds(discounted.discountId, { type: OrderEntityType.Item })?.includes(
    rewardId,
  ) ??
    false);

/** Whether two prices use the same discount or reward, also a reward through a discount. */
export const haveSamePromotion = (price: ItemPrice, other: ItemPrice) => {
  const [one, two] = [getItemPromotion(price), getItemPromotion(other)];
  const isSame = (field: keyof Promotion) => Boolean(one[field]) && one[field] === two[field];
  return (
    isSame("discountId") ||
    isSame("rewardId") ||
    isPaidByReward(one, two) ||
    isPaidByReward(two, one)
  );
};

type Parent = { prices: readonly ItemPrice[] };

/** Whether a percentage off an item applies to this price of its modifier too. */
export const isInheritedDiscountPriceApplicable = (price: ItemPrice, { prices }: Parent) =>
  isInheritedDiscountItemPrice(price) &&
  isLowestPrice(
    prices,
    (lowest) => isPercentageOffDiscountItemPrice(lowest) && lowest.discountId === price.discountId,
  );

/** Whether the reward that pays for an item pays for this price of its modifier too. */
export const isInheritedRewardPriceApplicable = (price: ItemPrice, { prices }: Parent) =>
  isInheritedMemberRewardItemPrice(price) &&
  isLowestPrice(
    prices,
    (lowest) => isMemberRewardItemPrice(lowest) && lowest.rewardId === price.rewardId,
  );
