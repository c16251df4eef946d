/*
 * Creates the checks for strings, lists, numbers and functions. Limits that contradict each other
 * throw when a check is created, while a bad value is reported when it runs. The type is tested
 * first, then length or range, then format or items, so that each step can rely on the one before.
 * Strings and lists share the functions for their lengths.
 */
import { checkFor } from "./checkFor.ts";
import type { SchemaCheck } from "./checkFor.ts";
import { findTypeProblem, ValueType } from "./valueTypes.ts";

interface LengthLimits {
  minLength?: number;
  maxLength?: number;
}

/**
 * Missing limits become infinite, so a single limit cannot contradict anything. Equal limits are
 * allowed and demand an exact length.
 */
const assertLengthLimits = ({ minLength = -Infinity, maxLength = Infinity }: LengthLimits) => {
  if (maxLength < minLength) throw new Error("maxLength cannot be less than minLength.");
};

/**
 * Both limits are inclusive: with a `maxLength` of 2, length 2 passes and 3 does not. The text has
 * no path and no full stop, because `checkFor` adds them.
 */
const findLengthProblem = (
  length: number,
  { minLength = 0, maxLength = Infinity }: LengthLimits,
) => {
  if (minLength < 0) throw new Error("minLength cannot be a negative value.");
  if (maxLength < 0) throw new Error("maxLength cannot be a negative value.");
  if (length < minLength) return `length cannot be shorter than ${minLength}`;
  if (length > maxLength) return `length cannot be longer than ${maxLength}`;
  return undefined;
};

export const string = ({ format, ...limits }: LengthLimits & { format?: RegExp } = {}) => {
  assertLengthLimits(limits);
  return checkFor<string>((value) => {
    if (typeof value !== "string") return findTypeProblem(value, ValueType.String);
    const problem = findLengthProblem(value.length, limits);
    if (problem !== undefined || !format) return problem;
    // With the flag "g", `test` would continue where its last call ended.
    return value.search(format) >= 0 ? undefined : `does not match the allowed format: ${format}`;
  });
};

export const nonEmptyString = string({ minLength: 1 });

/** Messages name every item by the same path, without its index. */
export const array = <Item>({
  items,
  ...limits
}: LengthLimits & { items?: SchemaCheck<Item> } = {}): SchemaCheck<readonly Item[]> => {
  assertLengthLimits(limits);
  const isListOfLength = checkFor((value) =>
    Array.isArray(value)
      ? findLengthProblem(value.length, limits)
      : findTypeProblem(value, ValueType.Array),
  );
  // Items are checked only in a list of an allowed length, and the first bad item ends the check.
  return (value, report, path) =>
    isListOfLength(value, report, path) &&
    (!items || (value as unknown[]).every((item) => items(item, report, `${path} item`)));
};

export const number = ({
  min = -Infinity,
  max = Infinity,
}: { min?: number; max?: number } = {}) => {
  if (max < min) throw new Error("max cannot be less than min.");
  return checkFor<number>((value) => {
    const problem = findTypeProblem(value, ValueType.Number);
    // NaN has to stop here: comparisons with it are false, so it would pass both limits below.
    // Infinity is a number and passes if `max` is not set.
    if (problem !== undefined) return problem;
    if (Number(value) < min) return `cannot be less than ${min}`;
    if (Number(value) > max) return `cannot be more than ${max}`;
    return undefined;
  });
};

/** The caller says what the function takes and returns, as in `fn<(filmId: string) => void>()`. */
export const fn = <Type extends (...args: never) => unknown = () => void>() =>
  checkFor<Type>((value) => findTypeProblem(value, ValueType.Function));
