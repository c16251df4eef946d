import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { clearOrderState, hasOrder } from "ulk-domain/order/lifecycle";
import { clearCurrentRedirectPayment } from "ulk-domain/order/payments";
import type { OrderCompletion } from "ulk-domain/sales-api/contract";
import { useNavigateToCompletedOrder } from "../../navigation/destinations.ts";
import { CompletedOrderEntryType } from "../../navigation/routePaths.ts";
import { waitForTransition } from "../../navigation/useIsTransitionAnimationCompleted.ts";
import { tryStoreCompletedOrder } from "../../tickets/storeCompletedOrder.ts";

/** Opens the tickets of an order that was paid, and stores them. */
export const useOpenPaidOrder = () => {
  const navigateToCompletedOrder = useNavigateToCompletedOrder();
  return async ({ orderId }: OrderCompletion) => {
    // Several signals may report the same payment: the first one has cleared the order.
    if (!hasOrder()) return;
    clearOrderState();
    clearCurrentRedirectPayment();
    mobileCoreLogger.info(`Order ${orderId} is paid and completed.`);
    void tryStoreCompletedOrder(orderId);
    await waitForTransition();
    navigateToCompletedOrder(orderId, CompletedOrderEntryType.Order);
  };
};
