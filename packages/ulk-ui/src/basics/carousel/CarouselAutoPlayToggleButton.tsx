/*
 * A button whose label and icon tell what a click will do, not what is going on: they say pause
 * while the carousel plays. It keeps no state, so it changes only when the caller passes another
 * `isPlaying`.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAccessibilityText, useAssets } from "../../frame/useUlkContext.ts";
import { Icon } from "../icon/Icon.tsx";

interface CarouselAutoPlayToggleButtonProps {
  isPlaying: boolean;
  onClick: () => void;
}

const css = cssBlock("wx-carousel-auto-play-toggle-button");

export const CarouselAutoPlayToggleButton = (props: CarouselAutoPlayToggleButtonProps) => {
  const { isPlaying, onClick } = props;
  const assets = useAssets();
  const texts = useAccessibilityText();
  // Chosen as a pair, so they can't contradict each other. The button contains only an icon, so
  // the label is its name for screen readers.
  const [label, iconName] = isPlaying
    ? [texts.carouselPauseButtonAriaLabel, assets.carouselPauseButtonIconName]
    : [texts.carouselPlayButtonAriaLabel, assets.carouselPlayButtonIconName];
  return (
    <button type="button" className={css.block()} aria-label={label} onClick={onClick}>
      <Icon name={iconName} className={css.element("icon")} />
    </button>
  );
};
CarouselAutoPlayToggleButton.displayName = "CarouselAutoPlayToggleButton";
