import { countCompletedOrderForAppRating } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { rememberSession } from "ulk-domain/member/session";
import { fetchCompletedOrder } from "ulk-domain/order/completion";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { storeOrder, updateStoredOrder } from "./storedOrders.ts";
import { getUnfinishedOrderIds, removeUnfinishedOrder } from "./unfinishedOrders.ts";

const storeBoughtOrder = async (
  record: CompletedOrderRecord,
  isSameSession = rememberSession(),
) => {
  await storeOrder(record, isSameSession);
  // If the app is closed before, the next start stores it once more.
  if (await removeUnfinishedOrder(record.order.id)) await countCompletedOrderForAppRating();
};

/** Keeps a completed order on the phone, so that its tickets open without a network. */
export const storeCompletedOrder = async (orderId: string) => {
  mobileCoreLogger.info("Storing completed order for order ID", orderId);
  const isSameSession = rememberSession();
  await storeBoughtOrder(await fetchCompletedOrder({ orderId }), isSameSession);
};

/** The same for pages that don't wait for it. What is still missing is stored later. */
export const tryStoreCompletedOrder = async (orderId: string) => {
  try {
    await storeCompletedOrder(orderId);
  } catch (error) {
    mobileCoreLogger.error("Failed to store completed order", error);
  }
};

/**
 * Brings the phone's copies of an order up to date. One that the guest has just bought may have none:
 * its first request can have failed.
 */
export const storeLoadedOrder = async (record: CompletedOrderRecord) => {
  const unfinishedIds = await getUnfinishedOrderIds();
  if (unfinishedIds.includes(record.order.id)) await storeBoughtOrder(record);
  else await updateStoredOrder(record);
};
