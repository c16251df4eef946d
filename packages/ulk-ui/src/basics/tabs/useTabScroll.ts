import type { EmblaCarouselType, EmblaOptionsType } from "embla-carousel";
import { useEffect, useState } from "react";
import { useCarouselState } from "../carousel/useCarouselState.ts";
import type { TabOrientation } from "./TabItem.ts";

const hasSeveralPositions = (engine: EmblaCarouselType) => engine.scrollSnapList().length > 1;

const getOptions = (axis: "x" | "y"): EmblaOptionsType => ({
  axis,
  align: "start",
  containScroll: "trimSnaps",
  slidesToScroll: "auto",
  inViewThreshold: 1,
  dragFree: true,
  watchDrag: hasSeveralPositions,
});
const options = { horizontal: getOptions("x"), vertical: getOptions("y") };

/**
 * The browser also scrolls, to the focused tab or to that of a screen reader, which would shift the
 * carousel. Its tabs stay where they are seen: one that moved while it is tapped would miss the click.
 */
const takeOverScroll = (engine: EmblaCarouselType) => {
  const element = engine.rootNode();
  const { axis, scrollBody, scrollTo } = engine.internalEngine();
  const distance = axis.scroll === "x" ? element.scrollLeft : element.scrollTop;
  if (distance === 0) return;
  element.scrollTo(0, 0);
  scrollBody.useDuration(0);
  scrollTo.distance(-axis.direction(distance), false);
};

/** Scrolls a tab bar that doesn't fit, once its engine is there. */
export const useTabScroll = (orientation: TabOrientation) => {
  const [engine, setEngine] = useState<EmblaCarouselType>();
  useEffect(() => {
    const element = engine?.rootNode();
    const takeOver = () => engine && takeOverScroll(engine);
    // Before the engine was there.
    takeOver();
    element?.addEventListener("scroll", takeOver);
    return () => element?.removeEventListener("scroll", takeOver);
  }, [engine]);

  const scrollToTab = (index: number) => {
    const positions = engine?.internalEngine().slideRegistry ?? [];
    engine?.scrollTo(
      Math.max(
        0,
        positions.findIndex((tabs) => tabs.includes(index)),
      ),
    );
  };
  const findFirstVisibleTab = () =>
    engine?.internalEngine().slideRegistry[engine.selectedScrollSnap()]?.[0];
  return {
    engineProps: { options: options[orientation], onChanged: setEngine },
    scrollToTab,
    findFirstVisibleTab,
    ...useCarouselState(engine),
  };
};
