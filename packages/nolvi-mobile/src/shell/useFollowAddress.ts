import { useIonRouter } from "@ionic/react";
import { useEffect, useEffectEvent } from "react";
import { useLocation, useNavigate } from "react-router";
import { waitForTransition } from "../navigation/useIsTransitionAnimationCompleted.ts";

/**
 * Ionic follows the browser's history only page by page. After a jump over several of them it may take a step
 * forward for one back, and show another page than the address says. Then this opens the right one.
 */
export const useFollowAddress = () => {
  const { pathname, search } = useLocation();
  const { routeInfo } = useIonRouter();
  const navigate = useNavigate();
  const follow = useEffectEvent(() => {
    // Ionic's own function would go back instead, perhaps out of the app, if it takes this page for the one before.
    if (routeInfo.pathname !== pathname) navigate(pathname + search, { replace: true });
  });
  useEffect(() => {
    let isLatest = true;
    // Else the right page would come without being told, and stay as it is beneath others.
    void waitForTransition().then(() => {
      if (isLatest) follow();
    });
    return () => {
      isLatest = false;
    };
  }, [routeInfo]);
};
