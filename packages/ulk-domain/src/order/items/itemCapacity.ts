import { getOrderItemCount } from "../contents/orderItems.ts";
import { getOrderEntityMaximum, OrderEntityType } from "../prices/orderEntities.ts";

/** How many items an order can have, or fewer if a menu sets a lower limit. */
export const getMaximumItemCount = (limit = Infinity) =>
  Math.min(limit, getOrderEntityMaximum({ type: OrderEntityType.Item }));

/** How many more items the order has room for. */
export const getRemainingItemCapacity = (limit?: number) =>
  Math.max(0, getMaximumItemCount(limit) - getOrderItemCount());
