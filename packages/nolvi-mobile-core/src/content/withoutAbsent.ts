import { isEmptyObject, isPlainObject } from "ulk-domain/records";

/**
 * The value without undefined and null fields at any depth, which would hide the defaults. Only what has some is
 * copied: the texts of a language are a lot for a phone.
 */
export const withoutAbsent = <Value>(value: Value): Value => {
  if (typeof value !== "object" || value === null) return value;
  const fields = Object.entries(value);
  const kept = fields.flatMap(([name, field]) =>
    field === undefined || field === null ? [] : [[name, withoutAbsent(field)] as const],
  );
  if (kept.length === fields.length && kept.every(([, field], at) => field === fields[at]![1]))
    return value;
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
