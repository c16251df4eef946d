import { useEffect, useEffectEvent } from "react";
import { LoadingState } from "ulk-domain/stores";
import { useAuthTokenContext } from "../context/AuthTokenContext.ts";
import { useNavigateToOffline } from "../navigation/destinations.ts";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { isOfflineRoute, usePathname } from "../navigation/useNavigation.ts";
import { isGuestBusy } from "./isGuestBusy.ts";

/**
 * Without a token every request fails, so the guest gets the offline page, from which the app starts anew. Who orders,
 * types or shows a ticket stays: the network is often only a few seconds late. It draws nothing: a hook would draw each
 * page again whenever another opens.
 */
export const OfflineRedirect = () => {
  const hasFailed = useAuthTokenContext().loadingState === LoadingState.Failure;
  const pathname = usePathname();
  const isTransitionCompleted = useIsTransitionAnimationCompleted();
  const isNeeded = hasFailed && isTransitionCompleted && !isOfflineRoute(pathname);
  const navigateToOffline = useNavigateToOffline();
  const redirect = useEffectEvent(() => {
    if (!isGuestBusy()) navigateToOffline();
  });
  useEffect(() => {
    if (isNeeded) redirect();
  }, [isNeeded, pathname]);
  return null;
};
OfflineRedirect.displayName = "OfflineRedirect";
