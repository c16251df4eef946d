import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { getOrderItems, hasPromotion } from "../contents/orderItems.ts";
import { getDiscountQuantityLimit, isDiscountAvailable } from "../prices/discounts.ts";
import { OrderEntityType } from "../prices/orderEntities.ts";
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

/**
 * Removes items from the selection whose discount or reward is no longer available. If all still look available, the
 * server has another reason, such as a reward that is part of an order elsewhere. Then all of them go, as the guest
 * could never buy the rest.
 */
export const removeRefusedPromotions = () => {
  const items = getOrderItems();
  const available = items.filter((line, index) => {
    const linesBefore = items.slice(0, index).filter((one) => hasPromotion(one, line));
    return linesBefore.length < getPromotionLimit(line);
  });
  keepOrderItems(
    available.length < items.length ? available : items.filter((line) => hasPromotion(line, {})),
  );
};
