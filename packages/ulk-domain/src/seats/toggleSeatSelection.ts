import { SeatAvailabilityStatus } from "../sales-api/contract/seats.ts";
import type { Seat } from "../sales-api/contract/seats.ts";
import type { SeatSelectionLimits } from "./SeatMapData.ts";

/** A seat as the seat map shows it. */
export interface SeatState {
  seat: Seat;
  isSelected: boolean;
  /** Whether its area can be chosen from. */
  isSelectable: boolean;
  availabilityStatus: SeatAvailabilityStatus;
  /** Whether a friend of the member has it. */
  isFriend: boolean;
}

export const isSeatSelectable = ({ isSelectable, availabilityStatus }: SeatState) =>
  isSelectable && availabilityStatus === SeatAvailabilityStatus.Available;

const dropFirst = (seats: readonly Seat[], isMatch: (seat: Seat) => boolean) => {
  const first = seats.find(isMatch);
  return seats.filter((seat) => seat !== first);
};

/**
 * The selection after a tap on a seat, or undefined if it can't be selected. At the limit, the new
 * seat replaces the one selected first.
 */
export const toggleSeatSelection = (
  selectedSeats: readonly Seat[],
  { max, limitsPerAreaCategory }: SeatSelectionLimits,
  seatState: SeatState,
): readonly Seat[] | undefined => {
  const { seat, isSelected } = seatState;
  if (isSelected) return selectedSeats.filter(({ id }) => id !== seat.id);
  if (!isSeatSelectable(seatState)) return undefined;

  const isInArea = ({ areaCategoryId }: Seat) => areaCategoryId === seat.areaCategoryId;
  const areaMaximum = limitsPerAreaCategory?.[seat.areaCategoryId]?.max ?? Infinity;
  let seats: readonly Seat[] = [...selectedSeats, seat];
  if (seats.filter(isInArea).length > areaMaximum) seats = dropFirst(seats, isInArea);
  if (seats.length > max) seats = dropFirst(seats, () => true);
  return seats;
};
