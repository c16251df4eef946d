/*
 * Draws a list item whose whole content is one button: a label with an icon behind it. A selected
 * row is announced as the current page.
 */
import { Icon } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import "./ListItemButton.css";

interface ListItemButtonProps {
  label: string;
  icon?: string;
  /**
   * Also runs while disabled is set, since the button only gets aria-disabled; the caller has to
   * decide what a tap does then.
   */
  onClick: () => void;
  selected?: boolean;
  /** Looks disabled, but can still be tapped to explain why. */
  disabled?: boolean;
}

const css = cssBlock("nm-list-item-button");

/** A list row that opens something. */
export const ListItemButton = (props: ListItemButtonProps) => {
  const { label, icon = "chevron-right", onClick, selected, disabled } = props;
  return (
    <li className={css.block()}>
      <button
        type="button"
        className={css.element("button", { selected, disabled })}
        aria-disabled={disabled}
        aria-current={selected ? "page" : undefined}
        onClick={onClick}
      >
        <span className={css.element("content")}>
          <span className={css.element("label")}>{label}</span>
          <Icon name={icon} className={css.element("icon")} />
        </span>
      </button>
    </li>
  );
};
ListItemButton.displayName = "ListItemButton";
