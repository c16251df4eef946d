import { subscribeToNetworkStatus } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useState } from "react";
import {
  isCompletedOrderKnown,
  showStoredCompletedOrder,
  watchLoadedCompletedOrders,
} from "ulk-ui/completed-orders";
import { onlineManager } from "ulk-ui/frame/queries";
import { storeLoadedOrder } from "../../tickets/storeCompletedOrder.ts";
import { getStoredOrders } from "../../tickets/storedOrders.ts";

// By itself the query library takes each start for online, and waits for a response in vain.
onlineManager.setEventListener(subscribeToNetworkStatus);

const logFailure = (error: unknown) =>
  mobileCoreLogger.error("The ticket's copy on the phone can't be used.", error);

// Also once the guest has left the ticket: the answer to a refund may arrive late.
watchLoadedCompletedOrders((answer) => void storeLoadedOrder(answer).catch(logFailure));

/**
 * Shows the ticket from the phone until the server's arrives, and keeps the copy up to date. Returns
 * whether the copy has been read.
 */
export const useStoredTicket = (orderId: string) => {
  const [readOrderId, setReadOrderId] = useState(() =>
    isCompletedOrderKnown({ orderId }) ? orderId : undefined,
  );
  const isRead = readOrderId === orderId;
  useEffect(() => {
    if (isRead) return undefined;
    let isGone = false;
    void getStoredOrders()
      .then((orders) => showStoredCompletedOrder(orders, orderId))
      .catch(logFailure)
      .then(() => {
        if (!isGone) setReadOrderId(orderId);
      });
    return () => {
      isGone = true;
    };
  }, [orderId, isRead]);
  return isRead;
};
