/*
 * Checks formatting and parsing of dates, mostly in a named time zone or with the phone's zone
 * stubbed, so that the results don't depend on the machine. Formatting rows give a format, options
 * and the text expected; parsing rows go the other way and compare the moment in UTC.
 */
import { afterEach, expect, it, vi } from "vitest";
import { formatDate, resolveDateFormat, toDate } from "./index.ts";
import type { DateOptions } from "./index.ts";

afterEach(() => vi.unstubAllEnvs());

const sydney = { ianaTimeZoneName: "Australia/Sydney", languageTag: "en" };
/**
 * In Sydney this is 19:30:05 on the same day, at +10:00.
 */
const date = "2024-05-01T09:30:05.042Z";

// Rows without a fourth value format the date above. An unclosed bracket and a line break vanish
// from the text, and a value that can't be read gives an empty text.
it.each<[string, DateOptions, string, (string | number)?]>([
  ["ddd MMM D, h:mm a", sydney, "Wed May 1, 7:30\u00A0pm"],
  ["Do of MMMM, h:mm A", sydney, "1st of May, 7:30\u00A0PM"],
  ["ISO", sydney, "2024-05-01T19:30:05.042+10:00"],
  ["DateShort", { ...sydney, formats: { dateShort: "D/M/YY" } }, "1/5/24"],
  ["TimeShort", sydney, "19:30"],
  ["Z ZZ X x", sydney, "+10:00 +1000 1714555805 1714555805042"],
  ["Z", { ianaTimeZoneName: "America/St_Johns" }, "-02:30"],
  ["S SS SSS ss", sydney, "0 04 042 05"],
  ["H h A", sydney, "0 12\u00A0AM", "2024-05-01T00:10:00+10:00"],
  ["D MMMM dddd a", sydney, "1 June Saturday\u00A0am", "2024-05-31T20:00:00Z"],
  ["dddd, D. MMMM", { ...sydney, languageTag: "de" }, "Mittwoch, 1. Mai"],
  ["MMM", { ...sydney, languageTag: "ja" }, "5月"],
  ["D MMMM YYYY", { ...sydney, languageTag: "ar-SA" }, "1 مايو 2024"],
  ["W WW GGGG GG E d do dd", sydney, "53 53 2020 20 5 5 5th Fr", "2021-01-01T12:00:00+11:00"],
  ["DDD DDDD DDDo Do Qo", sydney, "366 366 366th 31st 4th", "2024-12-31T12:00:00+11:00"],
  ["YYYY YY", sydney, "987 87", Date.UTC(987, 5)],
  ["h:mm aa", sydney, "7:30 PM"],
  ["[Today at] HH:mm\n", sydney, "Today at 19:30"],
  ["[HH:mm", sydney, "19:30"],
  ["ISO", { ianaTimeZoneName: "UTC" }, "1970-01-01T00:00:00.000+00:00", 0],
  ["DateLong", sydney, "", "soon"],
])("formats %j with %j as %j", (format, options, text, value = date) => {
  expect(formatDate(value, { ...options, format })).toBe(text);
});

it("follows the time zone when summer time starts", () => {
  const format = { ...sydney, format: "D HH:mm" };
  // One minute before the change: 15:59 UTC is 01:59 at +10:00, and 16:00 UTC is already 03:00 at
  // +11:00.
  const before = Date.parse("2024-10-05T15:59:00Z");
  expect([before, before + 60_000].map((time) => formatDate(time, format))).toEqual([
    "6 01:59",
    "6 03:00",
  ]);
});

it("uses the phone's time zone without a given one, or for an unknown one", () => {
  vi.stubEnv("TZ", "Pacific/Auckland");
  const format = "D MMM HH:mm ZZ";
  const options = { languageTag: "en", format };
  // JavaScript itself reads a date without a time as midnight in UTC, which is noon in Auckland.
  // Here it has to be the local midnight, or the day could shift in zones west of UTC.
  expect(formatDate("2024-05-01", options)).toBe("1 May 00:00 +1200");
  expect(formatDate("2024-05-01T18:00", options)).toBe("1 May 18:00 +1200");
  expect(formatDate(date, { ...options, ianaTimeZoneName: "Mars/Olympus_Mons" })).toBe(
    "1 May 21:30 +1200",
  );
});

it.each([undefined, "", "Mars/Olympus_Mons"])(
  "shows a time as it was written where the zone is %j",
  (ianaTimeZoneName) => {
    const format = { ianaTimeZoneName, format: "D HH:mm Z" };
    // Without a usable zone, the offset in the text decides, not that of the phone.
    expect(formatDate("2024-05-01T00:30:00+02:00", format)).toBe("1 00:30 +02:00");
    expect(formatDate("2024-05-01T00:30:00-03:30", format)).toBe("1 00:30 -03:30");
  },
);

// Texts without an offset are read in the stubbed zone: midnight on 1 May in Auckland is 12:00 UTC
// the day before. A day that doesn't exist, such as 31 February, is invalid and doesn't roll over
// into March.
it.each([
  ["ISO", "2024-05-01T19:30:05.042+10:00", "2024-05-01T09:30:05.042Z"],
  ["YYYYMMDDHH", "2025030519", "2025-03-05T06:00:00.000Z"],
  ["D MMMM YY", "1 May 24", "2024-04-30T12:00:00.000Z"],
  ["dddd, Do MMM [at] h:mm a", "Friday, 1st May at 12:05 pm", "2026-05-01T00:05:00.000Z"],
  ["D MMM YYYY h:mm A", "1 May 2024 7:30\u00A0PM", "2024-05-01T07:30:00.000Z"],
  ["DDD YYYY HH:mm ZZ", "366 2024 00:00 -0330", "2024-12-31T03:30:00.000Z"],
  ["X", "1714555805", "2024-05-01T09:30:05.000Z"],
  ["DD/MM/YYYY", "31/02/2024", undefined],
  ["DD/MM/YYYY", "2024-05-01", undefined],
])("parses with %s from %s: %s", (format, text, time) => {
  vi.stubEnv("TZ", "Pacific/Auckland");
  // The format without a year takes it from the clock, so the clock is fixed in 2026.
  vi.useFakeTimers({ now: Date.parse("2026-02-01T12:00:00Z") });
  const date = toDate(text, resolveDateFormat({ format }), "en");
  vi.useRealTimers();
  // An invalid date is compared as a string, because toISOString would throw for it.
  expect(time ? date.toISOString() : String(date)).toBe(time ?? "Invalid Date");
});

it("throws for values that are no dates", () => {
  expect(() => formatDate({} as string)).toThrow(
    "Cannot parse date. Only Date, number and string values can be parsed, object received.",
  );
});
