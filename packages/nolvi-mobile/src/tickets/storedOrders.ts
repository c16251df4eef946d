import {
  getCompletedOrderRecords,
  getMemberCompletedOrderRecords,
  saveCompletedOrderRecords,
  saveMemberCompletedOrderRecords,
} from "nolvi-mobile-core/device";
import { isMemberSignedIn } from "ulk-domain/member/session";
import {
  completeStoredOrder,
  isUpcomingCompletedOrder,
  separateOrders,
} from "ulk-domain/order/completion";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";

/** The orders on the phone, by who bought them. Those of a member go when the member signs out. */
const stores = {
  member: { get: getMemberCompletedOrderRecords, save: saveMemberCompletedOrderRecords },
  guest: { get: getCompletedOrderRecords, save: saveCompletedOrderRecords },
};

let latest: readonly CompletedOrderRecord[] = [];

/** As they were read last: a ticket must not wait for the phone's storage. */
export const getKnownOrders = () => latest;

/** All orders on the phone, also those that are over. */
export const getStoredOrders = async () => {
  const [ofMember, ofGuest] = await Promise.all([stores.member.get(), stores.guest.get()]);
  // A session may have ended while the member paid: then both have the order, and the member's copy
  // is the newer one.
  const memberIds = new Set(ofMember.map(({ order }) => order.id));
  latest = [...ofMember, ...ofGuest.filter(({ order }) => !memberIds.has(order.id))].map(
    completeStoredOrder,
  );
  return latest;
};

export const getStoredUpcomingOrders = async () =>
  (await getStoredOrders()).filter(isUpcomingCompletedOrder);

export const storeMemberOrders = stores.member.save;

const separate = ({ order, linkedOrders, relatedData }: CompletedOrderRecord) =>
  separateOrders([order, ...(linkedOrders ?? []).map((linked) => linked.order)], relatedData);

/** Replaces the phone's copies of an order, such as after a refund. Returns whether it has any. */
export const updateStoredOrder = async (record: CompletedOrderRecord) => {
  const records = separate(record);
  const ids = new Set(records.map(({ order }) => order.id));
  let isStored = false;
  for (const { get, save } of Object.values(stores))
    if ((await get()).some(({ order }) => ids.has(order.id))) {
      await save(records);
      isStored = true;
    }
  return isStored;
};

/**
 * Stores an order that the guest has just bought, with all orders of the same visit. `isSameSession` says
 * whether nobody has signed in or out since: the next member's orders are their own.
 */
export const storeOrder = async (record: CompletedOrderRecord, isSameSession: () => boolean) => {
  if (await updateStoredOrder(record)) return;
  await stores[isSameSession() && isMemberSignedIn() ? "member" : "guest"].save(separate(record));
};
