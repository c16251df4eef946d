/*
 * Checks which lines a completed order's totals show, in which order and with which sums, for
 * combinations of fee mode, display mode and delivery. Each case sets the configuration, draws the
 * component and compares the text of its lines.
 */
import { configurationSettings } from "ulk-domain/configuration";
import type { BookingFeeMode } from "ulk-domain/configuration";
import type { CompletedOrderTotalsDisplayMode } from "ulk-domain/order/totals";
import type { Order } from "ulk-domain/sales-api/contract";
import { expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { createExampleOrder, exampleMoney } from "../exampleOrder.ts";
import { CompletedOrderTotals } from "./CompletedOrderTotals.tsx";

interface Case {
  what: string;
  bookingFeeMode: BookingFeeMode;
  displayMode: CompletedOrderTotalsDisplayMode;
  /**
   * Laid over the example order, for cases that need more than the booking fee.
   */
  fields?: Partial<Order>;
  /**
   * The complete list from top to bottom; an extra or missing line fails the case.
   */
  rows: string[];
}

const url = "https://kino.example";
const parcel = { type: "GiftShop", totalItemDeliveryFee: exampleMoney(4.9) } as const;

// The sums hang together: 53.70 - 2.25 = 51.45 without the fee, and 53.70 - 4.90 = 48.80 without
// the postage.
test.each<Case>([
  {
    what: "included fees",
    bookingFeeMode: "Inclusive",
    displayMode: "NotRefunded",
    rows: ["Total $53.70", "Includes booking fee $2.25", "Your savings $4.00"],
  },
  {
    what: "separate fees",
    bookingFeeMode: "Exclusive",
    displayMode: "NotRefunded",
    rows: ["Subtotal $51.45", "Booking fee $2.25", "Total $53.70", "Your savings $4.00"],
  },
  {
    what: "a fee that is not refunded",
    bookingFeeMode: "Inclusive",
    displayMode: "Refundable",
    rows: ["Total refundable $51.45", "Booking fee (non-refundable) $2.25"],
  },
  {
    what: "a parcel",
    bookingFeeMode: "Inclusive",
    displayMode: "NotRefunded",
    fields: parcel,
    rows: ["Subtotal $48.80", "Postage fee $4.90", "Total $53.70", "Your savings $4.00"],
  },
])("a completed order with $what", async ({ bookingFeeMode, displayMode, fields, rows }) => {
  const api = { url, authTokenProvider: async () => "" };
  // Has to come before drawing, since the fee mode decides the lines.
  configurationSettings.setConfig({ api, cdn: { wexel: { url } }, order: { bookingFeeMode } });
  const order = createExampleOrder({
    status: "Completed",
    booking: { id: "booking", mode: "Paid", totalBookingFee: exampleMoney(2.25) },
    ...fields,
  });
  await draw(<CompletedOrderTotals order={order} displayMode={displayMode} />);
  const lines = [...document.querySelectorAll<HTMLElement>(".wx-order-line")];
  // innerText may hold line breaks between label and price; they are folded into single spaces.
  expect(lines.map((line) => line.innerText.replace(/\s+/g, " "))).toEqual(rows);
});
