/*
 * Turns an event's optional start and end dates into display text. chooseFormat picks a template
 * by which dates are set and whether they share a day or a month, and formatEventSchedule has the
 * i18n formatter fill it from the same schedule. Callers may pass other templates under the same
 * keys, as the event list does.
 */
import { formatBusinessDate, parseBusinessDate } from "ulk-domain/browsing";
import type { CinemaEvent } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../../texts/I18nFormatter.ts";

/** Templates with `startDate` and `endDate`, with the year. */
export const eventScheduleFormats = {
  eventScheduleWithSameStartAndEndDateFormat: "${startDate|d|D MMMM YYYY}",
  eventScheduleWithSameStartAndEndMonthFormat: "${startDate|d|D} - ${endDate|d|D MMMM YYYY}",
  eventScheduleWithDifferentStartAndEndMonthFormat:
    "${startDate|d|D MMM} - ${endDate|d|D MMM YYYY}",
  eventScheduleWithOnlyStartDateFormat: "${startDate|d|D MMMM YYYY}",
  eventScheduleWithOnlyEndDateFormat: "Ends ${endDate|d|D MMMM YYYY}",
};
type EventScheduleFormats = typeof eventScheduleFormats;

/**
 * Brings both dates into one textual form, so that comparing the strings compares business days.
 */
const toDay = (date: string) => formatBusinessDate(parseBusinessDate(date));
/**
 * Seven characters cover year and month: 2025-05-03 and 2025-05-09 share 2025-05, whereas
 * 2025-05-03 and 2026-05-03 differ although both are in May.
 */
const monthLength = "2026-12".length;

const chooseFormat = (
  { startDate, endDate }: CinemaEvent["schedule"],
  formats: EventScheduleFormats,
) => {
  // With neither date this gives undefined, and then no template is filled.
  if (!startDate) return endDate && formats.eventScheduleWithOnlyEndDateFormat;
  if (!endDate) return formats.eventScheduleWithOnlyStartDateFormat;
  const [start, end] = [toDay(startDate), toDay(endDate)];
  if (start === end) return formats.eventScheduleWithSameStartAndEndDateFormat;
  return start.slice(0, monthLength) === end.slice(0, monthLength)
    ? formats.eventScheduleWithSameStartAndEndMonthFormat
    : formats.eventScheduleWithDifferentStartAndEndMonthFormat;
};

/** When an event takes place; undefined if that is open. */
export const formatEventSchedule = (
  schedule: CinemaEvent["schedule"],
  formats: EventScheduleFormats,
  i18n: I18nFormatter,
) => {
  const format = chooseFormat(schedule, formats);
  return format && i18n.template(format, schedule);
};
