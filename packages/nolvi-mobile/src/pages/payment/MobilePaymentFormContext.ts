import { createContext, use } from "react";
import type { Payment } from "./usePayment.ts";

interface MobilePaymentFormContextValue extends Pick<
  Payment,
  "setIsPaymentProcessing" | "beginPayment" | "openPaymentView" | "showFailure"
> {
  isPaymentProcessing: boolean;
}

/** The payment of the page, for the buttons that start it. */
const MobilePaymentFormContext = createContext<MobilePaymentFormContextValue | undefined>(
  undefined,
);

export const MobilePaymentFormProvider = MobilePaymentFormContext.Provider;

export const useMobilePaymentFormContext = () => {
  const value = use(MobilePaymentFormContext);
  if (!value)
    throw new Error("useMobilePaymentFormContext must be used within a MobilePaymentFormProvider");
  return value;
};
