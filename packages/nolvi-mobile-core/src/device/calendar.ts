import { registerPlugin } from "@capacitor/core";

/** Times in milliseconds since 1970. */
export interface CalendarEvent {
  title: string;
  startsAt: number;
  endsAt: number;
  location?: string;
  notes?: string;
}

export interface AddCalendarEventPlugin {
  addEventToCalendar: (event: CalendarEvent) => Promise<void>;
}

const AddCalendarEvent = registerPlugin<AddCalendarEventPlugin>("AddCalendarEvent", {
  web: async () => new (await import("./AddCalendarEventPluginWeb.ts")).AddCalendarEventPluginWeb(),
});

/** The error message if the guest cancels. */
export const calendarEventCancelled = "Cancelled or deleted event";

/** Opens the phone's calendar with a prefilled event. */
export const addEventToCalendar = (event: CalendarEvent) =>
  AddCalendarEvent.addEventToCalendar(event);
