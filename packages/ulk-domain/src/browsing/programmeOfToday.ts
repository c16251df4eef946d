import type { Loadable } from "../stores/loadable.ts";
import { getCacheDuration } from "../stores/loadWithCache.ts";
import { now } from "../records/now.ts";
import { stores } from "../stores/stores.ts";
import { getNextMidnight, getToday, parseBusinessDate } from "./businessDates.ts";

// What cinemas show, and on which days, is true for the day on which it was loaded: by the next one,
// days have gone, and the programme of the week may have come.

/** In minutes. Ends at midnight. */
export const getProgrammeCacheDuration = () =>
  Math.min(getCacheDuration("showtimes"), (getNextMidnight() - now()) / 60_000);

/** Whether an entry can still be true while it is loaded again, and when that fails. */
export const isFromToday = (entry: Loadable<unknown> | undefined) =>
  Date.parse(entry?.expiresAt ?? "") > parseBusinessDate(getToday()).getTime();

/** Whether the showtimes of an event at a cinema have been loaded today. */
export const areEventShowtimesFromToday = (eventId: string, siteId: string) =>
  isFromToday(stores.browsing.data.showtimeIdsForEventBySite.get(siteId)?.get(eventId));
