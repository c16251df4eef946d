import { canBookShowtime } from "../../browsing/advanceBooking.ts";
import type { BookingMode } from "../../sales-api/contract/shared.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";

/**
 * Whether the guest can continue with a showtime, in the given booking mode or in any. What the
 * order has of it was accepted by the server, also if the member's session has ended since.
 */
export const canOrderShowtime = (showtimeId: string, bookingMode?: BookingMode) =>
  canBookShowtime(showtimeId, bookingMode) ||
  (getOrder()?.showtimes ?? []).some((showtime) => showtime.showtimeId === showtimeId);
