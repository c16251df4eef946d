import type { StoredOrder } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { isUpcomingCompletedOrder } from "ulk-domain/order/completion";
import { requestCompletedOrder } from "ulk-domain/order/contents";
import { updateStoredOrders } from "./changeOrders.ts";
import { getStoredOrders } from "./storedOrders.ts";

/** In milliseconds: how long a copy is taken as true. */
const freshTime = 10 * 60_000;

/**
 * Shortly after the app's start, when this file comes. Before that the app may have been closed without hearing of a
 * change that the guest had made, such as other seats.
 */
const startedAt = Date.now();

/** Each change writes all orders of the phone, but one that the server doesn't answer holds up few others. */
const ordersAtOnce = 5;

const requestOrder = ({ record }: StoredOrder) =>
  requestCompletedOrder({ orderId: record.order.id }).catch((error: unknown) => {
    mobileCoreLogger.warn("A ticket may have changed since.", error);
    return undefined;
  });

/**
 * Brings the copies of tickets that guests have bought up to date: the cinema may have moved the film, and nobody
 * would open a ticket only to look. Those of a member come with their list.
 */
export const refreshGuestOrders = async () => {
  // Stamps are ahead of a clock that was set back.
  const isFresh = (asOf: number) => asOf >= startedAt && Math.abs(Date.now() - asOf) < freshTime;
  const outdated = (await getStoredOrders()).filter(
    ({ record, memberHash, asOf }) =>
      memberHash === undefined && !isFresh(asOf) && isUpcomingCompletedOrder(record),
  );
  while (outdated.length > 0) {
    const answers = await Promise.all(outdated.splice(0, ordersAtOnce).map(requestOrder));
    await updateStoredOrders(answers.filter((answer) => answer !== undefined));
  }
};
