/*
 * A button at one end of the tab bar that scrolls it by calling the function it was given. It
 * keeps no state: whether there is anything left to scroll to is decided by the bar.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAccessibilityText } from "../../frame/useUlkContext.ts";
import { Icon } from "../icon/Icon.tsx";
import type { TabOrientation } from "./TabItem.ts";

interface TabsScrollButtonProps {
  direction: "back" | "next";
  orientation: TabOrientation;
  isDisabled: boolean;
  scroll: () => void;
}

const css = cssBlock("wx-tabs-scroll-button");

/**
 * Looked up by direction, then by orientation: "back" in a vertical bar gives "chevron-up".
 */
const iconNames = {
  back: { horizontal: "chevron-left", vertical: "chevron-up" },
  next: { horizontal: "chevron-right", vertical: "chevron-down" },
};

export const TabsScrollButton = (props: TabsScrollButtonProps) => {
  const { direction, orientation, isDisabled, scroll } = props;
  const texts = useAccessibilityText();
  // The label depends on the direction alone and is the same for both orientations.
  const label =
    direction === "back"
      ? texts.carouselPreviousButtonAriaLabel
      : texts.carouselNextButtonAriaLabel;
  return (
    <button
      type="button"
      className={css.block({ [direction]: true, [orientation]: true })}
      aria-label={label}
      disabled={isDisabled}
      onClick={scroll}
    >
      <Icon name={iconNames[direction][orientation]} />
    </button>
  );
};
TabsScrollButton.displayName = "TabsScrollButton";
