import { readStoredOrders } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { completeStoredOrder, isUpcomingCompletedOrder } from "ulk-domain/order/completion";
import { updateStoredOrder } from "./changeOrders.ts";
import { requestOrder } from "./requestOrder.ts";

/** In milliseconds: how long a copy is taken as true. */
const freshTime = 10 * 60_000;

/**
 * Shortly after the app's start, when this file comes. Before that the app may have been closed without hearing of a
 * change that the guest had made, such as other seats.
 */
const startedAt = Date.now();

/**
 * Brings the copies of tickets that guests have bought up to date: the cinema may have moved the film, and nobody
 * would open a ticket only to look. Those of a member come with their list.
 */
export const refreshGuestOrders = async () => {
  const freshSince = Math.max(startedAt, Date.now() - freshTime);
  const outdated = (await readStoredOrders()).filter(
    ({ record, memberHash, asOf }) =>
      memberHash === undefined &&
      asOf < freshSince &&
      isUpcomingCompletedOrder(completeStoredOrder(record)),
  );
  for (const { record } of outdated)
    // The others may still be had.
    await requestOrder(record.order.id)
      .then(updateStoredOrder)
      .catch((error: unknown) => mobileCoreLogger.warn("A ticket may have changed since.", error));
};
