import { Refusal } from "./operations.ts";

/** Returns the value with its type, or refuses the request and names the field. */
export type Shape<T> = (value: unknown, field: string) => T;

const invalidField = (field: string, expected: string) =>
  new Refusal(400, { message: `${field || "The body"} must be ${expected}.`, field });

const of =
  <T>(expected: string, fits: (value: unknown) => value is T): Shape<T> =>
  (value, field) => {
    if (!fits(value)) throw invalidField(field, expected);
    return value;
  };

export const text = of("a text", (value) => typeof value === "string");
export const number = of("a number", (value): value is number => Number.isFinite(value));
export const flag = of("true or false", (value) => typeof value === "boolean");

/** A number in a query or a form, where everything is text. */
export const numberText: Shape<number> = (value, field) => {
  const parsed = typeof value === "string" && value.trim() ? Number(value) : NaN;
  if (!Number.isFinite(parsed)) throw invalidField(field, "a number");
  return parsed;
};

/** Any value, written as JSON where everything is text. */
export const jsonText: Shape<unknown> = (value, field) => {
  try {
    return JSON.parse(text(value, field));
  } catch {
    throw invalidField(field, "JSON");
  }
};

export const oneOf = <T extends string>(...values: T[]) =>
  of(`one of ${values.join(", ")}`, (value): value is T => values.includes(value as T));

/** Absent and null are the same. */
export const optional =
  <T>(shape: Shape<T>): Shape<T | undefined> =>
  (value, field) =>
    value === undefined || value === null ? undefined : shape(value, field);

export const list =
  <T>(shape: Shape<T>): Shape<T[]> =>
  (value, field) => {
    if (!Array.isArray(value)) throw invalidField(field, "a list");
    return value.map((item, index) => shape(item, `${field}[${index}]`));
  };

/** A record with exactly these fields: any other field is refused. */
export const record =
  <T extends object>(fields: { [K in keyof T]-?: Shape<T[K]> }): Shape<T> =>
  (value, field) => {
    if (typeof value !== "object" || value === null || Array.isArray(value))
      throw invalidField(field, "a record");
    const path = (key: string) => (field ? `${field}.${key}` : key);
    const unknown = Object.keys(value).find((key) => !Object.hasOwn(fields, key));
    if (unknown) throw invalidField(path(unknown), "left out");
    return Object.fromEntries(
      Object.entries<Shape<unknown>>(fields).map(([key, shape]) => [
        key,
        shape((value as Record<string, unknown>)[key], path(key)),
      ]),
    ) as T;
  };

/** A record with any fields, such as a form that is defined by the chain's content. */
export const anyRecord = of(
  "a record",
  (value): value is Record<string, unknown> =>
    typeof value === "object" && value !== null && !Array.isArray(value),
);

export const check = <T>(body: unknown, shape: Shape<T>): T => shape(body, "");

/** For queries in which each name occurs once; `listIn` reads lists. */
export const checkQuery = <T>(query: URLSearchParams, shape: Shape<T>): T =>
  check(Object.fromEntries(query), shape);
