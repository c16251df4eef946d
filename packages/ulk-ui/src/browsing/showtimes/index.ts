export { BusinessDateChoice } from "./BusinessDateChoice.ts";
export { WexelDateShowtimePickerComponent } from "./date-showtime-picker/DateShowtimePicker.tsx";
