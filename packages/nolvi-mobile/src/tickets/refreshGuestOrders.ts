import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { isUpcomingCompletedOrder } from "ulk-domain/order/completion";
import { requestCompletedOrder } from "ulk-domain/order/contents";
import type { OrderAnswer } from "ulk-domain/order/contents";
import { updateStoredOrders } from "./changeOrders.ts";
import { getStoredOrders } from "./storedOrders.ts";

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
  // Stamps are ahead of a clock that was set back.
  const isFresh = (asOf: number) => asOf >= startedAt && Math.abs(Date.now() - asOf) < freshTime;
  const outdated = (await getStoredOrders()).filter(
    ({ record, memberHash, asOf }) =>
      memberHash === undefined && !isFresh(asOf) && isUpcomingCompletedOrder(record),
  );
  const answers: OrderAnswer[] = [];
  for (const { record } of outdated)
    // The others may still be had.
    await requestCompletedOrder({ orderId: record.order.id })
      .then((answer) => answers.push(answer))
      .catch((error: unknown) => mobileCoreLogger.warn("A ticket may have changed since.", error));
  // At once: each change writes all orders of the phone.
  await updateStoredOrders(answers);
};
