import { countCompletedOrderForAppRating } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { getMemberHash } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { requestCompletedOrder } from "ulk-domain/order/contents";
import type { OrderAnswer } from "ulk-domain/order/contents";
import { storeOrder, updateStoredOrders } from "./changeOrders.ts";
import { getUnfinishedOrders, removeUnfinishedOrder } from "./unfinishedOrders.ts";

/** Another member may have signed in before the payment succeeded: this phone isn't the buyer's any more. */
const isOfFormerMember = (buyersHash: string | undefined) => {
  const memberHash = isMemberSignedIn() ? getMemberHash() : undefined;
  return Boolean(buyersHash && memberHash) && buyersHash !== memberHash;
};

const storeBoughtOrder = async (answer: OrderAnswer, buyersHash: string | undefined) => {
  if (!isOfFormerMember(buyersHash)) await storeOrder(answer, buyersHash);
  // If the app is closed before, the next start stores it once more.
  if (await removeUnfinishedOrder(answer.record.order.id)) await countCompletedOrderForAppRating();
};

const findUnfinishedOrder = async (orderId: string) =>
  (await getUnfinishedOrders()).find(({ id }) => id === orderId);

/** Keeps a completed order on the phone, so that its tickets open without a network. */
export const storeCompletedOrder = async (orderId: string) => {
  mobileCoreLogger.info("Storing completed order for order ID", orderId);
  const unfinished = await findUnfinishedOrder(orderId);
  await storeBoughtOrder(await requestCompletedOrder({ orderId }), unfinished?.memberHash);
};

/** Stores a completed order for pages that don't wait for it. What is still missing is stored later. */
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
export const storeLoadedOrder = async (answer: OrderAnswer) => {
  const unfinished = await findUnfinishedOrder(answer.record.order.id);
  if (unfinished) await storeBoughtOrder(answer, unfinished.memberHash);
  else await updateStoredOrders([answer]);
};
