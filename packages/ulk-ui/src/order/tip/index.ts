export { WexelOrderTipFormComponent } from "./OrderTipForm.tsx";
export type { OrderTipFormHandle } from "./OrderTipForm.tsx";
export { OrderTipFormFieldName, WexelOrderTipFormFieldComponent } from "./OrderTipFormField.tsx";
