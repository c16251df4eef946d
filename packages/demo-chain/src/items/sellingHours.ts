import type { AvailableHours, DayOfWeek } from "ulk-domain/sales-api/contract";
import { addDays, toZonedText } from "../chain/time.ts";

type Week = Partial<Record<DayOfWeek, [startTime: string, endTime: string]>>;

/** When some things are sold; an end that is not after its start is on the next day. */
export const sellingHours = {
  evenings: {
    Monday: ["18:00:00", "02:00:00"],
    Tuesday: ["18:00:00", "23:30:00"],
    Wednesday: ["18:00:00", "23:30:00"],
    Thursday: ["18:00:00", "23:30:00"],
    Friday: ["18:00:00", "02:00:00"],
    Saturday: ["18:00:00", "02:00:00"],
    Sunday: ["16:00:00", "22:00:00"],
  },
  weekend: { Saturday: ["10:00:00", "14:00:00"], Sunday: ["10:00:00", "14:00:00"] },
  afternoons: {
    Monday: ["12:00:00", "17:00:00"],
    Tuesday: ["12:00:00", "17:00:00"],
    Wednesday: ["12:00:00", "17:00:00"],
    Thursday: ["12:00:00", "17:00:00"],
    Friday: ["12:00:00", "17:00:00"],
  },
} satisfies Record<string, Week>;

export type SellingHoursId = keyof typeof sellingHours;

/** The same hours in every cinema, in its own time zone. */
export const availableHoursAt = (siteId: string) =>
  new Map(
    Object.entries<Week>(sellingHours).map(([id, week]): [string, AvailableHours] => [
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

const weekdayOf = (date: string) =>
  new Date(date).toLocaleDateString("en-US", { weekday: "long", timeZone: "UTC" }) as DayOfWeek;

/** Whether the time is within the hours, both ends included, in that time zone. */
export const isWithinHours = (id: SellingHoursId, milliseconds: number, zone: string) => {
  const week: Week = sellingHours[id];
  const [date = "", clock = ""] = toZonedText(milliseconds, zone).split("T");
  const time = clock.slice(0, 8);
  const [start, end] = week[weekdayOf(date)] ?? [];
  const [startBefore, endBefore] = week[weekdayOf(addDays(date, -1))] ?? [];
  const isSinceYesterday = startBefore && endBefore && endBefore <= startBefore;
  return (
    Boolean(isSinceYesterday && time <= endBefore) ||
    Boolean(start && end && time >= start && (end <= start || time <= end))
  );
};
