import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { clearNotifications, showErrorNotification } from "ulk-domain/notifications";
import { hasOrderItems } from "ulk-domain/order/contents";
import { hasOrder } from "ulk-domain/order/lifecycle";
import type { SiteItemPickerHandle } from "ulk-ui/order/site-items";
import type { OrderCartToastState } from "../../ordering/cart/useOrderCartToast.ts";
import { useGetIsCustomerDetailsCompleted } from "../../ordering/customer-details/useGetIsCustomerDetailsCompleted.ts";

/** Tells the guest that an order could not be created or saved. */
export const useShowCheckoutError = () => {
  const { checkoutErrorMessage } = useFoodAndBeverageLanguageText().pages.foodAndBeverage;
  return (error: unknown) =>
    showErrorNotification(
      { id: "food-and-drink-checkout-error", messages: [checkoutErrorMessage] },
      error,
    );
};

interface FoodCheckoutSteps {
  cart: OrderCartToastState;
  /** Shows the whole order. Skipped for guests who have just read it in the cart. */
  reviewOrder: () => void;
  checkOut: (areDetailsComplete: boolean) => void;
}

/** Saves the chosen food and opens the next step. */
export const useFoodCheckout = ({ cart, reviewOrder, checkOut }: FoodCheckoutSteps) => {
  const pickerRef = useRef<SiteItemPickerHandle>(null);
  const [isProceeding, setIsProceeding] = useState(false);
  const getAreDetailsComplete = useGetIsCustomerDetailsCompleted();
  const showCheckoutError = useShowCheckoutError();

  const proceed = async () => {
    const isReviewed = cart.isCartOpen;
    clearNotifications();
    cart.closeCart();
    setIsProceeding(true);
    try {
      // The menu has said why the food can't be saved.
      if (!(await pickerRef.current?.handleProceed())) {
        mobileCoreLogger.error("siteItemPicker.handleProceed failed");
        return;
      }
      if (!hasOrder()) throw new Error("The order has ended while its food was saved.");
      if (hasOrderItems() && !isReviewed) reviewOrder();
      else checkOut(await getAreDetailsComplete());
    } catch (error) {
      showCheckoutError(error);
    } finally {
      setIsProceeding(false);
    }
  };
  return { pickerRef, isProceeding, proceed };
};
