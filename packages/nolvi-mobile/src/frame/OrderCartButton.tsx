/*
 * Draws the cart button of the navigation bar, which turns into a close button while the cart is
 * open. The caller owns the open state and handles the tap; the count is read from the order. When
 * the cart closes, focus that would be lost comes back to the button.
 */
import { observer } from "mobx-react-lite";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useEffectEvent, useRef } from "react";
import { getOrderCartCount } from "ulk-domain/order/contents";
import { Button, Icon } from "ulk-ui/basics";
import type { FocusHandle } from "ulk-ui/basics";
import { cssBlock } from "ulk-ui/frame";
import "./OrderCartButton.css";

interface OrderCartButtonProps {
  disabled?: boolean;
  isCartToastOpen?: boolean;
  onCartButtonClick: () => void;
}

const css = cssBlock("nm-order-cart-button");

/** Opens the cart and shows its number of items. */
export const OrderCartButton = observer((props: OrderCartButtonProps) => {
  const { disabled, isCartToastOpen = false, onCartButtonClick } = props;
  const { orderCart } = useTransactionLanguageText().transaction.components;
  // Used both as the key of the wrapper and as the text of the bubble, which is left out at 0 and
  // while the cart is open.
  const count = getOrderCartCount();
  const button = useRef<FocusHandle>(null);
  // If focus went with the cart's content, the browser leaves it on the body. Focus that is
  // already elsewhere is not taken away.
  const takeFocusFromCart = useEffectEvent(() => {
    if (document.activeElement === document.body) button.current?.focus();
  });
  useEffect(() => {
    if (!isCartToastOpen) return undefined;
    // As a cleanup this runs when the cart goes from open to closed, not on the first render with
    // a closed cart.
    return () => takeFocusFromCart();
  }, [isCartToastOpen]);
  return (
    // Rendered anew when the count changes, to replay the animation.
    <div key={count} className={css.block()}>
      <Button
        ref={button}
        iconOnly
        label={isCartToastOpen ? orderCart.closeButtonAriaLabel : orderCart.openButtonAriaLabel}
        color="Primary"
        className={css.element("cart-button", { isCartToastOpen })}
        disabled={disabled}
        onClick={onCartButtonClick}
      >
        <Icon
          name={isCartToastOpen ? "chevron-down" : "shopping-cart"}
          className={css.element(isCartToastOpen ? "chevron-down-icon" : "cart-icon")}
        />
      </Button>
      {!isCartToastOpen && count > 0 && (
        <span className={css.element("bubble", { disabled })}>{count}</span>
      )}
    </div>
  );
});
OrderCartButton.displayName = "OrderCartButton";
