import type { MonetaryValue } from "ulk-domain/sales-api/contract";

const inHundredths = (amount: number) => Math.round(Number((amount * 100).toFixed(4)));
const round = (amount: number) => inHundredths(amount) / 100;

/** A price that includes the given tax, in percent. */
export const price = (amount: number, taxInPercent = 0): MonetaryValue => {
  const valueIncludingTax = round(amount);
  const valueExcludingTax = round(amount / (1 + taxInPercent / 100));
  return {
    valueIncludingTax,
    valueExcludingTax,
    tax: round(valueIncludingTax - valueExcludingTax),
  };
};

export const noMoney = price(0);

/** Adds up in hundredths, so that sums never drift. */
export const total = (...values: (MonetaryValue | undefined)[]): MonetaryValue => {
  const sum = (field: keyof MonetaryValue) =>
    values.reduce((all, value) => all + inHundredths(value?.[field] ?? 0), 0) / 100;
  return {
    valueIncludingTax: sum("valueIncludingTax"),
    valueExcludingTax: sum("valueExcludingTax"),
    tax: sum("tax"),
  };
};

/** a - b for plain amounts. */
export const minus = (a: number, b: number) => (inHundredths(a) - inHundredths(b)) / 100;
