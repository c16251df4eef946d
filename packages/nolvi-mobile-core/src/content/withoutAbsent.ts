import { isPlainObject } from "ulk-domain/records";

/** A copy without the fields that hold nothing, at every depth: they hide no defaults laid under it. */
export const withoutAbsent = <Value>(value: Value): Value => {
  if (Array.isArray(value)) return value.map(withoutAbsent) as Value;
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([key, field]) =>
      field === undefined || field === null ? [] : [[key, withoutAbsent(field)]],
    ),
  ) as Value;
};
