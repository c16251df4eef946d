import { NavigationBarBackground } from "../../frame/NavigationBar.tsx";
import type { NavigationBarProps } from "../../frame/NavigationBar.tsx";
import type { OrderCartToastState } from "../../ordering/cart/useOrderCartToast.ts";

/** The bar at the bottom of a page for food alone, which lies on the menu while the cart is closed. */
export const getFoodBarProps = (
  { isProceeding, proceed }: { isProceeding: boolean; proceed: () => Promise<void> },
  cart: OrderCartToastState,
  proceedButtonLabel: string,
): NavigationBarProps => ({
  proceedButtonLabel,
  onProceedButtonClicked: proceed,
  isLoading: isProceeding,
  isOrderCartToastOpen: cart.isCartOpen,
  onOrderCartButtonClicked: cart.toggleCart,
  backgroundType: cart.isCartOpen
    ? NavigationBarBackground.Normal
    : NavigationBarBackground.Transparent,
  belowNetworkConnectionStatusBanner: true,
});
