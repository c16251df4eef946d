import { useIonViewDidLeave } from "@ionic/react";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { withTimeout } from "ulk-domain/http";
import { showErrorNotification } from "ulk-domain/notifications";
import { loadPaymentOutcome, resetOrderExpiry } from "ulk-domain/order/completion";
import type { PaymentOutcome } from "ulk-domain/order/completion";
import {
  addStartedPaymentType,
  getOrderEnd,
  getOrderId,
  isEmbeddedPaymentInProgress,
  OrderEmbeddedPaymentStatus,
  reportOrderCompleted,
  setEmbeddedPaymentStatus,
} from "ulk-domain/order/lifecycle";
import { isOrderNotReadyError } from "ulk-domain/order/payments";
import { WebPaymentMethodType } from "ulk-domain/sales-api/contract";
import { removeRedirectPaymentToken, setRedirectPaymentToken } from "ulk-ui/payments/form";
import { useOpenPaymentViewPlugin } from "../../payment-view/useOpenPaymentViewPlugin.ts";

/** How far the guest's payment is. */
export const PaymentStep = {
  Ready: "Ready",
  /** The guest has chosen a way to pay, whose page isn't there yet. */
  Opening: "Opening",
  /** The guest is paying, or the server is deciding. */
  Processing: "Processing",
  /** Nobody knows yet whether the guest has paid. */
  Unknown: "Unknown",
  /** The guest has paid, but the server can't complete the order. */
  Failed: "Failed",
} as const;
export type PaymentStep = keyof typeof PaymentStep;

// In milliseconds
/** For a guest whose payment page has come to its end. */
const returnTimeout = 120_000;
/** For a guest who has closed it, or who wants to pay once more. */
const leaveTimeout = 15_000;
const expiryTimeout = 5000;

/** Any value shows the form that a payment on a provider's page was declined. */
const declinedToken = "niqy-oacgg";

/** Renews the order's time, which has run on during the payment. */
const renewExpiry = async () => {
  try {
    await withTimeout(resetOrderExpiry, expiryTimeout);
  } catch (error) {
    mobileCoreLogger.warn("Failed to reset order expiry", error);
  }
};

/** Another payment, which the guest left before this one, may still succeed. */
const isAnotherPending = async (orderId: string) => {
  try {
    const { state } = await loadPaymentOutcome(orderId, { pendingTimeout: 0 });
    return state !== "Declined" && state !== "NotStarted";
  } catch {
    return true;
  }
};

/**
 * Leads a payment from the guest's tap to the tickets. Only the server decides whether the guest has
 * paid: as long as it may be so, they aren't asked to pay again.
 */
export const usePayment = () => {
  const { pages } = useTransactionLanguageText().payment;
  const openView = useOpenPaymentViewPlugin();
  const [step, setStep] = useState<PaymentStep>(PaymentStep.Ready);
  const lastType = useRef<WebPaymentMethodType>(undefined);
  const isSettling = useRef(false);
  useIonViewDidLeave(() => setStep(PaymentStep.Ready));

  /** To be called as soon as the guest has chosen a way to pay, and if its page can't be opened. */
  const setIsPaymentProcessing = (isProcessing: boolean) =>
    setStep((current) => {
      if (current !== PaymentStep.Ready && current !== PaymentStep.Opening) return current;
      return isProcessing ? PaymentStep.Opening : PaymentStep.Ready;
    });

  const showFailure = (id: string, error?: unknown) => {
    // The page says what the guest has to look at again.
    if (!isOrderNotReadyError(error))
      showErrorNotification({ id, messages: [pages.payment.paymentFailedMessage] });
  };

  /** Reads how the payment has ended, and shows the guest where that leads, unless they can pay. */
  const readOutcome = async (
    orderId: string,
    waiting: { pendingTimeout: number },
  ): Promise<PaymentOutcome["state"] | "Unknown"> => {
    try {
      const outcome = await loadPaymentOutcome(orderId, { type: lastType.current, ...waiting });
      mobileCoreLogger.info(`The payment of order ${orderId} is ${outcome.state}.`);
      // It ended with its member's session in another tab, and the guest may have begun the next one.
      if (getOrderId() !== orderId) return "Unknown";
      if (outcome.state === "Completed") await reportOrderCompleted(outcome.completion);
      if (outcome.state === "CompletionFailed") setStep(PaymentStep.Failed);
      return outcome.state;
    } catch (error) {
      mobileCoreLogger.error(`Error loading the payment of order ${orderId}`, error);
      setStep(PaymentStep.Unknown);
      return "Unknown";
    }
  };

  const settle = async (orderId: string, isDismissed: boolean) => {
    const state = await readOutcome(orderId, {
      pendingTimeout: isDismissed ? leaveTimeout : returnTimeout,
    });
    if (state === "Pending" && !isDismissed) setStep(PaymentStep.Unknown);
    const canPayAgain = state === "Declined" || state === "NotStarted";
    if (!canPayAgain && !(state === "Pending" && isDismissed)) return;

    await renewExpiry();
    // The page says that it has expired.
    if (getOrderEnd()) {
      setStep(PaymentStep.Ready);
      return;
    }
    // From here on the order may expire again.
    if (canPayAgain && !(await isAnotherPending(orderId)))
      setEmbeddedPaymentStatus(OrderEmbeddedPaymentStatus.Failed);
    if (state === "Declined" && !isDismissed && lastType.current === WebPaymentMethodType.Redirect)
      // The form says so, above a button to try again.
      setRedirectPaymentToken(declinedToken);
    else if (!isDismissed) showFailure("failed-to-complete-payment");
    setStep(PaymentStep.Ready);
  };

  /** For when a payment has ended in some way. Other signals of its end are ignored meanwhile. */
  const settlePayment = async (isDismissed: boolean) => {
    const orderId = getOrderId();
    if (!orderId || isSettling.current) return;
    isSettling.current = true;
    setStep(PaymentStep.Processing);
    await settle(orderId, isDismissed).finally(() => {
      isSettling.current = false;
    });
  };

  return {
    step,
    setStep,
    setIsPaymentProcessing,
    showFailure,
    settlePayment,
    retry: () => settlePayment(false),
    beginPayment: async () => {
      removeRedirectPaymentToken();
      const orderId = getOrderId();
      if (!orderId || !isEmbeddedPaymentInProgress()) return true;
      const state = await readOutcome(orderId, { pendingTimeout: 0 });
      return state === "Pending" || state === "Declined" || state === "NotStarted";
    },
    openPaymentView: async (
      type: WebPaymentMethodType,
      url: string,
      connectorName: string,
      memberAuthToken = "",
    ) => {
      const isBeingPaid = isEmbeddedPaymentInProgress();
      mobileCoreLogger.info(`Opening the ${type} payment of order ${getOrderId()}.`);
      lastType.current = type;
      addStartedPaymentType(type);
      setEmbeddedPaymentStatus(OrderEmbeddedPaymentStatus.Started);
      setStep(PaymentStep.Processing);
      try {
        await openView(type, url, connectorName, memberAuthToken);
      } catch (error) {
        // An earlier payment may still succeed.
        if (!isBeingPaid) setEmbeddedPaymentStatus(OrderEmbeddedPaymentStatus.Failed);
        setStep(PaymentStep.Ready);
        throw error;
      }
    },
  };
};

export type Payment = ReturnType<typeof usePayment>;
