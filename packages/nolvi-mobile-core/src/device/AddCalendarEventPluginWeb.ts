import { WebPlugin } from "@capacitor/core";
import type { AddCalendarEventPlugin, CalendarEvent } from "./calendar.ts";

/** Browsers have no calendar to open, so the event is only logged. */
export class AddCalendarEventPluginWeb extends WebPlugin implements AddCalendarEventPlugin {
  async addEventToCalendar(event: CalendarEvent) {
    console.info("Add Calendar Event:", event);
  }
}
