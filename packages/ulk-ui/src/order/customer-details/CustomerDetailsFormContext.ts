/*
 * Carries the state of the customer form to its fields, which may sit at any depth below it. The
 * form provides the value and each field reads it through the hook, so no props have to be passed
 * through the sections between them.
 */
import { use } from "react";
import type { createFormValidator } from "../../forms/validation/createFormValidator.ts";
import { createComponentContext } from "../../frame/createComponentContext.ts";
import type {
  FieldValidationConfigs,
  FormValidationResult,
} from "../../frame/settings/fieldValidation.ts";
import type { CustomerDetailsFormData } from "./customerDetailsFormData.ts";
import type { CustomerDetailsVisibilityConfig } from "./isCustomerDetailsFieldVisible.ts";

interface CustomerDetailsFormContextValue {
  formData: CustomerDetailsFormData;
  setFormData: (change: (data: CustomerDetailsFormData) => CustomerDetailsFormData) => void;
  /**
   * The value is a boolean for the checkbox and a string for the text inputs.
   */
  onChange: (key: keyof CustomerDetailsFormData, value: string | boolean) => void;
  validationResult: FormValidationResult;
  validationConfig: FieldValidationConfigs;
  validator: ReturnType<typeof createFormValidator>;
  /**
   * Set during a submit and while another action on the order runs.
   */
  disabled: boolean;
  /** The known details are being loaded. */
  loading: boolean;
  /**
   * Has a say in which fields are shown.
   */
  config: CustomerDetailsVisibilityConfig;
}

/** Shared by the form with its fields. */
export const CustomerDetailsFormContext = createComponentContext<CustomerDetailsFormContextValue>();

export const useCustomerDetailsForm = () => use(CustomerDetailsFormContext);
