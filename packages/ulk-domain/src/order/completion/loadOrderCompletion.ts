import { getOrder } from "../lifecycle/currentOrder.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { runInProgress } from "../lifecycle/inProgressActions.ts";
import { loadPaidOrderCompletion } from "../lifecycle/paidOrderCompletion.ts";
import { reloadUnlessCompleted } from "./reloadUnlessCompleted.ts";

/**
 * Waits until the completion started by a payment is decided; undefined if there is none. The
 * result counts even if the order has expired meanwhile: the guest may have paid.
 */
export const loadOrderCompletion = async () => {
  const order = assertOrderCreated(getOrder(), "Cannot load order completion");
  return runInProgress("load-order-completion", () =>
    reloadUnlessCompleted(order, () => loadPaidOrderCompletion(order.id)),
  );
};
