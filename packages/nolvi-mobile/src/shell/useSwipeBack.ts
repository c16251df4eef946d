import { useEffect, useRef } from "react";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { outletId } from "./useDropLeftPages.ts";

const isBackButtonShown = (outlet: Element) =>
  outlet.querySelector(
    ":scope > .ion-page:not(.ion-page-hidden) > .nm-page-header .nm-page-header__back-icon",
  ) !== null;

/**
 * A swipe from the edge is a tap on the button that leads back. Without it, as on a tab's own page or
 * where leaving has to be asked first, it does nothing.
 */
export const useSwipeBack = () => {
  const swipeHandler = useRef<HTMLIonRouterOutletElement["swipeHandler"]>(undefined);
  const isStandingStill = useIsTransitionAnimationCompleted();
  useEffect(() => {
    const outlet = document.getElementById(outletId) as HTMLIonRouterOutletElement | null;
    if (!outlet || !isStandingStill) return;
    // The toolkit sets it once.
    swipeHandler.current ??= outlet.swipeHandler;
    outlet.swipeHandler = isBackButtonShown(outlet) ? swipeHandler.current : undefined;
  }, [isStandingStill]);
};
