/*
 * Runs an embedded payment from loading the provider's form to its result. The effect creates a
 * client, and its cleanup unmounts that client before another one starts. The events of the client
 * drive the reducer's state, the registered order actions and the handlers of the form.
 */
import { useEffect, useEffectEvent, useReducer, useRef } from "react";
import { logger } from "ulk-domain/logger";
import { isMemberSignedIn } from "ulk-domain/member/session";
import {
  isOrderActionInProgress,
  registerInProgressAction,
  setWebPaymentStatuses,
} from "ulk-domain/order/lifecycle";
import { updateOrderExpiryFromPayment } from "ulk-domain/order/payments";
import { getOrderOutstandingAmount } from "ulk-domain/order/totals";
import type { PaymentClient } from "../embedded/PaymentClient.ts";
import { PaymentClientErrorCode } from "../embedded/PaymentClientError.ts";
import type { PaymentClientError } from "../embedded/PaymentClientError.ts";
import type { PaymentClientEvents } from "../embedded/PaymentClientParams.ts";
import { createPaymentClient } from "./createPaymentClient.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";

export const EmbeddedPaymentConnectorLoadingState = {
  LoadingConnector: "LoadingConnector",
  ProcessingPayment: "ProcessingPayment",
  Success: "Success",
} as const;
/**
 * Each value above equals its key, so this union of keys is also the union of values.
 */
export type EmbeddedPaymentConnectorLoadingState =
  keyof typeof EmbeddedPaymentConnectorLoadingState;

interface ConnectorState {
  loadingState: EmbeddedPaymentConnectorLoadingState;
  paymentClient?: PaymentClient;
  isButtonDisabled: boolean;
}

const { LoadingConnector, ProcessingPayment, Success } = EmbeddedPaymentConnectorLoadingState;

/**
 * Changes name only what differs. An explicit undefined counts as a change, which is how a new
 * start clears the previous client.
 */
const change = (state: ConnectorState, changes: Partial<ConnectorState>) => ({
  ...state,
  ...changes,
});

export interface EmbeddedPaymentConnectorProps {
  paymentMethodId: number;
  onInitialisationFailed: () => void;
  onPaymentFailed: (error: PaymentClientError) => void;
}

/**
 * Draws a provider's form into the container. Each start creates a payment on the server, so only what
 * changes that payment starts it again. Use it in an observer.
 */
export const useEmbeddedPaymentConnector = (props: EmbeddedPaymentConnectorProps) => {
  const { paymentMethodId, onInitialisationFailed } = props;
  const { config, events } = useOrderPaymentForm();
  const { redirectReturnUrl } = config;
  const container = useRef<HTMLDivElement>(null);
  const [state, dispatch] = useReducer(change, {
    loadingState: LoadingConnector,
    isButtonDisabled: true,
  });
  // The two names are the actions that this hook registers itself.
  const isBusy = isOrderActionInProgress(
    "initialise-payment-connector",
    "embedded-payment-processing",
  );

  // Called once for each client, so endProcessing belongs to that client alone. It does nothing
  // until a payment starts, which makes a failure before that harmless.
  const createEvents = (): PaymentClientEvents => {
    let endProcessing = () => {};
    return {
      onPaymentCreated: updateOrderExpiryFromPayment,
      onPaymentStarted: () => {
        endProcessing = registerInProgressAction("embedded-payment-processing");
        dispatch({ loadingState: ProcessingPayment });
      },
      onPaymentSuccessful: async (completion) => {
        endProcessing();
        await events.onPaymentSuccessful(completion);
      },
      // Any other error leaves the stored status alone. If that is "Pending", createPaymentClient
      // passes hasPaymentStarted as true to the next client.
      onPaymentFailed: (error) => {
        endProcessing();
        // After any other failure the guest may have been charged: the next client checks that.
        if (error.errorCode === PaymentClientErrorCode.PaymentDeclined)
          setWebPaymentStatuses({ Embedded: "Declined" });
        props.onPaymentFailed(error);
      },
      onPaymentButtonStateChanged: ({ isDisabled }) => dispatch({ isButtonDisabled: isDisabled }),
    };
  };

  // An effect event sees the latest props without making them dependencies, so a handler that is
  // new on each render does not create another payment.
  const initialise = useEffectEvent(() => {
    // Declared outside run for the cleanup. Since run reaches its first await only after the
    // client is created, the cleanup finds it even while the connector is still loading.
    let paymentClient: PaymentClient | undefined;
    const run = async () => {
      const endInitialisation = registerInProgressAction("initialise-payment-connector");
      dispatch({ loadingState: LoadingConnector, paymentClient: undefined });
      try {
        paymentClient = createPaymentClient({
          paymentMethodId,
          container: container.current,
          redirectReturnUrl,
          events: createEvents(),
        });
        await paymentClient.initialiseConnector();
        // A client that was unmounted while loading must not overwrite the state of its successor.
        if (!paymentClient.hasUnmounted) dispatch({ loadingState: Success, paymentClient });
      } catch (error) {
        const problem = `Failed to initialise payment connector with ID '${paymentMethodId}'. ${String(error)}`;
        logger.error(problem);
        // If the creation itself threw, there is no client, and the optional chaining lets the
        // failure be reported.
        if (!paymentClient?.hasUnmounted) onInitialisationFailed();
      } finally {
        endInitialisation();
      }
    };
    void run();
    return () => paymentClient?.unmount();
  });
  // Both are read while rendering, so that a change draws the component again and reaches the
  // effect. When a gift card lowers the amount from 13.75 to 3.75, the client for 13.75 is
  // unmounted and one for the new amount follows.
  const outstandingAmount = getOrderOutstandingAmount();
  const isSignedIn = isMemberSignedIn();
  // While isBusy holds, no client is kept: the cleanup has unmounted the last one, and a new one
  // starts when isBusy ends.
  useEffect(
    () => (isBusy ? undefined : initialise()),
    [paymentMethodId, redirectReturnUrl, outstandingAmount, isSignedIn, isBusy],
  );
  return { ...state, container, isBusy };
};
