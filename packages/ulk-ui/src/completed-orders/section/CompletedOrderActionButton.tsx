import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import "./CompletedOrderActionButton.css";

interface CompletedOrderActionButtonProps {
  label: string;
  iconName: string;
  color: "primary" | "secondary";
  onClick: () => void;
  className?: string;
}

const css = cssBlock("wx-completed-order-action-button");

/** Something that the guest can do with the whole order. */
export const CompletedOrderActionButton = (props: CompletedOrderActionButtonProps) => {
  const { label, iconName, color, onClick, className } = props;
  return (
    <button type="button" className={css.block({ color }, className)} onClick={onClick}>
      <span className={css.element("wrapper")}>
        <Icon name={iconName} className={css.element("icon")} />
        <span className={css.element("label")}>{label}</span>
      </span>
    </button>
  );
};
CompletedOrderActionButton.displayName = "CompletedOrderActionButton";
