export { WexelOrderItemDeliveryModePickerComponent } from "./mode-picker/OrderItemDeliveryModePicker.tsx";
export { WexelOrderItemPreparationSummaryComponent } from "./preparation-summary/OrderItemPreparationSummary.tsx";
