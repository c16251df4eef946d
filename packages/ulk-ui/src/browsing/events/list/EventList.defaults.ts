/*
 * Holds the event list's default settings and the schema that checks its props, from which
 * EventListProps is derived. The text and asset parts of the schema are built from the defaults,
 * so a new key is added in one place. The schedule templates must keep the keys that
 * formatEventSchedule looks up.
 */
import type { CinemaEvent } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { imageSizeSchema } from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";

/**
 * These templates leave out the year, so 2026-12-18 to 2027-01-03 reads "18 Dec - 3 Jan".
 */
export const eventListDefaults = {
  config: {},
  displayText: {
    eventScheduleWithSameStartAndEndDateFormat: "${startDate|d|D MMM}",
    eventScheduleWithSameStartAndEndMonthFormat: "${startDate|d|D} - ${endDate|d|D MMM}",
    eventScheduleWithDifferentStartAndEndMonthFormat: "${startDate|d|D MMM} - ${endDate|d|D MMM}",
    eventScheduleWithOnlyStartDateFormat: "${startDate|d|D MMM}",
    eventScheduleWithOnlyEndDateFormat: "Ends ${endDate|d|D MMM}",
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading events again.",
    noEventsTitle: "Sorry, there are no events!",
  },
  assets: {
    scheduleIconName: "calendar",
    failedToLoadDataIconName: "generic-error-message",
    noEventsIconName: "event-info-message",
  },
  cdnOptions: { eventGalleryImage: { width: 600 } },
  events: {},
};

const { fn, object, optional } = validators;

/**
 * Both callbacks are optional: without eventUrlFactory an entry's link gets no href, and without
 * onEventClicked no click handler.
 */
export const eventListSchema = object({
  /** Gives an event's link its address. */
  config: object({ eventUrlFactory: optional(fn<(event: CinemaEvent) => string>()) }),
  displayText: textsSchema(eventListDefaults.displayText),
  assets: textsSchema(eventListDefaults.assets),
  cdnOptions: object({ eventGalleryImage: imageSizeSchema }),
  events: object({ onEventClicked: optional(fn<(event: CinemaEvent) => void>()) }),
});
export type EventListProps = CheckedBy<typeof eventListSchema>;
