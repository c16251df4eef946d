import type { MaskitoOptions } from "@maskito/core";
import type { NumberFormat } from "../../texts/formatNumber.ts";

type AmountFormat = Pick<NumberFormat, "thousandsSeparator" | "decimalPrecision">;
type ElementState = Parameters<NonNullable<MaskitoOptions["postprocessors"]>[number]>[0];

/**
 * The index of the decimal separator, or -1. Phones offer that of their own language, not of the app's:
 * so in English "12,5" has decimals too, and only "1,250" has none.
 */
const findDecimalSeparator = (text: string, thousandsSeparator: string): number => {
  const last = Math.max(text.lastIndexOf("."), text.lastIndexOf(","));
  const [before, after] = [text.slice(0, last), text.slice(last + 1)];
  if (text[last] === thousandsSeparator && after.length === 3 && /[1-9]/.test(before)) return -1;
  // The last separator of "12.5," was typed by mistake.
  const earlier = last > 0 && after === "" ? findDecimalSeparator(before, thousandsSeparator) : -1;
  return earlier < 0 ? last : earlier;
};

const tidy = ({ value, selection }: ElementState, format: AmountFormat): ElementState => {
  const { thousandsSeparator, decimalPrecision } = format;
  const separator = findDecimalSeparator(value, thousandsSeparator);
  // "1,25" may become "1,250".
  const decimals =
    value[separator] === thousandsSeparator ? Math.max(decimalPrecision, 2) : decimalPrecision;
  const end = separator < 0 ? value.length : separator + 1 + decimals;
  const keep = (text: string) =>
    Array.from(text)
      .filter((character, index) => index === separator || (index < end && !/[.,]/.test(character)))
      .join("");
  const [from, to] = selection;
  return {
    value: keep(value),
    selection: [keep(value.slice(0, from)).length, keep(value.slice(0, to)).length],
  };
};

/** Removes everything else from an amount: "$1,234.567" becomes "1234.56". */
export const amountMask = (format: AmountFormat): MaskitoOptions => ({
  mask: /^-?[\d.,]*$/,
  // Before a change too: without its last digits "1,250.00" would be 1.25.
  preprocessors: [({ elementState, data }) => ({ elementState: tidy(elementState, format), data })],
  postprocessors: [(elementState) => tidy(elementState, format)],
});

/** Parses a text that matches the mask. */
export const readAmount = (text: string) => Number(text.replace(",", "."));
