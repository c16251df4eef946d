/*
 * Checks loadOrderOutcome against a demo server. Each row brings a newly begun order into one
 * situation, and the outcome is then loaded by the order's ID alone.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { startBookings } from "../booking.fixture.ts";
import { addGiftCardPayment } from "../payments/addGiftCardPayment.ts";
import { createRedirectPayment } from "../payments/redirectPayment.ts";
import { getOrderId } from "./currentOrder.ts";
import { loadOrderOutcome } from "./orderOutcome.ts";
import type { OrderOutcome } from "./orderOutcome.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { beginWithSeat } = startBookings(chain);
vi.spyOn(console, "info").mockReturnValue();

/**
 * Assigned before each test, but the table below is built earlier, so its rows may read this only
 * inside act.
 */
let orderId: string;
beforeEach(async () => {
  await beginWithSeat();
  orderId = getOrderId()!;
});

const beginPayment = () =>
  createRedirectPayment({ webPaymentMethodId: 3, redirectReturnUrl: "https://app.example/" });

it.each([
  { what: "an unpaid order", state: "Open", act: async () => {} },
  { what: "one with a payment in progress", state: "Paying", act: beginPayment },
  {
    what: "one whose payment was declined",
    state: "Open",
    act: async () => {
      // A payment has to exist before it can be declined; its Declined status then no longer
      // counts, and Paying turns back into Open.
      await beginPayment();
      await chain.settlePayment("Declined");
    },
  },
  {
    what: "one that a gift card has paid in part",
    state: "Open",
    act: () => addGiftCardPayment({ cardNumber: "60000010", pin: "1010" }),
  },
  {
    what: "one that was paid while the app was closed",
    state: "Completed",
    act: async () => {
      await beginPayment();
      await chain.settlePayment("Completed");
      await chain.setPendingAnswers(1);
    },
  },
  { what: "a cancelled one", state: "Gone", act: () => chain.send(`DELETE orders/${orderId}`) },
] satisfies { what: string; state: OrderOutcome["state"]; act: () => Promise<unknown> }[])(
  "reports $what as $state",
  async ({ state, act }) => {
    await act();
    // Compares the state only, not the response or completion that comes with it.
    expect(await loadOrderOutcome(orderId)).toMatchObject({ state });
  },
);

// Only a payment that isn't found may count as none. If a 400 did too, an order that is being paid
// would be reported as Open.
it("fails when the server doesn't return the payment", async () => {
  await chain.interfere("GET orders/{orderId}/payments/redirect/current", { status: 400 });
  await expect(loadOrderOutcome(orderId)).rejects.toMatchObject({ statusCode: 400 });
});
