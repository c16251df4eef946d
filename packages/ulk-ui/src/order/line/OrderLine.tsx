import type { ReactNode } from "react";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { Button } from "../../basics/button/Button.tsx";
import { DisplayText } from "../../basics/display-text/DisplayText.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import "./discountIcon.css";
import "./OrderLine.css";

interface OrderLineProps {
  label: DisplayTextLabel;
  /** Fill the placeholders of the label. */
  labelTemplateParameters?: object;
  /** Already formatted. */
  price: ReactNode;
  /** After the label. */
  iconName?: string;
  /** For a change, such as of the tip. */
  button?: { label: string; onClick: () => unknown };
  className?: string;
}

const css = cssBlock("wx-order-line");

/** A label with its price. */
export const OrderLine = (props: OrderLineProps) => {
  const { label, labelTemplateParameters, price, iconName, button, className } = props;
  return (
    // Where screen readers say a new price, they say what it is for.
    <div className={css.block({}, className)} aria-atomic="true">
      <div className={css.element("label")}>
        <DisplayText label={label} templateParameters={labelTemplateParameters} />
        {iconName && <Icon name={iconName} className={css.element("icon")} />}
        {button && (
          <Button
            {...button}
            className={css.element("button")}
            color={ButtonColor.Tertiary}
            size={Size.Small}
          />
        )}
      </div>
      <span className={css.element("price")}>{price}</span>
    </div>
  );
};
OrderLine.displayName = "OrderLine";
