/*
 * Decides what a press of the phone's back button does. An open list or overlay gets a handler of
 * its own, registered by priority on Ionic's event. A press that reaches the page's handler goes
 * through a chain of cases, and the first that applies wins: menu, fullscreen, ignored, passed on,
 * exit, home. Escape is handled for overlays here, but not for lists.
 */
import type { BackButtonEvent } from "@ionic/react";
import { exitApp } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect } from "react";
import { getIsTopLevelRoute } from "../context/AppRoute.ts";
import { useBackdrop } from "../context/BackdropContext.ts";
import { useNavigateHome } from "../navigation/destinations.ts";
import { useHardwareBackButton } from "../navigation/useHardwareBackButton.ts";
import { getIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useCurrentRoute, usePathname } from "../navigation/useNavigation.ts";
import { cancelQuestion, closeList, findOpenList, findOpenOverlay } from "../frame/overlays.ts";

const log = (text: string) => mobileCoreLogger.info(`HWBackButton - ${text}`);

/** Ionic closes overlays at 100, but passes the press on if the one on top can't be closed. */
const overlayPriority = 99;
/**
 * Ionic runs the highest priority first: with both open, the list at 101 goes before the overlay,
 * and one press closes only the list.
 */
const listPriority = 101;

/** While a dialog or a list is open, nothing happens beneath it. */
const useOverlays = () =>
  useEffect(() => {
    const listen = (event: Event) => {
      const { detail } = event as BackButtonEvent;
      const [list, overlay] = [findOpenList(), findOpenOverlay()];
      if (list) detail.register(listPriority, () => closeList(list));
      // The handler takes no function for passing the press on, so the press ends here even if the
      // question stays open.
      if (overlay) detail.register(overlayPriority, () => cancelQuestion(overlay));
    };
    // By Escape, too, Ionic only closes what a tap beside it closes.
    const cancelByKey = ({ key }: KeyboardEvent) => {
      const overlay = key === "Escape" && findOpenOverlay();
      if (overlay) cancelQuestion(overlay);
    };
    document.addEventListener("ionBackButton", listen);
    document.addEventListener("keydown", cancelByKey);
    return () => {
      document.removeEventListener("ionBackButton", listen);
      document.removeEventListener("keydown", cancelByKey);
    };
  }, []);

/** What the phone's back button does on pages that don't handle it themselves. */
export const useBackButton = (isMoreMenuOpen: boolean, closeMoreMenu: () => void) => {
  const route = useCurrentRoute();
  const pathname = usePathname();
  const navigateHome = useNavigateHome();
  const { isBackdropBlocking } = useBackdrop();
  useOverlays();

  useHardwareBackButton((processNextHandler) => {
    // This comes before the check of the backdrop, so a blocking backdrop can't stop the button
    // from closing the menu.
    if (isMoreMenuOpen) {
      log("isMoreMenuOpened - closing it");
      closeMoreMenu();
      return;
    }
    if (document.fullscreenElement) {
      log("Has fullscreenElement - exiting fullscreen");
      void document.exitFullscreen();
      return;
    }
    const isTransitionAnimationCompleted = getIsTransitionAnimationCompleted();
    const isOnOfflinePage = route?.isOfflinePage ?? false;
    // An ignored press is used up, not passed on: Ionic would otherwise go on to the handler with
    // the next lower priority.
    if (!isTransitionAnimationCompleted || isBackdropBlocking || isOnOfflinePage) {
      log(
        `isTransitionAnimationCompleted:${isTransitionAnimationCompleted}, isBackdropBlocking:${isBackdropBlocking}, isOnOfflinePage:${isOnOfflinePage} - ignoring back button event`,
      );
    } else if (!getIsTopLevelRoute(route)) {
      log(`- not top level route ${pathname} - processNextHandler()`);
      // The one case that hands the press on; all others end it here.
      processNextHandler();
    } else if (route?.isHomePage) {
      log("- isOnHomePage - App.exitApp()");
      void exitApp();
    } else {
      log(`- on ${pathname} - navigateHome()`);
      navigateHome();
    }
  });
};
