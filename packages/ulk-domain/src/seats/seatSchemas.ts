import { SeatType } from "../sales-api/contract/seats.ts";
import { validators } from "../validation/validators.ts";
import { ValueType } from "../validation/valueTypes.ts";

const { array, nonEmptyString, number, object, ofType, oneOf, optional, string } = validators;

/** Seats come from the server, which sends null for a label that is missing. */
const seatLabelSchema = optional(nonEmptyString, { allowNull: true, allowUndefined: true });

const seatPositionSchema = object({
  areaNumber: number({ min: 1 }),
  columnNumber: number({ min: 1 }),
  rowNumber: number({ min: 1 }),
});

const seatTypeSchema = oneOf(SeatType);

/** A seat of a layout. */
export const seatSchema = object({
  id: nonEmptyString,
  areaCategoryId: nonEmptyString,
  position: seatPositionSchema,
  seatGroupIds: array({ items: nonEmptyString }),
  label: seatLabelSchema,
  rowLabel: nonEmptyString,
  type: seatTypeSchema,
});

const nameSchema = optional(string(), { allowNull: true, allowUndefined: true });

/**
 * A seat as an order keeps it. It can be sold whatever the chain calls it, also without any name, and whatever else the
 * server says about its place.
 */
export const orderSeatSchema = object({
  seatId: nonEmptyString,
  seatLabel: nameSchema,
  rowLabel: nameSchema,
  position: ofType(ValueType.Object),
  areaCategoryId: nonEmptyString,
  areaName: ofType(ValueType.Object),
});
