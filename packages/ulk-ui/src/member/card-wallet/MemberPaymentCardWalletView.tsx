/*
 * Lists the cards and holds the state that the cards and the two modals share: which modal is
 * open, and which card was asked about. A click on a card's button sets that state, the modal
 * asks, and its answer runs one of the two wallet actions or closes it. While either action runs,
 * the buttons of the cards and the add button are disabled.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { MemberPaymentCard } from "ulk-domain/sales-api/contract";
import { Icon } from "../../basics/icon/Icon.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { MemberPaymentCardWalletCard } from "./MemberPaymentCardWalletCard.tsx";
import { MemberPaymentCardWalletChangeSubscriptionPaymentCardModal } from "./MemberPaymentCardWalletChangeSubscriptionPaymentCardModal.tsx";
import { useMemberPaymentCardWallet } from "./MemberPaymentCardWalletContext.ts";
import { MemberPaymentCardWalletRemoveModal } from "./MemberPaymentCardWalletRemoveModal.tsx";
import { isSubscriptionBilled } from "./recurringSubscriptions.ts";
import { useReactivateSubscription, useRemoveCard } from "./useWalletActions.ts";
import "./MemberPaymentCardWallet.css";

const css = cssBlock("wx-member-payment-card-wallet");
const addButtonCss = cssBlock("wx-member-payment-card-wallet-add-card-button");

/**
 * Only raises an event, as adding a card is left to the host. The explicit button type keeps it
 * from submitting a form around the wallet.
 */
const MemberPaymentCardWalletAddCardButton = ({ disabled }: { disabled: boolean }) => {
  const { displayText, assets, events } = useMemberPaymentCardWallet();
  return (
    <button
      type="button"
      className={addButtonCss.block()}
      disabled={disabled}
      onClick={() => events.onAddPaymentCardButtonClicked?.()}
    >
      <span className={addButtonCss.element("content")}>
        <Icon name={assets.addCardButtonIconName} className={addButtonCss.element("icon")} />
        <span>{displayText.addCardButtonLabel}</span>
      </span>
    </button>
  );
};
MemberPaymentCardWalletAddCardButton.displayName = "MemberPaymentCardWalletAddCardButton";

const paysSubscription = (card: MemberPaymentCard) => card.isUsedForRecurringSubscriptionBilling;

/**
 * One value for both modals, so they can't be open together. Undefined means that neither is.
 */
type OpenModal = "Remove" | "ChangeSubscriptionPaymentCard";

/** The member's cards, the one that pays the subscription first. */
export const MemberPaymentCardWalletView = observer(
  ({ cards }: { cards: readonly MemberPaymentCard[] }) => {
    const { config } = useMemberPaymentCardWallet();
    const [openModal, setOpenModal] = useState<OpenModal>();
    // Stays while the question fades out.
    const [asked, setAsked] = useState<{ card: MemberPaymentCard; canRemove: boolean }>();
    // Takes the card asked about at the time of rendering. The click sets it before the modal can
    // be accepted, so `removeCard` by then works on that card.
    const [isRemoving, removeCard] = useRemoveCard(asked?.card);
    const [isReactivating, reactivate] = useReactivateSubscription();
    const disableButtons = isRemoving || isReactivating;
    // Leaves `asked` alone, so the text of the closing modal keeps its card and its variant.
    const close = () => setOpenModal(undefined);
    // The two filters move the paying card to the front and keep the order within each group: A,
    // B, C with B paying is drawn as B, A, C. Until a card has been asked about, `canRemove`
    // counts as true and the hidden modal is the ordinary question.
    return (
      <div className={css.block()}>
        <MemberPaymentCardWalletChangeSubscriptionPaymentCardModal
          show={openModal === "ChangeSubscriptionPaymentCard"}
          onReactivate={reactivate}
          onClose={close}
        />
        <MemberPaymentCardWalletRemoveModal
          show={openModal === "Remove"}
          card={asked?.card}
          canRemove={asked?.canRemove ?? true}
          onRemove={async () => {
            // Waiting keeps the modal open until the removal is over. The action handles a failed
            // request itself, with a notification, so the modal closes in that case too.
            await removeCard();
            close();
          }}
          onClose={close}
        />
        {[
          ...cards.filter(paysSubscription),
          ...cards.filter((card) => !paysSubscription(card)),
        ].map((card) => (
          <MemberPaymentCardWalletCard
            key={card.id}
            card={card}
            isBeingRemoved={isRemoving && asked?.card.id === card.id}
            disableButtons={disableButtons}
            onRemoveButtonClick={() => {
              // Fixed at the click. Removal is refused only if this card pays and a current or
              // future subscription is recurring. A card still marked as paying can go once
              // neither is.
              setAsked({ card, canRemove: !(paysSubscription(card) && isSubscriptionBilled()) });
              setOpenModal("Remove");
            }}
            onChangeButtonClick={() => setOpenModal("ChangeSubscriptionPaymentCard")}
          />
        ))}
        {config.addPaymentCardButton.show && (
          <MemberPaymentCardWalletAddCardButton disabled={disableButtons} />
        )}
      </div>
    );
  },
);
MemberPaymentCardWalletView.displayName = "MemberPaymentCardWalletView";
