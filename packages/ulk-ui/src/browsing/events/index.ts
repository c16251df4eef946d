export { WexelEventContextComponent } from "./context/EventContext.tsx";
export { WexelEventDescriptionComponent } from "./details/EventDescription.tsx";
export { EventImageMediaType, WexelEventImageComponent } from "./details/EventImage.tsx";
export { WexelEventNameComponent } from "./details/EventName.tsx";
export { WexelEventScheduleComponent } from "./details/EventSchedule.tsx";
export { WexelEventListComponent } from "./list/EventList.tsx";
export { WexelEventShowtimePickerComponent } from "./showtime-picker/EventShowtimePicker.tsx";
