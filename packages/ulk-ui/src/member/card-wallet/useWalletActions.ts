/*
 * Holds the wallet's two asynchronous actions, removing a card and ordering a reactivation. Each
 * is wrapped in `useRunning`, which gives the view a running flag and the function to call. Errors
 * are caught here and become notifications, so callers need no handling of their own for them.
 */
import { getCardLastFourDigits, removeMemberPaymentCard } from "ulk-domain/member/account";
import {
  NotificationType,
  showErrorNotification,
  showSuccessNotification,
} from "ulk-domain/notifications";
import type { DisplayTextLabel } from "ulk-domain/notifications";
import { abandonOrder, createSubscriptionOrder, hasOrder } from "ulk-domain/order/lifecycle";
import { SubscriptionAction } from "ulk-domain/sales-api/contract";
import type { MemberPaymentCard } from "ulk-domain/sales-api/contract";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useMemberPaymentCardWallet } from "./MemberPaymentCardWalletContext.ts";

const noticeSource = "member-payment-card-wallet";

/**
 * Type and name together make the id. A message may be one label, a list or absent: "a" becomes
 * ["a"], a list stays flat, and undefined gives an empty list.
 */
const createNotice = (type: NotificationType, name: string, message?: DisplayTextLabel) => ({
  id: notificationId(noticeSource, type, name),
  messages: message ? [message].flat() : [],
});

/** Removes the card, and says whether that has worked. */
export const useRemoveCard = (card: MemberPaymentCard | undefined) => {
  const { displayText } = useMemberPaymentCardWallet();
  const i18n = useI18n();
  return useRunning(async () => {
    // The hook is also called before any card was asked about, and then there is nothing to
    // remove.
    if (!card) return;
    // Has the card's id in it, so notices about different cards get different ids.
    const name = `remove-card-${card.id}`;
    // Read before the request, so the digits are at hand for the success and the failure message
    // alike.
    const parameters = { cardLastFourDigits: getCardLastFourDigits(card.cardDetails) };
    const fill = (message: DisplayTextLabel) => i18n.displayTextLabel(message, parameters);
    try {
      await removeMemberPaymentCard(card.id);
      showSuccessNotification(
        createNotice(NotificationType.Success, name, fill(displayText.removeCardSucceededMessage)),
      );
    } catch (error) {
      showErrorNotification(
        createNotice(NotificationType.Error, name, fill(displayText.removeCardFailedMessage)),
        error,
      );
    }
  });
};

/** Creates the order that pays for a frozen subscription, with a card that goes on paying. */
export const useReactivateSubscription = () => {
  const { displayText, events } = useMemberPaymentCardWallet();
  return useRunning(async () => {
    try {
      // Accepting gives up an order that already exists, and that order stays abandoned even if
      // creating the new one fails.
      if (hasOrder()) abandonOrder();
      const order = await createSubscriptionOrder(SubscriptionAction.Reactivate);
      // Hands the new order to the host, which takes it from there. This is inside the `try`, so a
      // listener that throws at once also leads to the error notice.
      events.onChangeSubscriptionPaymentCardWithFrozenSubscriptionPromptAcceptButtonClicked?.(
        order,
      );
    } catch (error) {
      const { changeSubscriptionPaymentCardFailedMessage: message } = displayText;
      const name = "change-subscription-payment-card";
      showErrorNotification(createNotice(NotificationType.Error, name, message), error);
    }
  });
};
