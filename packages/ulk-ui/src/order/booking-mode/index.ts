export { WexelOrderBookingModePickerComponent } from "./OrderBookingModePicker.tsx";
