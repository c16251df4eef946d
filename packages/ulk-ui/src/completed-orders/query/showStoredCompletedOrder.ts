import { joinStoredOrders } from "ulk-domain/order/completion";
import type { CompletedOrderIdentifiers } from "ulk-domain/order/contents";
import { logger } from "ulk-domain/logger";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";
import { queryClient } from "../../frame/queries/queryClient.ts";
import {
  completedOrderQuery,
  computeRecordState,
  storedCopyUpdatedAt,
} from "./completedOrderQuery.ts";

/** Undefined if there is none, or if it is damaged: then the server's copy is waited for. */
const joinOrder = (records: readonly CompletedOrderRecord[], orderId: string) => {
  try {
    const record = joinStoredOrders(records, orderId);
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
export const showStoredCompletedOrder = (
  records: readonly CompletedOrderRecord[],
  orderId: string,
) => {
  const { queryKey } = completedOrderQuery({ orderId });
  // An earlier copy may be older than what is stored by now, the server's response isn't.
  const { dataUpdatedAt = 0 } = queryClient.getQueryState(queryKey) ?? {};
  const record = dataUpdatedAt > storedCopyUpdatedAt ? undefined : joinOrder(records, orderId);
  if (record) queryClient.setQueryData(queryKey, record, { updatedAt: storedCopyUpdatedAt });
};
