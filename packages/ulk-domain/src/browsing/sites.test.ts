/*
 * Checks the choice of cinemas, the conversion of times to a cinema's zone and the reading and
 * writing of business dates. The stores are emptied before each test, and records are put in
 * directly, without a server. Real timers return after each test, as one of them fakes the clock.
 */
import { runInAction } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createLoadable } from "../stores/loadable.ts";
import { resetDomainStores, stores } from "../stores/stores.ts";
import { storeBrowsingRecords } from "./browsing.fixture.ts";
import { businessDateSchema, formatBusinessDate, parseBusinessDate } from "./businessDates.ts";
import {
  getSelectedSiteIds,
  getSelectedSites,
  getUnselectedSites,
  selectSite,
  unselectSite,
} from "./selectedSites.ts";
import { getSiteNow, toSiteDateTime } from "./siteTime.ts";

beforeEach(resetDomainStores);
afterEach(() => void vi.useRealTimers());

it("keeps the chosen cinemas in their order, up to the maximum", () => {
  expect(getUnselectedSites()).toBeUndefined();
  const ids = ["a", "b", "c", "d", "e", "f"];
  storeBrowsingRecords({ sites: ids.map((id) => ({ id })) });
  runInAction(() => void (stores.browsing.data.allSiteIds = createLoadable(ids, 30)));

  // The first five fill the choice. The second "a" then comes at the maximum and must be ignored,
  // whereas the new "f" below must throw.
  for (const id of ["c", "a", "b", "d", "e", "a"]) selectSite(id);
  expect(getSelectedSites().map(({ id }) => id)).toEqual(["c", "a", "b", "d", "e"]);
  expect(getUnselectedSites()).toEqual([{ id: "f" }]);
  expect(() => selectSite("f")).toThrow(
    /^Maximum number of selected sites reached. Cannot add site with ID f$/,
  );
  // Not chosen, so this must change nothing.
  unselectSite("f");
  unselectSite("a");
  expect(getSelectedSiteIds()).toEqual(["c", "b", "d", "e"]);
});

// Berlin goes from +01:00 to +02:00 at 01:00 UTC on this day, so 00:59 UTC is 01:59 there and a
// minute later it is 03:00. A text without an offset names no instant and gives undefined.
it.each([
  { timestamp: "2026-03-29T00:59:00Z", time: "2026-03-29T01:59:00+01:00[Europe/Berlin]" },
  { timestamp: "2026-03-29T01:00:00+00:00", time: "2026-03-29T03:00:00+02:00[Europe/Berlin]" },
  { timestamp: "2026-03-29T01:00:00", time: undefined },
  { timestamp: "tonight", time: undefined },
])("$timestamp is $time at the cinema", ({ timestamp, time }) => {
  storeBrowsingRecords({
    sites: [
      { id: "berlin", ianaTimeZoneName: "Europe/Berlin" },
      { id: "mars", ianaTimeZoneName: "Mars/Olympus_Mons" },
    ],
  });
  expect(toSiteDateTime(timestamp, "berlin")?.toString()).toBe(time);
  // The zone of "mars" doesn't exist, which leads to the fallback. Timestamps in UTC say nothing
  // about the cinema's place, so the phone's zone is expected for them; a written +05:00 is kept,
  // and 20:00 stays 20:00.
  const inPhonesZone = time && new Date(timestamp).getHours();
  expect(toSiteDateTime(timestamp, "mars")?.hour).toBe(inPhonesZone);
  expect(toSiteDateTime("2026-03-29T20:00:00+05:00", "mars")?.hour).toBe(20);
  expect(getSiteNow("nowhere")).toBeUndefined();
  // Faked only here, as the conversions above don't depend on the current time. 01:00 UTC is 03:00
  // in Berlin, just after the change.
  vi.useFakeTimers({ now: Date.parse("2026-03-29T01:00:00Z") });
  expect(getSiteNow("berlin")?.hour).toBe(3);
});

it("reads and writes business dates by the phone's calendar", () => {
  // The first and the last day of a year, the latter a minute before midnight. Its time of day is
  // lost in the text, so reading it back gives the midnight at which that day began.
  for (const date of [new Date(2026, 0, 1), new Date(2026, 11, 31, 23, 59)]) {
    const midnight = new Date(date).setHours(0, 0, 0, 0);
    expect(parseBusinessDate(formatBusinessDate(date)).getTime()).toBe(midnight);
  }
  expect(formatBusinessDate(new Date(2026, 2, 1))).toBe("2026-03-01");
  const isDate = (text: string) => businessDateSchema(text, () => {}, "date");
  // Month and day need two digits, and a time after the date isn't accepted.
  expect(["2026-03-01", "2026-3-1", "2026-03-01T00:00"].map(isDate)).toEqual([true, false, false]);
});
