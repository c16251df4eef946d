import type { Temporal } from "temporal-polyfill";
import { getSiteNow, toSiteDateTime } from "../../browsing/siteTime.ts";
import { DayOfWeek } from "../../sales-api/contract/items.ts";
import type { AvailableHours } from "../../sales-api/contract/items.ts";
import { getOfOffer } from "../../stores/Offer.ts";
import { stores } from "../../stores/stores.ts";
import { getOrderShowtimeRecord } from "../contents/orderRecords.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";
import { ItemUnavailableReason } from "./ItemUnavailableReason.ts";

type SellingDay = AvailableHours["days"][number];

export const getAvailableHours = (availableHoursId: string) =>
  getOfOffer(stores.salesData.data.availableHoursByOffer, getMenuPlace(), availableHoursId);

/** Monday is 1, as in the calendar. */
const toDayNumber = (day: DayOfWeek) => Object.keys(DayOfWeek).indexOf(day) + 1;

/** Times have a format that can be compared as text. Both ends are included. */
const isWithin = (dateTime: Temporal.ZonedDateTime) => {
  const time = dateTime.toPlainTime().toString({ smallestUnit: "second" });
  return ({ day, startTime, endTime }: SellingDay): boolean => {
    const daysSinceStart = (7 + dateTime.dayOfWeek - toDayNumber(day)) % 7;
    const isPastMidnight = endTime <= startTime;
    if (daysSinceStart === 0) return startTime <= time && (isPastMidnight || time <= endTime);
    return daysSinceStart === 1 && isPastMidnight && time <= endTime;
  };
};

/** Whether something is sold at a showtime, or else now, in the cinema's time zone. */
export const getAvailableHoursStatus = (
  availableHoursId: string,
  showtimeId?: string,
): ItemUnavailableReason => {
  const { siteId = "", days = [] } = getAvailableHours(availableHoursId) ?? {};
  const dateTime = showtimeId
    ? toSiteDateTime(getOrderShowtimeRecord(showtimeId)?.schedule.startsAt ?? "", siteId)
    : getSiteNow(siteId);
  // Without hours that can be checked, only the server knows.
  if (!dateTime || days.some(isWithin(dateTime))) return ItemUnavailableReason.NotApplicable;
  return showtimeId
    ? ItemUnavailableReason.UnavailableForShowtime
    : ItemUnavailableReason.UnavailableNow;
};

const getNextStart = ({ day, startTime }: SellingDay, now: Temporal.ZonedDateTime) => {
  const start = now
    .toPlainDate()
    .add({ days: (7 + toDayNumber(day) - now.dayOfWeek) % 7 })
    .toZonedDateTime({ timeZone: now.timeZoneId, plainTime: startTime.slice(0, "hh:mm".length) });
  return start.epochMilliseconds < now.epochMilliseconds ? start.add({ days: 7 }) : start;
};

/** When selling starts next, in the cinema's time zone. */
export const getNextAvailableStart = (availableHoursId: string) => {
  const { siteId = "", days } = getAvailableHours(availableHoursId) ?? {};
  const now = getSiteNow(siteId);
  if (!now) return undefined;
  const starts = (days ?? []).map((day) => getNextStart(day, now));
  return starts.sort((a, b) => a.epochMilliseconds - b.epochMilliseconds)[0];
};
