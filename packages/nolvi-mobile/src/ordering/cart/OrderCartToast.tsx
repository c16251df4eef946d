/*
 * Lays the cart over a page as a dialog while `show` is set, and moves the focus into it when it
 * opens. Whether it is open is up to the caller; the footer's context tells the styles if there is
 * a tab bar to allow for.
 */
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useRef } from "react";
import { cssBlock } from "ulk-ui/frame";
import { useFooterContext } from "../../context/FooterContext.ts";
import { MobileOrderCart } from "./MobileOrderCart.tsx";
import type { MobileOrderCartProps } from "./MobileOrderCart.tsx";
import "./OrderCartToast.css";

interface OrderCartToastProps extends MobileOrderCartProps {
  show: boolean;
}

const css = cssBlock("nm-order-cart-toast");
/** The cart above the page's main button. */
export const OrderCartToast = ({ show, ...cart }: OrderCartToastProps) => {
  const { isTabBarVisible } = useFooterContext();
  const { orderCart } = useTransactionLanguageText().transaction.components;
  // Empty while the cart is closed, so the effect does nothing on closing. The container takes the
  // focus from code only because of its `tabIndex` of -1.
  const container = useRef<HTMLDivElement>(null);
  // The cart stands before the button that opens it.
  useEffect(() => container.current?.focus(), [show]);
  if (!show) return null;
  return (
    <div className={css.block({ show, isTabBarVisible })}>
      <div
        ref={container}
        className={css.element("container")}
        role="dialog"
        aria-label={orderCart.ariaLabel}
        tabIndex={-1}
      >
        <MobileOrderCart {...cart} />
      </div>
    </div>
  );
};
OrderCartToast.displayName = "OrderCartToast";
