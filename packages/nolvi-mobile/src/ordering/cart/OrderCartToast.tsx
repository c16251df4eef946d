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
  if (!show) return null;
  return (
    <div className={css.block({ show, isTabBarVisible })}>
      <div className={css.element("container")}>
        <MobileOrderCart {...cart} />
      </div>
    </div>
  );
};
OrderCartToast.displayName = "OrderCartToast";
