import { canSeeOtherTabs } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { handleOrderCompletion } from "ulk-domain/order/completion";
import {
  cancelOrderById,
  clearOrderState,
  getOrder,
  getOrderId,
  isOrderActionInProgress,
  loadOrderOutcome,
} from "ulk-domain/order/lifecycle";
import { storeCompletedOrder } from "../tickets/storeCompletedOrder.ts";

/**
 * Stores the tickets of an order that was completed while the app was closed, and cancels an unpaid
 * one. Returns whether the order has ended. Throws when the server doesn't answer.
 */
export const finishOrder = async (orderId: string) => {
  const order = getOrder();
  const outcome = await loadOrderOutcome(orderId);
  if (outcome.state === "Completed") {
    await storeCompletedOrder(outcome.completion.orderId);
    if (getOrderId() === orderId) await handleOrderCompletion(outcome.completion);
    return true;
  }
  if (outcome.state === "Paying") return false;
  // After a reload the guest may continue with it.
  const isChanged = getOrder() !== order || isOrderActionInProgress();
  const isInUse = (getOrderId() === orderId && isChanged) || !canSeeOtherTabs();
  if (outcome.state === "Unpaid" && isInUse) return false;

  if (getOrderId() === orderId) clearOrderState();
  if (outcome.state === "Gone") return true;
  mobileCoreLogger.info(`Abandoned order id "${orderId}" found, trying to cancel it.`);
  return cancelOrderById(orderId);
};
