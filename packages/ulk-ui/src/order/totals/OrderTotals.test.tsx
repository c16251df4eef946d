/*
 * Checks which lines the order totals draw, in which order and with which amounts, under different
 * fee, tax and tip settings of the chain. Each case configures the domain, stores the same example
 * order, sets a tip if it has one, draws the component and compares the text of its lines.
 */
import { configurationSettings } from "ulk-domain/configuration";
import type { Configuration } from "ulk-domain/configuration";
import { setOrderTipPercentage } from "ulk-domain/order/deliveries";
import type { DeepPartial } from "ulk-domain/records";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test } from "vitest";
import { draw } from "../../root/testing/draw.tsx";
import { storeExampleOrder } from "../exampleOrder.ts";
import { WexelOrderTotalsComponent } from "./OrderTotals.tsx";

const url = "https://kino.example";

/**
 * Resets first, so that a case names only the settings in which it differs from the defaults.
 */
const setOrderSettings = (order: DeepPartial<Configuration["order"]>) => {
  configurationSettings.reset();
  configurationSettings.setConfig({
    api: { url, authTokenProvider: async () => "" },
    cdn: { wexel: { url } },
    order,
  });
};

beforeEach(resetDomainStores);

interface Case {
  what: string;
  order: DeepPartial<Configuration["order"]>;
  config?: { showBookingFee: boolean };
  tip?: number;
  /**
   * From top to bottom, with nothing left out. With the fee on top, 39.45 + 12.00 = 51.45, and
   * 2.25 more makes 53.70. With tax on top, hiding the separate fee lowers the subtotal from 48.81
   * by 2.04 to 46.77.
   */
  rows: string[];
}

// Tickets for 39.45 with fees of 2.25, and food for 12.00
test.each<Case>([
  {
    what: "fee and tax included",
    order: { bookingFeeMode: "Inclusive" },
    rows: ["Total $53.70", "Includes booking fee $2.25", "Your savings $4.00"],
  },
  {
    what: "fee on top",
    order: { bookingFeeMode: "Exclusive" },
    rows: ["Subtotal $51.45", "Booking fee $2.25", "Total $53.70", "Your savings $4.00"],
  },
  {
    what: "tax on top",
    order: { taxMode: "Exclusive" },
    rows: [
      "Subtotal (Incl. booking fee of $2.04) $48.81",
      "Tax $4.89",
      "Total $53.70",
      "Your savings $3.64",
    ],
  },
  {
    what: "the line of an included fee hidden",
    order: { bookingFeeMode: "Inclusive" },
    config: { showBookingFee: false },
    rows: ["Total $53.70", "Your savings $4.00"],
  },
  {
    what: "fee hidden",
    order: { bookingFeeMode: "Exclusive", taxMode: "Exclusive" },
    config: { showBookingFee: false },
    rows: ["Subtotal $46.77", "Tax $4.68", "Total $51.45", "Your savings $3.64"],
  },
  {
    what: "a tip of 10 percent",
    order: { tip: { isEnabled: true } },
    tip: 10,
    rows: ["Tip (10%) $1.20", "Total $54.90", "Includes booking fee $2.25", "Your savings $4.00"],
  },
])("totals with $what", async ({ order, config, tip, rows }) => {
  setOrderSettings(order);
  storeExampleOrder();
  // Needs the stored order. The tip is a share of the food alone: 10% of 12.00 is 1.20, which
  // lifts the total from 53.70 to 54.90.
  if (tip) setOrderTipPercentage(tip);
  await draw(<WexelOrderTotalsComponent config={config ?? {}} />);
  // These come in document order, so the comparison also fails on a line that is misplaced or one
  // too many.
  const lines = [...document.querySelectorAll<HTMLElement>(".wx-order-line")];
  expect(lines.map((line) => line.innerText.replace(/\s+/g, " "))).toEqual(rows);
});
