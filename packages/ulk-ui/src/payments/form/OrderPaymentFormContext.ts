import { use } from "react";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type { OrderPaymentFormProps } from "./OrderPaymentForm.defaults.ts";

interface OrderPaymentFormContextValue extends OrderPaymentFormProps {
  /** The form's own handlers, which call those of the app. */
  events: OrderPaymentFormProps["events"] &
    Required<Pick<OrderPaymentFormProps["events"], "onPaymentSuccessful" | "onPaymentFailed">>;
  /** Every way to pay goes through it. Guests who haven't accepted the terms are asked to do so instead. */
  ifTermsAccepted: (pay: () => unknown) => unknown;
}

/** The props of the form, for its parts and for components that the app puts in their place. */
export const OrderPaymentFormContext = createComponentContext<OrderPaymentFormContextValue>();

export const useOrderPaymentForm = () => use(OrderPaymentFormContext);
