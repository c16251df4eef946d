export { WexelTicketPickerComponent } from "./TicketPicker.tsx";
export type { TicketPickerHandle } from "./TicketPicker.defaults.ts";
export { seatsUnavailableId } from "./ticketSaveNotices.ts";
