import { all, any, isEqualTo, oneOf, optional } from "./combinedChecks.ts";
import { object, objectOf } from "./recordChecks.ts";
import { array, fn, nonEmptyString, number, string } from "./valueChecks.ts";
import { ofType, ValueType } from "./valueTypes.ts";

/**
 * The language of schemas: each entry makes a check, only `nonEmptyString` is one. A check never
 * throws for a bad value, it reports it; building one with options that make no sense throws.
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
