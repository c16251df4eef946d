/*
 * Puts a switch on the window for automated tests: turning it on sets up the toolkit without
 * animations, makes the animation library skip its own, and adds a function that navigates by
 * path. Calling it with false reverts all three.
 */
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useEffect, useEffectEvent } from "react";
import { loadAnimationLibrary } from "ulk-ui/frame";
import { useNavigation } from "../navigation/useNavigation.ts";
import { setUpToolkit } from "./setUpToolkit.ts";

interface AutomationWindow {
  enableAutomationFeatures?: (isEnabled?: boolean) => void;
  automationNavigate?: (path: string) => void;
}

/** Lets tests turn off animations and open any page. */
export const useAutomationHooks = () => {
  const { navigate } = useNavigation();
  // The effect below runs once, so its functions need this to reach the navigate of the latest
  // render.
  const navigateTo = useEffectEvent((path: string) => {
    mobileCoreLogger.info(`Automation test navigating to: ${path}`);
    navigate(path);
  });
  useEffect(() => {
    const page = window as AutomationWindow;
    page.enableAutomationFeatures = (isEnabled = true) => {
      setUpToolkit({ animated: !isEnabled });
      void loadAnimationLibrary().then((library) => {
        if (library) library.MotionGlobalConfig.skipAnimations = isEnabled;
      });
      if (isEnabled) page.automationNavigate = (path) => navigateTo(path);
      else delete page.automationNavigate;
    };
  }, []);
};
