import { groupBy } from "ulk-domain/records";
import type { OrderSeat, Seat } from "ulk-domain/sales-api/contract";

/** A seat of a layout, or as an order keeps it. */
export type LabelledSeat = Seat | OrderSeat;

export const getSeatNumber = (seat: LabelledSeat) =>
  "seatLabel" in seat ? seat.seatLabel : (seat as Seat).label;

const compareSeats = ({ position: one }: LabelledSeat, { position: other }: LabelledSeat) =>
  one.areaNumber - other.areaNumber ||
  one.rowNumber - other.rowNumber ||
  one.columnNumber - other.columnNumber;

/** Cuts a row wherever a seat isn't in the column after the last one. */
const cutIntoRuns = (row: readonly LabelledSeat[]) => {
  const runs: LabelledSeat[][] = [];
  let nextColumn: number | undefined;
  for (const seat of row) {
    const { columnNumber } = seat.position;
    if (columnNumber === nextColumn) runs.at(-1)?.push(seat);
    else runs.push([seat]);
    nextColumn = columnNumber + 1;
  }
  return runs;
};

const numbers = new Intl.Collator(undefined, { numeric: true });

/** Columns are counted from the right, so in most halls the seats are numbered the other way. */
const isNumberedBackwards = (row: readonly LabelledSeat[]) => {
  const [first = "", last = ""] = [row[0], row.at(-1)].map((seat) => seat && getSeatNumber(seat));
  return numbers.compare(first, last) > 0;
};

/** Seats side by side, by area and row, in the order of their numbers. */
export const groupConsecutiveSeats = (seats: readonly LabelledSeat[]) => {
  const rows = groupBy(
    seats.toSorted(compareSeats),
    ({ position }) => `${position.areaNumber}/${position.rowNumber}`,
  );
  return [...rows.values()].flatMap((row) => {
    const runs = cutIntoRuns(row);
    return isNumberedBackwards(row) ? runs.reverse().map((run) => run.reverse()) : runs;
  });
};
