import { readStoredOrders } from "nolvi-mobile-core/device";
import type { StoredOrder } from "nolvi-mobile-core/device";
import { completeStoredOrder, isUpcomingCompletedOrder } from "ulk-domain/order/completion";

let latest: readonly StoredOrder[] = [];

/** As they were read last: a ticket must not wait for the phone's storage. */
export const getKnownOrders = () => latest;

/** All orders on the phone, also those that are over. */
export const getStoredOrders = async () => {
  latest = (await readStoredOrders()).map((order) => ({
    ...order,
    record: completeStoredOrder(order.record),
  }));
  return latest;
};

export const getStoredUpcomingOrders = async () =>
  (await getStoredOrders()).map(({ record }) => record).filter(isUpcomingCompletedOrder);
