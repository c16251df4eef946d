import { useEffect, useRef } from "react";
import { useIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { outletId } from "./useUnmountLeftPages.ts";

const isBackButtonShown = (outlet: Element) =>
  outlet.querySelector(
    ":scope > .ion-page:not(.ion-page-hidden) > .nm-page-header .nm-page-header__back-icon",
  ) !== null;

/**
 * Swiping from the edge taps the back button. It is off where there is no back button, as on a tab's
 * first page or where leaving needs a confirmation.
 */
export const useSwipeBack = () => {
  const swipeHandler = useRef<HTMLIonRouterOutletElement["swipeHandler"]>(undefined);
  const isTransitionCompleted = useIsTransitionAnimationCompleted();
  useEffect(() => {
    const outlet = document.getElementById(outletId) as HTMLIonRouterOutletElement | null;
    if (!outlet || !isTransitionCompleted) return;
    // Ionic sets it only once.
    swipeHandler.current ??= outlet.swipeHandler;
    outlet.swipeHandler = isBackButtonShown(outlet) ? swipeHandler.current : undefined;
  }, [isTransitionCompleted]);
};
