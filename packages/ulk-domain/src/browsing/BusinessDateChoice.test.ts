/*
 * Checks which day selectBusinessDate shows shortly after midnight, for different days with
 * showtimes, first choices and taps.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { selectBusinessDate } from "./BusinessDateChoice.ts";

// Ten past midnight on 25 December in local time, as months count from zero. The evening of the
// 24th may still be going on.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 11, 25, 0, 10) }));
afterEach(() => void vi.useRealTimers());

// Some days are out of order, to show that they get sorted. A tap on the 28th lies after the last
// day, the 27th, so it is dropped and today is selected.
it.each([
  { days: ["27", "25"], choice: "Today", selected: "25" },
  { days: ["27", "26"], choice: "Today", selected: "26" },
  { days: ["26", "27"], choice: "2026-12-27", selected: "27" },
  { days: ["25", "27"], choice: "2026-12-26", selected: "25" },
  { days: [], choice: "Today", selected: "25" },
  // Only the server knows whether an evening is over at midnight.
  { days: ["25", "26"], choice: "2026-12-24", selected: "25" },
  { days: ["24", "26"], choice: "2026-12-24", selected: "24" },
  { days: ["24", "26"], choice: "Today", selected: "26" },
  { days: ["24", "26"], choice: "NextAvailable", selected: "24" },
  { days: ["24"], choice: "Today", selected: "24" },
  // What a guest taps.
  { days: ["25", "27"], choice: "Today", tapped: "26", selected: "26" },
  { days: ["25", "27"], choice: "Today", tapped: "24", selected: "25" },
  { days: ["25", "27"], choice: "Today", tapped: "28", selected: "25" },
])(
  "with showtimes on $days, $choice and a tap on $tapped, the selected day is $selected",
  ({ days, choice, tapped, selected }) => {
    const toDate = (day: string) => `2026-12-${day}`;
    const dates = days.map((day) => ({ businessDate: toDate(day) }));
    expect(selectBusinessDate(dates, choice, tapped && toDate(tapped))).toBe(toDate(selected));
  },
);
