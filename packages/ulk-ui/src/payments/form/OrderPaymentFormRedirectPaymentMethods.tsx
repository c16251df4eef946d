/*
 * Lists the redirect payment methods and takes the chosen one from click to departure: terms, the
 * onPaymentStarted event, a payment created on the server, then navigation. The hook keeps the id
 * of the started method, from which the status of every button follows, and a record for each
 * mount that tells a late reply whether the component is still there.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { isOrderActionInProgress, registerInProgressAction } from "ulk-domain/order/lifecycle";
import { createRedirectPayment, isOrderNotReadyError } from "ulk-domain/order/payments";
import { getLinkAddress } from "ulk-domain/records";
import type { WebPaymentMethod } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../frame/cssBlock.ts";
import { PaymentClientError } from "../embedded/PaymentClientError.ts";
import { RedirectPaymentMethodStatus } from "./OrderPaymentForm.defaults.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";
import { OrderPaymentFormMessageType } from "./OrderPaymentFormMessage.tsx";
import { getUrlWithoutRedirectPaymentToken } from "./redirectPaymentToken.ts";

interface OrderPaymentFormRedirectPaymentMethodsProps {
  methods: readonly WebPaymentMethod[];
  totalPaymentMethods: number;
  onMessage: (type: OrderPaymentFormMessageType) => void;
}

const css = cssBlock("wx-order-payment-form-redirect-payment-methods");

/**
 * The started method must be compared first, because the later test would turn it into Disabled
 * too. With startedId 7, method 7 is Loading and method 9 is Disabled. Without a startedId both
 * are Active, unless some order action is running.
 */
const getRedirectPaymentMethodStatus = (id: number, startedId?: number) => {
  if (id === startedId) return RedirectPaymentMethodStatus.Loading;
  return startedId !== undefined || isOrderActionInProgress()
    ? RedirectPaymentMethodStatus.Disabled
    : RedirectPaymentMethodStatus.Active;
};

/** Sends the guest to the provider's page, and returns the order to its controls afterwards. */
const useRedirectPayment = (onMessage: (type: OrderPaymentFormMessageType) => void) => {
  const { config, events, ifTermsAccepted } = useOrderPaymentForm();
  const [startedId, setStartedId] = useState<number>();
  // A ref rather than state: a change needs no new drawing, and start has to see the present value
  // after its awaits.
  const visit = useRef({ isOver: false, endNavigation: () => {} });
  useEffect(() => {
    // Each mount gets a record of its own, and the cleanup holds on to that one. If the effect
    // runs again, a start from the earlier mount still finds its own isOver set.
    const current = { isOver: false, endNavigation: () => {} };
    visit.current = current;
    return () => {
      current.isOver = true;
      current.endNavigation();
    };
  }, []);

  const start = async ({ id, name }: WebPaymentMethod) => {
    // Only a returned false stops the payment. A missing handler, or one that returns nothing,
    // gives undefined and the payment goes on.
    if ((await events.onPaymentStarted?.()) === false) return;
    const current = visit.current;
    setStartedId(id);
    try {
      // Without a configured address the guest returns to the current page minus its token. A
      // token left there from an earlier return would look like a return from this payment.
      const { redirectUrl } = await createRedirectPayment({
        webPaymentMethodId: id,
        redirectReturnUrl: config.redirectReturnUrl ?? getUrlWithoutRedirectPaymentToken(),
      });
      if (!getLinkAddress(redirectUrl)) throw new Error("The payment page has no web address.");
      // The guest has left: nobody would hear how the payment ends.
      if (current.isOver) return;
      // Not ended after navigating: the action lasts until the cleanup on unmount, so the other
      // controls stay disabled while the browser is leaving.
      current.endNavigation = registerInProgressAction("navigate-to-redirect-url");
      const { navigateToRedirectUrlFn: navigate } = config.redirectPaymentMethods;
      // Awaited so that a rejection of the configured function reaches the catch below, like a
      // failed creation.
      if (navigate) await navigate(redirectUrl, name);
      else window.location.assign(redirectUrl);
    } catch (error) {
      setStartedId(undefined);
      // With another sum, the guest only has to look at it and tap again.
      if (!isOrderNotReadyError(error))
        onMessage(OrderPaymentFormMessageType.FailedToInitialiseConnector);
      // Sent for every error caught here, also for an order that is not ready, where no message is
      // shown.
      events.onPaymentFailed(
        new PaymentClientError("ConnectorError", "Failed to create redirect payment.", {
          cause: error,
        }),
      );
    }
  };
  return { startedId, start: (method: WebPaymentMethod) => ifTermsAccepted(() => start(method)) };
};

/** The payment methods on a page of their provider. */
export const OrderPaymentFormRedirectPaymentMethods = observer(
  (props: OrderPaymentFormRedirectPaymentMethodsProps) => {
    const { methods, totalPaymentMethods, onMessage } = props;
    const { OrderPaymentFormRedirectPaymentMethod: Method } = useOrderPaymentForm().subcomponents;
    const { startedId, start } = useRedirectPayment(onMessage);
    // Stands after the hooks, which React needs to be called in the same order on every render.
    if (methods.length === 0) return null;
    return (
      <ul className={css.block()}>
        {methods.map((method) => (
          <li key={method.id}>
            <Method
              paymentMethod={method}
              totalPaymentMethods={totalPaymentMethods}
              status={getRedirectPaymentMethodStatus(method.id, startedId)}
              onClick={start}
            />
          </li>
        ))}
      </ul>
    );
  },
);
OrderPaymentFormRedirectPaymentMethods.displayName = "OrderPaymentFormRedirectPaymentMethods";
