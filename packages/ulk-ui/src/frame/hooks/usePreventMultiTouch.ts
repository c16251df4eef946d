import { useEffect } from "react";
import type { RefObject } from "react";

const preventPinch = (event: TouchEvent) => {
  if (event.touches.length > 1) event.preventDefault();
};

/** Keeps the browser from zooming the page where an element zooms itself. */
export const usePreventMultiTouch = (ref: RefObject<Element | null>) =>
  useEffect(() => {
    const element = ref.current as HTMLElement | null;
    // Touch listeners are passive by default, and those can't prevent zooming.
    element?.addEventListener("touchstart", preventPinch, { passive: false });
    element?.addEventListener("touchmove", preventPinch, { passive: false });
    return () => {
      element?.removeEventListener("touchstart", preventPinch);
      element?.removeEventListener("touchmove", preventPinch);
    };
  }, [ref]);
