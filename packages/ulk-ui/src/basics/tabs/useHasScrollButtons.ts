import { useLayoutEffect, useState } from "react";
import type { RefObject } from "react";
import { flushSync } from "react-dom";
import { isCoarsePointer } from "../../frame/isCoarsePointer.ts";

/**
 * Whether some of the tabs are out of view, and there is no finger to scroll them with. It is known before they are
 * painted: buttons that came later would shift them under the pointer.
 */
export const useHasScrollButtons = (viewport: RefObject<Element | null>, tabCount: number) => {
  const [hasButtons, setHasButtons] = useState(false);
  useLayoutEffect(() => {
    const element = viewport.current;
    if (!element || isCoarsePointer()) return undefined;
    const observer = new ResizeObserver(() => {
      const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
      // On a page that isn't shown.
      if (clientWidth === 0) return;
      flushSync(() => setHasButtons(scrollWidth > clientWidth || scrollHeight > clientHeight));
    });
    // The buttons take room from the element itself, which must not call the observer again.
    if (element.parentElement) observer.observe(element.parentElement);
    return () => observer.disconnect();
  }, [viewport, tabCount]);
  return hasButtons;
};
