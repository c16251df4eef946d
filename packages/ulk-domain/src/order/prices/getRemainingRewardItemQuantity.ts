import { getOrderItems } from "../contents/orderItems.ts";
import { getRequiredRewardIds } from "./discounts.ts";
import { getRewardAvailableQuantity } from "./rewards.ts";

/** How many more items of the order in progress the reward pays for, by itself or by a discount. */
export const getRemainingRewardItemQuantity = (rewardId: string) => {
  const used = getOrderItems().filter(
    (line) =>
      line.rewardId === rewardId || getRequiredRewardIds(line.discountId)?.includes(rewardId),
  );
  return Math.max(0, getRewardAvailableQuantity([rewardId]) - used.length);
};
