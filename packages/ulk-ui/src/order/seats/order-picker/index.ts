export { WexelOrderSeatPickerComponent } from "./OrderSeatPicker.tsx";
export { orderSeatPickerDefaults } from "./OrderSeatPicker.defaults.ts";
export type { OrderSeatPickerHandle } from "./OrderSeatPicker.defaults.ts";
