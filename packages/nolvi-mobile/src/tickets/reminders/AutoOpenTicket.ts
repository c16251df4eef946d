import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent } from "react";
import { useNavigateToCompletedOrder } from "../../navigation/destinations.ts";
import { CompletedOrderEntryType } from "../../navigation/routePaths.ts";
import { useIsTransitionAnimationCompleted } from "../../navigation/useIsTransitionAnimationCompleted.ts";
import { useOwnPathname, usePathname } from "../../navigation/useNavigation.ts";
import { useUpcomingOrderSettings } from "./useUpcomingOrderSettings.ts";
import { getOrderToOpen } from "./visitedOrders.ts";

/**
 * Opens the ticket of a showtime that starts soon, whenever the guest comes to the page. It draws nothing: a hook
 * would draw the page again each time that another opens over it.
 */
export const AutoOpenTicket = () => {
  const { isEnabled, leadMinutes } = useUpcomingOrderSettings();
  const navigateToCompletedOrder = useNavigateToCompletedOrder();
  const isVisible = usePathname() === useOwnPathname();
  const isSettled = useIsTransitionAnimationCompleted() && isVisible && isEnabled;
  const open = useEffectEvent(async (isGone: () => boolean) => {
    const orderId = await getOrderToOpen(leadMinutes);
    if (orderId && !isGone()) navigateToCompletedOrder(orderId, CompletedOrderEntryType.Browsing);
  });
  useEffect(() => {
    if (!isSettled) return undefined;
    let isGone = false;
    open(() => isGone).catch((error: unknown) =>
      mobileCoreLogger.error("The next ticket can't open by itself.", error),
    );
    return () => {
      isGone = true;
    };
  }, [isSettled]);
  return null;
};
AutoOpenTicket.displayName = "AutoOpenTicket";
