/*
 * Draws parts of the payment form with made-up data, for a set of named examples. Loading the
 * module stores an example order, and each example is then wrapped in a context made of the form's
 * defaults and handlers that do nothing.
 */
import type { ReactNode } from "react";
import { storeExampleOrder } from "../../order/exampleOrder.ts";
import { orderPaymentFormDefaults } from "./OrderPaymentForm.defaults.ts";
import { OrderPaymentFormContext } from "./OrderPaymentFormContext.ts";
import { OrderPaymentFormMessage } from "./OrderPaymentFormMessage.tsx";
import { PaymentMethodList } from "./OrderPaymentFormMethods.tsx";
import { OrderPaymentFormRedirectPaymentMethod } from "./OrderPaymentFormRedirectPaymentMethod.tsx";
import { OrderPaymentFormSummary } from "./OrderPaymentFormSummary.tsx";

// Runs on import, before the examples below are created. The two payments come to 32.5, with 1250
// points standing for 12.5.
storeExampleOrder({
  payments: [
    { id: "card", type: "GiftCard", value: 20, maskedCardNumber: "....4417" },
    { id: "balance", type: "MemberBalance", value: 12.5, units: 1250, balanceTypeId: "points" },
  ],
});

const context = {
  ...orderPaymentFormDefaults,
  events: { onPaymentSuccessful: () => {}, onPaymentFailed: () => {} },
  // Ignores whatever it is given, so nothing that waits for the terms goes ahead.
  ifTermsAccepted: () => {},
  subcomponents: {
    // Draws nothing, as the example methods are all of the redirect type.
    OrderPaymentFormEmbeddedPaymentMethod: () => null,
    OrderPaymentFormRedirectPaymentMethod,
  },
};

const draw = (content: ReactNode) => (
  <OrderPaymentFormContext value={context}>{content}</OrderPaymentFormContext>
);

/**
 * The index sets both numbers: the first method gets id 3 and priority 0, the second id 4 and
 * priority 1.
 */
const methods = ["Kwik", "Taler Sofortüberweisung"].map((name, index) => ({
  id: index + 3,
  name: { text: name, translations: [] },
  type: "Redirect" as const,
  isRecurringBillingSupported: false,
  displayPriority: index,
}));

export const orderPaymentFormExamples = {
  "What is paid and what remains": draw(<OrderPaymentFormSummary />),
  "Ways to pay": draw(<PaymentMethodList methods={methods} onMessage={() => {}} />),
  Declined: draw(<OrderPaymentFormMessage type="PaymentDeclined" />),
  "Not completed": draw(<OrderPaymentFormMessage type="OrderCompletionFailed" />),
};
