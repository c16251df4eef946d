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
 * Lays one record over another. Non-empty plain records merge field by field; anything else in the
 * override replaces the base's value, also a field that is present without a value.
 */
export const deepMerge = <Base extends object>(base: Base, override: DeepPartial<Base>) =>
  mergeRecords(base as Fields, override as Fields) as Base;

// Built from entries: assigning to a field named "__proto__" would change the record's prototype.
const mergeRecords = (base: Fields, override: Fields): Fields =>
  Object.fromEntries([
    ...Object.entries(override).map(([key, value]) => {
      const below = Object.hasOwn(base, key) ? base[key] : undefined;
      const areRecords = isNonEmptyPlainObject(value) && isNonEmptyPlainObject(below);
      return [key, areRecords ? mergeRecords(below, value) : value];
    }),
    ...Object.entries(base).filter(([key]) => !Object.hasOwn(override, key)),
  ]);
