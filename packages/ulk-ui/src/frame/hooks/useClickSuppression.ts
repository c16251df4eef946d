import { useCallback, useEffect, useRef } from "react";
import type { RefObject } from "react";

/** For drags: the click at their end isn't meant for the element under the finger. */
export const useClickSuppression = (ref: RefObject<Element | null>) => {
  const isNextPrevented = useRef(false);
  useEffect(() => {
    const element = ref.current;
    const suppress = (event: Event) => {
      if (isNextPrevented.current) event.stopPropagation();
      isNextPrevented.current = false;
    };
    element?.addEventListener("click", suppress, { capture: true });
    return () => element?.removeEventListener("click", suppress, { capture: true });
  }, [ref]);
  return {
    preventNextClick: useCallback(() => {
      isNextPrevented.current = true;
    }, []),
  };
};
