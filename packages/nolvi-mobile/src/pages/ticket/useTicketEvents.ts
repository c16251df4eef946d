/*
 * Turns the buttons of a guest's ticket into actions on the phone: saving to a wallet or calendar,
 * adding food to the order and swapping seats. The hook collects navigation, the question about
 * lost items and the seat handler while it renders, and the returned handlers use them later, when
 * a button is pressed.
 */
import { isIos, openInSystemBrowser } from "nolvi-mobile-core/device";
import { beginAddedFood, wouldLoseFood } from "ulk-domain/order/context";
import type { ItemDeliveryMode } from "ulk-domain/order/deliveries";
import type { GoogleWalletPassResponse, Order } from "ulk-domain/sales-api/contract";
import { useAskToLoseItems } from "../../frame/useAskToLoseItems.ts";
import { useHandleSeatClicked } from "../../ordering/seats/useHandleSeatClicked.ts";
import { useNavigateToItemDelivery } from "../../navigation/destinations.ts";
import { addToAppleWallet, addToCalendar } from "./addToPhone.ts";

/** iOS opens no window while it still handles the tap. */
const openGoogleWallet = ({ url }: GoogleWalletPassResponse) =>
  void setTimeout(() => openInSystemBrowser(url));

/** What the phone does when the guest uses the ticket's buttons. */
export const useTicketEvents = () => {
  const navigateToItemDelivery = useNavigateToItemDelivery();
  const askToLoseItems = useAskToLoseItems();
  return {
    onAddToAppleWallet: addToAppleWallet,
    onAddToGoogleWallet: isIos() ? openGoogleWallet : undefined,
    onAddToCalendar: addToCalendar,
    onAddFoodStarted: async ({ siteId, id }: Order, deliveryMode: ItemDeliveryMode) => {
      if (!siteId) return;
      const subject = { siteId, parentOrderId: id };
      // The question is put only if food would be lost. A no ends here, before beginAddedFood runs
      // and before the page changes.
      if (wouldLoseFood(subject, deliveryMode) && !(await askToLoseItems("order"))) return;
      beginAddedFood(subject, deliveryMode);
      navigateToItemDelivery(siteId, id, deliveryMode);
    },
    onSwapSeatsSeatClicked: useHandleSeatClicked(),
  };
};
