import { SeatType } from "../sales-api/contract/seats.ts";
import { translatableTextSchema } from "../validation/sharedSchemas.ts";
import { validators } from "../validation/validators.ts";

const { array, nonEmptyString, number, object, oneOf, optional } = validators;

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

/** A seat as an order keeps it. */
export const orderSeatSchema = object({
  seatId: nonEmptyString,
  seatLabel: seatLabelSchema,
  rowLabel: nonEmptyString,
  position: seatPositionSchema,
  areaCategoryId: nonEmptyString,
  areaName: translatableTextSchema,
});
