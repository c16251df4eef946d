import { useEffectEvent, useLayoutEffect, useRef } from "react";
import { useIsMotionReduced } from "../../frame/hooks/useIsMotionReduced.ts";
import { useAnimationConfig } from "../../frame/useUlkContext.ts";

/** Swings a little, as on a spring. */
const swing = { duration: 450, easing: "cubic-bezier(0.3, 1.15, 0.5, 1)" };

const getBox = (element: Element) => element.getBoundingClientRect();

/**
 * The indicator of the selected tab comes from the one that was selected before. Returns a ref for the list of
 * tabs.
 */
export const useMovingIndicator = (selectedIndex: number) => {
  const tabList = useRef<HTMLDivElement>(null);
  const previousIndex = useRef(selectedIndex);
  const { enableAnimations } = useAnimationConfig();
  const isMotionReduced = useIsMotionReduced();
  const move = useEffectEvent((previous: Element, selected: Element) => {
    if (!enableAnimations || isMotionReduced) return;
    const [from, to] = [getBox(previous), getBox(selected)];
    // On a page that isn't shown they have no size.
    if (!to.width || !to.height) return;
    const transform = `translate(${from.left - to.left}px, ${from.top - to.top}px) scaleX(${from.width / to.width})`;
    const indicator = selected.querySelector(":scope > .wx-tab__indicator");
    indicator?.animate({ transform: [transform, "none"], transformOrigin: ["0 0", "0 0"] }, swing);
  });
  useLayoutEffect(() => {
    const tabs = tabList.current?.children;
    const [previous, selected] = [tabs?.[previousIndex.current], tabs?.[selectedIndex]];
    if (previous && selected && previous !== selected) move(previous, selected);
    previousIndex.current = selectedIndex;
  }, [selectedIndex]);
  return tabList;
};
