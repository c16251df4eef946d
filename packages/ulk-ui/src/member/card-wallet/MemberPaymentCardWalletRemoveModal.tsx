/*
 * Shows one of two modals, chosen by `canRemove`: a notice that the card still pays a
 * subscription, or the question whether to remove it. The parent decides which applies and does
 * the removal in `onRemove`.
 */
import { observer } from "mobx-react-lite";
import { getCardLastFourDigits } from "ulk-domain/member/account";
import type { MemberPaymentCard } from "ulk-domain/sales-api/contract";
import { ConfirmationModal } from "../../basics/modal/ConfirmationModal.tsx";
import { useI18n } from "../../frame/useUlkContext.ts";
import { useMemberPaymentCardWallet } from "./MemberPaymentCardWalletContext.ts";
import { getRecurringSubscriptionNames } from "./recurringSubscriptions.ts";

interface MemberPaymentCardWalletRemoveModalProps {
  show: boolean;
  /** Undefined before the first question. */
  card: MemberPaymentCard | undefined;
  /**
   * Decided by the parent when the question is opened, not worked out here.
   */
  canRemove: boolean;
  onRemove: () => Promise<void>;
  onClose: () => void;
}

/** Asks before a card is removed, or says why it can't be. */
export const MemberPaymentCardWalletRemoveModal = observer(
  (props: MemberPaymentCardWalletRemoveModalProps) => {
    const { show, card, canRemove, onRemove, onClose } = props;
    const { displayText } = useMemberPaymentCardWallet();
    const i18n = useI18n();
    // Both ways out of the notice just close it, and it gets no cancel label, as there is nothing
    // to decide. A future subscription takes precedence in the message as well as in the name, so
    // the two stay in step.
    if (!canRemove) {
      const { currentName, futureName } = getRecurringSubscriptionNames(i18n);
      return (
        <ConfirmationModal
          show={show}
          heading={displayText.unableToRemoveSubscriptionPaymentCardPromptTitle}
          message={
            futureName
              ? displayText.unableToRemoveFutureSubscriptionPaymentCardPromptMessage
              : displayText.unableToRemoveSubscriptionPaymentCardPromptMessage
          }
          templateParameters={{ subscriptionName: futureName ?? currentName }}
          acceptLabel={displayText.unableToRemoveSubscriptionPaymentCardPromptAcceptButtonLabel}
          onAccept={onClose}
          onCancel={onClose}
        />
      );
    }
    // Also rendered while hidden, when there may be no card yet, hence the check before its digits
    // are read. The price given to the message is a formatted zero.
    return (
      <ConfirmationModal
        show={show}
        heading={displayText.removeCardPromptTitle}
        message={displayText.removeCardPromptMessage}
        templateParameters={{
          cardLastFourDigits: card && getCardLastFourDigits(card.cardDetails),
          price: i18n.currency(0),
        }}
        acceptLabel={displayText.removeCardPromptConfirmButtonLabel}
        onAccept={onRemove}
        cancelLabel={displayText.promptCancelButtonLabel}
        onCancel={onClose}
      />
    );
  },
);
MemberPaymentCardWalletRemoveModal.displayName = "MemberPaymentCardWalletRemoveModal";
