import type { OrderItemLine } from "../../sales-api/contract/orders.ts";
import { selector } from "../../stores/selector.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { getOrderItemLines } from "./orderItemLines.ts";

/**
 * The item lines of the order in progress, or the unsaved choice in their place. Every count, limit
 * and total of items reads these.
 */
export const getOrderItems = selector((): readonly OrderItemLine[] => {
  const order = getOrder();
  return getOrderSelections().items ?? (order ? getOrderItemLines(order) : []);
});
