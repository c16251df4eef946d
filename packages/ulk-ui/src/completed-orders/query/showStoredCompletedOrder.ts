import { joinStoredOrders } from "ulk-domain/order/completion";
import type { CompletedOrderIdentifiers, OrderAnswer } from "ulk-domain/order/contents";
import { logger } from "ulk-domain/logger";
import { queryClient } from "../../frame/queries/queryClient.ts";
import { completedOrderQuery, computeRecordState } from "./completedOrderQuery.ts";

/** Undefined if there is none, or if it is damaged: then the server's copy is waited for. */
const joinOrder = (orders: readonly OrderAnswer[], orderId: string) => {
  try {
    const record = joinStoredOrders(
      orders.map((order) => order.record),
      orderId,
    );
    if (record) computeRecordState(record);
    return record;
  } catch (error) {
    logger.warn(`The stored order '${orderId}' can't be shown.`, error);
    return undefined;
  }
};

/** Whether a completed order shows without waiting for the server. */
export const isCompletedOrderKnown = (identifiers: CompletedOrderIdentifiers) =>
  queryClient.getQueryData(completedOrderQuery(identifiers).queryKey) !== undefined;

/**
 * Lets a completed order be shown at once, also without a network. Takes all orders on the phone, as
 * others may belong to the same visit. Call it before the order is drawn.
 */
export const showStoredCompletedOrder = (orders: readonly OrderAnswer[], orderId: string) => {
  const { queryKey } = completedOrderQuery({ orderId });
  const known = queryClient.getQueryData<OrderAnswer>(queryKey);
  const { asOf = 0 } = orders.find(({ record }) => record.order.id === orderId) ?? {};
  if (known && known.asOf >= asOf) return;
  const record = joinOrder(orders, orderId);
  if (record) queryClient.setQueryData(queryKey, { record, asOf });
};
