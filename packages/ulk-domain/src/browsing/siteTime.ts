import { Temporal } from "temporal-polyfill";
import { now } from "../records/now.ts";
import { getSite } from "./sites.ts";

const getSiteTimeZone = (siteId: string) => getSite(siteId)?.ianaTimeZoneName;

/** The current time in the cinema's time zone; undefined until that is loaded. */
export const getSiteNow = (siteId: string) =>
  toZone(siteId, () => Temporal.Instant.fromEpochMilliseconds(now()));

/** A server's timestamp in the cinema's time zone; undefined if it has no offset. */
export const toSiteDateTime = (timestamp: string, siteId: string) =>
  toZone(siteId, () => Temporal.Instant.from(timestamp));

const toZone = (siteId: string, getInstant: () => Temporal.Instant) => {
  const timeZone = getSiteTimeZone(siteId);
  if (!timeZone) return undefined;
  try {
    return getInstant().toZonedDateTimeISO(timeZone);
  } catch {
    // Not a timestamp, or a time zone that is newer than the phone's system.
    return undefined;
  }
};
