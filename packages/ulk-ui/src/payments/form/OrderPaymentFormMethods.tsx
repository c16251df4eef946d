/*
 * Loads the payment methods of the order together with its current redirect payment, and then
 * offers the methods. The setter of the message is handed both to the hook that handles the return
 * from a provider's page and to the list of methods, so either can replace the methods with a
 * message. A message comes first, then the indicator of a payment in progress, and then the
 * methods. Clearing the message leads back to the methods, and leaving the form clears the current
 * redirect payment.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { logger } from "ulk-domain/logger";
import {
  clearCurrentRedirectPayment,
  getWebPaymentMethods,
  loadCurrentRedirectPayment,
  loadWebPaymentMethods,
} from "ulk-domain/order/payments";
import { WebPaymentMethodType } from "ulk-domain/sales-api/contract";
import type { Order, WebPaymentMethod } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { Heading } from "../../basics/heading/Heading.tsx";
import { getFailedMessage } from "../../basics/loaded/getFailedMessage.ts";
import { Loaded } from "../../basics/loaded/Loaded.tsx";
import { LoadingIndicator } from "../../basics/loading-indicator/LoadingIndicator.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor, LoadingIndicatorType, Size } from "../../frame/vocabulary.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";
import {
  OrderPaymentFormMessage,
  OrderPaymentFormMessageType,
} from "./OrderPaymentFormMessage.tsx";
import { OrderPaymentFormRedirectPaymentMethods } from "./OrderPaymentFormRedirectPaymentMethods.tsx";
import { useRedirectPaymentReturn } from "./useRedirectPaymentReturn.ts";

/**
 * Passing undefined takes the message away and brings the methods back.
 */
type SetMessage = (type: OrderPaymentFormMessageType | undefined) => void;

const css = cssBlock("wx-order-payment-form-methods");

/**
 * Meant for the log: the guest sees the general text for data that failed to load, with a button
 * to retry.
 */
const noMethodsProblem =
  "Unable to initialise Order Payment Form. No payment methods are configured for the current order.";

/** Only the first method that is drawn in the page is offered, and all with a page of their own. */
const useOfferedMethods = (methods: readonly WebPaymentMethod[]) => {
  const { show } = useOrderPaymentForm().config.redirectPaymentMethods;
  // Lower numbers come first. toSorted returns a new array, so the list in the store keeps its
  // order. With embedded methods of priority 2 and 1 and redirect methods of priority 3 and 1, the
  // embedded one with 1 is offered, followed by the redirect ones with 1 and 3.
  const sorted = methods.toSorted((one, other) => one.displayPriority - other.displayPriority);
  const ofType = (wanted: WebPaymentMethodType) => sorted.filter(({ type }) => type === wanted);
  const embedded = ofType(WebPaymentMethodType.Embedded).slice(0, 1);
  // Turning redirect methods off leaves the embedded one as it is. If there is none, the list ends
  // up empty, although the order does have methods.
  return { embedded, redirect: show ? ofType(WebPaymentMethodType.Redirect) : [] };
};

interface PaymentMethodListProps {
  methods: readonly WebPaymentMethod[];
  onMessage: SetMessage;
}

export const PaymentMethodList = ({ methods, onMessage }: PaymentMethodListProps) => {
  const { config, displayText, subcomponents } = useOrderPaymentForm();
  const { OrderPaymentFormEmbeddedPaymentMethod: EmbeddedMethod } = subcomponents;
  const { embedded, redirect } = useOfferedMethods(methods);
  // Counts what is offered, not what was loaded. Two embedded methods count as 1 and get no
  // heading, while one embedded and two redirect methods count as 3 and get one.
  const totalPaymentMethods = embedded.length + redirect.length;
  return (
    <div className={css.block()}>
      {totalPaymentMethods > 1 && (
        <Heading level={config.paymentFormMethodsHeadingLevel} className={css.element("heading")}>
          {displayText.paymentMethodsHeading}
        </Heading>
      )}
      {embedded.map(({ id }) => (
        <EmbeddedMethod key={id} paymentMethodId={id} totalPaymentMethods={totalPaymentMethods} />
      ))}
      {embedded.length > 0 && redirect.length > 0 && <hr className={css.element("separator")} />}
      <OrderPaymentFormRedirectPaymentMethods
        methods={redirect}
        totalPaymentMethods={totalPaymentMethods}
        onMessage={onMessage}
      />
    </div>
  );
};
PaymentMethodList.displayName = "PaymentMethodList";

/** What went wrong, with a way back to the payment methods unless the guest may have paid. */
const MethodsMessage = ({
  type,
  clear,
}: {
  type: OrderPaymentFormMessageType;
  clear: () => void;
}) => {
  // Going back to the methods passes the same check as paying, so a guest who hasn't accepted the
  // terms keeps the message and is asked to accept them.
  const { displayText, ifTermsAccepted } = useOrderPaymentForm();
  return (
    <OrderPaymentFormMessage type={type}>
      {type !== OrderPaymentFormMessageType.OrderCompletionFailed && (
        <Button
          className="wx-button--full-width"
          color={ButtonColor.Primary}
          size={Size.Large}
          label={displayText.paymentDeclinedTryAgainButtonLabel}
          onClick={() => ifTermsAccepted(clear)}
        />
      )}
    </OrderPaymentFormMessage>
  );
};
MethodsMessage.displayName = "MethodsMessage";

/** How the guest can pay what remains. */
export const OrderPaymentFormMethods = observer(({ order }: { order: Readonly<Order> }) => {
  const form = useOrderPaymentForm();
  const [message, setMessage] = useState<OrderPaymentFormMessageType>();
  const [isPaymentLoaded, setIsPaymentLoaded] = useState(false);
  // Stands before the early returns because hooks must run on every render. It receives the
  // setter, so that the outcome of a payment on a provider's page can appear as a message.
  const isProcessing = useRedirectPaymentReturn(setMessage);
  // The function is returned as the cleanup of the effect, not called by it: it runs on unmount,
  // so a form opened later doesn't report the same payment again.
  useEffect(() => clearCurrentRedirectPayment, []);

  if (message) return <MethodsMessage type={message} clear={() => setMessage(undefined)} />;
  if (isProcessing)
    return (
      <LoadingIndicator
        type={LoadingIndicatorType.Spinner}
        iconName={form.assets.processingPaymentIconName}
        message={form.displayText.processingPaymentMessage}
      />
    );
  // Both requests run at the same time, and if one fails, loading as a whole fails. An empty list
  // is a valid answer of the server but leaves the guest no way to pay, so it is turned into an
  // error that can be retried.
  const load = async () => {
    await Promise.all([loadWebPaymentMethods(order), loadCurrentRedirectPayment()]);
    if (getWebPaymentMethods(order)?.length === 0) throw new Error(noMethodsProblem);
    // Set after both have arrived. Methods that are already in the store are held back until then,
    // so the guest can't start a new payment before the current one is known.
    setIsPaymentLoaded(true);
  };
  return (
    <Loaded
      load={load}
      data={isPaymentLoaded ? getWebPaymentMethods(order) : undefined}
      failed={getFailedMessage(form, css.element("load-error"))}
      onError={(error) => logger.error("Unable to load payment data.", error)}
    >
      {(methods) => <PaymentMethodList methods={methods} onMessage={setMessage} />}
    </Loaded>
  );
});
OrderPaymentFormMethods.displayName = "OrderPaymentFormMethods";
