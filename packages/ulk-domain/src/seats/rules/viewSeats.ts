import type { Seat } from "../../sales-api/contract/seats.ts";
import { findSeatAtPosition, getGroupedSeats } from "../findSeat.ts";
import { getAvailableSeatIds } from "../seatIndex.ts";
import type { SeatMapData } from "../SeatMapData.ts";

/** Steps between columns, which are counted from the right. */
export const SeatDirection = { Left: 1, Right: -1 } as const;
export type SeatDirection = (typeof SeatDirection)[keyof typeof SeatDirection];

/** The seats of a hall as the rules see them while some are selected. */
export const viewSeats = (data: SeatMapData, selectedSeats: readonly Seat[]) => {
  const { seatLayout, showtimeSeatAvailability } = data;
  const selectedIds = new Set(selectedSeats.map(({ id }) => id));
  const availableIds = getAvailableSeatIds(showtimeSeatAvailability);
  const isSelected = ({ id }: Seat) => selectedIds.has(id);
  const isAvailable = ({ id }: Seat) => availableIds.has(id);
  const isFree = (seat: Seat) => isAvailable(seat) && !isSelected(seat);

  return {
    isSelected,
    isAvailable,
    isFree,
    /** The seats on one side of a seat up to the next aisle, the nearest first. */
    getSeatsBeside: ({ position }: Seat, direction: SeatDirection) => {
      const seats: Seat[] = [];
      for (let columnNumber = position.columnNumber + direction; ; columnNumber += direction) {
        const seat = findSeatAtPosition(seatLayout, { ...position, columnNumber });
        if (!seat) return seats;
        seats.push(seat);
      }
    },
    /** The free seats that belong to the same sofa or wheelchair place. */
    getFreeGroupedSeats: (seat: Seat) => (getGroupedSeats(seatLayout, seat) ?? []).filter(isFree),
  };
};
export type SeatView = ReturnType<typeof viewSeats>;
