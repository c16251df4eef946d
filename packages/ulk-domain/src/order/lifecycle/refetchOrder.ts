import { HttpError } from "../../http/HttpError.ts";
import { poll } from "../../http/poll.ts";
import { defaultTimeout } from "../../http/sendRequest.ts";
import { withTimeout } from "../../http/withTimeout.ts";
import { logger } from "../../logger/logger.ts";
import { now } from "../../records/now.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder, getOrderId } from "./currentOrder.ts";
import { settleIfNotFound } from "./settleOrder.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

/** Returns whether the order is up to date, or no longer needed. */
const fetchOnce = async (orderId: string) => {
  const order = getOrder();
  if (order?.id !== orderId) return true;
  try {
    const response = await ulkapiClient.instance.v1.orders.getById(orderId);
    // The order stored meanwhile may be newer, but may still lack other changes.
    if (getOrder() !== order) return getOrderId() !== orderId;
    storeOrderAnswer(response);
    return true;
  } catch (failure) {
    await settleIfNotFound(orderId, failure);
    return failure instanceof HttpError && failure.isRefusal;
  }
};

let lastRun = 0;

const keepFetching = async ({ id, expiresAt }: Readonly<Order>) => {
  const run = ++lastRun;
  try {
    await poll(
      () => run !== lastRun || fetchOnce(id),
      {
        predicate: Boolean,
        exponentialWaitTime: true,
        cumulativeRequestsTimeoutInMilliseconds: Date.parse(expiresAt) - now() || 0,
      },
      defaultTimeout,
    );
  } catch (error) {
    logger.error("Failed to reload an order after a lost response.", error);
  }
};

/** In milliseconds: the guest waits for it. */
const answerTimeout = 3000;

/**
 * For when the order may have changed or ended without the app noticing, which only saves what differs from
 * it. Waits for one attempt; on a bad network, others follow until the order expires.
 */
export const refetchOrder = async (order: Readonly<Order>) => {
  const fetching = withTimeout(() => fetchOnce(order.id), answerTimeout);
  if (!(await fetching.catch(() => false))) void keepFetching(order);
};
