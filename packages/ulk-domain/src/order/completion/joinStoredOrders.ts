import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";

/** The last list has the last word about a record that is in several. */
const joinRelatedData = (all: readonly CompletedOrderRelatedData[]) => {
  const joined: Record<string, unknown> = Object.assign({}, ...all);
  for (const [name, value] of Object.entries(joined))
    if (Array.isArray(value))
      joined[name] = all.flatMap((data) => data[name as keyof typeof data] ?? []);
  return joined as unknown as CompletedOrderRelatedData;
};

/**
 * A completed order from those on the phone, as the server would send it. Each is stored with its own
 * records, and those of a member's visits without the other orders of the same visit.
 */
export const joinStoredOrders = (
  records: readonly CompletedOrderRecord[],
  orderId: string,
): CompletedOrderRecord | undefined => {
  const ordersById = new Map<string, Order>();
  for (const { order, linkedOrders } of records)
    for (const linked of linkedOrders ?? []) ordersById.set(linked.order.id, linked.order);
  for (const { order } of records) ordersById.set(order.id, order);

  const order = ordersById.get(orderId);
  if (!order) return undefined;
  const parentId = order.parentOrderId ?? order.id;
  const group = [...ordersById.values()].filter(
    ({ id, parentOrderId }) => id === parentId || parentOrderId === parentId,
  );
  const own = (record: CompletedOrderRecord) => record.order.id === orderId;
  const related = records
    .filter(({ order: { id } }) => group.some((one) => one.id === id))
    .toSorted((one, other) => Number(own(one)) - Number(own(other)));
  return {
    order,
    // Food that was added to an unknown order stands alone.
    linkedOrders: ordersById.has(parentId)
      ? group.filter(({ id }) => id !== orderId).map((linked) => ({ order: linked }))
      : [],
    relatedData: joinRelatedData(related.map(({ relatedData }) => relatedData)),
  };
};
