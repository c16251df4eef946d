import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { getOrderItems, hasPromotion } from "../contents/orderItems.ts";
import { getDiscountQuantityLimit, isDiscountAvailable } from "../prices/discounts.ts";
import { OrderEntityType } from "../prices/orderEntities.ts";
import { refusePromotions } from "../prices/refusedPromotions.ts";
import { getRewardAvailableQuantity } from "../prices/rewards.ts";
import { keepOrderItems } from "./editOrderItems.ts";

const item = { type: OrderEntityType.Item };

/** How many lines can have the discount or the reward of this one. */
const getPromotionLimit = ({ discountId, rewardId }: OrderItemLine) => {
  if (rewardId) return getRewardAvailableQuantity([rewardId]);
  if (!discountId) return Infinity;
  return isDiscountAvailable(discountId, item) === false
    ? 0
    : getDiscountQuantityLimit(discountId, item);
};

/** Returns whether there were any. */
const removeUnavailablePromotions = () => {
  const items = getOrderItems();
  const available = items.filter((line, index) => {
    const linesBefore = items.slice(0, index).filter((one) => hasPromotion(one, line));
    return linesBefore.length < getPromotionLimit(line);
  });
  const isAnyRemoved = available.length < items.length;
  if (isAnyRemoved) keepOrderItems(available);
  return isAnyRemoved;
};

/** Removes items from the selection whose discount or reward is no longer available, or all if none seems to be. */
export const removeRefusedPromotions = () => {
  if (removeUnavailablePromotions()) return;
  refusePromotions(getOrderItems());
  removeUnavailablePromotions();
};
