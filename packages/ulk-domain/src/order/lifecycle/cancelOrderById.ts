import { logger } from "../../logger/logger.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";

/**
 * Frees the seats, and returns whether it succeeded. Never fails: the server frees them anyway once
 * the order has expired.
 */
export const cancelOrderById = async (orderId: string) => {
  try {
    await ulkapiClient.instance.v1.orders.cancel(orderId);
    return true;
  } catch (error) {
    logger.error(`Failed to cancel order with ID: ${orderId}.`, error);
    return false;
  }
};
