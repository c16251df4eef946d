/*
 * Maps each token of a date format to a function that writes it. Readers take a number from the
 * context, and small factories turn a reader into a plain, padded or ordinal text; names come from
 * the language instead. Calendar and clock fields are read from the shifted date, whereas the
 * timestamps X and x use the real one, and the offset is the difference between the two.
 */
import { getDateName } from "./getDateName.ts";

export interface DateContext {
  date: Date;
  /** The date shifted so that its UTC fields show the local time. */
  offsetUtcDate: Date;
  languageTag?: string;
  toOrdinal: (value: number) => string;
}

type Read = (context: DateContext) => number;
type Write = (context: DateContext) => string;

const pad = (value: number, length: number) => String(value).padStart(length, "0");

const plain =
  (read: Read): Write =>
  (context) =>
    String(read(context));
const padded =
  (read: Read, length = 2): Write =>
  (context) =>
    pad(read(context), length);
const ordinal =
  (read: Read): Write =>
  (context) =>
    context.toOrdinal(read(context));
const name =
  (field: Parameters<typeof getDateName>[0]): Write =>
  ({ offsetUtcDate, languageTag }) =>
    getDateName(field, offsetUtcDate, languageTag);

/**
 * The shift is already in the UTC fields. Local getters would add the phone's own time zone on
 * top.
 */
const year: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCFullYear();
const month: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCMonth() + 1;
/**
 * May gives 5 / 3, rounded up to 2; December gives 4.
 */
const quarter: Read = (context) => Math.ceil(month(context) / 3);
const dayOfMonth: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCDate();
const dayOfWeek: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCDay();
const hour: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCHours();
/**
 * Midnight and noon leave a remainder of 0, which has to read 12; 19 becomes 7.
 */
const hour12: Read = (context) => hour(context) % 12 || 12;
const minute: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCMinutes();
const second: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCSeconds();
const millisecond: Read = ({ offsetUtcDate }) => offsetUtcDate.getUTCMilliseconds();

/**
 * Holds for each day here, because UTC fields know no summer time.
 */
const day = 24 * 60 * 60_000;
/**
 * Counts from 1: any time on 1 January is less than a day after the year's start, so 0 + 1.
 */
const getDayOfYear = (date: Date) =>
  Math.floor((date.getTime() - Date.UTC(date.getUTCFullYear(), 0)) / day) + 1;
/** A week belongs to the year of its Thursday. */
const getThursday = ({ offsetUtcDate }: DateContext) =>
  new Date(offsetUtcDate.getTime() + (4 - (offsetUtcDate.getUTCDay() || 7)) * day);

const dayOfYear: Read = ({ offsetUtcDate }) => getDayOfYear(offsetUtcDate);
/**
 * Friday 1 January 2021 has its Thursday on 31 December 2020, day 366; 366 / 7 rounds up to week
 * 53 of 2020.
 */
const weekOfYear: Read = (context) => Math.ceil(getDayOfYear(getThursday(context)) / 7);
/**
 * Four digits, so that GG can cut the last two at a fixed place.
 */
const yearOfWeek = padded((context) => getThursday(context).getUTCFullYear(), 4);

const dayPeriod: Write = (context) => name("dayPeriod")(context).toUpperCase();

const offset =
  (separator: string): Write =>
  ({ date, offsetUtcDate }) => {
    const minutes = Math.round((offsetUtcDate.getTime() - date.getTime()) / 60_000);
    // Hours and minutes are split without the sign, as rounding down -2.5 hours would give -3. An
    // offset of -150 minutes becomes 2 and 30, written -02:30.
    const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
    return `${minutes < 0 ? "-" : "+"}${pad(hours, 2)}${separator}${pad(rest, 2)}`;
  };

/** How each token of a date format is written. */
export const dateTokens = {
  M: plain(month),
  Mo: ordinal(month),
  MM: padded(month),
  MMM: name("monthShort"),
  MMMM: name("monthLong"),
  Q: plain(quarter),
  Qo: ordinal(quarter),
  D: plain(dayOfMonth),
  Do: ordinal(dayOfMonth),
  DD: padded(dayOfMonth),
  DDD: plain(dayOfYear),
  DDDo: ordinal(dayOfYear),
  DDDD: padded(dayOfYear, 3),
  d: plain(dayOfWeek),
  do: ordinal(dayOfWeek),
  dd: (context) => name("weekdayShort")(context).slice(0, 2),
  ddd: name("weekdayShort"),
  dddd: name("weekdayLong"),
  E: plain((context) => dayOfWeek(context) || 7),
  W: plain(weekOfYear),
  Wo: ordinal(weekOfYear),
  WW: padded(weekOfYear),
  YY: padded((context) => year(context) % 100),
  YYYY: plain(year),
  GG: (context) => yearOfWeek(context).slice(2, 4),
  GGGG: yearOfWeek,
  H: plain(hour),
  HH: padded(hour),
  h: plain(hour12),
  hh: padded(hour12),
  m: plain(minute),
  mm: padded(minute),
  s: plain(second),
  ss: padded(second),
  S: plain((context) => Math.floor(millisecond(context) / 100)),
  SS: padded((context) => Math.floor(millisecond(context) / 10)),
  SSS: padded(millisecond, 3),
  A: dayPeriod,
  a: (context) => name("dayPeriod")(context).toLowerCase(),
  // As in the formats of other libraries, which editors know.
  aa: dayPeriod,
  Z: offset(":"),
  ZZ: offset(""),
  X: plain(({ date }) => Math.floor(date.getTime() / 1000)),
  x: plain(({ date }) => date.getTime()),
} satisfies Record<string, Write>;
/**
 * The exact tokens: `satisfies` checks the writers without widening the keys to string.
 */
export type DateFormatToken = keyof typeof dateTokens;
