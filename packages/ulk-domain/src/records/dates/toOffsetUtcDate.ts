const minute = 60_000;
const day = 24 * 60 * minute;

const getPhoneOffset = (time: number) => -new Date(time).getTimezoneOffset() * minute;

const clocks = new Map<string, Intl.DateTimeFormat>();

/** What the clocks of a zone show, in whole seconds, as if it were the time in Greenwich. */
const readClock = (time: number, ianaTimeZoneName: string) => {
  const clock =
    clocks.get(ianaTimeZoneName) ??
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
  clocks.set(ianaTimeZoneName, clock);
  const fields = Object.fromEntries(
    clock.formatToParts(time).map(({ type, value }) => [type, Number(value)]),
  ) as Record<"year" | "month" | "day" | "hour" | "minute" | "second", number>;
  const { year, month, day: dayOfMonth, hour, minute: minutes, second } = fields;
  // Old engines call midnight 24.
  return Date.UTC(year, month - 1, dayOfMonth, hour % 24, minutes, second);
};

/** How far the clocks of a zone are ahead of Greenwich, in milliseconds as all here. */
const askOffset = (time: number, ianaTimeZoneName: string) => {
  try {
    return readClock(time, ianaTimeZoneName) - Math.floor(time / 1000) * 1000;
  } catch {
    // Zones get new names, which old phones don't know. Guests are mostly near their cinema.
    return getPhoneOffset(time);
  }
};

/**
 * By zone and day, at midnight in Greenwich: asking takes as long as writing ten dates. Lists write
 * hundreds at once.
 */
const offsetsOfZones = new Map<string, Map<number, number>>();

const getZoneOffset = (time: number, ianaTimeZoneName: string) => {
  const offsets = offsetsOfZones.get(ianaTimeZoneName) ?? new Map<number, number>();
  offsetsOfZones.set(ianaTimeZoneName, offsets);
  const getOffsetAtMidnight = (dayNumber: number) => {
    const offset = offsets.get(dayNumber) ?? askOffset(dayNumber * day, ianaTimeZoneName);
    offsets.set(dayNumber, offset);
    return offset;
  };

  const dayNumber = Math.floor(time / day);
  const offset = getOffsetAtMidnight(dayNumber);
  const areClocksChanged = getOffsetAtMidnight(dayNumber + 1) !== offset;
  return areClocksChanged ? askOffset(time, ianaTimeZoneName) : offset;
};

/**
 * A moment moved so that its UTC fields are what the clocks of the zone show, without a zone those of
 * the phone.
 */
export const toOffsetUtcDate = (moment: Date, ianaTimeZoneName?: string) => {
  const time = moment.getTime();
  return new Date(
    time + (ianaTimeZoneName ? getZoneOffset(time, ianaTimeZoneName) : getPhoneOffset(time)),
  );
};
