/*
 * Lets a page open the ticket of a tapped reminder, with one shared list deciding which of the
 * listening pages acts. A page joins the list while it is enabled and leaves it on cleanup.
 */
import { watchReminderTaps } from "nolvi-mobile-core/device";
import { useEffect, useEffectEvent } from "react";
import { useNavigateToCompletedOrder } from "../../navigation/destinations.ts";
import { CompletedOrderEntryType } from "../../navigation/routePaths.ts";
import { waitForTransition } from "../../navigation/useIsTransitionAnimationCompleted.ts";
import { openOrderAction } from "./scheduleOrderReminders.ts";

/** Several pages listen, and each gets the same tap: the one that began last opens the ticket. */
const listening: symbol[] = [];

/** Opens the ticket of a tapped reminder. */
export const useOpenOrderFromReminder = (isEnabled: boolean) => {
  const navigateToCompletedOrder = useNavigateToCompletedOrder();
  // As an effect event it sees the latest navigation function without restarting the effect, which
  // would move this page to the end of the list.
  const open = useEffectEvent(async (orderId: string) => {
    await waitForTransition();
    navigateToCompletedOrder(orderId, CompletedOrderEntryType.Browsing);
  });
  useEffect(() => {
    if (!isEnabled) return undefined;
    const own = Symbol("page");
    listening.push(own);
    const stopWatching = watchReminderTaps(({ actionTypeId, extra }) => {
      if (actionTypeId === openOrderAction && listening.at(-1) === own)
        void open((extra as { orderId: string }).orderId);
    });
    return () => {
      // Removed by position, not popped: a page lower in the list may stop first.
      listening.splice(listening.indexOf(own), 1);
      stopWatching();
    };
  }, [isEnabled]);
};
