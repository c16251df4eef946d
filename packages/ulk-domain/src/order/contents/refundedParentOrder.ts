import { withTimeout } from "../../http/withTimeout.ts";
import { logger } from "../../logger/logger.ts";
import { getParentOrderId } from "../lifecycle/currentOrder.ts";
import { getCompletedOrder, isOrderFullyRefunded, loadCompletedOrder } from "./completedOrders.ts";

/** In milliseconds. Guests whose tickets can't be checked can pay all the same. */
const longestCheck = 5000;

/** Whether the tickets that food is ordered for have been refunded, as far as the app knows. */
export const isParentOrderRefunded = (parentOrderId = getParentOrderId()) => {
  const order = parentOrderId ? getCompletedOrder(parentOrderId) : undefined;
  return order !== undefined && isOrderFullyRefunded(order);
};

/** Looks on the server whether those tickets have been refunded, perhaps on another phone. */
export const checkParentOrderRefunded = async (parentOrderId = getParentOrderId()) => {
  if (!parentOrderId) return false;
  await withTimeout(() => loadCompletedOrder(parentOrderId, true), longestCheck).catch(
    (error: unknown) => logger.warn("The tickets that food is for can't be checked.", error),
  );
  return isParentOrderRefunded(parentOrderId);
};
