const minute = 60_000;
const day = 24 * 60 * minute;

const getPhoneOffset = (time: number) => -new Date(time).getTimezoneOffset() * minute;

interface Zone {
  formatter: Intl.DateTimeFormat;
  /**
   * By day, at midnight in UTC: computing one takes as long as formatting ten dates, and lists
   * format hundreds at once.
   */
  offsets: Map<number, number>;
}

const createZone = (ianaTimeZoneName: string): Zone | undefined => {
  try {
    const formatter = new Intl.DateTimeFormat("en-US", {
      timeZone: ianaTimeZoneName,
      hourCycle: "h23",
      year: "numeric",
      month: "numeric",
      day: "numeric",
      hour: "numeric",
      minute: "numeric",
      second: "numeric",
    });
    return { formatter, offsets: new Map() };
  } catch {
    // Zones get new names, which old phones don't know.
    return undefined;
  }
};

const zones = new Map<string, Zone | undefined>();

const getZone = (ianaTimeZoneName: string) => {
  if (!zones.has(ianaTimeZoneName)) zones.set(ianaTimeZoneName, createZone(ianaTimeZoneName));
  return zones.get(ianaTimeZoneName);
};

/** The local time of a zone, in whole seconds, as if it were UTC. */
const getLocalTime = (time: number, { formatter }: Zone) => {
  const fields = Object.fromEntries(
    formatter.formatToParts(time).map(({ type, value }) => [type, Number(value)]),
  ) as Record<"year" | "month" | "day" | "hour" | "minute" | "second", number>;
  const { year, month, day: dayOfMonth, hour, minute: minutes, second } = fields;
  // Old engines format midnight as 24.
  return Date.UTC(year, month - 1, dayOfMonth, hour % 24, minutes, second);
};

/** How far a zone is ahead of UTC, in milliseconds like all times here. */
const computeOffset = (time: number, zone: Zone) =>
  getLocalTime(time, zone) - Math.floor(time / 1000) * 1000;

const getZoneOffset = (time: number, zone: Zone) => {
  const getOffsetAtMidnight = (dayNumber: number) => {
    const offset = zone.offsets.get(dayNumber) ?? computeOffset(dayNumber * day, zone);
    zone.offsets.set(dayNumber, offset);
    return offset;
  };

  const dayNumber = Math.floor(time / day);
  const offset = getOffsetAtMidnight(dayNumber);
  const areClocksChanged = getOffsetAtMidnight(dayNumber + 1) !== offset;
  return areClocksChanged ? computeOffset(time, zone) : offset;
};

/** Such as "+01:00". None for UTC, which is where a server counts, not where a cinema is. */
export const getWrittenOffset = (timestamp: unknown) =>
  typeof timestamp === "string" ? /(?!.00:00)[+-]\d\d:\d\d$/.exec(timestamp)?.[0] : undefined;

const toMilliseconds = (writtenOffset: string) =>
  -Date.parse(`1970-01-01T00:00:00${writtenOffset}`);

/**
 * The date shifted so that its UTC fields show the local time of the zone. Without one that the phone knows, they show
 * the time as it was written, or else the phone's.
 */
export const toOffsetUtcDate = (date: Date, ianaTimeZoneName?: string, writtenOffset?: string) => {
  const time = date.getTime();
  const zone = ianaTimeZoneName ? getZone(ianaTimeZoneName) : undefined;
  if (zone) return new Date(time + getZoneOffset(time, zone));
  return new Date(time + (writtenOffset ? toMilliseconds(writtenOffset) : getPhoneOffset(time)));
};
