import { watchReminderTaps } from "nolvi-mobile-core/device";
import { useEffect, useEffectEvent } from "react";
import { useNavigateToCompletedOrder } from "../../navigation/destinations.ts";
import { CompletedOrderEntryType } from "../../navigation/routePaths.ts";
import { waitForTransition } from "../../navigation/useIsTransitionAnimationCompleted.ts";
import { openOrderAction } from "./scheduleOrderReminders.ts";
import { useUpcomingOrderSettings } from "./useUpcomingOrderSettings.ts";

/**
 * Opens the ticket of a tapped reminder. The phone keeps a tap until somebody listens, so the app does as a whole:
 * pages beneath others may be hidden. It draws nothing.
 */
export const ReminderTaps = () => {
  const { isEnabled } = useUpcomingOrderSettings();
  const navigateToCompletedOrder = useNavigateToCompletedOrder();
  const open = useEffectEvent(async (orderId: string) => {
    await waitForTransition();
    navigateToCompletedOrder(orderId, CompletedOrderEntryType.Browsing);
  });
  useEffect(() => {
    if (!isEnabled) return undefined;
    return watchReminderTaps(({ actionTypeId, extra }) => {
      if (actionTypeId === openOrderAction) void open((extra as { orderId: string }).orderId);
    });
  }, [isEnabled]);
  return null;
};
ReminderTaps.displayName = "ReminderTaps";
