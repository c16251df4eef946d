import { getSite } from "../browsing/sites.ts";
import { formatDate } from "../records/dates/formatDate.ts";
import { fail } from "../records/fail.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";

/** The hour in which the film starts, in the cinema's time zone: "2025030519". */
export const getShowtimeDateHour = ({ siteId, schedule }: Showtime) => {
  const { ianaTimeZoneName } = getSite(siteId) ?? fail(`Failed to get site with id "${siteId}"`);
  return formatDate(schedule.filmStartsAt, {
    ianaTimeZoneName,
    languageTag: "en",
    format: "YYYYMMDDHH",
  });
};
