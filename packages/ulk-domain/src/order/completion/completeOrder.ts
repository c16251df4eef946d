import { retry } from "../../http/poll.ts";
import { defaultTimeout } from "../../http/sendRequest.ts";
import { withTimeout } from "../../http/withTimeout.ts";
import { refreshMember } from "../../member/account/refreshMember.ts";
import { OrderCompletionStatus } from "../../sales-api/contract/completed-orders.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { loadCompletedOrder } from "../contents/completedOrders.ts";
import { clearOrderState } from "../lifecycle/abandonOrder.ts";
import { getOrder, getOrderId } from "../lifecycle/currentOrder.ts";
import { runInProgress } from "../lifecycle/inProgressActions.ts";
import { assertOrderCreated } from "../lifecycle/orderGuards.ts";
import { isSubscriptionOrder } from "../lifecycle/orderKinds.ts";
import { reportOrderCompleted } from "../lifecycle/settleOrder.ts";
import { handleSubscriptionOrderCompletion } from "./handleSubscriptionOrderCompletion.ts";
import { reloadUnlessCompleted } from "./reloadUnlessCompleted.ts";
import { assertOrderReady } from "../payments/assertOrderReady.ts";
import { UnknownChangeError } from "../../sales-api/confirmChange.ts";
import { ignoreNotFound } from "../../sales-api/failures.ts";
import { validateOrder } from "./validateOrder.ts";

interface CompletionOptions {
  /** Called while the order in progress can still be read, unless it was abandoned meanwhile. */
  onBeforeClearOrder?: (completion: OrderCompletion) => unknown;
}

/** To be called after each purchase, also one whose completion the app doesn't handle. */
export const refreshMemberAfterPurchase = async (order: Readonly<Order>) => {
  if (isSubscriptionOrder(order)) await handleSubscriptionOrderCompletion(order);
  await refreshMember();
};

/** The guest has paid: a short gap in the network must not look like a failure. In milliseconds. */
const retryTimeout = 3000;

const handleCompletion = (
  order: Readonly<Order>,
  completion: OrderCompletion,
  { onBeforeClearOrder }: CompletionOptions = {},
) =>
  runInProgress("handle-order-completion", async () => {
    const completedOrder = await retry(
      () => loadCompletedOrder(completion.orderId),
      retryTimeout,
      defaultTimeout,
    ).catch((error: unknown) => {
      // Nobody may take it for an order that isn't completed.
      if (getOrderId() === order.id) void reportOrderCompleted(completion);
      throw error;
    });
    await refreshMemberAfterPurchase(order);
    // The guest may have started the next order meanwhile, which must not be mistaken for this one.
    if ((getOrderId() ?? order.id) === order.id) await onBeforeClearOrder?.(completion);
    if (getOrderId() === order.id) clearOrderState();
    return completedOrder;
  });

/** Turns the order in progress into a completed one, after the server has completed it. */
export const handleOrderCompletion = async (
  completion: OrderCompletion,
  options?: CompletionOptions,
) => {
  const order = assertOrderCreated(getOrder(), "Cannot handle order completion");
  return handleCompletion(order, completion, options);
};

/** In milliseconds. */
const answerTimeout = 10_000;

/**
 * The server may have completed an order even if its response was lost on a bad network. Fails with an
 * `UnknownChangeError` if it doesn't say so either.
 */
const requestCompletion = async (orderId: string) => {
  const { create, get } = ulkapiClient.instance.v1.orders.completion;
  try {
    return await create(orderId);
  } catch (failure) {
    // Polling can take minutes, but a guest should soon see that there is no network.
    const completion = await withTimeout(() => get(orderId), answerTimeout).catch(() => {
      throw new UnknownChangeError("Nobody knows whether the order is completed.");
    });
    if (completion?.status !== OrderCompletionStatus.Completed) throw failure;
    return completion;
  }
};

/**
 * Completes the order in progress if nothing is left to pay. That counts even if it has expired or
 * the guest has left meanwhile: they have paid, and need their tickets.
 */
export const completeOrder = async (options?: CompletionOptions) => {
  const task = "Cannot complete order";
  const order = assertOrderCreated(getOrder(), task);
  return runInProgress("complete-order", async () => {
    // It isn't found if an earlier attempt has completed it and only the response was lost.
    await assertOrderReady(order, task).catch(ignoreNotFound);
    const validation = validateOrder(order);
    if (!validation.isValid) throw new Error(`${task}. ${validation.message}`);
    const completion = await reloadUnlessCompleted(order, () => requestCompletion(order.id));
    await handleCompletion(order, completion, options);
    return completion;
  });
};
