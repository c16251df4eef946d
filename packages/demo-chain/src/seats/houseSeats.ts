import type { Seat, SeatAvailabilityStatus, Showtime } from "ulk-domain/sales-api/contract";
import { chance } from "../chain/chance.ts";

/** Some showtimes are sold out from the start. */
export const isSoldOutEarly = (showtimeId: string) => chance(`sold out ${showtimeId}`) < 0.04;

/**
 * The status of a seat before any order: some are sold at the box office, kept by the cinema, or
 * broken. Always the same for the same showtime and seat.
 */
export const statusWithoutOrders = (
  showtime: Showtime,
  { id, rowLabel, position, seatGroupIds }: Seat,
): SeatAvailabilityStatus => {
  if (isSoldOutEarly(showtime.id)) return "Sold";
  const isAlone = seatGroupIds.length === 0;
  const fate = isAlone ? chance(`${showtime.screenId} ${id}`) : 0.5;
  if (fate < 0.005) return "Broken";
  if (fate > 0.99) return "House";
  // Guests come in twos and sit on whole sofas.
  const party = isAlone
    ? Math.ceil(position.columnNumber / 2)
    : [id, ...seatGroupIds].sort().join();
  const crowd = 0.6 * chance(showtime.id);
  return chance(`${showtime.id} ${rowLabel} ${party}`) < crowd ? "Sold" : "Available";
};
