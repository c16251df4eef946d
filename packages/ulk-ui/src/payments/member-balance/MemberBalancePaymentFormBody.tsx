/*
 * Offers a member two ways to pay with points: one button for the full usable amount, and another
 * that opens a form for an amount of their choice. The stored payment decides what the buttons
 * say, and the form replaces them while it is open. Both ways report failures through the same
 * function. When the form closes, the focus goes back to the button that opened it.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { flushSync } from "react-dom";
import { showErrorNotification } from "ulk-domain/notifications";
import { getMemberBalancePayment } from "ulk-domain/order/contents";
import { isOrderActionInProgress } from "ulk-domain/order/lifecycle";
import {
  getUsableMemberBalance,
  isOrderNotReadyError,
  payWithMemberBalance,
} from "ulk-domain/order/payments";
import { Button } from "../../basics/button/Button.tsx";
import type { FocusHandle } from "../../basics/button/Button.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { ButtonColor, IconPosition, Size } from "../../frame/vocabulary.ts";
import type { MemberBalancePaymentFormProps } from "./MemberBalancePaymentForm.defaults.ts";
import { MemberBalanceAmountForm } from "./MemberBalanceAmountForm.tsx";

const css = cssBlock("wx-member-balance-payment-form-body");

/** Pays with the member's points as much as possible, or what the member chooses. */
export const MemberBalancePaymentFormBody = observer((props: MemberBalancePaymentFormProps) => {
  const { assets, config, displayText } = props;
  const i18n = useI18n();
  const [isFormOpen, setIsFormOpen] = useState(false);
  // Null while the form is open, because the button isn't drawn then.
  const changeButton = useRef<FocusHandle>(null);
  const showFailure = (error: unknown) => {
    // The page says what the guest has to look at again.
    if (isOrderNotReadyError(error)) return;
    showErrorNotification(
      {
        id: "member-balance-payment-form-error-failed-to-apply-payment",
        messages: [displayText.errorFailedToApplyPaymentMessage],
      },
      error,
    );
  };
  // Called without an amount to pay as much as possible. The failure is handled here, so the
  // promise that `useRunning` gets doesn't reject because of a failed payment.
  const [isApplying, apply] = useRunning(() => payWithMemberBalance().catch(showFailure));

  // The member's own payment doesn't lower this: with 5 already paid out of 12.50, the form still
  // accepts up to 12.50.
  const usableAmount = getUsableMemberBalance();
  // Must come after the hooks, which React needs in the same order on each render. The header
  // explains why nothing can be paid.
  if (usableAmount <= 0) return null;
  // Undefined without a payment. The checks below treat 0 in the same way.
  const paidAmount = getMemberBalancePayment()?.value;
  const changeLabel = paidAmount
    ? displayText.changeAmountButtonLabel
    : displayText.customAmountButtonLabel;
  // The form is mounted anew each time it opens, so it starts with the amount paid at that moment,
  // or empty.
  if (isFormOpen)
    return (
      <div className={css.block()}>
        <MemberBalanceAmountForm
          className={css.element("form")}
          label={changeLabel}
          loadingIconName={assets.applyPaymentButtonLoadingIconName}
          displayText={displayText}
          initialAmount={paidAmount || ""}
          maximum={usableAmount}
          onError={showFailure}
          onClose={() => {
            // React would otherwise draw the buttons only later, and the ref would still be null
            // on the next line.
            flushSync(() => setIsFormOpen(false));
            changeButton.current?.focus();
          }}
        />
      </div>
    );

  // Another order action disables both buttons. While the apply button's own payment runs, it
  // isn't disabled but shows that it is loading.
  const isDisabled = isOrderActionInProgress();
  // With 12.50 usable and nothing paid, the first button reads "Apply $12.50". After a payment of
  // 5 it reads "Applied $5.00" with an icon and is disabled, so the amount can then be changed
  // only through the second button, if the settings allow it.
  return (
    <div className={css.block()}>
      <Button
        className={css.element("apply-payment-button")}
        color={ButtonColor.Secondary}
        size={Size.Small}
        label={
          paidAmount
            ? i18n.template(displayText.appliedPaymentButtonLabel, { monetaryValue: paidAmount })
            : i18n.template(displayText.applyPaymentButtonLabel, { monetaryValue: usableAmount })
        }
        iconName={paidAmount ? assets.paymentAppliedIconName : undefined}
        iconPosition={IconPosition.Right}
        disabled={Boolean(paidAmount) || (isDisabled && !isApplying)}
        loading={isApplying}
        loadingIconName={assets.applyPaymentButtonLoadingIconName}
        onClick={apply}
      />
      {config.allowCustomAmount && (
        <Button
          ref={changeButton}
          className={css.element("change-amount-button")}
          color={ButtonColor.Tertiary}
          size={Size.Small}
          label={changeLabel}
          disabled={isDisabled}
          onClick={() => setIsFormOpen(true)}
        />
      )}
    </div>
  );
});
MemberBalancePaymentFormBody.displayName = "MemberBalancePaymentFormBody";
