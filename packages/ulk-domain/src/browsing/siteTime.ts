import { Temporal } from "temporal-polyfill";
import { now } from "../records/now.ts";
import { getSite } from "./sites.ts";

export const getSiteTimeZone = (siteId: string) => getSite(siteId)?.ianaTimeZoneName;

/** The present moment as the cinema's clocks show it; nothing while its time zone is not known. */
export const getSiteNow = (siteId: string) =>
  toZone(siteId, () => Temporal.Instant.fromEpochMilliseconds(now()));

/** A moment of the server as the cinema's clocks show it; nothing for a text without an offset. */
export const toSiteDateTime = (moment: string, siteId: string) =>
  toZone(siteId, () => Temporal.Instant.from(moment));

const toZone = (siteId: string, getInstant: () => Temporal.Instant) => {
  const timeZone = getSiteTimeZone(siteId);
  if (!timeZone) return undefined;
  try {
    return getInstant().toZonedDateTimeISO(timeZone);
  } catch {
    // The text is no moment, or the zone is younger than the phone's system.
    return undefined;
  }
};
