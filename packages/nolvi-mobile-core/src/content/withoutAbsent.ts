import { isEmptyObject, isPlainObject } from "ulk-domain/records";

const isAbsent = (value: unknown) => value === undefined || value === null;

const hasAbsent = (value: unknown): boolean =>
  typeof value === "object" &&
  value !== null &&
  Object.values(value).some((field) => isAbsent(field) || hasAbsent(field));

/**
 * The value without undefined and null fields at any depth, which would hide the defaults. Only what has some is
 * copied: the texts of a language are a lot for a phone.
 */
export const withoutAbsent = <Value>(value: Value): Value => {
  if (!hasAbsent(value)) return value;
  const kept = Object.entries(value as object).flatMap(([name, field]) =>
    isAbsent(field) ? [] : [[name, withoutAbsent(field)] as const],
  );
  if (Array.isArray(value)) return kept.map(([, field]) => field) as Value;
  return Object.fromEntries(kept) as Value;
};

/** A copy without empty records, which would replace the defaults when merged. */
export const withoutEmptyRecords = <Fields extends object>(fields: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([key, value]) => {
      const field = isPlainObject(value) ? withoutEmptyRecords(value) : value;
      return isEmptyObject(field) ? [] : [[key, field]];
    }),
  ) as Partial<Fields>;
