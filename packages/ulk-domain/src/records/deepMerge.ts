import { isNonEmptyPlainObject } from "./objects.ts";

type Whole = readonly unknown[] | ReadonlyMap<unknown, unknown> | Date | RegExp;

/** A record of which any field may be left out, at every depth; lists and instances are whole. */
export type DeepPartial<T> = T extends Whole | ((...args: never[]) => unknown)
  ? T
  : T extends object
    ? { [Key in keyof T]?: DeepPartial<T[Key]> }
    : T;

type Fields = Record<string, unknown>;

/**
 * Merges two records into a new one. Non-empty plain records merge field by field; anything else in
 * the override replaces the base's value, even undefined.
 */
export const deepMerge = <Base extends object>(base: Base, override: DeepPartial<Base>) =>
  mergeRecords(base as Fields, override as Fields) as Base;

const mergeRecords = (base: Fields, override: Fields) => {
  // The override's fields come first. They exist before they are assigned, as a new one named "__proto__" would
  // change the record's prototype.
  const merged: Fields = { ...override, ...base, ...override };
  for (const [key, value] of Object.entries(override)) {
    const baseValue = Object.hasOwn(base, key) ? base[key] : undefined;
    if (isNonEmptyPlainObject(value) && isNonEmptyPlainObject(baseValue))
      merged[key] = mergeRecords(baseValue, value);
  }
  return merged;
};
