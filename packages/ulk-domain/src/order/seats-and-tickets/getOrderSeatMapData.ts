/*
 * Gathers what is needed to draw the seats of a showtime and to limit the choice among them. Data
 * that may still be loading leads to undefined, while a state that can't be drawn leads to fail,
 * so callers can wait for the one and notice the other.
 */
import { getScreen, getShowtime } from "../../browsing/showtimes.ts";
import { fail } from "../../records/fail.ts";
import {
  getSeatLayout,
  getSeatLayoutAreaCategories,
  getShowtimeSeatAvailability,
} from "../../seats/seatLayouts.ts";
import type { SeatMapData } from "../../seats/SeatMapData.ts";
import { selector } from "../../stores/selector.ts";
import { getSavedOrderSeatIds } from "../contents/orderShowtimeContents.ts";
import { getSeatSelectionLimits } from "./getSeatSelectionLimits.ts";

/** The hall of a showtime as its guests choose seats in it; undefined until it is loaded. */
export const getOrderSeatMapData = selector(
  (showtimeId: string, friendSeatIds?: readonly string[]): SeatMapData | undefined => {
    const showtime = getShowtime(showtimeId);
    if (!showtime) return undefined;
    const { siteId, screenId, seatLayoutId, areaCategories: showtimeAreaCategories } = showtime;
    // Comes before the layout is looked up, as a showtime without allocated seats could otherwise
    // pass for one that is still loading.
    if (!showtime.isAllocatedSeating)
      fail(`Cannot render Order Seat Picker for unallocated showtime ${showtimeId}.`);
    const seatLayout = getSeatLayout(seatLayoutId);
    const showtimeSeatAvailability = getShowtimeSeatAvailability(showtimeId);
    if (!seatLayout || !showtimeSeatAvailability) return undefined;
    const areaCategories = getSeatLayoutAreaCategories(seatLayoutId);
    // From here on a screen that can't be found is an error, not a reason to wait.
    return {
      seatLayout,
      showtimeSeatAvailability,
      screen: getScreen(screenId) ?? fail(`Cannot find screen with ID: ${screenId}.`),
      areaCategories,
      showtimeAreaCategories,
      reservedSeatIds: getSavedOrderSeatIds(showtimeId),
      friendSeatIds,
      siteId,
      seatSelectionLimits: getSeatSelectionLimits(
        showtimeId,
        areaCategories.map(({ id }) => id),
      ),
    };
  },
);
