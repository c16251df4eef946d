/*
 * Draws a dropdown option as its text, with an icon in front if the option names one. The option's
 * fields are the props, and the others are ignored here.
 */
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { DropdownOption } from "./DropdownProps.ts";

const css = cssBlock("wx-dropdown-option");

/** Used unless the caller gives an `optionTemplate`. */
export const DefaultDropdownOptionTemplate = ({ iconName, text }: DropdownOption) => (
  <span className={css.block()}>
    {iconName && <Icon name={iconName} className={css.element("icon")} />}
    <span className={css.element("text")}>{text}</span>
  </span>
);
DefaultDropdownOptionTemplate.displayName = "DefaultDropdownOptionTemplate";
