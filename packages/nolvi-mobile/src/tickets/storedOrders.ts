import { readStoredOrders } from "nolvi-mobile-core/device";
import { completeStoredOrder, isUpcomingCompletedOrder } from "ulk-domain/order/completion";
import type { CompletedOrderRecord } from "ulk-domain/sales-api/contract";

let latest: readonly CompletedOrderRecord[] = [];

/** As they were read last: a ticket must not wait for the phone's storage. */
export const getKnownOrders = () => latest;

/** All orders on the phone, also those that are over. */
export const getStoredOrders = async () => {
  latest = (await readStoredOrders()).map(({ record }) => completeStoredOrder(record));
  return latest;
};

export const getStoredUpcomingOrders = async () =>
  (await getStoredOrders()).filter(isUpcomingCompletedOrder);
