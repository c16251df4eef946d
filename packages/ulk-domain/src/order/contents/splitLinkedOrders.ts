import type {
  CompletedOrderRecord,
  CompletedOrderRelatedData,
} from "../../sales-api/contract/completed-orders.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { isCompletedStandardOrder, isParentOrder } from "../lifecycle/orderKinds.ts";

/** A completed order with the orders that have added food to it. */
interface CompletedOrderGroup {
  /** The requested order: the parent or a child. */
  order: Order;
  /** The other orders of the group. */
  linkedOrders: Order[];
  parentOrder: Order;
  /** The oldest first. */
  childOrders: Order[];
  relatedData: CompletedOrderRelatedData;
}

export const splitLinkedOrders = (record: CompletedOrderRecord): CompletedOrderGroup => {
  const { order, relatedData } = record;
  const linkedOrders = isCompletedStandardOrder(order)
    ? (record.linkedOrders ?? []).map((linked) => linked.order)
    : [];
  const group = [order, ...linkedOrders];
  // Child orders also come alone: those of a member's visits are stored one by one.
  const parentOrder = linkedOrders.length === 0 ? order : group.find(isParentOrder);
  if (!parentOrder) throw new Error("Could not find the parent order.");

  const childOrders = group
    .filter(({ id }) => id !== parentOrder.id)
    .toSorted((a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt));
  return { order, linkedOrders, parentOrder, childOrders, relatedData };
};
