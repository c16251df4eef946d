/*
 * Adds up the booking fees of a showtime's tickets; absent tickets count as none.
 */
import { sumMonetaryValues } from "../../money/money.ts";
import type { OrderShowtime } from "../../sales-api/contract/orders.ts";

export const sumOrderShowtimeBookingFees = (showtime: OrderShowtime) =>
  sumMonetaryValues(...(showtime.tickets ?? []).map((ticket) => ticket.bookingFee?.amount));
