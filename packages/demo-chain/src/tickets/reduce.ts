import type { DiscountCalculation, MonetaryValue } from "ulk-domain/sales-api/contract";
import { minus, price } from "../chain/money.ts";

const amountAfter = (amount: number, { type, ...figures }: DiscountCalculation) => {
  const { specialPrice = amount, percentageOff = 0, priceOff = 0 } = figures;
  if (type === "SpecialPrice") return specialPrice;
  return type === "PriceOff" ? amount - priceOff : amount * (1 - percentageOff / 100);
};

/** Rounded to whole percent: rounded amounts would otherwise make it a cent too much or too little. */
const taxOf = ({ valueIncludingTax, valueExcludingTax }: MonetaryValue) =>
  valueExcludingTax ? Math.round((valueIncludingTax / valueExcludingTax - 1) * 100) : 0;

/** The price after a discount, never higher than before, and what the guest saves. */
export const reduce = (before: MonetaryValue, calculation: DiscountCalculation) => {
  const amount = before.valueIncludingTax;
  const after = Math.min(amount, Math.max(0, amountAfter(amount, calculation)));
  const reduced = price(after, taxOf(before));
  const amountSaved: MonetaryValue = {
    valueIncludingTax: minus(amount, reduced.valueIncludingTax),
    valueExcludingTax: minus(before.valueExcludingTax, reduced.valueExcludingTax),
    tax: minus(before.tax, reduced.tax),
  };
  return { price: reduced, amountSaved };
};
