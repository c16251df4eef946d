/*
 * Checks the shown, refundable and original price of a ticket line, and whether it counts as
 * discounted. Each row lays its own fields over one basic ticket, sets how fees are shown, and
 * asks for the prices of two such tickets.
 */
import { beforeEach, expect, it } from "vitest";
import { monetaryValueFromAmount as money } from "../../money/money.ts";
import type { OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { resetDomainStores } from "../../stores/stores.ts";
import { BookingMode } from "../../sales-api/contract/shared.ts";
import { setOrderBookingMode } from "../lifecycle/orderChoices.ts";
import { setOrderSettings } from "../order.fixture.ts";
import {
  getRefundableTicketLinePrice,
  getTicketLineOriginalPrice,
  getTicketLinePrice,
  hasOrderLineDiscount,
} from "./ticketLinePrices.ts";

beforeEach(resetDomainStores);

/**
 * On the ticket alone, this means that the fee was kept; a refunded fee needs the status on itself
 * too.
 */
const refunded = { refundStatus: "Refunded" };
const refundable = { refundAvailability: { isAvailable: true } };
const fee = { amount: money(1.25) };

// One ticket costs 12.50 and its fee 1.25
it.each([
  { what: "a ticket", line: {}, price: 27.5, refund: 25 },
  { what: "a fee on top", mode: "Exclusive", line: {}, price: 25, refund: 25 },
  {
    what: "a fee to refund",
    line: { bookingFee: { ...fee, ...refundable } },
    price: 27.5,
    refund: 27.5,
  },
  {
    what: "a paid fee, beside an open reservation",
    isCompleted: true,
    line: {},
    price: 27.5,
    refund: 25,
  },
  { what: "no fee", line: { bookingFee: null }, price: 25, refund: 25 },
  { what: "a kept fee", line: refunded, price: 25, refund: 25 },
  {
    what: "a refunded fee",
    line: { ...refunded, bookingFee: { ...fee, ...refunded } },
    price: 27.5,
    refund: 25,
  },
  { what: "a saving", line: { amountSaved: money(2) }, price: 27.5, refund: 25, original: 31.5 },
  { what: "a discount of nothing", line: { discountId: "d" }, price: 27.5, refund: 25 },
] as const)("two tickets with $what cost $price", ({ line, price, refund, ...more }) => {
  setOrderSettings({ bookingFeeMode: "mode" in more ? more.mode : "Inclusive" });
  // The row's fields come last, so that they can replace the fee or remove it with null.
  const ticket = { price: money(12.5), bookingFee: fee, ...line } as unknown as OrderTicketLine;
  const isCompleted = "isCompleted" in more;
  // An unpaid booking would go without the fee; the completed flag must bring it back to reach
  // 27.50.
  if (isCompleted) setOrderBookingMode(BookingMode.Unpaid);
  expect(getTicketLinePrice(ticket, 2, isCompleted).valueIncludingTax).toBe(price);
  expect(getRefundableTicketLinePrice(ticket, 2).valueIncludingTax).toBe(refund);
  const original = "original" in more ? more.original : undefined;
  // With a saving of 2 each, this is (12.50 + 2 + 1.25) * 2 = 31.50. Without a saving there is no
  // original price.
  expect(getTicketLineOriginalPrice(ticket, 2)?.valueIncludingTax).toBe(original);
  // A discount id is enough, even where nothing was saved.
  expect(hasOrderLineDiscount(ticket)).toBe(Boolean(original) || "discountId" in line);
});
