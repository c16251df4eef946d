import { useEffect, useEffectEvent } from "react";
import { useIsPageVisible } from "./useIsPageVisible.ts";

/** Runs the callback each time the page is entered, also on going back to it. */
export const usePageEnterEffect = (callback: () => void) => {
  const isVisible = useIsPageVisible();
  const onEnter = useEffectEvent(callback);
  useEffect(() => {
    if (isVisible) onEnter();
  }, [isVisible]);
};
