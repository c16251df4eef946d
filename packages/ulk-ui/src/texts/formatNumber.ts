/**
 * Turns numbers into texts with configurable separators, and amounts that people typed back into
 * numbers. `parseNumber` guards the formatting and throws for what isn't numeric, while a missing
 * value gives the placeholder before it gets there. Reading an amount is lenient instead: it drops
 * unknown characters, and gives 0 where no number is left.
 */
export interface NumberFormat {
  decimalSeparator: string;
  decimalPrecision: number;
  thousandsSeparator: string;
  /** Shown for a missing value. */
  nonNumberPlaceholder: string;
}

/** Numeric texts such as "12" are accepted too. */
export type NumberValue = number | string | null | undefined;

export const parseNumber = (value: Exclude<NumberValue, null | undefined>, formatter: string) => {
  // `Number` would turn an empty list into 0 and a `Date` into milliseconds, so objects are
  // refused before it sees them.
  const number = typeof value === "object" ? NaN : Number(value);
  if (Number.isNaN(number))
    throw new Error(`${formatter} - received a non numerically assigned value: ${value}`);
  return number;
};

/** Binary fractions can be slightly too small: 1.005 is stored as 1.00499999999999989… */
const roundingCorrection = 0.00000001;

export const formatNumber = (value: NumberValue, format: NumberFormat) => {
  if (value === undefined || value === null) return format.nonNumberPlaceholder;
  const number = parseNumber(value, "formatNumber");
  const { decimalPrecision, decimalSeparator, thousandsSeparator } = format;
  const factor = 10 ** decimalPrecision;
  // With two decimals, 1.005 becomes 100.500001, then 101, then 1.01. The sign is left out until
  // the end, so -1.005 gives "-1.01": `Math.round` alone rounds negative halves towards zero.
  const rounded = Math.round((Math.abs(number) + roundingCorrection) * factor) / factor;
  const [digits = "", decimals] = rounded.toFixed(decimalPrecision).split(".");
  const grouped =
    digits.length > 3 ? digits.replace(/\B(?=(\d{3})+$)/g, () => thousandsSeparator) : digits;
  const formatted = decimals ? `${grouped}${decimalSeparator}${decimals}` : grouped;
  return number < 0 ? `-${formatted}` : formatted;
};

/** Parses an amount such as "$1,234.50". Parentheses mean a negative one: "(12.50)". */
export const parseFormattedNumber = (value: string | number, decimalSeparator: string) => {
  if (typeof value === "number") return value;
  const kept = Array.from(value).filter(
    (character) => /[\d()-]/.test(character) || character === decimalSeparator,
  );
  // With "," as the separator, "1.234,50" has already lost its dot here, and "1234,50" becomes
  // "1234.50".
  const text = kept.join("").replace(decimalSeparator, ".");
  const isInParentheses = /^\(.*\)$/.test(text);
  const amount = Math.abs(Number(text.replace(/[()-]/g, ""))) || 0;
  const minusCount = text.split("-").length - 1;
  return (minusCount % 2 === 1) !== isInParentheses ? -amount : amount;
};
