/*
 * Maps the name of a type to a predicate, and makes checks from that. `findTypeProblem` looks up
 * the predicate and words the message, which other checks reuse before they go on to limits;
 * `ofType` wraps it as a check of its own. The names serve as keys and as message text alike, so
 * renaming one changes what is reported.
 */
import { isPlainObject } from "../records/objects.ts";
import { checkFor } from "./checkFor.ts";

/** The types that a check can require, by the names used in messages. */
export const ValueType = {
  Array: "Array",
  Boolean: "boolean",
  Date: "Date",
  Element: "Element",
  Error: "Error",
  Function: "Function",
  Map: "Map",
  Null: "null",
  Number: "number",
  Object: "object",
  Promise: "Promise",
  Set: "Set",
  String: "string",
  Symbol: "Symbol",
  RegExp: "RegExp",
  Undefined: "undefined",
  WeakMap: "WeakMap",
  WeakSet: "WeakSet",
} as const;
export type ValueType = (typeof ValueType)[keyof typeof ValueType];

const isOfType = {
  Array: (value): value is readonly unknown[] => Array.isArray(value),
  boolean: (value) => typeof value === "boolean",
  Date: (value) => value instanceof Date,
  // Where there is no DOM, `Element` is not defined and `instanceof` alone would throw; this way
  // the value just fails.
  Element: (value): value is Element => typeof Element !== "undefined" && value instanceof Element,
  Error: (value): value is Error => value instanceof Error && typeof value.message === "string",
  Function: (value) => typeof value === "function",
  Map: (value) => value instanceof Map,
  null: (value) => value === null,
  number: (value): value is number => typeof value === "number" && !Number.isNaN(value),
  object: isPlainObject,
  Promise: (value) => value instanceof Promise,
  Set: (value) => value instanceof Set,
  string: (value) => typeof value === "string",
  Symbol: (value) => typeof value === "symbol",
  RegExp: (value) => value instanceof RegExp,
  undefined: (value) => value === undefined,
  WeakMap: (value) => value instanceof WeakMap,
  WeakSet: (value) => value instanceof WeakSet,
} satisfies Record<ValueType, (value: unknown) => boolean>;

/**
 * Reads the type from the guard of the predicate, so "number" gives `number`. This works because
 * `satisfies` keeps the type of each predicate instead of widening it to one that returns a
 * boolean.
 */
type TypeNamed<Name extends ValueType> = (typeof isOfType)[Name] extends ((
  value: unknown,
) => value is infer Value)
  ? Value
  : never;

export const findTypeProblem = (value: unknown, type: ValueType) =>
  isOfType[type](value) ? undefined : `must be of type '${type}'`;

export const ofType = <Name extends ValueType>(type: Name) =>
  checkFor<TypeNamed<Name>>((value) => findTypeProblem(value, type));
