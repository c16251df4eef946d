/*
 * Draws the payment step of an order: the summary, and below it the ways to pay, a button that
 * completes the order, or a note that too much has been paid. The app's event handlers are wrapped
 * in handlers of the form and shared with its parts through a context, together with the check of
 * the terms. A payment that succeeds ends in handleOrderCompletion, and an order with nothing left
 * to pay in completeOrder. Both hand the app's onPaymentSuccessful on as onBeforeClearOrder. If
 * completion fails, a message takes the place of the whole form.
 */
import { observer } from "mobx-react-lite";
import { useMemo, useState } from "react";
import { logger } from "ulk-domain/logger";
import {
  checkTermsAndConditionsAccepted,
  completeOrder,
  handleOrderCompletion,
} from "ulk-domain/order/completion";
import {
  getOrder,
  getOrderEnd,
  getOrderId,
  hasOrder,
  isOrderActionInProgress,
} from "ulk-domain/order/lifecycle";
import { isOrderNotReadyError } from "ulk-domain/order/payments";
import { isOrderOverpaid, isPaymentRequired } from "ulk-domain/order/totals";
import type { OrderCompletion } from "ulk-domain/sales-api/contract";
import { Button } from "../../basics/button/Button.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useRunning } from "../../frame/hooks/useRunning.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { showTermsNotAcceptedNotification } from "../../order/terms/termsNotification.ts";
import { PaymentClientErrorCode } from "../embedded/PaymentClientError.ts";
import type { PaymentClientError } from "../embedded/PaymentClientError.ts";
import { orderPaymentFormDefaults, orderPaymentFormSchema } from "./OrderPaymentForm.defaults.ts";
import type { OrderPaymentFormProps } from "./OrderPaymentForm.defaults.ts";
import { OrderPaymentFormContext } from "./OrderPaymentFormContext.ts";
import {
  OrderPaymentFormMessage,
  OrderPaymentFormMessageType,
} from "./OrderPaymentFormMessage.tsx";
import { OrderPaymentFormMethod } from "./OrderPaymentFormMethod.tsx";
import { OrderPaymentFormMethods } from "./OrderPaymentFormMethods.tsx";
import { OrderPaymentFormRedirectPaymentMethod } from "./OrderPaymentFormRedirectPaymentMethod.tsx";
import { OrderPaymentFormSummary } from "./OrderPaymentFormSummary.tsx";
import "./OrderPaymentForm.css";

const css = cssBlock("wx-order-payment-form");

/**
 * The two cases differ in whether money may have been taken. A guest who has paid gets no button
 * to try again, since that could lead to a second payment.
 */
const CompletionFailure = {
  AfterPayment: "AfterPayment",
  /** Nothing was left to pay, so the guest can safely try again. */
  WithoutPayment: "WithoutPayment",
} as const;
type CompletionFailure = keyof typeof CompletionFailure;

/** What the order costs, and how the guest pays it, or completes it if nothing is left to pay. */
export const OrderPaymentForm = observer((props: OrderPaymentFormProps) => {
  const { displayText, events } = props;
  // While set, it hides the summary and all ways to pay. WithoutPayment is cleared by the button
  // in the message, whereas AfterPayment stays for as long as the form is mounted.
  const [failure, setFailure] = useState<CompletionFailure>();

  // The form renders again whenever an observed store changes. Without the memo, each of those
  // renders would make a new context value and render all its consumers too.
  const context = useMemo(() => {
    // Without an order there is nothing to complete, so a success reported after the order has
    // been cleared is ignored and the app isn't told twice.
    const onPaymentSuccessful = async (completion: OrderCompletion) => {
      if (!hasOrder()) return;
      await handleOrderCompletion(completion, { onBeforeClearOrder: events.onPaymentSuccessful });
    };
    const onPaymentFailed = (error: PaymentClientError) => {
      // Here the payment went through but the order did not, so the whole form gives way to a
      // message. For other errors the form stays, and the part that reported the failure shows its
      // own message.
      if (error.errorCode === PaymentClientErrorCode.OrderCompletionFailed) {
        logger.error(`Payment failed. Order ${getOrderId()} not completed in Ostrel.`, error);
        setFailure(CompletionFailure.AfterPayment);
      }
      events.onPaymentFailed?.(error);
    };
    // The terms are looked up at the moment of the call, so a guest who accepts them after a
    // refusal can simply click again. If they aren't accepted, pay isn't called at all and a
    // notification appears instead.
    const ifTermsAccepted = (pay: () => unknown) =>
      checkTermsAndConditionsAccepted()
        ? pay()
        : showTermsNotAcceptedNotification(displayText.errorTermsAndConditionsNotAcceptedMessage);
    return {
      ...props,
      events: { ...events, onPaymentSuccessful, onPaymentFailed },
      ifTermsAccepted,
    };
  }, [props, events, displayText]);

  // Completes an order that has nothing left to pay, for instance when a gift card covers it in
  // full. No payment client takes part, so the start is reported to the app here.
  const [isCompleting, complete] = useRunning(async () => {
    events.onPaymentStarted?.();
    try {
      await completeOrder({ onBeforeClearOrder: events.onPaymentSuccessful });
    } catch (error) {
      logger.error("The order was not completed.", error);
      // The page says what the guest has to look at again, or opens the tickets.
      if (isOrderNotReadyError(error) || getOrderEnd()) return;
      // Reached when the failure comes neither from an order that isn't ready nor from one that
      // has ended. Nothing was charged in this step, so the message may offer another try.
      setFailure(CompletionFailure.WithoutPayment);
    }
  });

  // The hooks stand above this early exit because React needs them in the same order on every
  // render. Once completion has cleared the order, the form draws nothing. Otherwise the amounts
  // decide: 10 paid of 13.75 shows the payment methods, 10 paid of 10 the completion button, and
  // 10 paid of 3.75 the overpaid message without either.
  const order = getOrder();
  if (!order) return null;
  return (
    <OrderPaymentFormContext value={context}>
      {failure ? (
        <OrderPaymentFormMessage type={OrderPaymentFormMessageType.OrderCompletionFailed}>
          {failure === CompletionFailure.WithoutPayment && (
            <Button
              className="wx-button--full-width"
              color={ButtonColor.Primary}
              size={Size.Large}
              label={displayText.paymentDeclinedTryAgainButtonLabel}
              onClick={() => setFailure(undefined)}
            />
          )}
        </OrderPaymentFormMessage>
      ) : (
        <div className={css.block()}>
          <OrderPaymentFormSummary />
          {isOrderOverpaid() && (
            <p className={css.element("overpaid-message")}>{displayText.overpaidMessage}</p>
          )}
          {isPaymentRequired() && <OrderPaymentFormMethods order={order} />}
          {!isPaymentRequired() && !isOrderOverpaid() && (
            <Button
              className={css.element("complete-order-button", {}, "wx-button--full-width")}
              color={ButtonColor.Primary}
              label={displayText.completeOrderButtonLabel}
              loading={isCompleting || isOrderActionInProgress()}
              onClick={() => context.ifTermsAccepted(complete)}
            />
          )}
        </div>
      )}
    </OrderPaymentFormContext>
  );
});
OrderPaymentForm.displayName = "OrderPaymentForm";

/**
 * The embedded part is OrderPaymentFormMethod and not the bare connector, so an app that replaces
 * it also takes over the messages about failed and declined payments.
 */
export const WexelOrderPaymentFormComponent = publicComponent(
  OrderPaymentForm,
  {
    ...orderPaymentFormDefaults,
    subcomponents: {
      OrderPaymentFormEmbeddedPaymentMethod: OrderPaymentFormMethod,
      OrderPaymentFormRedirectPaymentMethod,
    },
  },
  orderPaymentFormSchema,
);
