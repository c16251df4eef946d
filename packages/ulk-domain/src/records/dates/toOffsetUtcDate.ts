import { Temporal } from "temporal-polyfill";

const minute = 60_000;
const day = 24 * 60 * minute;

const getPhoneOffset = (time: number) => -new Date(time).getTimezoneOffset() * minute;

/** How far the clocks of a zone are ahead of Greenwich, in milliseconds as all here. */
const askOffset = (time: number, ianaTimeZoneName: string) => {
  try {
    const moment = Temporal.Instant.fromEpochMilliseconds(time);
    return moment.toZonedDateTimeISO(ianaTimeZoneName).offsetNanoseconds / 1e6;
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
