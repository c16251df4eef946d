import type { MaskitoPreprocessor } from "@maskito/core";
import { formatTypedDate } from "./datePattern.ts";

/** The highest first digit of a day and of a month. */
const highestFirstDigit: Partial<Record<string, number>> = { d: 3, m: 1 };

/** Adds a typed character. Completes months and days: "5" and "5/" become "05" for a month. */
const addCharacter = (text: string, character: string, pattern: string): string => {
  const [part = "", next = ""] = pattern.slice(text.length);
  const isDigit = /\d/.test(character);
  if (!/[ymd]/.test(part)) {
    if (!part) return text;
    return isDigit ? addCharacter(text + part, character, pattern) : text + part;
  }
  const highest = highestFirstDigit[part];
  const isStart = next === part;
  if (isDigit)
    return isStart && Number(character) > (highest ?? 9)
      ? `${text}0${character}`
      : text + character;

  const lastDigit = text.slice(-1);
  const isEarlyEnd = highest !== undefined && !isStart && lastDigit !== "0";
  return isEarlyEnd ? `${text.slice(0, -1)}0${lastDigit}${next}` : text;
};

/** Lets a mask accept days and months without a leading zero, such as "1/5/1990". */
export const completeDateParts =
  (pattern: string): MaskitoPreprocessor =>
  ({ elementState, data }, action) => {
    const { value, selection } = elementState;
    if (action !== "insert" || selection[1] < value.length) return { elementState, data };
    const text = Array.from(data).reduce(
      (before, character) => addCharacter(before, character, pattern),
      value.slice(0, selection[0]),
    );
    return { elementState: { value: "", selection: [0, 0] }, data: text };
  };

/** Lets a mask accept a pasted ISO date such as "1990-12-25", which replaces the typed text. */
export const takeIsoDate =
  (pattern: string): MaskitoPreprocessor =>
  ({ elementState, data }) => {
    const date = data.trim();
    if (!/^\d{4}-\d{2}-\d{2}$/.test(date)) return { elementState, data };
    return { elementState: { value: "", selection: [0, 0] }, data: formatTypedDate(date, pattern) };
  };
