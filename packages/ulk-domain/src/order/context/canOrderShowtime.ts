import { canBookShowtime } from "../../browsing/advanceBooking.ts";
import { hasShowtimeEnded } from "../../browsing/showtimeTimes.ts";
import { getShowtime, isShowtimeCancelled } from "../../browsing/showtimes.ts";
import type { BookingMode } from "../../sales-api/contract/shared.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isShowtimeComplete } from "../seats-and-tickets/findIncompleteShowtime.ts";

/** The guest may have left the app open on it. */
const isOver = (showtimeId: string) => {
  const showtime = getShowtime(showtimeId);
  return showtime !== undefined && hasShowtimeEnded(showtime);
};

/**
 * Whether the order has it, accepted by the server, also if the member's session has ended since. After the showtime
 * has left the programme, only an order that needs no more seats or tickets can still be paid.
 */
const isAccepted = (showtimeId: string) =>
  (getOrder()?.showtimes ?? []).some(
    (saved) =>
      saved.showtimeId === showtimeId &&
      (!isShowtimeCancelled(showtimeId) || isShowtimeComplete(saved)),
  );

/** Whether the guest can continue with a showtime, in the given booking mode or in any. */
export const canOrderShowtime = (showtimeId: string, bookingMode?: BookingMode) =>
  isAccepted(showtimeId) ||
  (!isShowtimeCancelled(showtimeId) &&
    !isOver(showtimeId) &&
    canBookShowtime(showtimeId, bookingMode));
