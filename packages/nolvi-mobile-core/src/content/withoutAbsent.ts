import { isEmptyObject, isPlainObject } from "ulk-domain/records";

/** A deep copy without undefined and null fields, which would hide the defaults. */
export const withoutAbsent = <Value>(value: Value): Value => {
  if (Array.isArray(value)) return value.map(withoutAbsent) as Value;
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([key, field]) =>
      field === undefined || field === null ? [] : [[key, withoutAbsent(field)]],
    ),
  ) as Value;
};

/** A copy without empty records, which would replace the defaults when merged. */
export const withoutEmptyRecords = <Fields extends object>(fields: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([key, value]) => {
      const field = isPlainObject(value) ? withoutEmptyRecords(value) : value;
      return isEmptyObject(field) ? [] : [[key, field]];
    }),
  ) as Partial<Fields>;
