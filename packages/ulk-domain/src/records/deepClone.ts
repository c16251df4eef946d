import { isNonEmptyPlainObject } from "./isPlainObject.ts";

/**
 * Copies lists, dates and non-empty plain records at every depth. Everything else is shared, empty
 * records included: what may be written into needs an empty record of its own.
 */
export const deepClone = <Value>(value: Value): Value => copy(value) as Value;

const copy = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(copy);
  if (value instanceof Date) return new Date(value);
  if (!isNonEmptyPlainObject(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, copy(field)]));
};
