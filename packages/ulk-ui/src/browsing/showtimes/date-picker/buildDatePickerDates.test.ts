/*
 * Checks which days the strip holds, in time zones whose clocks change within the range. Each
 * strip is written as one line of text, so that a missing, doubled or wrongly marked day shows up
 * at once.
 */
import { afterEach, expect, it, vi } from "vitest";
import { buildDatePickerDates } from "./buildDatePickerDates.ts";

afterEach(() => vi.unstubAllEnvs());

it.each([
  {
    zone: "America/New_York",
    today: "2026-10-30",
    screened: ["2026-11-03", "2026-10-30"],
    days: "30 today, 31 empty, 01 empty, 02 empty, 03",
  },
  {
    zone: "Europe/Berlin",
    today: "2026-03-28",
    screened: ["2026-03-30"],
    days: "28 today empty, 29 empty, 30",
  },
  // Its clocks used to skip midnight.
  {
    zone: "America/Sao_Paulo",
    today: "2018-11-03",
    screened: ["2018-11-05"],
    days: "03 today empty, 04 empty, 05",
  },
  // After midnight the evening before is still on.
  { zone: "Europe/Berlin", today: "2026-05-02", screened: ["2026-05-01"], days: "01" },
  { zone: "Europe/Berlin", today: "2026-05-02", screened: [], days: "" },
])("in $zone on $today, with screenings on $screened: $days", ({ zone, today, screened, days }) => {
  // The strip steps through local calendar days, so the zone must be set before it is built.
  vi.stubEnv("TZ", zone);
  // An inactive 28 March that is today becomes "28 today empty".
  const text = buildDatePickerDates(screened, today)
    .map(({ businessDate, isToday, isActive }) =>
      [businessDate.slice(-2), isToday && "today", !isActive && "empty"].filter(Boolean).join(" "),
    )
    .join(", ");
  expect(text).toBe(days);
});
