/*
 * Checks atLocalTime and toZonedText together: minutes after a date's midnight become an instant,
 * which is then written as the zone's wall clock with its offset.
 */
import { expect, it } from "vitest";
import { atLocalTime, toZonedText } from "./time.ts";

// Minutes may pass 1440: 1620 is 27 hours, so 03:00 on the next day, already at +01:00. Of the two
// 02:30s in autumn, the first, at +02:00, is expected.
it.each([
  {
    when: "on a winter day",
    date: "2026-12-23",
    minutes: 1170,
    shown: "2026-12-23T19:30:00+01:00",
  },
  { when: "after midnight", date: "2026-12-31", minutes: 1500, shown: "2027-01-01T01:00:00+01:00" },
  {
    when: "in the hour that spring skips",
    date: "2026-03-29",
    minutes: 150,
    shown: "2026-03-29T03:30:00+02:00",
  },
  {
    when: "in the hour that autumn repeats",
    date: "2026-10-25",
    minutes: 150,
    shown: "2026-10-25T02:30:00+02:00",
  },
  {
    when: "on the evening before clocks change",
    date: "2026-10-24",
    minutes: 1620,
    shown: "2026-10-25T03:00:00+01:00",
  },
  {
    when: "half an hour off",
    date: "2026-06-01",
    minutes: 0,
    shown: "2026-06-01T00:00:00+09:30",
    zone: "Australia/Darwin",
  },
  {
    when: "behind UTC",
    date: "2026-06-01",
    minutes: 0,
    shown: "2026-06-01T00:00:00-02:30",
    zone: "America/St_Johns",
  },
])("finds the time $when", ({ date, minutes, shown, zone = "Europe/Berlin" }) => {
  expect(toZonedText(atLocalTime(date, minutes, zone), zone)).toBe(shown);
});
