import { watchStoredOrders } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect } from "react";
import { useUpcomingOrderSettings } from "./useUpcomingOrderSettings.ts";
import { markOrderVisited } from "./visitedOrders.ts";

/** Remembers that the guest has seen the ticket, also when it is stored only after it has opened. */
export const useMarkOrderVisited = (orderId: string) => {
  const { isEnabled, leadMinutes } = useUpcomingOrderSettings();
  useEffect(() => {
    if (!isEnabled) return undefined;
    const mark = () =>
      void markOrderVisited(orderId, leadMinutes).catch((error: unknown) =>
        mobileCoreLogger.error("Unexpected error trying to mark completed order visited", error),
      );
    mark();
    return watchStoredOrders(mark);
  }, [orderId, isEnabled, leadMinutes]);
};
