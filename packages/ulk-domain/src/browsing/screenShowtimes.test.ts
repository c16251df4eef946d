/*
 * Checks which showtime of an auditorium is running, which is shown and which is served food at
 * several times of one day. Two showtimes are put straight into the stores, and each case sets the
 * clock before it calls the readers.
 */
import { runInAction } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { createLoadable } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";
import { storeBrowsingRecords } from "./browsing.fixture.ts";
import {
  getCurrentShowtimeForScreen,
  getInSeatDeliveryShowtimeForScreen,
} from "./screenShowtimes.ts";

beforeEach(() => {
  const showtime = (id: string, start: number) => {
    const at = (hour: number, minute: string) => `2026-03-01T${hour}:${minute}:00+01:00`;
    // A start of 15 gives a showtime from 15:00 to 17:00 with delivery from 14:45 to 16:00; a
    // start of 20 gives 20:00 to 22:00 and 19:45 to 21:00.
    const inSeatItemDelivery = { startsAt: at(start - 1, "45"), endsAt: at(start + 1, "00") };
    const schedule = { startsAt: at(start, "00"), endsAt: at(start + 2, "00"), inSeatItemDelivery };
    return { id, schedule: schedule as never };
  };
  storeBrowsingRecords({ showtimes: [showtime("evening", 20), showtime("afternoon", 15)] });
  runInAction(() => {
    // The later showtime is listed first, so the cases pass only if the readers sort by start.
    const ids = createLoadable(["evening", "afternoon"], 10);
    stores.browsing.data.showtimeIdsByScreenId.set("screen", ids);
  });
});
afterEach(() => void vi.useRealTimers());

// At 20:00 the evening showtime already runs, so a start counts as passed at its exact time.
// Between the two, the next one is shown; at 23:00, with none to follow, the last one that ended.
it.each([
  { time: "14:00", running: undefined, current: "afternoon", served: undefined },
  { time: "14:50", running: undefined, current: "afternoon", served: "afternoon" },
  { time: "16:30", running: "afternoon", current: "afternoon", served: undefined },
  { time: "18:00", running: undefined, current: "evening", served: undefined },
  { time: "20:00", running: "evening", current: "evening", served: "evening" },
  { time: "23:00", running: undefined, current: "evening", served: undefined },
])("at $time $running runs, $current is shown and $served gets food", (expected) => {
  vi.useFakeTimers({ now: Date.parse(`2026-03-01T${expected.time}:00+01:00`) });
  expect(getCurrentShowtimeForScreen("screen", false)?.id).toBe(expected.running);
  expect(getCurrentShowtimeForScreen("screen")?.id).toBe(expected.current);
  expect(getInSeatDeliveryShowtimeForScreen("screen")?.id).toBe(expected.served);
  expect(getCurrentShowtimeForScreen("other")).toBeUndefined();
});
