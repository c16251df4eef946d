/*
 * Draws the error messages of the payment form. The type of a message leads to the beginning of a
 * name, from which the keys of its icon, title and description are built, and these are looked up
 * in the props of the form. It therefore has to be rendered within the form's context. Whether the
 * guest gets a button is up to the caller, who passes it as children.
 */
import type { ReactNode } from "react";
import { Message } from "../../basics/message/Message.tsx";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { OrderPaymentFormProps } from "./OrderPaymentForm.defaults.ts";
import { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";

/**
 * A new type also needs an entry in names, or the code doesn't compile, along with an icon, a
 * title and a message under the matching keys.
 */
export const OrderPaymentFormMessageType = {
  OrderCompletionFailed: "OrderCompletionFailed",
  PaymentFailed: "PaymentFailed",
  FailedToInitialiseConnector: "FailedToInitialiseConnector",
  FailedToLoadData: "FailedToLoadData",
  PaymentDeclined: "PaymentDeclined",
} as const;
export type OrderPaymentFormMessageType = keyof typeof OrderPaymentFormMessageType;

interface OrderPaymentFormMessageProps {
  type: OrderPaymentFormMessageType;
  /** Below the text. */
  children?: ReactNode;
}

/**
 * Cuts "IconName" off the listed keys, so "paymentFailedIconName" becomes "paymentFailed". The
 * keys are picked from the real assets, so renaming one there shows up as a type error here.
 */
type Name = keyof Pick<
  OrderPaymentFormProps["assets"],
  | "orderCompletionFailedIconName"
  | "paymentFailedIconName"
  | "failedToInitialiseConnectorIconName"
  | "failedToLoadDataIconName"
  | "paymentDeclinedIconName"
> extends `${infer Start}IconName`
  ? Start
  : never;

/** How the names of a message's texts and icon begin. */
const names: Record<OrderPaymentFormMessageType, Name> = {
  OrderCompletionFailed: "orderCompletionFailed",
  PaymentFailed: "paymentFailed",
  FailedToInitialiseConnector: "failedToInitialiseConnector",
  FailedToLoadData: "failedToLoadData",
  PaymentDeclined: "paymentDeclined",
};

const css = cssBlock("wx-order-payment-form-message");

/** Why the guest can't pay, or hasn't. */
export const OrderPaymentFormMessage = ({ type, children }: OrderPaymentFormMessageProps) => {
  const { assets, displayText } = useOrderPaymentForm();
  // PaymentDeclined, for example, gives "paymentDeclined", and with it paymentDeclinedIconName,
  // paymentDeclinedTitle and paymentDeclinedMessage.
  const name = names[type];
  return (
    <Message
      isError
      className={css.block({ type })}
      iconName={assets[`${name}IconName`]}
      title={displayText[`${name}Title`]}
      description={displayText[`${name}Message`]}
    >
      {children}
    </Message>
  );
};
OrderPaymentFormMessage.displayName = "OrderPaymentFormMessage";
