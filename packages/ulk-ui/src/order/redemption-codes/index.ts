export { TicketRedemptionCodeFormFieldName } from "./redemptionCodeTexts.ts";
export { WexelTicketRedemptionCodeFormComponent } from "./TicketRedemptionCodeForm.tsx";
export { WexelTicketRedemptionCodeFormFieldComponent } from "./TicketRedemptionCodeFormField.tsx";
