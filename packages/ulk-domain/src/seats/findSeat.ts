import type { Seat, SeatLayout, SeatPosition } from "../sales-api/contract/seats.ts";
import { getRowSeats, getSeatsById } from "./seatIndex.ts";
import { getSeatLayout } from "./seatLayouts.ts";

export const findSeatAtPosition = (layout: SeatLayout, position: SeatPosition) =>
  getRowSeats(layout, position).get(position.columnNumber);

/** Undefined until the layout is loaded. */
export const findSeatById = (seatLayoutId: string, seatId: string) => {
  const layout = getSeatLayout(seatLayoutId);
  return layout && getSeatsById(layout).get(seatId);
};

interface SeatLabels {
  seatLayoutId: string;
  rowLabel: string;
  seatLabel: string;
}

/** By the labels on the seat itself. A row may continue in the next area, with the same label. */
export const findSeatByLabels = ({ seatLayoutId, rowLabel, seatLabel }: SeatLabels) =>
  getSeatLayout(seatLayoutId)
    ?.areas.flatMap(({ rows }) => rows ?? [])
    .filter(({ label }) => label === rowLabel)
    .flatMap(({ seats }) => seats)
    .find(({ label }) => label === seatLabel);

/** The rest of its sofa, or the wheelchair place of a companion; undefined for a single seat. */
export const getGroupedSeats = (layout: SeatLayout, { position, seatGroupIds }: Seat) =>
  seatGroupIds?.length
    ? [...getRowSeats(layout, position).values()].filter(({ id }) => seatGroupIds.includes(id))
    : undefined;
