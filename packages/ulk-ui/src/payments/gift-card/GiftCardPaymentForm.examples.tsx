/*
 * Shows the gift card form with and without field labels, around the same two fields.
 */
import { storeExampleOrder } from "../../order/exampleOrder.ts";
import { WexelGiftCardPaymentFormComponent } from "./GiftCardPaymentForm.tsx";
import { WexelGiftCardPaymentFormFieldComponent } from "./GiftCardPaymentFormField.tsx";

// Has to come before drawing, since the form renders nothing without an order.
storeExampleOrder();

/**
 * The keys are needed because React receives the fields as an array.
 */
const fields = [
  <WexelGiftCardPaymentFormFieldComponent key="number" name="CardNumber" />,
  <WexelGiftCardPaymentFormFieldComponent key="pin" name="Pin" />,
];

export const giftCardPaymentFormExamples = {
  "With labels": (
    <WexelGiftCardPaymentFormComponent config={{ showFieldLabels: true }}>
      {fields}
    </WexelGiftCardPaymentFormComponent>
  ),
  "Without labels": <WexelGiftCardPaymentFormComponent>{fields}</WexelGiftCardPaymentFormComponent>,
};
