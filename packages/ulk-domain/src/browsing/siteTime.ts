import { Temporal } from "temporal-polyfill";
import { getWrittenOffset } from "../records/dates/toOffsetUtcDate.ts";
import { awaitTime } from "../records/hasPassed.ts";
import { now } from "../records/now.ts";
import { getSite } from "./sites.ts";

const minute = 60_000;

/**
 * The current time in the cinema's time zone; undefined until that is loaded. Observers that ask are drawn again with
 * the next minute.
 */
export const getSiteNow = (siteId: string) => {
  awaitTime((Math.floor(now() / minute) + 1) * minute);
  return toZone(siteId, Temporal.Instant.fromEpochMilliseconds(now()));
};

/** A server's timestamp in the cinema's time zone; undefined if it has no offset. */
export const toSiteDateTime = (timestamp: string, siteId: string) => {
  try {
    return toZone(siteId, Temporal.Instant.from(timestamp), getWrittenOffset(timestamp));
  } catch {
    return undefined;
  }
};

const toZone = (siteId: string, instant: Temporal.Instant, writtenOffset?: string) => {
  const site = getSite(siteId);
  if (!site) return undefined;
  try {
    return instant.toZonedDateTimeISO(site.ianaTimeZoneName);
  } catch {
    // Zones get new names, which old phones don't know. Guests are mostly near their cinema.
    return instant.toZonedDateTimeISO(writtenOffset ?? Temporal.Now.timeZoneId());
  }
};
