import { isPlainObject } from "../records/objects.ts";
import type { Defaults } from "./defaults/Defaults.ts";

type Fields = Record<string, unknown>;

const isPresent = (value: unknown) => value !== null && value !== undefined;

/**
 * Fills in what the server has left out, and removes each null. Pages read records as the contract
 * describes them, so one without a list would otherwise take down all that are shown with it.
 * A parsed response of a thousand showtimes is completed in place: copies would take far longer.
 */
export const completeRecord = <Value>(record: Value, defaults?: Defaults<NonNullable<Value>>) =>
  isPresent(record) ? (complete(record, defaults) as Value) : record;

const complete = (value: unknown, defaults: unknown): unknown => {
  if (typeof defaults === "function")
    return isPresent(value) ? complete(value, defaults()) : undefined;
  if (Array.isArray(value)) return completeList(value, Array.isArray(defaults) ? defaults[0] : {});
  if (Array.isArray(defaults)) return [];
  if (isPlainObject(value)) return completeFields(value, defaults as Fields | undefined);
  if (typeof defaults === "object") return completeFields({}, defaults as Fields);
  return value ?? defaults;
};

const completeList = (list: unknown[], defaults: unknown) => {
  const entries = list.includes(null) ? list.filter(isPresent) : list;
  if (typeof entries[0] === "object")
    for (let index = 0; index < entries.length; index++)
      entries[index] = complete(entries[index], defaults);
  return entries;
};

const completeFields = (record: Fields, defaults: Fields = {}) => {
  let hasNull = false;
  for (const key in record) {
    const value = record[key];
    if (value === null) hasNull = true;
    else if (typeof value === "object") record[key] = complete(value, defaults[key]);
  }
  const fields = hasNull ? removeNulls(record) : record;
  for (const key in defaults) {
    if (fields[key] !== undefined) continue;
    const value = complete(undefined, defaults[key]);
    if (value !== undefined) fields[key] = value;
  }
  return fields;
};

/** Deleting them would slow down each later access to the record. */
const removeNulls = (record: Fields) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));
