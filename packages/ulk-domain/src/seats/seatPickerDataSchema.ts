/*
 * What a seat map is given is described here as nested schemas, which are combined into one
 * exported check at the end. The layout and the availability are large records that stay the same
 * between taps, so their checks are wrapped to run once for each record that passes. The other
 * parts, such as the reserved seats and the limits, are checked anew each time.
 */
import { SeatAvailabilityStatus } from "../sales-api/contract/seats.ts";
import type { SchemaCheck } from "../validation/checkFor.ts";
import { translatableTextSchema } from "../validation/sharedSchemas.ts";
import { validators } from "../validation/validators.ts";
import { seatSchema } from "./seatSchemas.ts";

const { array, boolean, nonEmptyString, number, object, objectOf, oneOf, optional } = validators;

/** The server sends null for what is missing. */
const missing = { allowNull: true, allowUndefined: true };
const coordinate = number({ min: -1, max: 101 });
const count = number({ min: 0 });

/** A seat map is checked at every tap, but most of it is the same record with 800 seats. */
const onlyOnce = <Value>(check: SchemaCheck<Value>): SchemaCheck<Value> => {
  // Records are remembered by identity, and only while something else still holds them. One that
  // is changed inside after it has passed isn't checked again, so new data has to come as a new
  // record.
  const passed = new WeakSet<object>();
  return (value, report, path) => {
    // Null and other values that aren't objects are never found here, so they go on to the real
    // check.
    if (passed.has(value as object)) return true;
    const passes = check(value, report, path);
    // Only a pass is remembered, so a bad record is reported again at each check. A WeakSet throws
    // on a primitive, so the wrapped check must accept nothing but objects.
    if (passes) passed.add(value as object);
    return passes;
  };
};

const seatLayoutSchema = object({
  id: nonEmptyString,
  screenId: nonEmptyString,
  boundary: object({ left: coordinate, right: coordinate, top: coordinate }),
  screenBoundary: object({ left: coordinate, right: coordinate }),
  areas: array({
    items: object({
      number: number({ min: 1 }),
      areaCategoryId: nonEmptyString,
      name: translatableTextSchema,
      boundary: object({
        left: coordinate,
        top: coordinate,
        right: coordinate,
        bottom: coordinate,
      }),
      columnCount: count,
      rowCount: count,
      rows: array({
        items: object({
          number: number({ min: 1 }),
          label: nonEmptyString,
          seats: array({ items: seatSchema }),
        }),
      }),
    }),
  }),
});

const areaCategorySchema = object({
  id: nonEmptyString,
  name: translatableTextSchema,
  hopk: optional(nonEmptyString, missing),
  isAllocatedSeating: boolean(),
  isInSeatItemDeliveryAvailable: boolean(),
});

/**
 * A single seat with a status outside the enum makes the whole record fail, and with it the seat
 * map's data.
 */
const seatAvailabilitySchema = object({
  seatAvailabilities: array({
    items: object({
      seatId: nonEmptyString,
      status: oneOf(SeatAvailabilityStatus),
    }),
  }),
  isSoldOut: boolean(),
  summary: object({ totalCount: number(), availableCount: number() }),
  areaCategorySummaries: array({
    items: object({
      areaCategoryId: nonEmptyString,
      totalCount: number(),
      availableCount: number(),
    }),
  }),
});

/** Checks the `SeatMapData` that a seat map is given. */
export const seatPickerDataSchema = object({
  seatLayout: onlyOnce(seatLayoutSchema),
  areaCategories: array({ items: areaCategorySchema }),
  showtimeAreaCategories: optional(
    array({ items: object({ areaCategoryId: nonEmptyString, isAllocatedSeating: boolean() }) }),
    missing,
  ),
  showtimeSeatAvailability: onlyOnce(seatAvailabilitySchema),
  reservedSeatIds: array({ items: nonEmptyString }),
  friendSeatIds: optional(array({ items: nonEmptyString })),
  seatSelectionLimits: object({
    min: count,
    max: number({ min: 1 }),
    limitsPerAreaCategory: optional(objectOf(object({ min: count, max: count }))),
  }),
  screen: object({ id: nonEmptyString, name: translatableTextSchema }),
  siteId: nonEmptyString,
});
