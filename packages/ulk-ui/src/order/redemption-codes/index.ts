export type { TicketRedemptionCodeFormHandle } from "./TicketRedemptionCodeForm.defaults.ts";
export { WexelTicketRedemptionCodeFormComponent } from "./TicketRedemptionCodeForm.tsx";
export { WexelTicketRedemptionCodeFormFieldComponent } from "./TicketRedemptionCodeFormField.tsx";
export { WexelMemberTicketRedemptionCardPickerComponent } from "./MemberTicketRedemptionCardPicker.tsx";
