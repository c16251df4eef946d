import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";

/** The last list has the last word about a record that is in several. */
export const joinRelatedData = (
  all: readonly CompletedOrderRelatedData[],
): CompletedOrderRelatedData => {
  const join = <Entity>(getList: (data: CompletedOrderRelatedData) => readonly Entity[]) =>
    all.flatMap((data) => getList(data) ?? []);
  return {
    films: join(({ films }) => films),
    ticketTypes: join(({ ticketTypes }) => ticketTypes),
    items: join(({ items }) => items),
    itemServiceAreas: join((data) => data.itemServiceAreas),
    itemShowtimeDeliveryWindows: join((data) => data.itemShowtimeDeliveryWindows),
    itemPostalDeliveryMethods: join((data) => data.itemPostalDeliveryMethods),
    showtimes: join(({ showtimes }) => showtimes),
    sites: join(({ sites }) => sites),
    screens: join(({ screens }) => screens),
    censorRatings: join(({ censorRatings }) => censorRatings),
    areaCategories: join(({ areaCategories }) => areaCategories),
  };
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
  const linked = records.flatMap(({ linkedOrders }) => linkedOrders ?? []);
  for (const { order } of [...linked, ...records]) ordersById.set(order.id, order);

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
      ? group.filter(({ id }) => id !== orderId).map((other) => ({ order: other }))
      : [],
    relatedData: joinRelatedData(related.map(({ relatedData }) => relatedData)),
  };
};
