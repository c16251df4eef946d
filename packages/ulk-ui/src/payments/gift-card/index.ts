export { WexelGiftCardPaymentFormComponent } from "./GiftCardPaymentForm.tsx";
export {
  GiftCardPaymentFormFieldName,
  WexelGiftCardPaymentFormFieldComponent,
} from "./GiftCardPaymentFormField.tsx";
