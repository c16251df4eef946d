import type { SeatLayoutArea, SeatType } from "../sales-api/contract/seats.ts";
import { getAvailableSeatIds } from "./seatIndex.ts";
import type { SeatMapData } from "./SeatMapData.ts";

/** How many seats of an area, or of one type there, can be booked. */
export const countAvailableSeats = (
  { showtimeSeatAvailability }: Pick<SeatMapData, "showtimeSeatAvailability">,
  { rows }: SeatLayoutArea,
  type?: SeatType,
) => {
  const availableIds = getAvailableSeatIds(showtimeSeatAvailability);
  return (rows ?? [])
    .flatMap(({ seats }) => seats)
    .filter((seat) => availableIds.has(seat.id) && (!type || seat.type === type)).length;
};
