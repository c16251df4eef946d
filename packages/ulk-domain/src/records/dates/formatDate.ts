import { resolveDateFormat } from "./dateFormats.ts";
import type { DateOptions } from "./dateFormats.ts";
import { dateTokens } from "./dateTokens.ts";
import type { DateContext } from "./dateTokens.ts";
import { splitDateFormat } from "./splitDateFormat.ts";
import { toDate } from "./toDate.ts";
import type { DateValue } from "./toDate.ts";
import { getWrittenOffset, toOffsetUtcDate } from "./toOffsetUtcDate.ts";

const endings: Record<number, string> = { 1: "st", 2: "nd", 3: "rd" };

/** 1st, 2nd, 3rd, 4th, 11th, 21st. */
export const englishOrdinal = (value: number) => {
  const lastTwo = Math.abs(value) % 100;
  const isTeen = lastTwo > 10 && lastTwo < 20;
  return `${value}${(!isTeen && endings[lastTwo % 10]) || "th"}`;
};

/** Before AM or PM, which stays on the line of its time. */
const spaceBeforeDayPeriod = / (?=a\b)/gi;

/** Formats a date in a time zone; an invalid one as an empty text. */
export const formatDate = (value: DateValue, options: DateOptions = {}) => {
  const date = toDate(value);
  if (Number.isNaN(date.getTime())) return "";
  const { languageTag, ianaTimeZoneName, ordinalStringFormatter = englishOrdinal } = options;
  const context: DateContext = {
    date,
    offsetUtcDate: toOffsetUtcDate(date, ianaTimeZoneName, getWrittenOffset(value)),
    languageTag,
    toOrdinal: ordinalStringFormatter,
  };
  const format = resolveDateFormat(options).replace(spaceBeforeDayPeriod, "\u00A0");
  return splitDateFormat(format)
    .map((piece) => ("token" in piece ? dateTokens[piece.token](context) : piece.text))
    .join("");
};
