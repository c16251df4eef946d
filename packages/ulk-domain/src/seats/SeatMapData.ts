import type {
  AreaCategory,
  Screen,
  SeatLayout,
  ShowtimeAreaCategory,
  ShowtimeSeatAvailability,
} from "../sales-api/contract/seats.ts";

/** How many seats a guest chooses, in all and in the areas that have limits of their own. */
export interface SeatSelectionLimits {
  min: number;
  max: number;
  limitsPerAreaCategory?: Record<string, { min: number; max: number }>;
}

/** What a seat map shows of a showtime, and what the seat rules check a selection against. */
export interface SeatMapData {
  seatLayout: SeatLayout;
  areaCategories: readonly AreaCategory[];
  /** Where the showtime differs from its areas. */
  showtimeAreaCategories?: readonly ShowtimeAreaCategory[];
  showtimeSeatAvailability: ShowtimeSeatAvailability;
  /** The seats that the order holds already. */
  reservedSeatIds: readonly string[];
  friendSeatIds?: readonly string[];
  seatSelectionLimits: SeatSelectionLimits;
  screen: Screen;
  siteId: string;
}
