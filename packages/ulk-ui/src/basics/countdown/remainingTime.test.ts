/*
 * Checks how the time left is split into days, hours, minutes and seconds, and that it never goes
 * below zero.
 */
import { expect, test, vi } from "vitest";
import { getRemainingTime } from "./remainingTime.ts";

const time = (days: number, hours = 0, minutes = 0, seconds = 0) => ({
  days,
  hours,
  minutes,
  seconds,
});

test.each([
  ["more than a day", "2026-12-24T14:03:04.900Z", time(1, 2, 3, 4)],
  ["less than a second", "2026-12-23T12:00:00.900Z", time(0)],
  ["a time in the past", "2026-12-22T12:00:00Z", time(0)],
])("remaining time: %s", (_, target, expected) => {
  // The clock stands still at noon, so the first target is exactly 1 day, 2:03:04.9 away.
  vi.useFakeTimers({ now: new Date("2026-12-23T12:00:00Z") });
  expect(getRemainingTime(new Date(target))).toEqual(expected);
  vi.useRealTimers();
});
