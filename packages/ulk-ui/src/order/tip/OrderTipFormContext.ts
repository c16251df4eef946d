import { use } from "react";
import type { createFormValidator } from "../../forms/validation/createFormValidator.ts";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type {
  FieldValidationConfigs,
  FormValidationResult,
} from "../../frame/settings/fieldValidation.ts";

export interface OrderTipFormData {
  /** As typed. Empty if the guest chose an amount. */
  percentage: string;
  /** With tax; "" while the field is empty. */
  amount: number | "";
}

interface OrderTipFormContextValue {
  formData: OrderTipFormData;
  /** Sets a field, and the other one with it. */
  onChange: (change: Partial<OrderTipFormData>) => void;
  validationResult: FormValidationResult;
  validationConfig: FieldValidationConfigs;
  validator: ReturnType<typeof createFormValidator>;
  disabled: boolean;
}

/** Shared by the form with its fields. */
export const OrderTipFormContext = createComponentContext<OrderTipFormContextValue>();

export const useOrderTipForm = () => use(OrderTipFormContext);
