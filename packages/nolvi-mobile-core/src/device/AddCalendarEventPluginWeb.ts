import { WebPlugin } from "@capacitor/core";
import type { AddCalendarEventPlugin, CalendarEvent } from "./calendar.ts";

/** A desktop has no calendar to open. */
export class AddCalendarEventPluginWeb extends WebPlugin implements AddCalendarEventPlugin {
  async addEventToCalendar(event: CalendarEvent) {
    console.info("Add Calendar Event:", event);
  }
}
