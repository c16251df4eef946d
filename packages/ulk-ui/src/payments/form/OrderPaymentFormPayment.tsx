/*
 * Draws one payment that the order already has, as a line with a negative amount and, where
 * allowed, a button to remove it. The texts depend on the type of the payment and come from a
 * function looked up in textsByType. A type without such a function gets a line without label or
 * button. Removing goes through removeOrderPayment, and a failure leaves the line in place with an
 * icon and a warning.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { getBalanceType } from "ulk-domain/member/account";
import { NotificationType, showWarningNotification } from "ulk-domain/notifications";
import { isPaymentReduced } from "ulk-domain/order/contents";
import { isOrderActionInProgress, isRemovablePayment } from "ulk-domain/order/lifecycle";
import { removeOrderPayment } from "ulk-domain/order/payments";
import { isPaymentRequired } from "ulk-domain/order/totals";
import { OrderPaymentType } from "ulk-domain/sales-api/contract";
import type { BalanceType, OrderPayment } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Icon } from "../../basics/icon/Icon.tsx";
import { notificationId } from "../../basics/notification/notificationId.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { ButtonColor } from "../../frame/vocabulary.ts";
import { OrderLine } from "../../order/line/OrderLine.tsx";
import { formatMaskedNumber } from "../../texts/formatMaskedNumber.ts";
import { formatMemberBalance } from "../../texts/memberBalance.ts";
import type { OrderPaymentFormProps } from "./OrderPaymentForm.defaults.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";

/**
 * The details label the line, the second text names the icon button for assistive technology, and
 * the third goes into the warning when removal fails.
 */
interface PaymentTexts {
  details: string;
  removeLabel: string;
  removalFailedMessage: string;
}

type FormTexts = OrderPaymentFormProps["displayText"];
type Settings = ReturnType<typeof useUlkContext>;
type TextsOfPayment = (payment: OrderPayment, texts: FormTexts, settings: Settings) => PaymentTexts;

/**
 * The number is shortened for the line alone, as in "...0010" for the card 60000010. The label of
 * the button and the warning get the masked number as it came with the payment.
 */
const getGiftCardTexts: TextsOfPayment = (payment, texts, { i18n, accessibilityText }) => {
  const { id, maskedCardNumber = "" } = payment;
  // After a change of seats, a card that was entered before pays nothing, or only for the food.
  const isNeededAgain = isPaymentReduced(id) && isPaymentRequired();
  // Both conditions count. A card that now pays 4 instead of 10 towards 13.75 has to be entered
  // again, but if nothing is left to pay, the smaller amount does no harm and the usual text
  // stays.
  const format = isNeededAgain
    ? texts.giftCardToEnterAgainFormat
    : texts.maskedGiftCardNumberFormat;
  return {
    details: i18n.template(format, { maskedCardNumber: formatMaskedNumber(maskedCardNumber) }),
    removeLabel: i18n.template(accessibilityText.removeGiftCardButtonAriaLabelFormat, {
      maskedCardNumber,
    }),
    removalFailedMessage: i18n.template(texts.failedToRemoveGiftCardErrorMessage, {
      maskedCardNumber,
    }),
  };
};

/**
 * Works without the balance type too. The line then has the default name, no unit name and no
 * decimal places, and missing units count as 0.
 */
const getMemberBalanceTexts: TextsOfPayment = (payment, texts, settings) => {
  const { i18n, accessibilityText, displayText } = settings;
  // Not loaded yet after the app has started anew: the guest must still be able to pay.
  const {
    name,
    unitName,
    unitDecimalPlaces = 0,
  }: Partial<BalanceType> = getBalanceType(payment.balanceTypeId ?? "") ?? {};
  const units = formatMemberBalance(i18n, displayText.member, payment.units ?? 0, {
    unitName,
    unitDecimalPlaces,
  });
  // With || instead of ??, an empty translation also gives way to the default name.
  const balanceTypeName = i18n.translatable(name) || displayText.member.defaultBalanceTypeName;
  return {
    details: i18n.template(texts.memberBalancePaymentFormat, { balanceTypeName, units }),
    removeLabel: i18n.template(accessibilityText.removeMemberBalancePaymentButtonAriaLabelFormat, {
      units,
    }),
    removalFailedMessage: i18n.template(texts.failedToRemoveMemberBalancePaymentErrorMessage, {
      units,
    }),
  };
};

/** Payments on the web have no details. */
const textsByType: Partial<Record<OrderPaymentType, TextsOfPayment>> = {
  [OrderPaymentType.GiftCard]: getGiftCardTexts,
  [OrderPaymentType.MemberBalance]: getMemberBalanceTexts,
};

const css = cssBlock("wx-order-payment-form-payment");

/** What has been paid already, which the guest can take back. */
export const OrderPaymentFormPayment = observer(({ payment }: { payment: OrderPayment }) => {
  const { assets, config, displayText } = useOrderPaymentForm();
  const settings = useUlkContext();
  // Kept for this one payment, so the icon appears on the line whose removal failed and goes away
  // as soon as the guest tries again.
  const [hasFailed, setHasFailed] = useState(false);
  // Worked out on every render, so a gift card's text changes by itself when the order does, and a
  // balance gets its real name once the balance types are loaded.
  const texts = textsByType[payment.type]?.(payment, displayText, settings);
  const [isRemoving, remove] = useRunning(async () => {
    setHasFailed(false);
    try {
      await removeOrderPayment(payment.id);
    } catch {
      // The error ends here: the payment is still part of the order, and the guest can use the
      // button again.
      setHasFailed(true);
      // The id of the payment is part of the notification's id, which keeps the warnings of two
      // failed payments apart.
      const id = notificationId("OrderPaymentFormPayment", NotificationType.Warning, payment.id);
      // The empty text satisfies the types: the button that leads here isn't drawn without texts.
      showWarningNotification({ id, messages: [texts?.removalFailedMessage ?? ""] });
    }
  });
  // The minus sign is put before the formatted amount, so a payment of 10 reads as a deduction
  // from the total. While another action on the order runs, the remove button is disabled. During
  // its own removal it shows the loading icon instead, which is why isRemoving is excluded there.
  return (
    <div className={css.block()}>
      <OrderLine label={texts?.details ?? ""} price={`-${settings.i18n.currency(payment.value)}`} />
      {hasFailed && (
        <Icon name={assets.failedToRemovePaymentIconName} className={css.element("failed-icon")} />
      )}
      {texts && config.showPaymentMethodRemoveButton && isRemovablePayment(payment) && (
        <Button
          className={css.element("remove-button")}
          color={ButtonColor.Tertiary}
          iconOnly
          iconName={assets.removePaymentButtonIconName}
          loadingIconName={assets.removePaymentLoadingIconName}
          label={texts.removeLabel}
          loading={isRemoving}
          disabled={isOrderActionInProgress() && !isRemoving}
          onClick={remove}
        />
      )}
    </div>
  );
});
OrderPaymentFormPayment.displayName = "OrderPaymentFormPayment";
