import { logger } from "../../logger/logger.ts";
import { confirmChange } from "../../sales-api/confirmChange.ts";
import { isNotFound } from "../../sales-api/failures.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";

const isGone = async (orderId: string) => {
  try {
    await ulkapiClient.instance.v1.orders.getById(orderId);
    return undefined;
  } catch (failure) {
    if (await isNotFound(failure)) return true;
    throw failure;
  }
};

/**
 * Frees the seats and the gift cards, and returns whether it succeeded. After a gap in the network it is
 * sent again: the guest would find their own seats taken. Never fails: the server frees them anyway once
 * the order has expired.
 */
export const cancelOrderById = async (orderId: string) => {
  try {
    await confirmChange({
      send: () => ulkapiClient.instance.v1.orders.cancel(orderId),
      findProof: () => isGone(orderId),
    });
    return true;
  } catch (error) {
    logger.error(`Failed to cancel order with ID: ${orderId}.`, error);
    return false;
  }
};
