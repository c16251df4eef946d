import { changeStoredOrders } from "nolvi-mobile-core/device";
import type { StoredOrder } from "nolvi-mobile-core/device";
import {
  completeStoredOrder,
  isUpcomingCompletedOrder,
  separateOrders,
} from "ulk-domain/order/completion";
import type { OrderAnswer } from "ulk-domain/order/contents";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";

// How the orders on the phone change. Most starts don't need it at once.

/** The orders of a visit. The server sends them all with each of them. */
const separate = ({ record: { order, linkedOrders, relatedData } }: OrderAnswer) =>
  separateOrders([order, ...(linkedOrders ?? []).map((linked) => linked.order)], relatedData);

const idOf = ({ record }: StoredOrder) => record.order.id;

/** Orders that the phone has stay with whoever has bought them. */
const put = (
  orders: readonly StoredOrder[],
  records: readonly CompletedOrderRecord[],
  asOf: number,
  memberHash: string | undefined,
) => {
  const ordersById = new Map(orders.map((order) => [idOf(order), order]));
  for (const record of records) {
    const buyer = ordersById.get(record.order.id) ?? { memberHash };
    ordersById.set(record.order.id, { record, asOf, memberHash: buyer.memberHash });
  }
  return [...ordersById.values()];
};

/** Replaces the phone's copies of orders, such as after a refund, if it has any. */
export const updateStoredOrders = (answers: readonly OrderAnswer[]) =>
  changeStoredOrders((stored) =>
    answers.reduce((orders, answer) => {
      const records = separate(answer);
      const ids = new Set(records.map(({ order }) => order.id));
      const known = orders.find((order) => ids.has(idOf(order)));
      return known ? put(orders, records, answer.asOf, known.memberHash) : orders;
    }, stored),
  );

/** Stores an order that has just been bought, with all orders of the same visit. Guests have no hash. */
export const storeOrder = (answer: OrderAnswer, buyersHash: string | undefined) =>
  changeStoredOrders((orders) => put(orders, separate(answer), answer.asOf, buyersHash));

/**
 * Stores the list of a member's orders that aren't over. It decides which of the phone's are theirs: a guest may have
 * signed in only to pay, and would lose a ticket that the server doesn't know as the member's by signing out.
 */
export const storeMemberOrders = (
  records: readonly CompletedOrderRecord[],
  asOf: number,
  memberHash: string,
) =>
  changeStoredOrders((orders) => {
    const ids = new Set(records.map(({ order }) => order.id));
    const isForeign = (order: StoredOrder) =>
      (order.memberHash === memberHash || order.memberHash === "") &&
      order.asOf < asOf &&
      isUpcomingCompletedOrder(completeStoredOrder(order.record));
    return put(orders, records, asOf, memberHash).map((order) => {
      if (ids.has(idOf(order))) return { ...order, memberHash };
      return isForeign(order) ? { ...order, memberHash: undefined } : order;
    });
  });

/** Those of earlier members go when another one signs in. What guests have bought stays. */
export const removeOrdersOfOthers = (memberHash: string, hasJustSignedIn: boolean) =>
  changeStoredOrders((orders) => {
    const own = orders.filter(
      (order) =>
        order.memberHash === undefined ||
        order.memberHash === memberHash ||
        // Whose it is wasn't stored: theirs if they were signed in all the time.
        (order.memberHash === "" && !hasJustSignedIn),
    );
    return own.length < orders.length ? own : orders;
  });
