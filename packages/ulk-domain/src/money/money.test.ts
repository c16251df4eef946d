/*
 * Checks that sums, differences and products of money come out in whole hundredths, with halves
 * rounded upwards. Expected amounts in the table are built without tax, so a separate test covers
 * values whose three fields differ.
 */
import { expect, it } from "vitest";
import {
  minimumMonetaryValue,
  monetaryValueFromAmount,
  multiplyMonetaryValue,
  subtractMonetaryValue,
  sumMonetaryValues,
  zeroMonetaryValue,
} from "./money.ts";

const money = monetaryValueFromAmount;

// Half of 0.05 is 2.5 hundredths, which rounds up to 3, while -2.5 rounds up to -2. toEqual tells
// -0 from 0, so the last row fails if the sign of -500 * 0 survives.
it.each([
  { sum: "no values", result: sumMonetaryValues(), amount: 0 },
  { sum: "absent values", result: sumMonetaryValues(undefined, null), amount: 0 },
  { sum: "0.1 + 0.2", result: sumMonetaryValues(money(0.1), money(0.2)), amount: 0.3 },
  { sum: "1.005 alone", result: sumMonetaryValues(money(1.005)), amount: 1.01 },
  { sum: "-0.025 alone", result: sumMonetaryValues(money(-0.025)), amount: -0.02 },
  { sum: "0.3 - 0.1", result: subtractMonetaryValue(money(0.3), money(0.1)), amount: 0.2 },
  { sum: "10 * 0.125", result: multiplyMonetaryValue(money(10), 0.125), amount: 1.25 },
  { sum: "1.99 * 3", result: multiplyMonetaryValue(money(1.99), 3), amount: 5.97 },
  { sum: "0.05 * 0.5", result: multiplyMonetaryValue(money(0.05), 0.5), amount: 0.03 },
  { sum: "-5 * 0, without a sign", result: multiplyMonetaryValue(money(-5), 0), amount: 0 },
])("$sum is $amount", ({ result, amount }) => expect(result).toEqual(money(amount)));

it("computes each field on its own", () => {
  const ticket = { valueIncludingTax: 12.1, valueExcludingTax: 11, tax: 1.1 };
  // As floats, 1.1 + 1.1 + 1.1 is 3.3000000000000003; as hundredths it is 330 / 100.
  expect(sumMonetaryValues(ticket, ticket, ticket)).toEqual({
    valueIncludingTax: 36.3,
    valueExcludingTax: 33,
    tax: 3.3,
  });
});

it("finds the first of the lowest values, and fails without any", () => {
  const lowest = { ...zeroMonetaryValue, tax: 1 };
  // The first two zeros tie, because tax isn't compared, and toBe proves that the stable sort
  // keeps the earlier object.
  expect(minimumMonetaryValue([money(2), lowest, zeroMonetaryValue])).toBe(lowest);
  expect(() => minimumMonetaryValue([])).toThrow(
    "Cannot get minimum monetary value of empty array.",
  );
});
