import type { EmblaCarouselType as Engine } from "embla-carousel";

// All that the app uses of Embla's inside, which an update may change without notice.

/** To the start if there is no such slide. */
export const scrollToSlide = (engine: Engine, slide: number) => {
  const { slideRegistry } = engine.internalEngine();
  engine.scrollTo(
    Math.max(
      0,
      slideRegistry.findIndex((slides) => slides.includes(slide)),
    ),
  );
};

export const findFirstVisibleSlide = (engine: Engine) =>
  engine.internalEngine().slideRegistry[engine.selectedScrollSnap()]?.[0];

/** By itself a looping carousel takes the shorter way, which may be the wrong one. */
export const scrollTowards = (engine: Engine, index: number, jump: boolean) => {
  const { options, scrollBody, scrollTo } = engine.internalEngine();
  if (!options.loop) return engine.scrollTo(index, jump);
  scrollBody.useBaseFriction().useDuration(jump ? 0 : options.duration);
  return scrollTo.index(index, index > engine.selectedScrollSnap() ? -1 : 1);
};

/**
 * The browser also scrolls, to the focused slide or to that of a screen reader, which would shift the
 * carousel. Its slides stay where they are seen: one that moved while it is tapped would miss the click.
 */
export const takeOverScroll = (engine: Engine) => {
  const element = engine.rootNode();
  const { axis, scrollBody, scrollTo } = engine.internalEngine();
  const distance = axis.scroll === "x" ? element.scrollLeft : element.scrollTop;
  if (distance === 0) return;
  element.scrollTo(0, 0);
  scrollBody.useDuration(0);
  scrollTo.distance(-axis.direction(distance), false);
};

/** What is hidden at each end, in pixels. */
export const getHiddenWidths = (engine: Engine) => {
  const { limit, location } = engine.internalEngine();
  const left = Math.abs(location.get());
  return { left, right: Math.abs(limit.min) - left };
};
