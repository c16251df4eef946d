import { Icon } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import "./ListItemButton.css";

interface ListItemButtonProps {
  label: string;
  icon?: string;
  onClick: () => void;
  selected?: boolean;
  /** Looks closed, but can still tell why. */
  disabled?: boolean;
}

const css = cssBlock("nm-list-item-button");

/** A row that leads on. */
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
