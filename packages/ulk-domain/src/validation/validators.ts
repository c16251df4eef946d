import { all, any, isEqualTo, oneOf, optional } from "./combinedChecks.ts";
import { object, objectOf } from "./recordChecks.ts";
import { array, fn, nonEmptyString, number, string } from "./valueChecks.ts";
import { ofType, ValueType } from "./valueTypes.ts";

/**
 * Functions that create checks; only `nonEmptyString` is a check itself. A check reports a bad
 * value and never throws; creating one with contradictory options does.
 */
export const validators = {
  all,
  any,
  array,
  isEqualTo,
  number,
  object,
  objectOf,
  oneOf,
  optional,
  string,
  nonEmptyString,
  boolean: () => ofType(ValueType.Boolean),
  fn,
  ofType,
  symbol: () => ofType(ValueType.Symbol),
};
