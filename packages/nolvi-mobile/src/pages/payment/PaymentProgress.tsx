import { IonSpinner } from "@ionic/react";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useEffect, useRef } from "react";
import { getOrderEnd, isActionRunning } from "ulk-domain/order/lifecycle";
import { cssBlock } from "ulk-ui/frame";
import { PaymentStep } from "./usePayment.ts";
import "./PaymentProgress.css";

const css = cssBlock("nm-payment-progress");

/**
 * What is happening, from the tap on a way to pay until the ticket opens; undefined while it's the guest's
 * turn. Use it in an observer.
 */
export const usePaymentProgress = (step: PaymentStep) => {
  const { pages, omnichannel } = useTransactionLanguageText().payment;
  const end = getOrderEnd();
  if (end?.completion || isActionRunning("complete-order"))
    return pages.payment.completingOrderMessage;
  // The countdown says that the time was up.
  if (end) return undefined;
  const messages: Partial<Record<PaymentStep, string>> = {
    [PaymentStep.Opening]: pages.payment.openingPaymentMessage,
    [PaymentStep.Processing]: omnichannel.orderPaymentForm.processingPaymentMessage,
  };
  return messages[step];
};

/**
 * The page is hidden while it says what is happening, which takes the focus from the way to pay. Returns
 * a reference for the heading that gets it when it's the guest's turn again.
 */
export const useFocusAfter = (isPaying: boolean) => {
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    const element = heading.current;
    if (!isPaying || !element) return undefined;
    return () => {
      if (document.activeElement === document.body) element.focus({ preventScroll: true });
    };
  }, [isPaying]);
  return heading;
};

/** Always drawn: screen readers only notice what changes in it. */
export const PaymentProgress = ({ message }: { message?: string }) => (
  <div className={css.block()} role="status">
    {message && (
      <div className={css.element("content")}>
        <IonSpinner name="crescent" />
        <p className={css.element("message")}>{message}</p>
      </div>
    )}
  </div>
);
PaymentProgress.displayName = "PaymentProgress";
