import { ButtonUi } from "ulk-ui/basics";
import type { ButtonProps } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";

export interface MobileButtonProps extends ButtonProps {
  /** Makes the button as wide as its surroundings. */
  expand?: "block";
}

const css = cssBlock("nm-button");

/** Every button of the app, the library's too. */
export const MobileButton = ({ expand, className = "", ...props }: MobileButtonProps) => {
  const { color, size, loading, iconName, label, children } = props;
  const iconOnly = props.iconOnly || Boolean(iconName && !label && !children);
  const width = expand ? " wx-button--full-width" : "";
  return (
    <ButtonUi
      {...props}
      iconOnly={iconOnly}
      className={css.block({ color, size, loading, iconOnly }, `${className}${width}`)}
    />
  );
};
MobileButton.displayName = "Button";
