import type { BackButtonEvent } from "@ionic/react";
import { useEffect, useEffectEvent } from "react";

/** The toolkit closes what lies over the page at 100 and goes back at 0. */
const priority = 85;

/** While it is mounted, the phone's back button asks this handler; it may pass the press on. */
export const useHardwareBackButton = (handler: (processNextHandler: () => void) => void) => {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    const register = (event: Event) =>
      (event as BackButtonEvent).detail.register(priority, (processNextHandler) =>
        handle(processNextHandler),
      );
    document.addEventListener("ionBackButton", register);
    return () => document.removeEventListener("ionBackButton", register);
  }, []);
};

export const useCloseCartOnBackButton = (isOpen: boolean, close: () => void) =>
  useHardwareBackButton((processNextHandler) => (isOpen ? close() : processNextHandler()));
