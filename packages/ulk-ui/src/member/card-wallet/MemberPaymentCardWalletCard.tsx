/*
 * Draws one payment card of the wallet: its icon, a tag when it pays a subscription, its last
 * digits, its expiry date and the buttons to change or remove it. The look follows from a status
 * worked out from the card details and the configured number of months, and from the wallet's
 * config, texts and icons in the context. The card changes nothing itself. Both buttons call back
 * to the parent, which opens the modals and passes down the busy flags.
 */
import { observer } from "mobx-react-lite";
import { useId } from "react";
import {
  getCardLastFourDigits,
  getPaymentCardStatus,
  hasRecurringSubscription,
  MemberPaymentCardStatus,
} from "ulk-domain/member/account";
import type { MemberPaymentCard } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { Tags } from "../../basics/tag/Tags.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { useMemberPaymentCardWallet } from "./MemberPaymentCardWalletContext.ts";
import { getRecurringSubscriptionNames } from "./recurringSubscriptions.ts";

interface MemberPaymentCardWalletCardProps {
  card: MemberPaymentCard;
  /**
   * Puts the loading state on this card's remove button, while `disableButtons` blocks the buttons
   * of a card whichever action is running.
   */
  isBeingRemoved: boolean;
  disableButtons: boolean;
  onRemoveButtonClick: () => void;
  onChangeButtonClick: () => void;
}

const css = cssBlock("wx-member-payment-card-wallet-card");

export const MemberPaymentCardWalletCard = observer((props: MemberPaymentCardWalletCardProps) => {
  const { card, isBeingRemoved, disableButtons, onRemoveButtonClick, onChangeButtonClick } = props;
  const { config, displayText, assets } = useMemberPaymentCardWallet();
  // Ties the icon-only remove button to the card number through `aria-describedby`, so that
  // several such buttons in one wallet can be told apart. The id has to differ per card, hence
  // `useId`.
  const numberId = useId();
  const { i18n, config: globalConfig } = useUlkContext();
  const { cardDetails, isUsedForRecurringSubscriptionBilling } = card;
  const { expiryMonth, expiryYear } = cardDetails;
  const { expiringSoonThresholdInMonths } = globalConfig.member.paymentCards;
  const status = getPaymentCardStatus(cardDetails, expiringSoonThresholdInMonths);
  const isExpired = status === MemberPaymentCardStatus.Expired;
  // Goes to the block and to the info element alike. At most one of the two flags is true, as both
  // come from the same status.
  const state = { expiring: status === MemberPaymentCardStatus.ExpiringSoon, expired: isExpired };
  // Compares without regard to case, so an id "Debit" matches a type "DEBIT". Without a match, or
  // without a type, the default icon is used and the label falls back to the raw type.
  const type = config.cardTypes.find(
    ({ id }) => id.toLowerCase() === cardDetails.type?.toLowerCase(),
  );
  const { currentName, futureName } = getRecurringSubscriptionNames(i18n);
  // A future subscription goes before the current one: with "Solo" now and "Duo" to come, the tag
  // says "Duo". With neither name the list of tags is empty.
  const subscriptionName = futureName ?? currentName;
  // An expired card shows the expired icon even if its type is known. The expiry label needs both
  // month and year, and pads the month, so 3 becomes "03". The change button takes three
  // conditions: the config shows it, this card pays, and there is a recurring subscription. The
  // remove button's label falls back with `||`, so that an empty title gives way too.
  return (
    <div
      className={css.block({
        usedForRecurringSubscriptionBilling: isUsedForRecurringSubscriptionBilling,
        ...state,
      })}
    >
      <Icon
        className={css.element("icon")}
        name={
          isExpired ? assets.expiredCardIconName : (type?.iconName ?? assets.defaultCardIconName)
        }
      />
      <div className={css.element("info", state)}>
        {isUsedForRecurringSubscriptionBilling && (
          <Tags
            className={css.element("tags")}
            tags={subscriptionName ? [{ label: subscriptionName, color: "Secondary" }] : []}
          />
        )}
        <span className={css.element("type")}>{type?.label ?? cardDetails.type}</span>
        <span id={numberId}>
          {i18n.template(displayText.cardNumberFormat, {
            cardLastFourDigits: getCardLastFourDigits(cardDetails),
          })}
        </span>
        {expiryMonth && expiryYear && (
          <span className={css.element("expiry-label")}>
            {i18n.template(
              isExpired ? displayText.expiredCardLabel : displayText.cardExpiryDateLabel,
              {
                expiringMonth: String(expiryMonth).padStart(2, "0"),
                expiringYear: String(expiryYear),
              },
            )}
          </span>
        )}
        {config.changeSubscriptionPaymentCardButton.show &&
          isUsedForRecurringSubscriptionBilling &&
          hasRecurringSubscription() && (
            <Button
              className={css.element("change-button")}
              color="Tertiary"
              label={displayText.changeSubscriptionPaymentCardButtonLabel}
              disabled={disableButtons}
              onClick={onChangeButtonClick}
            />
          )}
      </div>
      {config.canRemoveCards && (
        <div className={css.element("remove-button-container")}>
          <Button
            color="Tertiary"
            iconOnly
            iconName={assets.removeCardButtonIconName}
            label={
              displayText.removeCardPromptTitle || displayText.removeCardPromptConfirmButtonLabel
            }
            ariaDescribedBy={numberId}
            loading={isBeingRemoved}
            disabled={disableButtons}
            onClick={onRemoveButtonClick}
          />
        </div>
      )}
    </div>
  );
});
MemberPaymentCardWalletCard.displayName = "MemberPaymentCardWalletCard";
