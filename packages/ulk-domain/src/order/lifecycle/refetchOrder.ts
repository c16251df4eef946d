import { HttpError } from "../../http/HttpError.ts";
import { poll } from "../../http/poll.ts";
import { defaultTimeout } from "../../http/sendRequest.ts";
import { logger } from "../../logger/logger.ts";
import { now } from "../../records/now.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getOrder, getOrderId } from "./currentOrder.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

/** Tells whether the app has the order as the server has it, or needs it no more. */
const fetchOnce = async (orderId: string) => {
  const order = getOrder();
  if (order?.id !== orderId) return true;
  try {
    const answer = await ulkapiClient.instance.v1.orders.getById(orderId);
    // What has come meanwhile may be newer, but need not tell of everything.
    if (getOrder() !== order) return getOrderId() !== orderId;
    storeOrderAnswer(answer);
    return true;
  } catch (failure) {
    // The server has no such order any more.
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
    logger.error("Failed to load what an order has after a lost answer.", error);
  }
};

/**
 * For when the order may have changed without the app's knowledge, which only saves what differs from
 * it. Waits for one try; on a bad network others follow until the order's time is over.
 */
export const refetchOrder = async (order: Readonly<Order>) => {
  if (!(await fetchOnce(order.id))) void keepFetching(order);
};
