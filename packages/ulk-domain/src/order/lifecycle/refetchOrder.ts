import { HttpError } from "../../http/HttpError.ts";
import { retry } from "../../http/poll.ts";
import { defaultTimeout } from "../../http/sendRequest.ts";
import { withTimeout } from "../../http/withTimeout.ts";
import { logger } from "../../logger/logger.ts";
import { now } from "../../records/now.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder, getOrderId } from "./currentOrder.ts";
import { settleIfNotFound } from "./settleOrder.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

/** Fails unless the order is up to date then, or no longer needed. */
const fetchOnce = async (orderId: string) => {
  const order = getOrder();
  if (order?.id !== orderId) return;
  try {
    const response = await ulkapiClient.instance.v1.orders.getById(orderId);
    if (getOrder() === order) storeOrderAnswer(response);
    else if (getOrderId() === orderId)
      throw new Error("The order stored meanwhile may be newer, but may still lack other changes.");
  } catch (failure) {
    await settleIfNotFound(orderId, failure);
    if (!(failure instanceof HttpError && failure.isRefusal)) throw failure;
  }
};

let lastRun = 0;

const keepFetching = async ({ id, expiresAt }: Readonly<Order>) => {
  const run = ++lastRun;
  try {
    const timeLeft = Date.parse(expiresAt) - now() || 0;
    await retry(async () => run === lastRun && fetchOnce(id), timeLeft, defaultTimeout);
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
  await withTimeout(() => fetchOnce(order.id), answerTimeout).catch(() => void keepFetching(order));
};
