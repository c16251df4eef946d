/*
 * Takes up an order again after a redirect payment, one step for each change of status or token. A
 * pending payment is loaded, and a new status then runs the effect again. A completed one leads to
 * the order's completion and the success event, a declined one to a message and a failure event.
 */
import { useEffect, useEffectEvent } from "react";
import { loadOrderCompletion } from "ulk-domain/order/completion";
import { getCurrentRedirectPayment, loadCurrentRedirectPayment } from "ulk-domain/order/payments";
import { OrderCompletionStatus, PaymentStatus } from "ulk-domain/sales-api/contract";
import { PaymentClientError, PaymentClientErrorCode } from "../embedded/PaymentClientError.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";
import { OrderPaymentFormMessageType } from "./OrderPaymentFormMessage.tsx";
import { hasRedirectPaymentToken, removeRedirectPaymentToken } from "./redirectPaymentToken.ts";

const { OrderCompletionFailed, PaymentDeclined } = PaymentClientErrorCode;

/**
 * Continues with a payment whose guest has come back from the provider's page. Returns whether it is
 * still being processed. Use it in an observer.
 */
export const useRedirectPaymentReturn = (
  onMessage: (type: OrderPaymentFormMessageType) => void,
) => {
  const { events } = useOrderPaymentForm();
  const status = getCurrentRedirectPayment()?.status;
  const hasToken = hasRedirectPaymentToken();
  // Pending counts only together with the token; without it, the guest did not come back through
  // the provider. Completed counts either way.
  const isPending = hasToken && status === PaymentStatus.Pending;
  const isProcessing = isPending || status === PaymentStatus.Completed;

  // A missing completion is refused like an unfinished one. The error ends in the catch of
  // proceed, as does one from the success handler.
  const complete = async () => {
    const completion = await loadOrderCompletion();
    if (completion?.status !== OrderCompletionStatus.Completed)
      throw new Error("The server has not completed the order.");
    await events.onPaymentSuccessful(completion);
  };
  const proceed = useEffectEvent(async () => {
    if (hasToken && status === PaymentStatus.Declined) {
      // Said once: the guest may come back to the page without another payment.
      removeRedirectPaymentToken();
      onMessage(OrderPaymentFormMessageType.PaymentDeclined);
      events.onPaymentFailed(new PaymentClientError(PaymentDeclined, "Redirect payment declined."));
      return;
    }
    // Also ends here without a payment, or with a declined one whose token is gone.
    if (!isProcessing) return;
    try {
      if (isPending) await loadCurrentRedirectPayment(true);
      else await complete();
    } catch (cause) {
      onMessage(OrderPaymentFormMessageType.OrderCompletionFailed);
      const text = "Order completion failed after redirect payment completed.";
      events.onPaymentFailed(new PaymentClientError(OrderCompletionFailed, text, { cause }));
    }
  });
  // The void drops the promise, because React accepts only a cleanup function from an effect.
  useEffect(() => void proceed(), [status, hasToken]);
  return isProcessing;
};
