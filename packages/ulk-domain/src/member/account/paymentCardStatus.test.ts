/*
 * Checks a card's status and last digits against a clock fixed in the middle of March 2025, so
 * that the results don't depend on the day of the run.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { getCardLastFourDigits, getPaymentCardStatus } from "./paymentCardStatus.ts";

beforeAll(() => void vi.useFakeTimers({ now: new Date("2025-03-15T12:00:00") }));
afterAll(() => void vi.useRealTimers());

// March leaves 0 months and April 1, so a threshold of 1 separates them. January 2026 is 10 months
// away, which is below 11.
test.each([
  { month: 3, year: 25, threshold: 1, status: "ExpiringSoon" },
  { month: 3, year: 2025, threshold: 1, status: "ExpiringSoon" },
  { month: 2, year: 25, threshold: 1, status: "Expired" },
  { month: 12, year: 24, threshold: 1, status: "Expired" },
  { month: 4, year: 25, threshold: 1, status: "Active" },
  { month: 1, year: 26, threshold: 11, status: "ExpiringSoon" },
  { month: undefined, year: 24, threshold: 1, status: "Active" },
])("in March 2025, a card until $month/$year is $status", ({ month, year, threshold, status }) => {
  const card = { maskedCardNumber: "", expiryMonth: month, expiryYear: year };
  expect(getPaymentCardStatus(card, threshold)).toBe(status);
});

// The last number has digits, but not at its end, so none are returned.
test.each([
  ["•••• •••• •••• 4242", "4242"],
  ["4000000000001881", "1881"],
  ["**** 77", "77"],
  ["4242 ****", ""],
])("of %s, the guest reads '%s'", (maskedCardNumber, digits) =>
  expect(getCardLastFourDigits({ maskedCardNumber })).toBe(digits),
);
