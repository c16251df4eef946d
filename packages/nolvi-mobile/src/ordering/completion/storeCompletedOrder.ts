import {
  countCompletedOrderForAppRating,
  getCompletedOrderRecords,
  getMemberCompletedOrderRecords,
  saveCompletedOrderRecord,
  saveMemberCompletedOrderRecords,
} from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { fetchCompletedOrder } from "ulk-domain/order/completion";

/** Keeps a completed order on the phone, so that its tickets open without a network. */
export const storeCompletedOrder = async (orderId: string) => {
  mobileCoreLogger.info("Storing completed order for order ID", orderId);
  const record = await fetchCompletedOrder({ orderId });
  const isOfMember = isMemberSignedIn();
  const stored = await (isOfMember ? getMemberCompletedOrderRecords() : getCompletedOrderRecords());
  await (isOfMember ? saveMemberCompletedOrderRecords([record]) : saveCompletedOrderRecord(record));
  // The next start stores it once more.
  if (!stored.some(({ order }) => order.id === record.order.id))
    await countCompletedOrderForAppRating();
};
