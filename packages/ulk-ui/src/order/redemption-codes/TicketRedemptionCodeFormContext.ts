import { use } from "react";
import type { createFormValidator } from "../../forms/validation/createFormValidator.ts";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type {
  FieldValidationConfigs,
  FormValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import type { RedemptionCodeOption } from "./redemptionCodeTypes.ts";

export interface RedemptionCodeFormData {
  code: string;
  /** Empty until the guest chooses one: then the number decides. */
  typeId: string;
  voucherPin: string;
}

interface TicketRedemptionCodeFormContextValue {
  formData: RedemptionCodeFormData;
  onChange: (key: keyof RedemptionCodeFormData, value: string) => void;
  /** For a field that is hidden again, with its error. */
  onFieldHidden: (key: keyof RedemptionCodeFormData) => void;
  options: readonly RedemptionCodeOption[];
  selectedOption?: RedemptionCodeOption;
  isCodeLongEnough: boolean;
  config: {
    showFieldLabels: boolean;
    enableSearch: boolean;
    vouchers: { showPinField: boolean };
  };
  validationResult: FormValidationResult;
  validationConfig: FieldValidationConfigs;
  validator: ReturnType<typeof createFormValidator>;
  disabled: boolean;
  /** What the number can be of isn't known yet. */
  loading: boolean;
}

/** Shared by the form with its fields. */
export const TicketRedemptionCodeFormContext =
  createComponentContext<TicketRedemptionCodeFormContextValue>();

export const useTicketRedemptionCodeForm = () => use(TicketRedemptionCodeFormContext);
