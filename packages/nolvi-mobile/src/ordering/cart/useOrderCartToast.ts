import { useIonViewWillLeave } from "@ionic/react";
import { useEffect, useEffectEvent, useState } from "react";
import { clearNotifications } from "ulk-domain/notifications";
import { whenPainted } from "ulk-ui/frame";
import { cartBackdrop, useBackdrop } from "../../context/BackdropContext.ts";
import { focusHeading } from "../../navigation/focusHeading.ts";
import { useCloseCartOnBackButton } from "../../navigation/useHardwareBackButton.ts";
import { useCloseCartWhenOrderEmptied } from "./useCloseCartWhenOrderEmptied.ts";

/**
 * Whether the cart is open over the page. A tap beside it, the phone's back button, leaving the page
 * and removing the last item close it. Use it in an observer.
 */
export const useOrderCartToast = () => {
  const [isCartOpen, setIsCartOpen] = useState(false);
  const { backdropConfig, showBackdrop, hideBackdrop } = useBackdrop();
  const closeCart = () => setIsCartOpen(false);
  useCloseCartOnBackButton(isCartOpen, closeCart);
  useCloseCartWhenOrderEmptied(closeCart);
  useIonViewWillLeave(closeCart);

  const cover = useEffectEvent(() => showBackdrop({ ...cartBackdrop, onClick: closeCart }));
  const uncover = useEffectEvent(() => {
    // Proceeding closes the cart too, and has its own backdrop by then.
    if (backdropConfig.isBelowFooter) hideBackdrop();
    // With its last item the cart's button goes too. While the page is covered, nothing on it takes the focus.
    void whenPainted().then(focusHeading);
  });
  useEffect(() => {
    if (!isCartOpen) return undefined;
    cover();
    return () => uncover();
  }, [isCartOpen]);

  return {
    isCartOpen,
    closeCart,
    toggleCart: () => {
      clearNotifications();
      setIsCartOpen(!isCartOpen);
    },
  };
};
export type OrderCartToastState = ReturnType<typeof useOrderCartToast>;
