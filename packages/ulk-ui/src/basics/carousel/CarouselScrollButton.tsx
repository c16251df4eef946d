/*
 * Draws the button that scrolls a carousel back or forward. The direction selects the label, the
 * icon and a class, while the scrolling itself is left to `onClick`.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAccessibilityText, useAssets } from "../../frame/useUlkContext.ts";
import { Icon } from "../icon/Icon.tsx";

interface CarouselScrollButtonProps {
  direction: "previous" | "next";
  disabled?: boolean;
  onClick: () => void;
}

const css = cssBlock("wx-carousel-scroll-button");

export const CarouselScrollButton = (props: CarouselScrollButtonProps) => {
  const { direction, disabled, onClick } = props;
  const assets = useAssets();
  const texts = useAccessibilityText();
  // Label and icon are chosen as a pair, from the accessibility texts and the assets, since the
  // icon alone would give the button no name.
  const [label, iconName] =
    direction === "previous"
      ? [texts.carouselPreviousButtonAriaLabel, assets.carouselPreviousButtonIconName]
      : [texts.carouselNextButtonAriaLabel, assets.carouselNextButtonIconName];
  return (
    <button
      type="button"
      className={css.block({ [direction]: true, disabled })}
      aria-label={label}
      disabled={disabled}
      onClick={onClick}
    >
      <Icon name={iconName} />
    </button>
  );
};
CarouselScrollButton.displayName = "CarouselScrollButton";
