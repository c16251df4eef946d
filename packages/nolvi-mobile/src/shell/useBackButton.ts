import { exitApp } from "nolvi-mobile-core/device";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { getIsTopLevelRoute } from "../context/AppRoute.ts";
import { useBackdrop } from "../context/BackdropContext.ts";
import { useNavigateHome } from "../navigation/destinations.ts";
import { useHardwareBackButton } from "../navigation/useHardwareBackButton.ts";
import { getIsTransitionAnimationCompleted } from "../navigation/useIsTransitionAnimationCompleted.ts";
import { useCurrentRoute, usePathname } from "../navigation/useNavigation.ts";

const log = (text: string) => mobileCoreLogger.info(`HWBackButton - ${text}`);

/** What the phone's back button does on pages that don't handle it themselves. */
export const useBackButton = (isMoreMenuOpen: boolean, closeMoreMenu: () => void) => {
  const route = useCurrentRoute();
  const pathname = usePathname();
  const navigateHome = useNavigateHome();
  const { isBackdropBlocking } = useBackdrop();

  useHardwareBackButton((processNextHandler) => {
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
    if (!isTransitionAnimationCompleted || isBackdropBlocking || isOnOfflinePage) {
      log(
        `isTransitionAnimationCompleted:${isTransitionAnimationCompleted}, isBackdropBlocking:${isBackdropBlocking}, isOnOfflinePage:${isOnOfflinePage} - ignoring back button event`,
      );
    } else if (!getIsTopLevelRoute(route)) {
      log(`- not top level route ${pathname} - processNextHandler()`);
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
