import { readDate } from "./readDate.ts";

/** A number is in milliseconds since 1970. */
export type DateValue = Date | number | string;

const isoDate = /^\d{4}-\d\d-\d\d/;
const dateLength = "2026-03-01".length;

/** Parses a text in the given format, by default in the server's. */
export const toDate = (value: DateValue, format?: string, languageTag?: string) => {
  if (value instanceof Date) return value;
  if (typeof value === "number") return new Date(value);
  if (typeof value !== "string")
    throw new Error(
      `Cannot parse date. Only Date, number and string values can be parsed, ${typeof value} received.`,
    );
  if (format !== undefined) return readDate(value, format, languageTag);
  // Engines accept almost any text as a date.
  if (!isoDate.test(value)) return new Date(NaN);
  // A date alone means midnight on the phone, but engines read it as midnight in UTC.
  return new Date(value.length === dateLength ? `${value}T00:00` : value);
};
