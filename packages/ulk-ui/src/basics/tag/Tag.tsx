/*
 * Renders a label with an optional icon before it and an optional button after it. The style picks
 * one of two CSS blocks, and all class names inside the tag come from that block. The tag doesn't
 * remove itself: a click only reports the id to the caller.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useAccessibilityText, useI18n } from "../../frame/useUlkContext.ts";
import { Button } from "../button/Button.tsx";
import { Icon } from "../icon/Icon.tsx";
import "./Tag.css";

export const TagStyle = { Block: "Block", Rounded: "Rounded" } as const;
export type TagStyle = keyof typeof TagStyle;

export const TagColor = {
  Primary: "Primary",
  Secondary: "Secondary",
  Warning: "Warning",
  Error: "Error",
} as const;
export type TagColor = keyof typeof TagColor;

export interface TagProps {
  /** Passed to `onButtonClick`. */
  id?: string;
  /**
   * Also filled into the button's accessible label, so that the buttons of several tags can be
   * told apart.
   */
  label: string;
  color?: TagColor;
  style?: TagStyle;
  indicatorIconName?: string;
  /** Without it the tag has no button. */
  buttonIconName?: string;
  /**
   * The button depends on its icon, not on this function: with an icon alone it is shown, but a
   * click does nothing.
   */
  onButtonClick?: (id?: string) => void;
  /** Whether the button's action is running. */
  isLoading?: boolean;
  className?: string;
}

/**
 * Has to have an entry for each `TagStyle`, as the tag looks up its block here by style.
 */
const blocks = { Block: cssBlock("wx-tag-block"), Rounded: cssBlock("wx-tag-rounded") };

/** A short label, with an optional button to remove it. */
export const Tag = (props: TagProps) => {
  const { id, label, color, style = TagStyle.Block, onButtonClick, isLoading } = props;
  const { indicatorIconName, buttonIconName } = props;
  const css = blocks[style];
  const i18n = useI18n();
  const { removeTagButtonAriaLabelFormat } = useAccessibilityText();
  // Tells the style sheet which parts are present, since the icons and the button are left out of
  // the markup when they have no name.
  const modifiers = {
    color,
    style,
    hasClickHandler: Boolean(onButtonClick),
    hasButtonIcon: Boolean(buttonIconName),
    hasIndicatorIcon: Boolean(indicatorIconName),
  };
  return (
    <div className={css.block(modifiers, props.className)}>
      {indicatorIconName && (
        <div className={css.element("indicator")}>
          <Icon name={indicatorIconName} className={css.element("indicator-icon")} />
        </div>
      )}
      <div className={css.element("label")}>{label}</div>
      {buttonIconName && (
        <Button
          iconOnly
          label={i18n.template(removeTagButtonAriaLabelFormat, { label })}
          className={css.element("button")}
          loading={isLoading}
          onClick={() => onButtonClick?.(id)}
        >
          <span className={css.element("button-wrapper")}>
            <Icon name={buttonIconName} className={css.element("button-icon")} />
          </span>
        </Button>
      )}
    </div>
  );
};
Tag.displayName = "Tag";
