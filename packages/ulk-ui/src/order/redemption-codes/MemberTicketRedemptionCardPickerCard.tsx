/*
 * Draws one stored card as a list item: the holder's photo, the name, the masked number, the
 * subscription's name and an icon button that adds the card. The component holds no state. Its
 * parent says whether the card is disabled, declined or being added, and gets the card back
 * through `onAdd`. As a MobX observer it draws again when observable data that it read while
 * rendering changes.
 */
import { observer } from "mobx-react-lite";
import { getSubscription } from "ulk-domain/member/account";
import { TicketRedemptionCardType } from "ulk-domain/sales-api/contract";
import type { TicketRedemptionCard } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { MemberPhotoUI } from "../../basics/member-photo/MemberPhotoUI.tsx";
import { formatMaskedNumber } from "../../texts/formatMaskedNumber.ts";
import { getSubscriptionCardHolder } from "../getSubscriptionCardHolder.ts";
import "./MemberTicketRedemptionCardPicker.css";

interface MemberTicketRedemptionCardPickerCardProps {
  card: TicketRedemptionCard;
  /** Of a subscription card. */
  showCardNumber: boolean;
  /**
   * Has an effect only for a subscription card that carries a `subscriptionId`.
   */
  showSubscriptionName: boolean;
  iconName: string;
  isDisabled: boolean;
  /**
   * Disables the button without `isDisabled`, and marks the whole item with the `declined`
   * modifier.
   */
  isDeclined: boolean;
  isBeingAdded: boolean;
  /**
   * Progress isn't tracked here: the button shows its loading state only while the parent sets
   * `isBeingAdded`.
   */
  onAdd: (card: TicketRedemptionCard) => Promise<void>;
}

const css = cssBlock("wx-member-ticket-redemption-card-picker-card");

export const MemberTicketRedemptionCardPickerCard = observer(
  (props: MemberTicketRedemptionCardPickerCardProps) => {
    const { card, isDeclined, onAdd } = props;
    const { accessibilityText, config, i18n } = useUlkContext();
    // Without a holder for this card the item has no photo, but the rest is still drawn.
    const holder = getSubscriptionCardHolder(card.id, config.member);
    // Other kinds of card show their number whatever `showCardNumber` says.
    const isSubscriptionCard = card.type === TicketRedemptionCardType.MemberSubscriptionCard;
    const subscription =
      isSubscriptionCard && props.showSubscriptionName && card.subscriptionId
        ? getSubscription(card.subscriptionId)
        : undefined;
    return (
      <li className={css.block({ declined: isDeclined })}>
        {holder && <MemberPhotoUI {...holder} className={css.element("photo")} />}
        <div className={css.element("details")}>
          {card.memberName && (
            <div className={css.element("name")}>{i18n.personName(card.memberName)}</div>
          )}
          {(!isSubscriptionCard || props.showCardNumber) && (
            <div className={css.element("card-number")}>
              {formatMaskedNumber(card.maskedCardNumber)}
            </div>
          )}
          {subscription && (
            <div className={css.element("subscription-name")}>
              {i18n.translatable(subscription.name)}
            </div>
          )}
        </div>
        <Button
          className={css.element("add-button")}
          color={ButtonColor.Tertiary}
          iconOnly
          iconName={props.iconName}
          label={accessibilityText.addMemberTicketRedemptionCardButtonLabel}
          disabled={props.isDisabled || isDeclined}
          loading={props.isBeingAdded}
          onClick={() => onAdd(card)}
        />
      </li>
    );
  },
);
MemberTicketRedemptionCardPickerCard.displayName = "MemberTicketRedemptionCardPickerCard";
