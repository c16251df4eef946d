/*
 * Checks that a missing, malformed or past day becomes today, while the current day and later ones
 * are kept.
 */
import { afterEach, expect, it, vi } from "vitest";
import { initialDateChoice } from "./initialDateChoice.ts";

afterEach(() => vi.useRealTimers());

it.each([
  [undefined, "Today"],
  ["next week", "Today"],
  ["2026-12-21", "Today"],
  ["2026-12-22", "2026-12-22"],
  ["2026-12-29", "2026-12-29"],
])("opens with %s: %s", (stored, choice) => {
  // Months count from 0: 11 is December.
  vi.useFakeTimers({ now: new Date(2026, 11, 22, 23, 30) });
  expect(initialDateChoice(stored)).toBe(choice);
});
