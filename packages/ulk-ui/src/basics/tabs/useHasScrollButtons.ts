import { useLayoutEffect, useState } from "react";
import type { RefObject } from "react";
import { flushSync } from "react-dom";
import { isCoarsePointer } from "../../frame/isCoarsePointer.ts";
import type { TabOrientation } from "./TabItem.ts";

/**
 * Whether some of the tabs are out of view, and there is no finger to scroll them with. It is known before they are
 * painted: buttons that came later would shift them under the pointer.
 */
export const useHasScrollButtons = (
  viewport: RefObject<Element | null>,
  orientation: TabOrientation,
  tabCount: number,
) => {
  const [hasButtons, setHasButtons] = useState(false);
  useLayoutEffect(() => {
    const element = viewport.current;
    if (!element || isCoarsePointer()) return undefined;
    const observer = new ResizeObserver(() => {
      const [length, room] =
        orientation === "horizontal"
          ? [element.scrollWidth, element.clientWidth]
          : [element.scrollHeight, element.clientHeight];
      // A page that isn't shown has no room.
      if (room > 0) flushSync(() => setHasButtons(length > room));
    });
    // The buttons take room from the element itself, which must not call the observer again.
    if (element.parentElement) observer.observe(element.parentElement);
    return () => observer.disconnect();
  }, [viewport, orientation, tabCount]);
  return hasButtons;
};
