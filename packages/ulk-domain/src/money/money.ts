import type { MonetaryValue } from "../sales-api/contract/shared.ts";

type Optional<Value> = Value | null | undefined;

/**
 * Whole hundredths, halves upwards. The product is first rounded to four places, because
 * 1.005 * 100 is 100.49999999999999. Adding 0 turns -0 into 0, which would be shown with its sign.
 */
const toHundredths = (amount: number) => Math.round(Math.round(amount * 100 * 1e4) / 1e4) + 0;

const hundredthsOf = (value: Optional<MonetaryValue>, field: keyof MonetaryValue) =>
  toHundredths(value?.[field] ?? 0);

const eachField = (getHundredths: (field: keyof MonetaryValue) => number): MonetaryValue => ({
  valueIncludingTax: getHundredths("valueIncludingTax") / 100,
  valueExcludingTax: getHundredths("valueExcludingTax") / 100,
  tax: getHundredths("tax") / 100,
});

export const zeroMonetaryValue: Readonly<MonetaryValue> = Object.freeze({
  valueIncludingTax: 0,
  valueExcludingTax: 0,
  tax: 0,
});

/** An amount without tax. */
export const monetaryValueFromAmount = (amount: number): MonetaryValue => ({
  valueIncludingTax: amount,
  valueExcludingTax: amount,
  tax: 0,
});

/** Absent values count as 0. */
export const sumMonetaryValues = (...values: Optional<MonetaryValue>[]) =>
  eachField((field) => values.reduce((sum, value) => sum + hundredthsOf(value, field), 0));

/** For payments, which are plain numbers. */
export const sumAmounts = (...amounts: number[]) =>
  amounts.reduce((sum, amount) => sum + toHundredths(amount), 0) / 100;

export const subtractMonetaryValue = (
  value: Optional<MonetaryValue>,
  subtrahend: Optional<MonetaryValue>,
) => eachField((field) => hundredthsOf(value, field) - hundredthsOf(subtrahend, field));

export const multiplyMonetaryValue = (value: Optional<MonetaryValue>, factor: number) =>
  eachField((field) => toHundredths((hundredthsOf(value, field) * factor) / 100));

/** Nothing can be sold at a price that the server has left without its amount. */
export const hasAmount = ({ price }: { price: MonetaryValue }) =>
  Number.isFinite(price.valueIncludingTax);

export const isZeroMonetaryValue = (value: MonetaryValue) => value.valueIncludingTax === 0;

/** For sorting, the lowest first. */
export const compareMonetaryValues = (a: MonetaryValue, b: MonetaryValue) =>
  a.valueIncludingTax - b.valueIncludingTax;

/** The first of the lowest. */
export const minimumMonetaryValue = (values: readonly MonetaryValue[]) => {
  const [minimum] = values.toSorted(compareMonetaryValues);
  if (!minimum) throw new Error("Cannot get minimum monetary value of empty array.");
  return minimum;
};

export const sumPrices = (lines: readonly { price?: Optional<MonetaryValue> }[]) =>
  sumMonetaryValues(...lines.map((line) => line.price));

export const sumAmountsSaved = (lines: readonly { amountSaved?: Optional<MonetaryValue> }[]) =>
  sumMonetaryValues(...lines.map((line) => line.amountSaved));
