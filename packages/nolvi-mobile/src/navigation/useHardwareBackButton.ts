import type { BackButtonEvent } from "@ionic/react";
import { useEffect, useEffectEvent } from "react";
import { useIsPageVisible } from "./useIsPageVisible.ts";

/** Ionic closes overlays at priority 100 and goes back at 0. */
const priority = 85;

/** Handles the phone's back button while the page is visible; the handler may pass the press on. */
export const useHardwareBackButton = (handler: (processNextHandler: () => void) => void) => {
  const isPageVisible = useIsPageVisible();
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!isPageVisible) return undefined;
    const register = (event: Event) =>
      (event as BackButtonEvent).detail.register(priority, (processNextHandler) =>
        handle(processNextHandler),
      );
    document.addEventListener("ionBackButton", register);
    return () => document.removeEventListener("ionBackButton", register);
  }, [isPageVisible]);
};

export const useCloseCartOnBackButton = (isOpen: boolean, close: () => void) =>
  useHardwareBackButton((processNextHandler) => (isOpen ? close() : processNextHandler()));
