export { WexelDateShowtimePickerComponent } from "./date-showtime-picker/DateShowtimePicker.tsx";
