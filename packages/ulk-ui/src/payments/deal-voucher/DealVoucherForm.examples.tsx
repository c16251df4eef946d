/*
 * Shows the voucher form with both of its fields and their labels, which `credentialsFormConfig`
 * leaves off by default.
 */
import { WexelDealVoucherFormComponent } from "./DealVoucherForm.tsx";
import { WexelDealVoucherFormFieldComponent } from "./DealVoucherFormField.tsx";

export const dealVoucherFormExamples = {
  "A code with a PIN": (
    <WexelDealVoucherFormComponent config={{ showFieldLabels: true }}>
      <WexelDealVoucherFormFieldComponent name="Barcode" />
      <WexelDealVoucherFormFieldComponent name="Pin" />
    </WexelDealVoucherFormComponent>
  ),
};
