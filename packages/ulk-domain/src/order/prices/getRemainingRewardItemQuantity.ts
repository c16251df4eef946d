import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { getOrderItems } from "../items/getOrderItems.ts";
import { getDiscount, isMemberRewardDiscount } from "./discounts.ts";
import { getRewardAvailableQuantity } from "./rewards.ts";

const usesReward =
  (rewardId: string) =>
  (line: OrderItemLine): boolean => {
    if (line.rewardId === rewardId) return true;
    const discount = line.discountId ? getDiscount(line.discountId) : undefined;
    return (
      discount !== undefined &&
      isMemberRewardDiscount(discount) &&
      discount.rewardIds?.includes(rewardId)
    );
  };

/** How many more items of the order in progress the reward pays for, by itself or by a discount. */
export const getRemainingRewardItemQuantity = (rewardId: string) => {
  const used = getOrderItems().filter(usesReward(rewardId)).length;
  return Math.max(0, getRewardAvailableQuantity([rewardId]) - used);
};
