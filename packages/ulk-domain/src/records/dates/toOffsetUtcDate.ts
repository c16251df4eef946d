const minute = 60_000;
const day = 24 * 60 * minute;

const getPhoneOffset = (time: number) => -new Date(time).getTimezoneOffset() * minute;

const formatters = new Map<string, Intl.DateTimeFormat>();

/** The local time of a zone, in whole seconds, as if it were UTC. */
const getLocalTime = (time: number, ianaTimeZoneName: string) => {
  const formatter =
    formatters.get(ianaTimeZoneName) ??
    new Intl.DateTimeFormat("en-US", {
      timeZone: ianaTimeZoneName,
      hourCycle: "h23",
      year: "numeric",
      month: "numeric",
      day: "numeric",
      hour: "numeric",
      minute: "numeric",
      second: "numeric",
    });
  formatters.set(ianaTimeZoneName, formatter);
  const fields = Object.fromEntries(
    formatter.formatToParts(time).map(({ type, value }) => [type, Number(value)]),
  ) as Record<"year" | "month" | "day" | "hour" | "minute" | "second", number>;
  const { year, month, day: dayOfMonth, hour, minute: minutes, second } = fields;
  // Old engines format midnight as 24.
  return Date.UTC(year, month - 1, dayOfMonth, hour % 24, minutes, second);
};

/** How far a zone is ahead of UTC, in milliseconds like all times here. */
const computeOffset = (time: number, ianaTimeZoneName: string) => {
  try {
    return getLocalTime(time, ianaTimeZoneName) - Math.floor(time / 1000) * 1000;
  } catch {
    // Zones get new names, which old phones don't know. Guests are mostly near their cinema.
    return getPhoneOffset(time);
  }
};

/**
 * By zone and day, at midnight in UTC: computing one takes as long as formatting ten dates, and
 * lists format hundreds at once.
 */
const offsetsOfZones = new Map<string, Map<number, number>>();

const getZoneOffset = (time: number, ianaTimeZoneName: string) => {
  const offsets = offsetsOfZones.get(ianaTimeZoneName) ?? new Map<number, number>();
  offsetsOfZones.set(ianaTimeZoneName, offsets);
  const getOffsetAtMidnight = (dayNumber: number) => {
    const offset = offsets.get(dayNumber) ?? computeOffset(dayNumber * day, ianaTimeZoneName);
    offsets.set(dayNumber, offset);
    return offset;
  };

  const dayNumber = Math.floor(time / day);
  const offset = getOffsetAtMidnight(dayNumber);
  const areClocksChanged = getOffsetAtMidnight(dayNumber + 1) !== offset;
  return areClocksChanged ? computeOffset(time, ianaTimeZoneName) : offset;
};

/**
 * The date shifted so that its UTC fields show the local time of the zone, by default the phone's.
 */
export const toOffsetUtcDate = (date: Date, ianaTimeZoneName?: string) => {
  const time = date.getTime();
  return new Date(
    time + (ianaTimeZoneName ? getZoneOffset(time, ianaTimeZoneName) : getPhoneOffset(time)),
  );
};
