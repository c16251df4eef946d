import * as m from "motion/react-m";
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

/** Scrolls to one position. During auto-play the current one is a progress bar. */
export const CarouselPositionIndicator = (props: CarouselPositionIndicatorProps) => {
  const { index, selected, onClick, autoPlay } = props;
  const { i18n, accessibilityText } = useUlkContext();
  const { enableAnimations } = useAnimationConfig();
  const autoPlayActive = autoPlay.enabled && selected;
  const duration = autoPlay.isPlaying ? autoPlay.delay / 1000 : 0.2;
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
      {autoPlayActive && (
        <m.span
          className={css.element("progress-bar")}
          initial={{ width: 10 }}
          animate={{ width: autoPlay.isPlaying ? 40 : 10 }}
          transition={{ duration: enableAnimations ? duration : 0, ease: "linear" }}
        />
      )}
    </button>
  );
};
CarouselPositionIndicator.displayName = "CarouselPositionIndicator";
