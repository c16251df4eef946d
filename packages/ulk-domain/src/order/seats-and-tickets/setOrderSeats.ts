/*
 * Converts layout seats to the form that an order keeps, and makes a list of such seats the
 * guest's choice. The list is validated first, then either the pending selection is dropped or
 * selectSeats stores a new one.
 */
import { logger } from "../../logger/logger.ts";
import { haveSameElements } from "../../records/isDeepEqual.ts";
import type { OrderSeat, Seat, SeatLayoutArea } from "../../sales-api/contract/seats.ts";
import { orderSeatSchema } from "../../seats/seatSchemas.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { validators } from "../../validation/validators.ts";
import { getSavedOrderSeatIds } from "../contents/orderShowtimeContents.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { selectSeats } from "./selectShowtime.ts";

/** A seat of a layout as an order keeps it. */
export const toOrderSeat = (seat: Seat, areas: readonly SeatLayoutArea[]): OrderSeat => {
  const { id, areaCategoryId, position, label, rowLabel } = seat;
  const area = areas.find(({ number }) => number === position.areaNumber);
  // The area's name is part of the result, so a seat whose area number isn't in the list can't be
  // converted.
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

const isSeatList = validators.array({ items: orderSeatSchema });

/** Selecting the seats that the order already has restores its tickets too. */
export const setOrderSeats = (showtimeId: string, selectedSeats: readonly OrderSeat[]) => {
  assertIds("Cannot set seats", { showtimeId });
  if (!isSeatList(selectedSeats, logger.error, "selectedSeats"))
    throw new Error("Cannot set seats. Provided selectedSeats are invalid.");
  const seatIds = selectedSeats.map(({ seatId }) => seatId);
  // An empty list would also match an order without saved seats. Dropping the selection then would
  // lose tickets that were picked first, whereas selectSeats keeps them.
  if (seatIds.length > 0 && haveSameElements(seatIds, getSavedOrderSeatIds(showtimeId)))
    updateOrderSelections({ showtime: undefined });
  else selectSeats(showtimeId, selectedSeats);
};
