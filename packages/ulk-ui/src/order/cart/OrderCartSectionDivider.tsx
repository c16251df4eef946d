/*
 * Draws the first row of a list in the cart as an `li`, so it belongs directly inside a `ul`. The
 * list around it passes in the title and the button, while the config in the cart's context
 * decides whether there is such a row.
 */
import { use } from "react";
import { Button } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { OrderCartContext } from "./OrderCartContext.ts";

interface OrderCartSectionDividerProps {
  title: string;
  actionButtonLabel: string;
  showActionButton: boolean;
  onActionButtonClicked?: () => unknown;
}

const css = cssBlock("wx-order-cart-section-divider");

/** The first entry of a list in the cart: its title, and a way to change the list. */
export const OrderCartSectionDivider = (props: OrderCartSectionDividerProps) => {
  const { title, actionButtonLabel, showActionButton, onActionButtonClicked } = props;
  // Takes the button away together with the title, even if `showActionButton` is set.
  if (!use(OrderCartContext).config.showLabels) return null;
  return (
    <li className={css.block()}>
      <span className={css.element("title")}>{title}</span>
      {showActionButton && (
        <Button
          className={css.element("action-button")}
          color={ButtonColor.Tertiary}
          label={actionButtonLabel}
          onClick={onActionButtonClicked}
        />
      )}
    </li>
  );
};
OrderCartSectionDivider.displayName = "OrderCartSectionDivider";
