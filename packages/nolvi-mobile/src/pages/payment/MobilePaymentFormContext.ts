import { createContext, use } from "react";
import type { Payment } from "./usePayment.ts";

/** The payment of the page, for the buttons that start it. */
const MobilePaymentFormContext = createContext<Payment | undefined>(undefined);

export const MobilePaymentFormProvider = MobilePaymentFormContext.Provider;

export const useMobilePaymentFormContext = () => {
  const value = use(MobilePaymentFormContext);
  if (!value)
    throw new Error("useMobilePaymentFormContext must be used within a MobilePaymentFormProvider");
  return value;
};
