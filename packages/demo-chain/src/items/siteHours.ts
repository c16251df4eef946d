/*
 * Lists a cinema's selling hours for apps and tells whether a moment falls within them. Both read
 * the same weeks of the house, in the cinema's own time zone.
 */
import type { AvailableHours, DayOfWeek, Site } from "ulk-domain/sales-api/contract";
import { addDays, toZonedText } from "../chain/time.ts";
import { houseAt } from "./houses.ts";
import type { SellingHoursId } from "./sellingHours.ts";

/** The hours of a cinema, in its own time zone. */
export const availableHoursAt = (siteId: string) =>
  new Map(
    Array.from(houseAt(siteId).hours, ([id, week]): [string, AvailableHours] => [
      id,
      {
        id,
        siteId,
        days: Object.entries(week).map(([day, [startTime, endTime]]) => ({
          day: day as DayOfWeek,
          startTime,
          endTime,
        })),
      },
    ]),
  );

/**
 * A date without a time is read as midnight UTC, so its weekday has to be taken in UTC as well.
 */
const weekdayOf = (date: string) =>
  new Date(date).toLocaleDateString("en-US", { weekday: "long", timeZone: "UTC" }) as DayOfWeek;

/** Whether the time is within the hours of a cinema, both ends included. */
export const isWithinHours = (
  id: SellingHoursId,
  milliseconds: number,
  { id: siteId, ianaTimeZoneName }: Site,
) => {
  const week = houseAt(siteId).hours.get(id) ?? {};
  const [date = "", clock = ""] = toZonedText(milliseconds, ianaTimeZoneName).split("T");
  // Two digits for each part make comparing the texts the same as comparing the times.
  const time = clock.slice(0, 8);
  const [start, end] = week[weekdayOf(date)] ?? [];
  const [startBefore, endBefore] = week[weekdayOf(addDays(date, -1))] ?? [];
  // With Friday from 18:00:00 to 02:00:00, Saturday at 01:30:00 is still within Friday's hours.
  const isSinceYesterday = startBefore && endBefore && endBefore <= startBefore;
  return (
    Boolean(isSinceYesterday && time <= endBefore) ||
    Boolean(start && end && time >= start && (end <= start || time <= end))
  );
};
