import type { EmblaCarouselType, EmblaOptionsType } from "embla-carousel";
import Autoplay from "embla-carousel-autoplay";
import ClassNames from "embla-carousel-class-names";
import useEmblaCarousel from "embla-carousel-react";
import { WheelGesturesPlugin } from "embla-carousel-wheel-gestures";
import { useEffect, useEffectEvent, useMemo } from "react";
import type { RefObject } from "react";
import { whenIdle } from "../../frame/prefetch.ts";
import { restOutOfSight } from "./restOutOfSight.ts";

interface CarouselEngineProps {
  /** Its only child has the slides. */
  viewport: RefObject<HTMLElement | null>;
  options: EmblaOptionsType;
  /** In milliseconds. Without it the carousel can't play by itself. */
  autoPlayDelay?: number;
  playsInitially?: boolean;
  scrollsWithWheel?: boolean;
  onChanged: (engine: EmblaCarouselType | undefined) => void;
}

let starting: Promise<unknown> = Promise.resolve();

/** One carousel after the other: together, those of a page would hold up an old phone. */
const startLater = (start: () => void) => {
  starting = starting.then(start).then(() => whenIdle(300));
};

/** Scrolls the slides in an element that is already on the page. */
export const CarouselEngine = (props: CarouselEngineProps) => {
  const { viewport, options, autoPlayDelay, playsInitially = false, scrollsWithWheel } = props;
  const plugins = useMemo(
    () => [
      ClassNames({ snapped: "", inView: "" }),
      ...(scrollsWithWheel ? [WheelGesturesPlugin()] : []),
      ...(autoPlayDelay ? [Autoplay({ playOnInit: playsInitially, delay: autoPlayDelay })] : []),
    ],
    [autoPlayDelay, playsInitially, scrollsWithWheel],
  );
  const [setViewport, engine] = useEmblaCarousel(options, plugins);
  useEffect(() => startLater(() => setViewport(viewport.current)), [setViewport, viewport]);
  const report = useEffectEvent(props.onChanged);
  useEffect(() => report(engine), [engine]);
  useEffect(
    () => (engine && autoPlayDelay ? restOutOfSight(engine) : undefined),
    [engine, autoPlayDelay],
  );
  return null;
};
CarouselEngine.displayName = "CarouselEngine";
