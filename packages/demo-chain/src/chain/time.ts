import type { Chain } from "./chain.ts";

// In milliseconds, as all times are.
export const minute = 60_000;
export const hour = 60 * minute;
export const day = 24 * hour;

const quarterHour = 15 * minute;

/** 2026-12-23T18:30:00.000Z */
export const toUtcText = (milliseconds: number) => new Date(milliseconds).toISOString();

export const isPast = (chain: Chain, time: string) => Date.parse(time) <= chain.now();

/** The time so many days after the chain opened; never, if no number is given. */
export const afterOpening = ({ openedAt }: Chain, days = Infinity) => openedAt + days * day;

interface ZoneClock {
  format: Intl.DateTimeFormat;
  /** Minutes ahead of UTC, by quarter of an hour: clocks change at no other time. */
  offsets: Map<number, number>;
}

const clocks = new Map<string, ZoneClock>();

const clockOf = (zone: string) => {
  let clock = clocks.get(zone);
  if (!clock) {
    const format = new Intl.DateTimeFormat("en-US", {
      timeZone: zone,
      hourCycle: "h23",
      year: "numeric",
      month: "numeric",
      day: "numeric",
      hour: "numeric",
      minute: "numeric",
    });
    clocks.set(zone, (clock = { format, offsets: new Map() }));
  }
  return clock;
};

/** Minutes that the zone's clocks are ahead of UTC at that time. */
const offsetAt = (milliseconds: number, zone: string) => {
  const { format, offsets } = clockOf(zone);
  const quarter = Math.floor(milliseconds / quarterHour);
  let offset = offsets.get(quarter);
  if (offset === undefined) {
    const instant = quarter * quarterHour;
    const shown = Object.fromEntries(
      format.formatToParts(instant).map(({ type, value }) => [type, Number(value)]),
    ) as Record<"year" | "month" | "day" | "hour" | "minute", number>;
    const { year, month, day, hour, minute: minutes } = shown;
    offset = (Date.UTC(year, month - 1, day, hour, minutes) - instant) / minute;
    offsets.set(quarter, offset);
  }
  return offset;
};

const twoDigits = (value: number) => String(value).padStart(2, "0");

/** The time on the zone's wall clock: 2026-12-23T19:30:00+01:00. */
export const toZonedText = (milliseconds: number, zone: string) => {
  const offset = offsetAt(milliseconds, zone);
  const wallClock = new Date(milliseconds + offset * minute).toISOString().slice(0, 19);
  const [hours, minutes] = [Math.floor(Math.abs(offset) / 60), Math.abs(offset) % 60];
  return `${wallClock}${offset < 0 ? "-" : "+"}${twoDigits(hours)}:${twoDigits(minutes)}`;
};

/** The calendar day on the zone's wall clock: 2026-12-23. */
export const localDate = (milliseconds: number, zone: string) =>
  toZonedText(milliseconds, zone).slice(0, 10);

/**
 * When the zone's clocks show that many minutes after midnight of the date, also beyond 24 hours.
 * A time that the clocks skip in spring becomes the one an hour later.
 */
export const atLocalTime = (date: string, minutes: number, zone: string) => {
  const shown = Date.parse(`${date}T00:00:00Z`) + minutes * minute;
  const [dayBefore, dayAfter] = [shown - day, shown + day].map(
    (nearby) => shown - offsetAt(nearby, zone) * minute,
  ) as [number, number];
  const isShownAt = (instant: number) => instant + offsetAt(instant, zone) * minute === shown;
  return !isShownAt(dayBefore) && isShownAt(dayAfter) ? dayAfter : dayBefore;
};

/** The calendar day so many days later. */
export const addDays = (date: string, days: number) =>
  new Date(Date.parse(`${date}T00:00:00Z`) + days * day).toISOString().slice(0, 10);

/** NaN if one of them is not a date. */
export const daysBetween = (from: string, to: string) =>
  (Date.parse(`${to}T00:00:00Z`) - Date.parse(`${from}T00:00:00Z`)) / day;
