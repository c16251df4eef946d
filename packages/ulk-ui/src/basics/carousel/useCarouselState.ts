import type { EmblaCarouselType } from "embla-carousel";
import { useEffect, useRef, useState } from "react";

interface Position {
  selectedIndex: number;
  /** How many places it can come to rest at. */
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

const readPosition = (engine: EmblaCarouselType): Position => ({
  selectedIndex: engine.selectedScrollSnap(),
  slideCount: engine.scrollSnapList().length,
  scrollPreviousDisabled: !engine.canScrollPrev(),
  scrollNextDisabled: !engine.canScrollNext(),
});

/** Which way the slides themselves move. */
const [forwards, backwards] = [-1, 1];

/** By itself a round carousel takes the shorter way, even when that is the other one. */
const scrollTowards = (
  engine: EmblaCarouselType | undefined,
  index: number,
  jump: boolean,
  direction: number,
) => {
  const { options, scrollBody, scrollTo } = engine?.internalEngine() ?? {};
  if (!options?.loop) return engine?.scrollTo(index, jump);
  scrollBody?.useBaseFriction().useDuration(jump ? 0 : options.duration);
  return scrollTo?.index(index, direction);
};

/** Where a carousel stands, and how to move it. Without an engine nothing moves. */
export const useCarouselState = (engine: EmblaCarouselType | undefined, playsAtFirst = false) => {
  const [position, setPosition] = useState(unknownPosition);
  const [isAutoPlaying, setIsAutoPlaying] = useState(playsAtFirst);
  const isPaused = useRef(false);

  useEffect(() => {
    if (!engine) return undefined;
    const update = () => setPosition(readPosition(engine));
    const play = () => setIsAutoPlaying(true);
    const stop = () => setIsAutoPlaying(false);
    /** With a new size, or on a page that is seen again, it begins to play whatever the guest has said. */
    const stayPaused = () => {
      if (isPaused.current) engine.plugins()?.autoplay?.stop();
    };
    engine.on("select", update).on("reInit", update).on("reInit", stayPaused);
    engine.on("autoplay:play", play).on("autoplay:stop", stop);
    // The engine stands already: it has told the first position before anybody listened.
    queueMicrotask(update);
    return () => {
      engine.off("select", update).off("reInit", update).off("reInit", stayPaused);
      engine.off("autoplay:play", play).off("autoplay:stop", stop);
    };
  }, [engine]);

  // An engine that is switched off has none, whatever its types say.
  const autoplay = engine?.plugins()?.autoplay;
  const setPaused = (isNowPaused: boolean) => {
    isPaused.current = isNowPaused;
    if (isNowPaused) autoplay?.stop();
    else autoplay?.play();
  };
  return {
    ...position,
    isAutoPlaying,
    scrollTo: (index: number, jump = false) => {
      if (index !== position.selectedIndex)
        scrollTowards(engine, index, jump, index > position.selectedIndex ? forwards : backwards);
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
