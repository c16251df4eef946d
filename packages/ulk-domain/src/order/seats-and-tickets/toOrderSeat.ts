/*
 * Turns a seat of a layout into the record that an order keeps, with the name of the area whose
 * number equals the areaNumber in the seat's position.
 */
import type { OrderSeat, Seat, SeatLayoutArea } from "../../sales-api/contract/seats.ts";

/** A seat of a layout as an order keeps it. */
export const toOrderSeat = (seat: Seat, areas: readonly SeatLayoutArea[]): OrderSeat => {
  const { id, areaCategoryId, position, label, rowLabel } = seat;
  const area = areas.find(({ number }) => number === position.areaNumber);
  // The area's name is part of the record, so a seat whose area isn't in the list can't be mapped.
  if (!area) throw new Error("Cannot map Seat to OrderSeat without an area");
  return {
    seatId: id,
    areaCategoryId,
    position,
    seatLabel: label,
    rowLabel,
    areaName: area.name,
  };
};
