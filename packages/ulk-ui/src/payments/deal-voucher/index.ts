export type { DealVoucherFormHandle } from "./DealVoucherForm.defaults.ts";
export { WexelDealVoucherFormComponent } from "./DealVoucherForm.tsx";
export { WexelDealVoucherFormFieldComponent } from "./DealVoucherFormField.tsx";
export { WexelDealVoucherTagListComponent } from "./DealVoucherTagList.tsx";
