/*
 * Checks when the countdown starts and which format it takes, at set times before one showtime,
 * and that an address stays inside its CSS value. The clock is faked for each test, as the
 * functions read the time themselves.
 */
import type { CompletedOrderShowtime } from "ulk-domain/order/completion";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { completedOrderDefaults } from "../settings/CompletedOrder.defaults.ts";
import { getCountdownFormat, isCountedDown } from "./orderStatusTexts.ts";
import { toCssUrl } from "./toCssUrl.ts";

const start = "2026-12-23T20:00:00Z";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// The rows stand on both sides of each limit. At 18:00:00 the start is exactly 120 minutes away
// and not yet counted, but a second later it is. The last row has 25 hours left, which are 1500 of
// its 1600 minutes and show as a day.
test.each([
  { at: "2026-12-23T18:00:00Z", threshold: 120, isCounted: false, format: "${hours}h" },
  { at: "2026-12-23T18:00:01Z", threshold: 120, isCounted: true, format: "${hours}h" },
  { at: "2026-12-23T19:30:00Z", threshold: 120, isCounted: true, format: "| ${minutes}m" },
  { at: "2026-12-23T19:59:20Z", threshold: 120, isCounted: true, format: "| ${seconds}s" },
  { at: "2026-12-23T19:59:20Z", threshold: 0, isCounted: false, format: "| ${seconds}s" },
  { at: "2026-12-23T20:00:00Z", threshold: 120, isCounted: false, format: "| ${seconds}s" },
  { at: "2026-12-22T19:00:00Z", threshold: 1600, isCounted: true, format: "${days}d" },
])("at $at, from $threshold minutes: $isCounted, $format", (example) => {
  vi.setSystemTime(example.at);
  const showtime = { status: "pending", showtime: { schedule: { startsAt: start } } };
  expect(isCountedDown(showtime as CompletedOrderShowtime, example.threshold)).toBe(
    example.isCounted,
  );
  const format = getCountdownFormat(new Date(start), completedOrderDefaults.displayText);
  // An en space in a text is made a plain one, so the rows can be written with ordinary spaces.
  expect(format.replaceAll("\u2002", " ")).toContain(example.format);
});

test("an address can't leave its css value", () =>
  expect(toCssUrl("/a'b\"c\\d\ne (1).jpg")).toBe("url('/a%27b%22c%5cd%0ae (1).jpg')"));
