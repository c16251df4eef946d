/*
 * Sends the guest to the offline page once the auth token has failed to load. The conditions are
 * folded into one boolean, so the effect navigates when that turns true, not at each render.
 */
import { useEffect, useEffectEvent } from "react";
import { LoadingState } from "ulk-domain/stores";
import { useAuthTokenContext } from "../context/AuthTokenContext.ts";
import { useNavigateToOffline } from "../navigation/destinations.ts";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useIsOfflineRoute } from "../navigation/useNavigation.ts";

/** Without a token every request fails, so the guest gets the offline page. */
export const useOfflineRedirectOnAuthTokenFailure = () => {
  const hasFailed = useAuthTokenContext().loadingState === LoadingState.Failure;
  const isOfflineRoute = useIsOfflineRoute();
  const isTransitionCompleted = useIsTransitionAnimationCompleted();
  // A failure during a page transition waits for its end, and the offline page doesn't open itself
  // again.
  const isNeeded = hasFailed && isTransitionCompleted && !isOfflineRoute;
  const navigateToOffline = useNavigateToOffline();
  const redirect = useEffectEvent(() => navigateToOffline());
  useEffect(() => {
    if (isNeeded) redirect();
  }, [isNeeded]);
};
