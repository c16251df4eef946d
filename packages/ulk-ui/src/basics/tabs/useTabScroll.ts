import type { EmblaCarouselType } from "embla-carousel";
import useEmblaCarousel from "embla-carousel-react";
import { useEffect } from "react";
import { useCarouselState } from "../carousel/useCarouselState.ts";
import type { TabOrientation } from "./TabItem.ts";

const hasSeveralPositions = (engine: EmblaCarouselType) => engine.scrollSnapList().length > 1;

/** Scrolls a tab bar that doesn't fit. */
export const useTabScroll = (orientation: TabOrientation) => {
  const [viewport, engine] = useEmblaCarousel({
    axis: orientation === "vertical" ? "y" : "x",
    align: "start",
    containScroll: "trimSnaps",
    slidesToScroll: "auto",
    inViewThreshold: 1,
    dragFree: true,
    watchDrag: hasSeveralPositions,
  });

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
  return { viewport, scrollToTab, findFirstVisibleTab, ...useCarouselState(engine) };
};
