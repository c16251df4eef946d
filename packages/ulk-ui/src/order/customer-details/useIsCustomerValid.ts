/*
 * Gives an async check of a saved customer against the form's rules. The customer becomes form
 * data, the validation is fitted to the current order, and both go to the form validator.
 */
import type { OrderCustomer } from "ulk-domain/sales-api/contract";
import { validateFormValues } from "../../forms/validation/createFormValidator.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { customerDetailsFormDefaults } from "./CustomerDetailsForm.defaults.ts";
import { orderCustomerToFormData } from "./customerDetailsFormData.ts";
import { getShownFieldsValidation } from "./customerDetailsValidation.ts";
import type { CustomerDetailsValidation } from "./customerDetailsValidation.ts";

/** Returns whether the form would accept a saved customer as it is. */
export const useIsCustomerValid = (
  validation: CustomerDetailsValidation = customerDetailsFormDefaults.config.validation,
) => {
  const { form } = useConfig();
  return async (customer: OrderCustomer) => {
    // Just the validation can be replaced; the visibility setting stays that of the form's
    // defaults.
    const config = { ...customerDetailsFormDefaults.config, validation };
    const formData = orderCustomerToFormData(customer);
    return (await validateFormValues(form, getShownFieldsValidation(config), formData)).isValid;
  };
};
