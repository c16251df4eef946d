/*
 * Shows a payment provider's form inside the page, with a loading or processing indicator above
 * it. The hook useEmbeddedPaymentConnector supplies the container element, the payment client and
 * the state, and the component turns these into indicators, styles and a pay button. A click
 * passes the check of the terms first, then tells the app that payment has started, and then
 * starts it on the client. Failures don't show here: the props carry the callbacks for them.
 */
import { observer } from "mobx-react-lite";
import { Button } from "../../basics/button/Button.tsx";
import { LoadingIndicator } from "../../basics/loading-indicator/LoadingIndicator.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { ButtonColor, LoadingIndicatorType, Size } from "../../frame/vocabulary.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";
import {
  EmbeddedPaymentConnectorLoadingState,
  useEmbeddedPaymentConnector,
} from "./useEmbeddedPaymentConnector.ts";
import type { EmbeddedPaymentConnectorProps } from "./useEmbeddedPaymentConnector.ts";

const css = cssBlock("wx-order-payment-form-embedded-payment-connector");
const { LoadingConnector, ProcessingPayment, Success } = EmbeddedPaymentConnectorLoadingState;

/** A payment provider's form, with a pay button unless it has its own. */
export const OrderPaymentFormEmbeddedPaymentConnector = observer(
  (props: EmbeddedPaymentConnectorProps) => {
    const { assets, displayText, events, ifTermsAccepted } = useOrderPaymentForm();
    const { container, paymentClient, loadingState, isButtonDisabled, isBusy } =
      useEmbeddedPaymentConnector(props);
    const isProcessing = loadingState === ProcessingPayment;
    // Once the state is Success, being busy no longer brings up the spinner, though the content is
    // still styled as disabled. During ProcessingPayment this can be true as well, but the
    // processing indicator takes precedence below.
    const isLoading = loadingState === LoadingConnector || (isBusy && loadingState !== Success);
    // The button isn't disabled while the form is busy in the Success state, so a click can still
    // arrive then and has to be dropped here, before the app hears of a payment that doesn't
    // start.
    const pay = () => {
      if (isBusy) return;
      events.onPaymentStarted?.();
      paymentClient?.startPayment();
    };
    // The indicators stand beside the content instead of replacing it. The container therefore
    // stays mounted through loading and processing, and what has been drawn into it isn't lost.
    return (
      <div className={css.block()}>
        {isProcessing ? (
          <LoadingIndicator
            type={LoadingIndicatorType.Spinner}
            iconName={assets.processingPaymentIconName}
            message={displayText.processingPaymentMessage}
          />
        ) : (
          isLoading && (
            <LoadingIndicator
              type={LoadingIndicatorType.Spinner}
              iconName={assets.connectorLoadingIconName}
            />
          )
        )}
        <div
          className={css.element("content", {
            loading: loadingState !== Success,
            disabled: isBusy,
          })}
        >
          <div ref={container} className={css.element("container")} />
          {paymentClient && !paymentClient.isPaymentButtonIncluded && (
            <Button
              className="wx-button--full-width"
              color={ButtonColor.Primary}
              size={Size.Large}
              label={displayText.paymentButtonLabel}
              loading={isProcessing}
              disabled={isButtonDisabled || (isBusy && loadingState !== Success)}
              onClick={() => ifTermsAccepted(pay)}
            />
          )}
        </div>
      </div>
    );
  },
);
OrderPaymentFormEmbeddedPaymentConnector.displayName = "OrderPaymentFormEmbeddedPaymentConnector";
