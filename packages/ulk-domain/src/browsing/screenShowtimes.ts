import { hasPassed } from "../records/hasPassed.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getListedRecords } from "./getListedRecords.ts";
import { getShowtime } from "./showtimes.ts";
import {
  compareShowtimesByStart,
  getInSeatDeliveryWindow,
  getShowtimeWindow,
  hasShowtimeEnded,
} from "./showtimeTimes.ts";

/** The showtimes in one auditorium; undefined until loaded. */
export const getScreenShowtimes = selector((screenId: string) =>
  getListedRecords(stores.browsing.data.showtimeIdsByScreenId.get(screenId), getShowtime),
);

const getShowtimesInOrder = selector((screenId: string) =>
  (getScreenShowtimes(screenId) ?? []).toSorted(compareShowtimesByStart),
);

const isNowIn = (window: { start: string; end: string } | undefined) =>
  hasPassed(window?.start) && !hasPassed(window?.end);

/** The showtime whose guests can have food brought to their seats now. */
export const getInSeatDeliveryShowtimeForScreen = (screenId: string) =>
  getShowtimesInOrder(screenId).find((showtime) => isNowIn(getInSeatDeliveryWindow(showtime)));

/** The showtime that runs now. As a fallback the next one, or the last one when none follows. */
export const getCurrentShowtimeForScreen = (screenId: string, fallback = true) => {
  const showtimes = getShowtimesInOrder(screenId);
  const running = showtimes.find((showtime) => isNowIn(getShowtimeWindow(showtime)));
  if (running || !fallback) return running;
  return (
    showtimes.find(({ schedule }) => !hasPassed(schedule.startsAt)) ??
    showtimes.filter(hasShowtimeEnded).at(-1)
  );
};
