import { HttpError } from "../../http/HttpError.ts";
import { HttpStatusCode } from "../../http/HttpStatusCode.ts";
import { logger } from "../../logger/logger.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { stores } from "../../stores/stores.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

const isRefusal = (failure: unknown) =>
  failure instanceof HttpError &&
  failure.statusCode < 500 &&
  // This is also what a second try to remove something is told.
  failure.statusCode !== HttpStatusCode.NotFound;

/**
 * An action that failed without an answer may have changed the order all the same. The app must know:
 * it only saves what differs from the order.
 */
export const fetchLostAnswer = async (order: Readonly<Order>, failure: unknown) => {
  if (isRefusal(failure)) return;
  try {
    const answer = await ulkapiClient.instance.v1.orders.getById(order.id);
    // Whatever has come meanwhile is newer.
    if (stores.order.data.order === order) storeOrderAnswer(answer);
  } catch (error) {
    logger.error("Failed to load what an order has after a lost answer.", error);
  }
};
