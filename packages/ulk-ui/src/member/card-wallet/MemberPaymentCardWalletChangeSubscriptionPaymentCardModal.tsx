/*
 * Picks one of two questions by the status of the current subscription. For a frozen one,
 * accepting runs the parent's `onReactivate` and the text can mention the reactivation price.
 * Otherwise accepting only raises an event for the host of the wallet.
 */
import { observer } from "mobx-react-lite";
import { getCurrentSubscription, hasRecurringSubscription } from "ulk-domain/member/account";
import { SubscriptionStatus } from "ulk-domain/sales-api/contract";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { useMemberPaymentCardWallet } from "./MemberPaymentCardWalletContext.ts";

interface ModalProps {
  show: boolean;
  onReactivate: () => Promise<void>;
  onClose: () => void;
}

/** Asks to accept the terms again, as another card will pay the subscription. */
export const MemberPaymentCardWalletChangeSubscriptionPaymentCardModal = observer(
  ({ show, onReactivate, onClose }: ModalProps) => {
    const { displayText, events } = useMemberPaymentCardWallet();
    // Comes after the hook, which has to run on each render. Without a recurring subscription
    // nothing is drawn, even if `show` is true.
    if (!hasRecurringSubscription()) return null;
    const subscription = getCurrentSubscription();
    // Being true also proves that there is a subscription, which is why the price below is read
    // without another check. The price itself may be absent.
    const isFrozen = subscription?.status === SubscriptionStatus.Frozen;
    const question = isFrozen
      ? {
          heading: displayText.changeSubscriptionPaymentCardWithFrozenSubscriptionPromptTitle,
          message: displayText.changeSubscriptionPaymentCardWithFrozenSubscriptionPromptMessage,
          templateParameters: {
            reactivationPrice: subscription.billingDetails.reactivationPrice?.valueIncludingTax,
          },
          onAccept: onReactivate,
        }
      : {
          heading: displayText.changeSubscriptionPaymentCardPromptTitle,
          message: displayText.changeSubscriptionPaymentCardPromptMessage,
          // The listener is optional, so without one accepting has no effect here.
          onAccept: () => events.onChangeSubscriptionPaymentCardPromptAcceptButtonClicked?.(),
        };
    return (
      <ConfirmationModal
        {...question}
        show={show}
        acceptLabel={displayText.changeSubscriptionPaymentCardPromptAcceptButtonLabel}
        cancelLabel={displayText.promptCancelButtonLabel}
        onCancel={onClose}
      />
    );
  },
);
MemberPaymentCardWalletChangeSubscriptionPaymentCardModal.displayName =
  "MemberPaymentCardWalletChangeSubscriptionPaymentCardModal";
