import type { MaskitoPreprocessor } from "@maskito/core";
import { writeTypedDate } from "./datePattern.ts";

/** The highest first figure of a day and of a month. */
const highestStart: Partial<Record<string, number>> = { d: 3, m: 1 };

/** What stands in the field after one more sign: "5" for a month can only be "05", and so is "1/". */
const addSign = (text: string, sign: string, pattern: string): string => {
  const [part = "", next = ""] = pattern.slice(text.length);
  const isFigure = /\d/.test(sign);
  if (!/[ymd]/.test(part)) {
    if (!part) return text;
    return isFigure ? addSign(text + part, sign, pattern) : text + part;
  }
  const highest = highestStart[part];
  const isStart = next === part;
  if (isFigure) return isStart && Number(sign) > (highest ?? 9) ? `${text}0${sign}` : text + sign;

  const lastFigure = text.slice(-1);
  const isEarlyEnd = highest !== undefined && !isStart && lastFigure !== "0";
  return isEarlyEnd ? `${text.slice(0, -1)}0${lastFigure}${next}` : text;
};

/** Has a mask take days and months as people type them, such as "1/5/1990". */
export const completeDateParts =
  (pattern: string): MaskitoPreprocessor =>
  ({ elementState, data }, action) => {
    const { value, selection } = elementState;
    if (action !== "insert" || selection[1] < value.length) return { elementState, data };
    const text = Array.from(data).reduce(
      (before, sign) => addSign(before, sign, pattern),
      value.slice(0, selection[0]),
    );
    return { elementState: { value: "", selection: [0, 0] }, data: text };
  };

/** Has a mask take a pasted date as other apps write it, "1990-12-25", in place of what was typed. */
export const takeIsoDate =
  (pattern: string): MaskitoPreprocessor =>
  ({ elementState, data }) => {
    const date = data.trim();
    if (!/^\d{4}-\d{2}-\d{2}$/.test(date)) return { elementState, data };
    return { elementState: { value: "", selection: [0, 0] }, data: writeTypedDate(date, pattern) };
  };
