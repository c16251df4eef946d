export type { DealVoucherFormHandle } from "./DealVoucherForm.defaults.ts";
export { WexelDealVoucherFormComponent } from "./DealVoucherForm.tsx";
export {
  DealVoucherFormFieldName,
  WexelDealVoucherFormFieldComponent,
} from "./DealVoucherFormField.tsx";
export { WexelDealVoucherTagListComponent } from "./DealVoucherTagList.tsx";
