import { runInAction, when } from "mobx";
import { poll } from "../../http/poll.ts";
import { defaultTimeout } from "../../http/sendRequest.ts";
import { withTimeout } from "../../http/withTimeout.ts";
import { logger } from "../../logger/logger.ts";
import type { OrderCompletion } from "../../sales-api/contract/completed-orders.ts";
import { isNotFound } from "../../sales-api/failures.ts";
import type { OrderEnd } from "../../stores/orderStates.ts";
import { stores } from "../../stores/stores.ts";
import { abandonOrder } from "./abandonOrder.ts";
import { getOrder, getOrderId, getParentOrderId, isOrderExpired } from "./currentOrder.ts";
import { endGuestWithOrder } from "./guest.ts";
import { isActionRunning, runInProgress } from "./inProgressActions.ts";
import { loadOrderOutcome } from "./orderOutcome.ts";
import type { OrderOutcome } from "./orderOutcome.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";
import { getWebPaymentStatuses, isPaymentUndecided } from "./webPayments.ts";

/**
 * How the order in progress has ended, until the guest has left it: completed, or without a completion
 * cancelled or expired. Undefined while it goes on.
 */
export const getOrderEnd = () => {
  const { end } = stores.orderTemporary.data;
  return end?.orderId === getOrderId() ? end : undefined;
};

const endOrder = (end: OrderEnd) =>
  runInAction(() => {
    const known = getOrderEnd();
    // Without a network it may seem to have expired, although it was completed.
    if (!known || (end.completion && !known.completion)) stores.orderTemporary.data.end = end;
    if (end.completion) endGuestWithOrder(getParentOrderId() ?? end.completion.orderId);
  });

/**
 * To be called when the order in progress has been completed. Resolves when the guest has left it for
 * their tickets.
 */
export const reportOrderCompleted = async (completion: OrderCompletion) => {
  const orderId = getOrderId();
  if (!orderId) return;
  endOrder({ orderId, completion });
  await when(() => getOrderId() !== orderId);
};

const running = new Map<string, Promise<OrderOutcome>>();

const settle = async (orderId: string) => {
  const order = getOrder();
  const outcome = await loadOrderOutcome(orderId);
  if (getOrderId() !== orderId) return outcome;
  if (outcome.state === "Completed") endOrder({ orderId, completion: outcome.completion });
  else if (outcome.state === "Gone") endOrder({ orderId, mayBePaid: outcome.mayBePaid });
  // What was stored meanwhile is newer.
  else if (getOrder() === order) storeOrderAnswer(outcome.response);
  return outcome;
};

/**
 * Asks the server what has become of an order. If it is the one in progress and has ended, it ends here,
 * too, but stays readable until the guest has left it. Fails if the server doesn't answer: then the
 * guest may have paid.
 */
export const settleOrder = (orderId: string) => {
  const settling =
    running.get(orderId) ?? settle(orderId).finally(() => void running.delete(orderId));
  running.set(orderId, settling);
  return settling;
};

/** For a request that has failed: it may be the order that isn't there any more. Never fails. */
export const settleIfNotFound = async (orderId: string, failure: unknown) => {
  if (!(await isNotFound(failure))) return;
  await settleOrder(orderId).catch((error: unknown) =>
    logger.warn("Nobody knows yet what has become of an order.", error),
  );
};

/** In milliseconds: a payment that is pending at the end of its order's time is soon decided. */
const decisionTimeout = 10 * 60_000;

/** In milliseconds: if the server hasn't answered by then, an order without a payment ends by the phone's clock. */
const answerTimeout = 5000;

const settleExpiredOrder = async (orderId: string) => {
  const isDecided = () =>
    getOrderId() !== orderId || getOrderEnd() !== undefined || !isOrderExpired();

  await when(() => !isActionRunning("complete-order", "handle-order-completion"));
  if (isDecided()) return;
  if (!isPaymentUndecided()) {
    const outcome = await withTimeout(() => settleOrder(orderId), answerTimeout).catch(
      (error: unknown) => logger.warn("The server doesn't say whether an order has ended.", error),
    );
    if (isDecided()) return;
    const mayBePaid = outcome
      ? outcome.state === "Paying"
      : Object.values(getWebPaymentStatuses()).some(Boolean);
    if (!mayBePaid && !isPaymentUndecided()) {
      abandonOrder(false);
      endOrder({ orderId });
      return;
    }
  }
  const polling = poll(
    async () => {
      if (isDecided()) return true;
      await settleOrder(orderId);
      return isDecided();
    },
    {
      predicate: Boolean,
      exponentialWaitTime: true,
      cumulativeRequestsTimeoutInMilliseconds: decisionTimeout,
    },
    defaultTimeout,
  ).catch((error: unknown) => logger.warn("The end of an order is unknown.", error));
  await Promise.race([polling, when(isDecided)]);
};

/**
 * To be called when the time of the order in progress is over. An unpaid one is cancelled, but not before
 * the server has answered: phones set their clock when they wake up, and the answer brings the right time.
 * While a payment may still succeed, only the server knows how the order ends, or that it has more time.
 * Until then the order's controls are disabled: nobody is asked to pay for what is probably gone.
 */
export const expireOrder = async () => {
  const orderId = getOrderId();
  if (orderId) await runInProgress("expire-order", () => settleExpiredOrder(orderId));
};
