/*
 * Runs abandonOrder against a demo server and checks both of its effects. The stores have changed
 * as soon as it returns, so they are read directly; the cancellation is sent without being
 * awaited, so the tests poll the server for it. The server is shared by the tests while the stores
 * are reset before each, so an order is looked up by its own ID.
 */
import { startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { defaultOrderSelections } from "../../stores/OrderSelections.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import { startBookings } from "../booking.fixture.ts";
import { abandonOrder } from "./abandonOrder.ts";
import { setWebPaymentStatuses } from "./webPayments.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
startBookings(chain);
const { orders } = ulkapiClient.instance.v1;

/**
 * Not cleared here between tests: an error logged by an earlier one would add to the count that
 * the last one expects to be 1.
 */
const logged = vi.spyOn(console, "error").mockReturnValue();
vi.spyOn(console, "info").mockReturnValue();
beforeEach(resetDomainStores);

/**
 * Creates the order on the server and puts it into the stores by hand. The action that it leaves
 * running lets a test see that abandoning drops it.
 */
const startOrder = async () => {
  const { order } = await orders.create.standard({ siteId: "hafenspeicher", bookingMode: "Paid" });
  runInAction(() => {
    stores.order.data.order = order;
    stores.order.data.selections = { ...defaultOrderSelections, siteId: order.siteId };
    stores.orderTemporary.data.inProgressActions.set("1", "save-order-tip");
  });
  return order.id;
};

// Clearing and cancelling are independent: the Pending order is cleared but not cancelled, the
// Declined one is cancelled but stays in the store.
it.each([
  { what: "clears and cancels an order", payment: "NotStarted", clearState: true },
  { what: "leaves one that is being paid", payment: "Pending", clearState: true },
  { what: "keeps an expired one readable", payment: "Declined", clearState: false },
] as const)("$what", async ({ payment, clearState }) => {
  const orderId = await startOrder();
  setWebPaymentStatuses({ Embedded: payment });
  abandonOrder(clearState);
  const { order, selections, webPaymentStatuses } = stores.order.data;
  expect(order?.id).toBe(clearState ? undefined : orderId);
  expect(selections.siteId).toBe(clearState ? undefined : "hafenspeicher");
  expect(webPaymentStatuses).toEqual(clearState ? {} : { Embedded: payment });
  expect(stores.orderTemporary.data.inProgressActions.size).toBe(0);
  // A cancellation has been sent before this, but on a busy machine it may arrive after it.
  await orders.getById(orderId).catch(() => undefined);
  const isCancelled = async () =>
    (await chain.requests()).some(
      ({ method, path }) => method === "DELETE" && path.endsWith(orderId),
    );
  // For Pending, the poll is satisfied by its first look. The request above gives a cancellation
  // sent by mistake the time to show up.
  await expect.poll(isCancelled).toBe(payment !== "Pending");
});

it("cancels an order after a gap in the network", async () => {
  const orderId = await startOrder();
  // The order can only vanish from the chain's list if the cancellation is sent again after this
  // 500.
  await chain.interfere("DELETE orders/{orderId}", { status: 500 });
  abandonOrder();
  await expect.poll(async () => (await chain.orders()).map(({ id }) => id)).not.toContain(orderId);
});

it("only logs a failed cancellation, and works without an order", async () => {
  const orderId = await startOrder();
  // Repeated, so that no later try can succeed and hide the failure.
  await chain.interfere("DELETE orders/{orderId}", { status: 400, times: 9 });
  // The first call clears the order, so the second finds no ID and returns without a request. That
  // is why one error is logged, not two.
  abandonOrder();
  abandonOrder();
  await expect
    .poll(() => String(logged.mock.lastCall))
    .toContain(`Failed to cancel order with ID: ${orderId}.`);
  expect(logged).toHaveBeenCalledTimes(1);
});
