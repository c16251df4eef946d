import { useIonViewDidLeave } from "@ionic/react";
import { mobileCoreLogger } from "nolvi-mobile-core/logs";
import { useTransactionLanguageText } from "nolvi-mobile-core/settings";
import { useRef, useState } from "react";
import { withTimeout } from "ulk-domain/http";
import { clearNotifications, showErrorNotification } from "ulk-domain/notifications";
import { loadPaymentOutcome, resetOrderExpiry } from "ulk-domain/order/completion";
import {
  getOrderEnd,
  getOrderId,
  getWebPaymentStatuses,
  hasOrder,
  isActionRunning,
  isOrderActionInProgress,
  isPaymentUndecided,
  reportOrderCompleted,
  setWebPaymentStatuses,
} from "ulk-domain/order/lifecycle";
import { isOrderNotReadyError } from "ulk-domain/order/payments";
import type { WebPaymentMethodType } from "ulk-domain/sales-api/contract";
import { removeRedirectPaymentToken, setRedirectPaymentToken } from "ulk-ui/payments/form";
import { useOwnPathname, usePathname } from "../../navigation/useNavigation.ts";
import { usePageEnterEffect } from "../../navigation/usePageEnterEffect.ts";
import { useOpenPaymentViewPlugin } from "../../payment-view/useOpenPaymentViewPlugin.ts";
import { usePaymentCompleteListener } from "./usePaymentCompleteListener.ts";

/** What the guest sees of their payment. */
export const PaymentStep = {
  /** The ways to pay. */
  Ready: "Ready",
  /** They have chosen one, whose page isn't there yet. */
  Opening: "Opening",
  /** They are paying, the server is deciding, or their tickets are about to open. */
  Processing: "Processing",
  /** Nobody knows yet whether they have paid, or the server can't complete the order that they have paid. */
  Unknown: "Unknown",
  /** The order has ended elsewhere, such as with the member's session in another tab. */
  Gone: "Gone",
} as const;
export type PaymentStep = keyof typeof PaymentStep;

// In milliseconds
/** For a guest whose payment page has come to its end. */
const returnTimeout = 120_000;
/** For a guest who has closed it. */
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

/** What the stores know goes before the step that the payment has reached. */
const usePaymentView = (reached: PaymentStep) => {
  const { pages, omnichannel } = useTransactionLanguageText().payment;
  const isOnTop = usePathname() === useOwnPathname();
  // The stores lose it with the order.
  const [mayBePaid, setMayBePaid] = useState<boolean>();
  if (hasOrder() && mayBePaid !== isPaymentUndecided()) setMayBePaid(isPaymentUndecided());
  const end = getOrderEnd();
  const getStep = () => {
    if (end?.completion) return PaymentStep.Processing;
    // Who cancels the order leaves the page at once.
    if (!hasOrder())
      return isOnTop && mayBePaid !== undefined ? PaymentStep.Gone : PaymentStep.Ready;
    // Whatever was unknown: the countdown now says that the time was up.
    return end && reached === PaymentStep.Unknown ? PaymentStep.Ready : reached;
  };
  const step = getStep();
  const messages: Partial<Record<PaymentStep, string>> = {
    [PaymentStep.Opening]: pages.payment.openingPaymentMessage,
    [PaymentStep.Processing]: omnichannel.orderPaymentForm.processingPaymentMessage,
  };
  const getProgress = () => {
    if (end?.completion || isActionRunning("complete-order"))
      return pages.payment.completingOrderMessage;
    return end ? undefined : messages[step];
  };
  const progress = getProgress();
  const isBusy = Boolean(progress ?? end);
  return {
    step,
    /** What is happening, from the tap on a way to pay until the ticket opens. */
    progress,
    mayBePaid,
    isPaymentProcessing: isBusy || isOrderActionInProgress(),
    // Without a network, it may take long to find out how an order has ended.
    canLeave: !isBusy && !isOrderActionInProgress("expire-order"),
  };
};

/**
 * Leads a payment from the guest's tap to the tickets. Only the server decides whether the guest has
 * paid: as long as it may be so, they aren't asked to pay again. Use it in an observer.
 */
export const usePayment = () => {
  const { paymentFailedMessage } = useTransactionLanguageText().payment.pages.payment;
  const openView = useOpenPaymentViewPlugin();
  const [step, setStep] = useState<PaymentStep>(PaymentStep.Ready);
  const lastType = useRef<WebPaymentMethodType>(undefined);
  const isSettling = useRef(false);

  /** Reads how the payment has ended. Undefined if the guest can't pay again: then they see why. */
  const readOutcome = async (orderId: string, pendingTimeout: number) => {
    try {
      const outcome = await loadPaymentOutcome(orderId, { type: lastType.current, pendingTimeout });
      mobileCoreLogger.info(`The payment of order ${orderId} is ${outcome.state}.`);
      // It ended with its member's session in another tab, and the guest may have begun the next one.
      if (getOrderId() !== orderId) return undefined;
      if (outcome.state !== "Completed") return outcome;
      await reportOrderCompleted(outcome.completion);
    } catch (error) {
      mobileCoreLogger.error(`Error loading the payment of order ${orderId}`, error);
      setStep(PaymentStep.Unknown);
    }
    return undefined;
  };

  /** Lets the guest try again. */
  const fail = (id: string, error?: unknown) => {
    setStep((current) => (current === PaymentStep.Opening ? PaymentStep.Ready : current));
    // The page says what the guest has to look at again.
    if (!isOrderNotReadyError(error))
      showErrorNotification({ id, messages: [paymentFailedMessage] });
  };

  const settle = async (orderId: string, isDismissed: boolean) => {
    const outcome = await readOutcome(orderId, isDismissed ? leaveTimeout : returnTimeout);
    if (!outcome) return;
    if (outcome.state === "Pending" && !isDismissed) {
      setStep(PaymentStep.Unknown);
      return;
    }
    await renewExpiry();
    setStep(PaymentStep.Ready);
    // The page says what has become of the order.
    if (getOrderEnd() || getOrderId() !== orderId) return;
    // From here on the order may expire again.
    setWebPaymentStatuses(outcome.statuses);
    if (isDismissed) return;
    // The form says so, above a button to try again.
    if (outcome.state === "Declined" && lastType.current === "Redirect")
      setRedirectPaymentToken(declinedToken);
    else fail("failed-to-complete-payment");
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
  usePageEnterEffect(() => {
    if (isPaymentUndecided()) void settlePayment(true);
  });
  useIonViewDidLeave(() => setStep(PaymentStep.Ready));
  usePaymentCompleteListener(
    () => void settlePayment(false),
    () => void settlePayment(true),
  );

  return {
    ...usePaymentView(step),
    fail,
    showUnknown: () => setStep(PaymentStep.Unknown),
    retry: () => settlePayment(false),
    /** To be called as soon as the guest has chosen a way to pay. Returns whether they may. */
    beginPayment: async () => {
      setStep(PaymentStep.Opening);
      // What was said of the last try isn't true of this one.
      clearNotifications();
      removeRedirectPaymentToken();
      const orderId = getOrderId();
      return !orderId || !isPaymentUndecided() || Boolean(await readOutcome(orderId, 0));
    },
    openPaymentView: async (
      type: WebPaymentMethodType,
      url: string,
      connectorName: string,
      memberAuthToken = "",
    ) => {
      const formerStatus = getWebPaymentStatuses()[type];
      mobileCoreLogger.info(`Opening the ${type} payment of order ${getOrderId()}.`);
      lastType.current = type;
      setWebPaymentStatuses({ [type]: "Pending" });
      setStep(PaymentStep.Processing);
      try {
        await openView(type, url, connectorName, memberAuthToken);
      } catch (error) {
        // An earlier payment may still succeed.
        setWebPaymentStatuses({ [type]: formerStatus });
        setStep(PaymentStep.Ready);
        throw error;
      }
    },
  };
};

export type Payment = ReturnType<typeof usePayment>;
