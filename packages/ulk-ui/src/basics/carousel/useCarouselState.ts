import type { EmblaCarouselType } from "embla-carousel";
import { useEffect, useRef, useState } from "react";
import { scrollTowards } from "./engineInternals.ts";

interface Position {
  selectedIndex: number;
  /** The number of positions to scroll to. */
  slideCount: number;
  scrollPreviousDisabled: boolean;
  scrollNextDisabled: boolean;
}

const unknownPosition: Position = {
  selectedIndex: 0,
  slideCount: 0,
  scrollPreviousDisabled: true,
  scrollNextDisabled: true,
};

const getPosition = (engine: EmblaCarouselType): Position => ({
  selectedIndex: engine.selectedScrollSnap(),
  slideCount: engine.scrollSnapList().length,
  scrollPreviousDisabled: !engine.canScrollPrev(),
  scrollNextDisabled: !engine.canScrollNext(),
});

/** Without plugins for an inactive engine, despite the types. */
export const getAutoplay = (engine: EmblaCarouselType | undefined) => engine?.plugins()?.autoplay;

/** A carousel's position, and functions to scroll it, which do nothing without an engine. */
export const useCarouselState = (engine: EmblaCarouselType | undefined, playsInitially = false) => {
  const [position, setPosition] = useState(unknownPosition);
  const [isAutoPlaying, setIsAutoPlaying] = useState(playsInitially);
  const isPaused = useRef(false);

  useEffect(() => {
    if (!engine) return undefined;
    const update = () => setPosition(getPosition(engine));
    const play = () => setIsAutoPlaying(true);
    const stop = () => setIsAutoPlaying(false);
    /** After a resize or on return to its page the engine plays again, even if the guest has paused it. */
    const stayPaused = () => {
      if (isPaused.current) getAutoplay(engine)?.stop();
    };
    engine.on("select", update).on("reInit", update).on("reInit", stayPaused);
    engine.on("autoplay:play", play).on("autoplay:stop", stop);
    // The engine reported its first position before these listeners were added.
    queueMicrotask(update);
    return () => {
      engine.off("select", update).off("reInit", update).off("reInit", stayPaused);
      engine.off("autoplay:play", play).off("autoplay:stop", stop);
    };
  }, [engine]);

  const autoplay = getAutoplay(engine);
  const setPaused = (isNowPaused: boolean) => {
    isPaused.current = isNowPaused;
    if (isNowPaused) autoplay?.stop();
    else autoplay?.play();
  };
  return {
    ...position,
    isAutoPlaying,
    scrollTo: (index: number, jump = false) => {
      if (engine && index !== position.selectedIndex) scrollTowards(engine, index, jump);
      else if (isAutoPlaying) setPaused(true);
      autoplay?.reset();
    },
    scrollPrevious: () => {
      engine?.scrollPrev();
      autoplay?.reset();
    },
    scrollNext: () => {
      engine?.scrollNext();
      autoplay?.reset();
    },
    toggleAutoPlay: () => setPaused(isAutoPlaying),
  };
};
