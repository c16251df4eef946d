import { formatNumber, parseNumber } from "./formatNumber.ts";
import type { NumberFormat, NumberValue } from "./formatNumber.ts";

/** "%s" stands for the symbol, "%v" for the amount without a minus. */
export interface CurrencyForms {
  pos: string;
  neg?: string;
  zero?: string;
}

export interface CurrencyFormat extends NumberFormat {
  symbol: string;
  format: string | CurrencyForms;
}

const chooseForm = (amount: number, format: string | CurrencyForms) => {
  if (typeof format === "string")
    return amount < 0 ? format.replace("-", "").replace("%v", "-%v") : format;
  const { pos, neg = `-${pos}`, zero = pos } = format;
  if (amount === 0) return zero;
  return amount > 0 ? pos : neg;
};

/** An amount that isn't whole has its cents in any currency, as the guest pays them too. */
const withCents = (amount: number, format: CurrencyFormat) => {
  const decimalPrecision = Math.max(format.decimalPrecision, 2);
  const isWhole = Number(amount.toFixed(format.decimalPrecision)) === Number(amount.toFixed(2));
  return isWhole ? format : { ...format, decimalPrecision };
};

export const formatCurrency = (value: NumberValue, format: CurrencyFormat) => {
  if (value === undefined || value === null) return format.nonNumberPlaceholder;
  const amount = parseNumber(value, "formatCurrency");
  const formattedAmount = formatNumber(Math.abs(amount), withCents(amount, format));
  // The symbol stays beside its amount at the end of a line.
  // Functions, because "$" is special in a replacement text.
  return chooseForm(amount, format.format)
    .replace(/ /g, "\u00a0")
    .replace("%s", () => format.symbol)
    .replace("%v", () => formattedAmount);
};
