/*
 * Checks that a day stored for a film or cinema is found again for the same id, and that today is
 * the answer once that day is over or the entry is unusable. The clock is faked, since the result
 * depends on the current day.
 */
import { SessionStorageKeys } from "nolvi-mobile-core/device";
import { sessionStorageOrMemory } from "ulk-domain/records";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  getInitialBusinessDateForFilm,
  getInitialBusinessDateForSite,
  storeLastSelectedFilmBusinessDate,
  storeLastSelectedSiteBusinessDate,
} from "./lastBusinessDates.ts";

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 11, 22, 20) }));
afterEach(() => void vi.useRealTimers());

it("opens a film and a cinema on the day chosen there last, until it is over", () => {
  storeLastSelectedFilmBusinessDate("ferry", "2026-12-25");
  storeLastSelectedSiteBusinessDate("schauburg", "2026-12-23");
  expect(getInitialBusinessDateForFilm("ferry")).toBe("2026-12-25");
  // The one entry for films holds "ferry", so the id doesn't match.
  expect(getInitialBusinessDateForFilm("tower")).toBe("Today");
  expect(getInitialBusinessDateForSite("schauburg")).toBe("2026-12-23");
  // Midnight begins the 24th: the cinema's 23rd is over, the film's 25th isn't.
  vi.setSystemTime(new Date(2026, 11, 24));
  expect(getInitialBusinessDateForFilm("ferry")).toBe("2026-12-25");
  expect(getInitialBusinessDateForSite("schauburg")).toBe("Today");
});

// In turn: no JSON, no object, a string, no day, and a day that isn't text.
it.each(["{broken", "null", '"text"', '{"filmId":"ferry"}', '{"filmId":"ferry","businessDate":7}'])(
  "opens on today with the entry %s",
  (entry) => {
    vi.spyOn(console, "error").mockReturnValue();
    sessionStorageOrMemory.setItem(SessionStorageKeys.lastSelectedFilmBusinessDate, entry);
    expect(getInitialBusinessDateForFilm("ferry")).toBe("Today");
  },
);
