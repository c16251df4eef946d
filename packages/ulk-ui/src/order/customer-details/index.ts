export { WexelCustomerDetailsComponent } from "./CustomerDetails.tsx";
export { CustomerDetailsFormFieldName } from "./customerDetailsFields.ts";
export { WexelCustomerDetailsFormComponent } from "./CustomerDetailsForm.tsx";
export { WexelCustomerDetailsFormFieldComponent } from "./CustomerDetailsFormField.tsx";
export type { CustomerDetailsFormHandle } from "./CustomerDetailsForm.defaults.ts";
export { customerDetailsValidationDefaults } from "./customerDetailsValidation.ts";
export { useIsCustomerValid } from "./useIsCustomerValid.ts";
