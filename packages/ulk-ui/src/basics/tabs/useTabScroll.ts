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

/** Scrolls a tab bar that doesn't fit, once its engine is there. */
export const useTabScroll = (orientation: TabOrientation) => {
  const [engine, setEngine] = useState<EmblaCarouselType>();

  useEffect(() => {
    const element = engine?.rootNode();
    // The browser also scrolls to the focused tab, which would shift the carousel.
    const reset = () => element?.scrollTo(0, 0);
    element?.addEventListener("scroll", reset);
    return () => element?.removeEventListener("scroll", reset);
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
