export { PaymentClientErrorCode } from "../embedded/PaymentClientError.ts";
export { WexelOrderPaymentFormComponent } from "./OrderPaymentForm.tsx";
export type {
  EmbeddedPaymentMethodProps,
  RedirectPaymentMethodProps,
} from "./OrderPaymentForm.defaults.ts";
export { useOrderPaymentForm } from "./OrderPaymentFormContext.ts";
export { removeRedirectPaymentToken, setRedirectPaymentToken } from "./redirectPaymentToken.ts";
