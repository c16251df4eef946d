import { SeatAvailabilityStatus } from "../sales-api/contract/seats.ts";
import type {
  Seat,
  SeatLayout,
  SeatLayoutArea,
  SeatPosition,
  SeatType,
  ShowtimeSeatAvailability,
} from "../sales-api/contract/seats.ts";
import type { SeatMapData } from "./SeatMapData.ts";

/**
 * Caches a function's result for each record, as long as the record is in use. Only for records
 * that are never changed inside.
 */
const cachePerRecord = <Source extends object, Result extends object>(
  create: (source: Source) => Result,
) => {
  const results = new WeakMap<Source, Result>();
  return (source: Source) => {
    const result = results.get(source) ?? create(source);
    results.set(source, result);
    return result;
  };
};

// Every tap on a seat looks up many others, in halls of 800 seats.

type RowPosition = Pick<SeatPosition, "areaNumber" | "rowNumber">;

const rowKey = ({ areaNumber, rowNumber }: RowPosition) => `${areaNumber}/${rowNumber}`;

const getSeatIndex = cachePerRecord(({ areas }: SeatLayout) => {
  const seatsById = new Map<string, Seat>();
  const rows = new Map<string, ReadonlyMap<number, Seat>>();
  for (const area of areas)
    for (const { number, seats } of area.rows ?? []) {
      const seatsByColumn = new Map(seats.map((seat) => [seat.position.columnNumber, seat]));
      rows.set(rowKey({ areaNumber: area.number, rowNumber: number }), seatsByColumn);
      for (const seat of seats) if (!seatsById.has(seat.id)) seatsById.set(seat.id, seat);
    }
  return { seatsById, rows };
});

export const getSeatsById = (layout: SeatLayout): ReadonlyMap<string, Seat> =>
  getSeatIndex(layout).seatsById;

const noSeats: ReadonlyMap<number, Seat> = new Map();

/** The seats of a row by their columns, which are counted from the right. */
export const getRowSeats = (layout: SeatLayout, position: RowPosition) =>
  getSeatIndex(layout).rows.get(rowKey(position)) ?? noSeats;

/** Without seats that the server doesn't list. */
export const getAvailableSeatIds = cachePerRecord(
  ({ seatAvailabilities }: ShowtimeSeatAvailability): ReadonlySet<string> =>
    new Set(
      seatAvailabilities
        .filter(({ status }) => status === SeatAvailabilityStatus.Available)
        .map(({ seatId }) => seatId),
    ),
);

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
