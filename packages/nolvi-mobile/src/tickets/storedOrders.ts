import {
  getCompletedOrderRecords,
  getMemberCompletedOrderRecords,
  saveCompletedOrderRecords,
  saveMemberCompletedOrderRecords,
} from "nolvi-mobile-core/device";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { isUpcomingCompletedOrder, separateOrders } from "ulk-domain/order/completion";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";

/** The orders on the phone, by who bought them. Those of a member go when the member signs out. */
const stores = {
  member: { get: getMemberCompletedOrderRecords, save: saveMemberCompletedOrderRecords },
  guest: { get: getCompletedOrderRecords, save: saveCompletedOrderRecords },
};
type Owner = keyof typeof stores;

/** All orders on the phone, also those that are over. */
export const getStoredOrders = async () =>
  (await Promise.all([stores.member.get(), stores.guest.get()])).flat();

export const getStoredUpcomingOrders = async () =>
  (await getStoredOrders()).filter(isUpcomingCompletedOrder);

const save = async (owner: Owner, records: readonly CompletedOrderRecord[]) => {
  // The member may have signed out while the orders were loading.
  if (owner === "member" && !isMemberSignedIn()) return;
  await stores[owner].save(records);
};

export const storeMemberOrders = (records: readonly CompletedOrderRecord[]) =>
  save("member", records);

const listOrders = ({ order, linkedOrders }: CompletedOrderRecord) => [
  order,
  ...(linkedOrders ?? []).map((linked) => linked.order),
];

const findOwner = async (record: CompletedOrderRecord) => {
  const ids = new Set(listOrders(record).map(({ id }) => id));
  for (const owner of ["member", "guest"] as const)
    if ((await stores[owner].get()).some(({ order }) => ids.has(order.id))) return owner;
  return undefined;
};

const store = (owner: Owner, record: CompletedOrderRecord) =>
  save(owner, separateOrders(listOrders(record), record.relatedData));

/** Stores an order that the guest has just bought, with all orders of the same visit. */
export const storeOrder = async (record: CompletedOrderRecord) =>
  store((await findOwner(record)) ?? (isMemberSignedIn() ? "member" : "guest"), record);

/** Replaces the phone's copy of an order, such as after a refund. */
export const updateStoredOrder = async (record: CompletedOrderRecord) => {
  const owner = await findOwner(record);
  if (owner) await store(owner, record);
};
