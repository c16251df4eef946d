/*
 * Lays out its children as a row of slides and lets an Embla engine scroll them. The list is
 * rendered at once, while `LateCarouselEngine` gets the viewport and later reports its engine
 * through `onChanged`. That engine is kept in state here and given to `useCarouselState`, which
 * supplies the values and actions of the scroll buttons, the indicators and the auto-play button.
 * What the config asks of a running engine is applied in an effect, once there is one.
 */
import type { EmblaCarouselType, EmblaOptionsType } from "embla-carousel";
import { useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import type { ReactNode } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useIsMotionReduced } from "../../frame/hooks/useIsMotionReduced.ts";
import { isCoarsePointer } from "../../frame/isCoarsePointer.ts";
import { CarouselAutoPlayToggleButton } from "./CarouselAutoPlayToggleButton.tsx";
import type { CarouselConfig, CarouselSettings } from "./CarouselConfig.ts";
import { CarouselPositionIndicator } from "./CarouselPositionIndicator.tsx";
import { CarouselScrollButton } from "./CarouselScrollButton.tsx";
import { scrollToSlide } from "./engineInternals.ts";
import { LateCarouselEngine } from "./LateCarouselEngine.ts";
import { useCarouselState } from "./useCarouselState.ts";
import "./Carousel.css";

interface CarouselProps {
  config?: CarouselConfig;
  /** Shows the slides, but can't be scrolled. */
  disabled?: boolean;
  /** The slides: list items. */
  children?: ReactNode;
}

const css = cssBlock("wx-carousel");
/**
 * In milliseconds, for a config that sets no delay.
 */
const defaultDelay = 4000;

/** Called when the slides change. */
const scrollToStart = (engine: EmblaCarouselType) => {
  // Jumps without animation. It does so before returning true, which lets the engine go on to
  // measure the new slides, because the engine keeps its selected position when it does that.
  engine.scrollTo(0, true);
  return true;
};

/** A page that another has covered has no size. Its slides would be measured for nothing, and again on the way back. */
const isShown = (engine: EmblaCarouselType) => engine.rootNode().offsetWidth > 0;

const getOptions = (config: CarouselConfig, disabled: boolean): EmblaOptionsType => {
  // On a touch screen, `touchSettings` replace settings of the same name, and the others stay.
  const settings: Partial<CarouselSettings> = {
    ...config.settings,
    ...(isCoarsePointer() ? config.touchSettings : undefined),
  };
  // The settings are spread first, so they can't override `active`, `containScroll` or the two
  // watchers. `slidesToScroll` falls back to "auto" for 0 as well as for undefined.
  return {
    ...settings,
    slidesToScroll: settings.slidesToScroll || "auto",
    active: !disabled,
    align: settings.align ?? "start",
    containScroll: "trimSnaps",
    watchSlides: scrollToStart,
    watchResize: isShown,
  };
};

export const Carousel = ({ config = {}, disabled = false, children }: CarouselProps) => {
  const { autoPlay, showPositionIndicators } = config;
  // Compared by identity: a new config object gives new options, even if its content is the same.
  const options = useMemo(() => getOptions(config, disabled), [config, disabled]);
  // With reduced motion it only plays after the guest has pressed Play.
  const isMotionReduced = useIsMotionReduced();
  // If only reduced motion makes this false, the engine still gets a delay, so auto-play can be
  // started later.
  const playsInitially = Boolean(autoPlay?.enabled) && !isMotionReduced;
  const viewport = useRef<HTMLDivElement>(null);
  // Undefined until the engine is reported, so the code below must work without one.
  const [engine, setEngine] = useState<EmblaCarouselType>();
  const state = useCarouselState(engine, playsInitially);

  // Reads the latest config and options, although the effect below only runs again for another
  // engine. It is also called after each resize, so `onInit` can run several times for one engine,
  // and the carousel returns to the configured slide.
  const applyConfig = useEffectEvent((carousel: EmblaCarouselType) => {
    config.onInit?.(carousel);
    // Done before scrolling, since the number of slides per step decides which positions there
    // are.
    if (options.slidesToScroll === "auto" && carousel.slideNodes().length === 1)
      carousel.reInit({ slidesToScroll: 1 });
    // Compared with undefined because 0 is a valid slide, the first one.
    if (config.scrollToSlide !== undefined) scrollToSlide(carousel, config.scrollToSlide);
  });
  // The listener is removed when the engine is replaced or the carousel unmounts, so an old engine
  // no longer applies the config.
  useEffect(() => {
    if (!engine) return undefined;
    const update = () => applyConfig(engine);
    update();
    engine.on("resize", update);
    return () => void engine.off("resize", update);
  }, [engine]);

  // Touch screens get no scroll buttons, as slides are swiped there. A disabled carousel has none
  // either.
  const showScrollButtons = !disabled && !isCoarsePointer();
  return (
    <div className={css.block()}>
      {showScrollButtons && (
        <CarouselScrollButton
          direction="previous"
          disabled={state.scrollPreviousDisabled}
          onClick={state.scrollPrevious}
        />
      )}
      <div ref={viewport} className={css.element("viewport", { showScrollButtons })}>
        <ul className={css.element("container")}>{children}</ul>
      </div>
      <LateCarouselEngine
        viewport={viewport}
        options={options}
        autoPlayDelay={autoPlay && (autoPlay.delay || defaultDelay)}
        playsInitially={playsInitially}
        scrollsWithWheel
        onChanged={setEngine}
      />
      {showScrollButtons && (
        <CarouselScrollButton
          direction="next"
          disabled={state.scrollNextDisabled}
          onClick={state.scrollNext}
        />
      )}
      {showPositionIndicators && (
        <div className={css.element("position-indicators-wrapper")}>
          {autoPlay?.enabled && autoPlay.showToggle && state.slideCount > 0 && (
            <CarouselAutoPlayToggleButton
              isPlaying={state.isAutoPlaying}
              onClick={state.toggleAutoPlay}
            />
          )}
          <div className={css.element("position-indicators")} role="tablist">
            {Array.from({ length: state.slideCount }, (_, index) => (
              <CarouselPositionIndicator
                key={index}
                index={index}
                selected={index === state.selectedIndex}
                onClick={() => state.scrollTo(index)}
                autoPlay={{
                  enabled: autoPlay?.enabled ?? false,
                  delay: autoPlay?.delay ?? defaultDelay,
                  isPlaying: state.isAutoPlaying,
                }}
              />
            ))}
          </div>
        </div>
      )}
    </div>
  );
};
Carousel.displayName = "Carousel";
