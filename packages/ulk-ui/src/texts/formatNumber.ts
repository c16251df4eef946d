export interface NumberFormat {
  decimalSeparator: string;
  decimalPrecision: number;
  thousandsSeparator: string;
  /** Stands for a value that is missing. */
  nonNumberPlaceholder: string;
}

/** Numbers are also written as texts: "12". */
export type NumberValue = number | string | null | undefined;

export const readNumber = (value: Exclude<NumberValue, null | undefined>, formatter: string) => {
  const number = typeof value === "object" ? NaN : Number(value);
  if (Number.isNaN(number))
    throw new Error(`${formatter} - received a non numerically assigned value: ${value}`);
  return number;
};

/** Binary fractions lie a little below what people typed: 1.005 is 1.00499999999999989… */
const tooLittle = 0.00000001;

export const formatNumber = (value: NumberValue, format: NumberFormat) => {
  if (value === undefined || value === null) return format.nonNumberPlaceholder;
  const number = readNumber(value, "formatNumber");
  const { decimalPrecision, decimalSeparator, thousandsSeparator } = format;
  const factor = 10 ** decimalPrecision;
  const rounded = Math.round((Math.abs(number) + tooLittle) * factor) / factor;
  const [digits = "", decimals] = rounded.toFixed(decimalPrecision).split(".");
  const grouped =
    digits.length > 3 ? digits.replace(/\B(?=(\d{3})+$)/g, () => thousandsSeparator) : digits;
  const written = decimals ? `${grouped}${decimalSeparator}${decimals}` : grouped;
  return number < 0 ? `-${written}` : written;
};

/** Reads an amount as people write it: "$1,234.50", or "(12.50)" for what is owed. */
export const parseFormattedNumber = (value: string | number, decimalSeparator: string) => {
  if (typeof value === "number") return value;
  const kept = Array.from(value).filter(
    (sign) => /[\d()-]/.test(sign) || sign === decimalSeparator,
  );
  const text = kept.join("").replace(decimalSeparator, ".");
  const isInParentheses = /^\(.*\)$/.test(text);
  const amount = Math.abs(Number(text.replace(/[()-]/g, ""))) || 0;
  const signs = text.split("-").length - 1;
  return (signs % 2 === 1) !== isInParentheses ? -amount : amount;
};
