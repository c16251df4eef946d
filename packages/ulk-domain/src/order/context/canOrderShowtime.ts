import { canBookShowtime } from "../../browsing/advanceBooking.ts";
import { hasShowtimeEnded } from "../../browsing/showtimeTimes.ts";
import { getShowtime, isShowtimeCancelled } from "../../browsing/showtimes.ts";
import type { BookingMode } from "../../sales-api/contract/shared.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";

/** The guest may have left the app open on it. */
const isOver = (showtimeId: string) => {
  const showtime = getShowtime(showtimeId);
  return showtime !== undefined && hasShowtimeEnded(showtime);
};

/**
 * Whether the guest can continue with a showtime, in the given booking mode or in any. What the
 * order has of it was accepted by the server, also if the member's session has ended since.
 */
export const canOrderShowtime = (showtimeId: string, bookingMode?: BookingMode) =>
  !isShowtimeCancelled(showtimeId) &&
  ((!isOver(showtimeId) && canBookShowtime(showtimeId, bookingMode)) ||
    (getOrder()?.showtimes ?? []).some((showtime) => showtime.showtimeId === showtimeId));
