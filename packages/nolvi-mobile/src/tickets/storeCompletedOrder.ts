import { countCompletedOrderForAppRating } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { fetchCompletedOrder } from "ulk-domain/order/completion";
import { getStoredOrders, storeOrder } from "./storedOrders.ts";
import { removeUnfinishedOrder } from "./unfinishedOrders.ts";

/** Keeps a completed order on the phone, so that its tickets open without a network. */
export const storeCompletedOrder = async (orderId: string) => {
  mobileCoreLogger.info("Storing completed order for order ID", orderId);
  const record = await fetchCompletedOrder({ orderId });
  const stored = await getStoredOrders();
  await storeOrder(record);
  // If the app is closed in here, the next start stores it once more.
  if (!stored.some(({ order }) => order.id === record.order.id))
    await countCompletedOrderForAppRating();
  await removeUnfinishedOrder(orderId);
};

/** The same for pages that don't wait for it. The next start stores what is still missing. */
export const tryStoreCompletedOrder = async (orderId: string) => {
  try {
    await storeCompletedOrder(orderId);
  } catch (error) {
    mobileCoreLogger.error("Failed to store completed order", error);
  }
};
