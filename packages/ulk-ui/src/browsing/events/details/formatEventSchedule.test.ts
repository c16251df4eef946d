/*
 * Runs formatEventSchedule with its default templates over a table of schedules, from a single day
 * to no dates at all, and compares the English text.
 */
import { afterEach, expect, it, vi } from "vitest";
import { defaultGlobalConfig } from "../../../frame/settings/defaultGlobalConfig.ts";
import { I18nFormatter } from "../../../texts/I18nFormatter.ts";
import { eventScheduleFormats, formatEventSchedule } from "./formatEventSchedule.ts";

// Undoes the time zone stub, which would otherwise carry over into later tests.
afterEach(() => vi.unstubAllEnvs());

const i18n = new I18nFormatter("en", "Orla", defaultGlobalConfig.locale, "Inclusive");

it.each([
  { startDate: "2025-05-03", endDate: "2025-05-03", text: "3 May 2025" },
  { startDate: "2025-05-03", endDate: "2025-05-09", text: "3 - 9 May 2025" },
  { startDate: "2025-04-28", endDate: "2025-05-04", text: "28 Apr - 4 May 2025" },
  { startDate: "2025-12-28", endDate: "2026-01-03", text: "28 Dec - 3 Jan 2026" },
  { startDate: "2025-05-03", endDate: "2026-05-03", text: "3 May - 3 May 2026" },
  { startDate: "2025-05-01", text: "1 May 2025" },
  { endDate: "2025-05-31", text: "Ends 31 May 2025" },
  { text: undefined },
])("from $startDate to $endDate: $text", ({ text, ...schedule }) => {
  // Read as UTC, each date would be the day before there.
  vi.stubEnv("TZ", "America/New_York");
  // The last row passes an empty schedule, so the result must be undefined itself and not an empty
  // string.
  expect(formatEventSchedule(schedule, eventScheduleFormats, i18n)).toBe(text);
});
