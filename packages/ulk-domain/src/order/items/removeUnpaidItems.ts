import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { getOrderItems, hasPromotion } from "../contents/orderItems.ts";
import { getDiscountQuantityLimit, isDiscountAvailable } from "../prices/discounts.ts";
import { OrderEntityType } from "../prices/orderEntities.ts";
import { getRewardAvailableQuantity } from "../prices/rewards.ts";
import { keepOrderItems } from "./editOrderItems.ts";

/** How many lines there can be with the discount or the reward of one. */
const getPromotionLimit = ({ discountId, rewardId }: OrderItemLine) => {
  if (rewardId) return getRewardAvailableQuantity([rewardId]);
  if (!discountId) return Infinity;
  return isDiscountAvailable(discountId) === false
    ? 0
    : getDiscountQuantityLimit(discountId, { type: OrderEntityType.Item });
};

/** Takes out of the guest's choice what its discount or reward does not pay for any more. */
export const removeUnpaidItems = () =>
  keepOrderItems(
    getOrderItems().filter((line, index, lines) => {
      const linesBefore = lines.slice(0, index).filter((one) => hasPromotion(one, line));
      return linesBefore.length < getPromotionLimit(line);
    }),
  );
