/*
 * Checks the sums of completed orders in a table of cases, one for each combination of display
 * mode, refund and order type that matters here. Each case is computed twice, with the booking fee
 * inside the prices and apart from them, and the amounts including tax are compared.
 */
import { expect, it } from "vitest";
import { monetaryValueFromAmount as money } from "../../money/money.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { completedOrder, setOrderSettings } from "../order.fixture.ts";
import { getCompletedOrderTotals } from "./completedOrderTotals.ts";
import type { CompletedOrderTotalsDisplayMode } from "./completedOrderTotals.ts";

/**
 * The original fee of 3.75 less the present 2.50 means that 1.25 of the fee has been refunded,
 * which is the fee expected in the "Refunded" cases.
 */
const order = (isFeeRefundable = false) =>
  ({
    totalPrice: money(30),
    totalRefunded: money(14),
    booking: { totalBookingFee: money(2.5), originalBookingFee: money(3.75) },
    tip: { amount: money(1.5), refundStatus: "NotRefunded" },
    refundAvailability: { isBookingFeeRefundable: isFeeRefundable },
  }) as unknown as Partial<Order>;
const tipRefunded = { tip: { amount: money(1.5), refundStatus: "Refunded" } } as const;
/**
 * The delivery fee is taken off the subtotal but stays in the total: 20 - 4.90 = 15.10.
 */
const gift = { type: "GiftShop", totalPrice: money(20), totalItemDeliveryFee: money(4.9) } as const;

interface Case {
  what: string;
  mode: CompletedOrderTotalsDisplayMode;
  fields: Partial<Order>;
  /** Subtotal with the fee in the prices and apart, booking fee, tip, total. */
  totals: [included: number, apart: number, fee: number, tip: number, total: number];
}

// A kept fee leaves 30 - 2.50 = 27.50 to refund, and the subtotal is 27.50 - 1.50 = 26 in both fee
// modes. For "refunded", 14 less the refunded fee of 1.25 is 12.75 when the fee is apart.
it.each<Case>([
  { what: "bought", mode: "NotRefunded", fields: order(), totals: [28.5, 26, 2.5, 1.5, 30] },
  { what: "to refund", mode: "Refundable", fields: order(true), totals: [28.5, 26, 2.5, 1.5, 30] },
  {
    what: "with a kept fee",
    mode: "Refundable",
    fields: order(),
    totals: [26, 26, 2.5, 1.5, 27.5],
  },
  { what: "refunded", mode: "Refunded", fields: order(), totals: [14, 12.75, 1.25, 0, 14] },
  {
    what: "refunded with its tip",
    mode: "Refunded",
    fields: { ...order(), ...tipRefunded },
    totals: [12.5, 11.25, 1.25, 1.5, 14],
  },
  {
    what: "without its refunded tip",
    mode: "NotRefunded",
    fields: { ...order(), ...tipRefunded },
    totals: [30, 27.5, 2.5, 0, 30],
  },
  { what: "of gifts", mode: "Refundable", fields: gift, totals: [15.1, 15.1, 0, 0, 20] },
])("an order $what", ({ mode, fields, totals }) => {
  // The setting is made before the call because the totals read it while they are computed.
  const sumsWith = (bookingFeeMode: "Inclusive" | "Exclusive") => {
    setOrderSettings({ bookingFeeMode });
    return getCompletedOrderTotals(completedOrder(fields), mode);
  };
  const { subtotal, bookingFee, tip, total } = sumsWith("Exclusive");
  // The fee mode changes no sum but the subtotal, so the others are taken from one run.
  const sums = [sumsWith("Inclusive").subtotal, subtotal, bookingFee, tip, total];
  expect(sums.map((sum) => sum.valueIncludingTax)).toEqual(totals);
});
