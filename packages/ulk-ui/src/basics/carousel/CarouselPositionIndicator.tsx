/*
 * Draws one position of a carousel as a button with the tab role, and leaves the scrolling to
 * `onClick`. Selection and play state come in as props, so nothing is stored here. While auto-play
 * is enabled, the selected button also contains a bar whose animation lasts as long as the slide's
 * delay.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAnimationConfig, useUlkContext } from "../../frame/useUlkContext.ts";

interface CarouselPositionIndicatorProps {
  index: number;
  selected: boolean;
  onClick: () => void;
  /** `delay` is in milliseconds. */
  autoPlay: { enabled: boolean; delay: number; isPlaying: boolean };
}

const css = cssBlock("wx-carousel-position-indicator");

/** Fills while the slide is shown. */
const ProgressBar = ({ autoPlay }: Pick<CarouselPositionIndicatorProps, "autoPlay">) => {
  // Without animations the inline style switches off whatever animation or transition the
  // stylesheet gives the bar.
  const { enableAnimations } = useAnimationConfig();
  const { isPlaying, delay } = autoPlay;
  return (
    <span className={css.element("progress")}>
      <span
        className={css.element("progress-bar", { isPlaying })}
        style={
          enableAnimations
            ? { animationDuration: `${delay}ms` }
            : { animation: "none", transition: "none" }
        }
      />
    </span>
  );
};
ProgressBar.displayName = "ProgressBar";

/** Scrolls to one position. During auto-play the current one is a progress bar. */
export const CarouselPositionIndicator = (props: CarouselPositionIndicatorProps) => {
  const { index, selected, onClick, autoPlay } = props;
  const { i18n, accessibilityText } = useUlkContext();
  // This depends on `enabled`, not on `isPlaying`, so a paused carousel keeps the bar of its
  // current position.
  const autoPlayActive = autoPlay.enabled && selected;
  // The label counts from 1, so index 0 is read out as slide 1.
  return (
    <button
      type="button"
      role="tab"
      tabIndex={-1}
      aria-selected={selected}
      aria-label={i18n.template(accessibilityText.carouselPositionIndicatorAriaLabel, {
        slideNumber: index + 1,
      })}
      className={css.block({ selected, autoPlayActive })}
      onClick={onClick}
    >
      {autoPlayActive && <ProgressBar autoPlay={autoPlay} />}
    </button>
  );
};
CarouselPositionIndicator.displayName = "CarouselPositionIndicator";
