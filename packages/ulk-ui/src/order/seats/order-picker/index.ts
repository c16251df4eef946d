export { WexelOrderSeatPickerComponent } from "./OrderSeatPicker.tsx";
export type { OrderSeatPickerHandle } from "./OrderSeatPicker.defaults.ts";
