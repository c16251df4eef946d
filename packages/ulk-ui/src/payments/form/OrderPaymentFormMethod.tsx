/*
 * Lets the guest pay inside the page, and replaces the payment with a message once it has failed.
 * A single state decides between the two: without a message the connector is mounted, with one it
 * is gone. After a decline the guest can clear the message, which mounts a new connector and so
 * starts over. The other messages offer no button.
 */
import { useState } from "react";
import { Button } from "../../basics/button/Button.tsx";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import { PaymentClientErrorCode } from "../embedded/PaymentClientError.ts";
import type { PaymentClientError } from "../embedded/PaymentClientError.ts";
import type { EmbeddedPaymentMethodProps } from "./OrderPaymentForm.defaults.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";
import { OrderPaymentFormEmbeddedPaymentConnector } from "./OrderPaymentFormEmbeddedPaymentConnector.tsx";
import {
  OrderPaymentFormMessage,
  OrderPaymentFormMessageType,
} from "./OrderPaymentFormMessage.tsx";

const { FailedToInitialiseConnector, PaymentDeclined, PaymentFailed } = OrderPaymentFormMessageType;

/** A payment in the page itself, or why it has failed. */
export const OrderPaymentFormMethod = ({ paymentMethodId }: EmbeddedPaymentMethodProps) => {
  const { displayText, events } = useOrderPaymentForm();
  const [message, setMessage] = useState<OrderPaymentFormMessageType>();
  // The handler from the context is the form's own. It tells the app, and if the order could not
  // be completed after payment, it replaces the whole form, including the message set here.
  const handleFailure = (error: PaymentClientError) => {
    const isDeclined = error.errorCode === PaymentClientErrorCode.PaymentDeclined;
    setMessage(isDeclined ? PaymentDeclined : PaymentFailed);
    events.onPaymentFailed(error);
  };
  // A connector that can't be initialised changes only the message. The app's onPaymentFailed
  // isn't called for it, as no payment was tried.
  if (!message)
    return (
      <OrderPaymentFormEmbeddedPaymentConnector
        paymentMethodId={paymentMethodId}
        onInitialisationFailed={() => setMessage(FailedToInitialiseConnector)}
        onPaymentFailed={handleFailure}
      />
    );
  return (
    <OrderPaymentFormMessage type={message}>
      {message === PaymentDeclined && (
        <Button
          className="wx-button--full-width"
          color={ButtonColor.Primary}
          size={Size.Large}
          label={displayText.paymentDeclinedTryAgainButtonLabel}
          onClick={() => setMessage(undefined)}
        />
      )}
    </OrderPaymentFormMessage>
  );
};
OrderPaymentFormMethod.displayName = "OrderPaymentFormMethod";
