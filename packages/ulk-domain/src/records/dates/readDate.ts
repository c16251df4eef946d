import { now } from "../now.ts";
import type { DateFormatToken } from "./dateTokens.ts";
import { getDateName } from "./getDateName.ts";
import { splitDateFormat } from "./splitDateFormat.ts";

type NumberField =
  | "year"
  | "month"
  | "day"
  | "dayOfYear"
  | "hour"
  | "hour12"
  | "minute"
  | "second"
  | "millisecond"
  | "epochMilliseconds";
type Fields = Partial<Record<NumberField, number>> & { isAfternoon?: boolean; offset?: string };
type Reader = (text: string, languageTag?: string) => Fields;

/** Ignores the ending of an ordinal. */
const number =
  (field: NumberField, factor = 1): Reader =>
  (text) => ({ [field]: parseInt(text, 10) * factor });

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

const months = Array.from({ length: 12 }, (_, month) => new Date(Date.UTC(2001, month)));
const monthName =
  (field: "monthShort" | "monthLong"): Reader =>
  (text, languageTag) => ({
    month: months.findIndex((month) => isSame(getDateName(field, month, languageTag), text)) + 1,
  });

const noon = new Date(Date.UTC(2001, 0, 1, 12));
const dayPeriod: Reader = (text, languageTag) => ({
  isAfternoon: isSame(getDateName("dayPeriod", noon, languageTag), text),
});

const offset: Reader = (text) => ({ offset: text.replace(/^(.\d\d)(\d\d)$/, "$1:$2") });

/** The year closest to this one that ends with these digits. */
const yearOfTwoDigits: Reader = (text) => {
  const thisYear = new Date(now()).getFullYear();
  return { year: Number(text) + 100 * Math.round((thisYear - Number(text)) / 100) };
};

/** The other tokens only repeat these, or don't identify a date. */
const readers: Partial<Record<DateFormatToken, Reader>> = {
  YYYY: number("year"),
  YY: yearOfTwoDigits,
  M: number("month"),
  Mo: number("month"),
  MM: number("month"),
  MMM: monthName("monthShort"),
  MMMM: monthName("monthLong"),
  D: number("day"),
  Do: number("day"),
  DD: number("day"),
  DDD: number("dayOfYear"),
  DDDo: number("dayOfYear"),
  DDDD: number("dayOfYear"),
  H: number("hour"),
  HH: number("hour"),
  h: number("hour12"),
  hh: number("hour12"),
  A: dayPeriod,
  a: dayPeriod,
  aa: dayPeriod,
  m: number("minute"),
  mm: number("minute"),
  s: number("second"),
  ss: number("second"),
  S: number("millisecond", 100),
  SS: number("millisecond", 10),
  SSS: number("millisecond"),
  Z: offset,
  ZZ: offset,
  X: number("epochMilliseconds", 1000),
  x: number("epochMilliseconds"),
};

/** They can follow each other directly, as in "YYYYMMDD". */
const tokensOfFixedLength = /^(YYYY|SSS|[YMDHhmsS]{2})$/;

const readFields = (text: string, format: string, languageTag?: string): Fields => {
  const tokens: DateFormatToken[] = [];
  const pattern = splitDateFormat(format).map((piece) => {
    // Any space: the one before AM or PM is written without a break.
    if ("text" in piece) return piece.text.replace(/[^\w\s]/g, "\\$&").replace(/\s/g, "\\s");
    tokens.push(piece.token);
    return tokensOfFixedLength.test(piece.token) ? `(\\d{${piece.token.length}})` : "(.+?)";
  });
  const found = new RegExp(`^${pattern.join("")}$`).exec(text);
  if (!found) throw new RangeError("The text doesn't match the format.");
  return Object.assign(
    {},
    ...tokens.map((token, index) => readers[token]?.(found[index + 1]!, languageTag)),
  ) as Fields;
};

const pad = (value: number, length = 2) => String(value).padStart(length, "0");

const createDate = ({ epochMilliseconds, offset = "", ...fields }: Fields) => {
  if (epochMilliseconds !== undefined) return new Date(epochMilliseconds);
  const today = new Date(now());
  const { year = today.getFullYear(), dayOfYear, hour12 = 0, isAfternoon } = fields;
  const { month = today.getMonth() + 1, day = today.getDate(), millisecond = 0 } = fields;
  const { hour = (hour12 % 12) + (isAfternoon ? 12 : 0), minute = 0 } = fields;
  const date = dayOfYear
    ? new Date(Date.UTC(year, 0, dayOfYear)).toISOString().slice(0, 10)
    : `${pad(year, 4)}-${pad(month)}-${pad(day)}`;
  const text = `${date}T${pad(hour)}:${pad(minute)}:${pad(fields.second ?? 0)}.${pad(millisecond, 3)}`;
  // Engines read the 31st of a shorter month as a day of the next one.
  if (new Date(`${text}Z`).toISOString() !== `${text}Z`) throw new RangeError("No such date.");
  return new Date(`${text}${offset}`);
};

/**
 * Parses a text that `formatDate` has written. What the format lacks is taken from today, and a
 * date without a time is midnight. A text that doesn't match gives an invalid date.
 */
export const readDate = (text: string, format: string, languageTag?: string) => {
  try {
    return createDate(readFields(text, format, languageTag));
  } catch {
    return new Date(NaN);
  }
};
