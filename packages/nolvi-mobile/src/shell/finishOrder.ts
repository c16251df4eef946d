import { canSeeOtherTabs } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import {
  cancelOrderById,
  clearOrderState,
  getOrder,
  getOrderId,
  isOrderActionInProgress,
  settleOrder,
} from "ulk-domain/order/lifecycle";
import { storeCompletedOrder } from "../tickets/storeCompletedOrder.ts";

/**
 * Stores the tickets of an order that was completed while the app was closed, and cancels an unpaid
 * one. Returns whether the order has ended. Throws when the server doesn't answer.
 */
export const finishOrder = async (orderId: string) => {
  const outcome = await settleOrder(orderId);
  if (outcome.state === "Completed") {
    await storeCompletedOrder(outcome.completion.orderId);
    return true;
  }
  if (outcome.state === "Paying") return false;
  if (outcome.state === "Gone") return true;
  // After a reload the guest may continue with it.
  const isChanged = getOrder() !== outcome.response.order || isOrderActionInProgress();
  if ((getOrderId() === orderId && isChanged) || !canSeeOtherTabs()) return false;

  if (getOrderId() === orderId) clearOrderState();
  mobileCoreLogger.info(`Abandoned order id "${orderId}" found, trying to cancel it.`);
  return cancelOrderById(orderId);
};
