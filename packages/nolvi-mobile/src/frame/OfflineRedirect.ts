import { useEffect, useEffectEvent } from "react";
import { LoadingState } from "ulk-domain/stores";
import { useAuthTokenContext } from "../context/AuthTokenContext.ts";
import { useNavigateToOffline } from "../navigation/destinations.ts";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { GeneralRoutePath } from "../navigation/routePaths.ts";
import { useCurrentRoute, useIsOfflineRoute } from "../navigation/useNavigation.ts";

/**
 * Without a token every request fails, so the guest gets the offline page. An open ticket stays: it needs none. It
 * draws nothing: a hook would draw each page again whenever another opens.
 */
export const OfflineRedirect = () => {
  const hasFailed = useAuthTokenContext().loadingState === LoadingState.Failure;
  const isOfflineRoute = useIsOfflineRoute();
  const isTicketOpen = useCurrentRoute()?.path === GeneralRoutePath.CompletedOrder;
  const isTransitionCompleted = useIsTransitionAnimationCompleted();
  const isNeeded = hasFailed && isTransitionCompleted && !isOfflineRoute && !isTicketOpen;
  const navigateToOffline = useNavigateToOffline();
  const redirect = useEffectEvent(() => navigateToOffline());
  useEffect(() => {
    if (isNeeded) redirect();
  }, [isNeeded]);
  return null;
};
OfflineRedirect.displayName = "OfflineRedirect";
