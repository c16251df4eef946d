/*
 * Connects a tab bar to a carousel engine that arrives later through `onChanged`. Until then the
 * scroll functions do nothing and return undefined, which callers must expect. A new engine also
 * renews the scroll listener on its root element.
 */
import type { EmblaCarouselType, EmblaOptionsType } from "embla-carousel";
import { useEffect, useState } from "react";
import {
  findFirstVisibleSlide,
  scrollToSlide,
  takeOverScroll,
} from "../carousel/engineInternals.ts";
import { useCarouselState } from "../carousel/useCarouselState.ts";
import type { TabOrientation } from "./TabItem.ts";

const hasSeveralPositions = (engine: EmblaCarouselType) => engine.scrollSnapList().length > 1;

/**
 * With a threshold of 1, a tab counts as in view only when all of it is visible. Dragging is left
 * out while there is just one position to stop at.
 */
const getOptions = (axis: "x" | "y"): EmblaOptionsType => ({
  axis,
  align: "start",
  containScroll: "trimSnaps",
  slidesToScroll: "auto",
  inViewThreshold: 1,
  dragFree: true,
  watchDrag: hasSeveralPositions,
});
/**
 * Built once, so that every render passes the same object for an orientation.
 */
const options = { horizontal: getOptions("x"), vertical: getOptions("y") };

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

  return {
    engineProps: { options: options[orientation], onChanged: setEngine },
    scrollToTab: (index: number) => engine && scrollToSlide(engine, index),
    findFirstVisibleTab: () => engine && findFirstVisibleSlide(engine),
    ...useCarouselState(engine),
  };
};
