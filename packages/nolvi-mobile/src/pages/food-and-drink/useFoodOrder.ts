import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useFoodAndBeverageLanguageText } from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { clearNotifications } from "ulk-domain/notifications";
import { hasOrderItems, isOrderWithoutShowtimes } from "ulk-domain/order/contents";
import { leaveExpiredFoodOrder } from "ulk-domain/order/items";
import {
  abandonOrder,
  createStandardOrder,
  getOrder,
  getOrderSiteId,
  getParentOrderId,
  isStandardOrder,
} from "ulk-domain/order/lifecycle";
import { presentAlert } from "../../frame/presentAlert.ts";
import { useShowCheckoutError } from "./useFoodCheckout.ts";

const reader = { contentName: "FoodAndDrinkPage" };

/** Such as a booking, which the guest began on another page. */
const hasOtherOrder = () => {
  const order = getOrder();
  if (!order) return false;
  return !isStandardOrder(order) || !isOrderWithoutShowtimes(order) || Boolean(getParentOrderId());
};

/** Whether the guest lets go of the cart, which belongs to the menu of its cinema. */
const useAskToLoseItems = () => {
  const texts = useFoodAndBeverageLanguageText(reader).components.confirmationModal;
  return async () => {
    const answer = await presentAlert({
      header: texts.heading,
      message: texts.loseItemsInCartWarningMessage,
      buttons: [
        { text: texts.acceptButtonLabel, role: "accept" },
        { text: texts.cancelButtonLabel, role: "cancel" },
      ],
    });
    return answer === "accept";
  };
};

/** The order of the food page. It begins as soon as there is a cinema. Use it in an observer. */
export const useFoodOrder = () => {
  const [newSiteId, setNewSiteId] = useState<string>();
  const latestSiteId = useRef<string>(undefined);
  const askToLoseItems = useAskToLoseItems();
  const showCheckoutError = useShowCheckoutError();

  const createOrder = async (newId: string) => {
    latestSiteId.current = newId;
    setNewSiteId(newId);
    try {
      await createStandardOrder({ siteId: newId });
    } catch (error) {
      // The guest may have chosen another cinema meanwhile.
      if (latestSiteId.current === newId) showCheckoutError(error);
    } finally {
      if (latestSiteId.current === newId) {
        latestSiteId.current = undefined;
        setNewSiteId(undefined);
      }
    }
  };

  return {
    siteId: newSiteId ?? getOrderSiteId(),
    /** While the order for a cinema is being created. */
    isSwitchingSite: newSiteId !== undefined,
    /** The page may also be beneath those of a booking. */
    hasFoodOrder: newSiteId === undefined && !hasOtherOrder(),
    chooseSite: async (newId: string) => {
      clearNotifications();
      const isSame = newId === getOrderSiteId();
      if (latestSiteId.current === newId || (isSame && getOrder())) return;
      if (!isSame && hasOrderItems() && !(await askToLoseItems())) return;
      if (!isSame) abandonOrder();
      await createOrder(newId);
    },
    /** Replaces an order that is no longer one for food alone, or whose time is over. */
    renewOrder: async () => {
      const siteId = getOrderSiteId();
      if (hasOtherOrder()) {
        mobileCoreLogger.info("The order in progress isn't one for food alone. It is abandoned.");
        abandonOrder();
      } else leaveExpiredFoodOrder();
      if (siteId && !getOrder() && !latestSiteId.current) await createOrder(siteId);
    },
  };
};
