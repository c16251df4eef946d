import { logger } from "../../logger/logger.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";

/** Gives the seats back. Never fails: the server does it by itself when the order's time is over. */
export const cancelOrderById = async (orderId: string) => {
  try {
    await ulkapiClient.instance.v1.orders.cancel(orderId);
  } catch (error) {
    logger.error(`Failed to cancel order with ID: ${orderId}.`, error);
  }
};
