/*
 * Checks when an order that has run out of time, or that the server no longer has, is ended in the
 * app, and when it has to stay. The tests make the demo server slow or failing, run an action on a
 * newly begun order and mostly look at getOrderEnd. Several don't await the action at once, so
 * that they can look at the state or change it while a request is under way.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { now } from "../../records/now.ts";
import type { OrderRelatedData } from "../../sales-api/contract/orders.ts";
import { startBookings } from "../booking.fixture.ts";
import { completeOrder } from "../completion/completeOrder.ts";
import { addGiftCardPayment } from "../payments/addGiftCardPayment.ts";
import { createRedirectPayment } from "../payments/redirectPayment.ts";
import { getOrder, hasOrderCustomer } from "./currentOrder.ts";
import { isOrderActionInProgress } from "./inProgressActions.ts";
import { setOrderCustomer } from "./orderCustomer.ts";
import { refetchOrder } from "./refetchOrder.ts";
import { expireOrder, getOrderEnd, settleOrder } from "./settleOrder.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { beginWithSeat } = startBookings(chain);
vi.spyOn(console, "info").mockReturnValue();
vi.spyOn(console, "warn").mockReturnValue();

const operation = "GET orders/{orderId}";
const lena = { name: { givenName: "Lena" }, email: "lena@post.example" };

/** By the phone's clock, its time is over. */
const outdateOrder = () =>
  storeOrderAnswer({
    order: { ...getOrder()!, expiresAt: new Date(now() - 1).toISOString() },
    relatedData: {} as OrderRelatedData,
  });

beforeEach(beginWithSeat);

it("disables an order's controls until it is known whether it has ended", async () => {
  outdateOrder();
  await chain.interfere(operation, { status: 500, delay: 100, times: 1 });
  const expiring = expireOrder();
  // Nothing has been awaited since the call, so expireOrder must disable the controls before its
  // first wait.
  expect(isOrderActionInProgress()).toBe(true);
  expect(getOrderEnd()).toBeUndefined();
  await expiring;
  expect(isOrderActionInProgress()).toBe(false);
  // Unlike the end of an order that the server no longer has, this one has no value for mayBePaid.
  expect(getOrderEnd()).toEqual({ orderId: getOrder()!.id });
});

it("ends an order when a change finds that the server no longer has it", async () => {
  const orderId = getOrder()!.id;
  await chain.send(`DELETE orders/${orderId}`);
  // After the failure, runOrderAction fetches the order again and settles it as not found, but
  // still rejects with the 404.
  await expect(setOrderCustomer(lena)).rejects.toMatchObject({ statusCode: 404 });
  expect(getOrderEnd()).toEqual({ orderId, mayBePaid: false });
});

it.each([
  { what: "settled", ask: () => settleOrder(getOrder()!.id) },
  { what: "fetched again", ask: () => refetchOrder(getOrder()!) },
])("keeps what the guest has changed while the order is $what", async ({ ask }) => {
  await chain.interfere(operation, { answerDelay: 500, times: 1 });
  const asking = ask();
  // The customer must be saved only once the order's request has arrived, so that its answer comes
  // after the change.
  await expect.poll(async () => (await chain.requests()).at(-1)?.operation).toBe(operation);
  // Saving puts a new order object into the store. fetchOnce then no longer finds the one it began
  // with and doesn't store its answer.
  await setOrderCustomer(lena);
  await asking;
  expect(hasOrderCustomer()).toBe(true);
});

it.each([
  { server: "keeps it, too", getAnswer: () => ({ body: { order: getOrder(), relatedData: {} } }) },
  { server: "doesn't answer", getAnswer: () => ({ status: 500 }) },
])("keeps an order that may be paid past its time if the server $server", async (row) => {
  await createRedirectPayment({
    webPaymentMethodId: 3,
    redirectReturnUrl: "https://app.example/",
  });
  outdateOrder();
  // The row is spread after the default status, so its 500 replaces the 200. getAnswer runs after
  // outdateOrder and thus returns the order with its time over.
  await chain.interfere(operation, { status: 200, ...row.getAnswer(), times: 3 });
  const countRequests = async () =>
    (await chain.requests()).filter((sent) => sent.operation === operation).length;
  const before = await countRequests();
  const expiring = expireOrder();
  // Waits for at least two more requests: if there were 4 before, for the 6th. One answer alone
  // must not have ended the order.
  await expect.poll(countRequests).toBeGreaterThan(before + 1);
  expect(getOrderEnd()).toBeUndefined();
  await chain.settlePayment("Completed");
  await expiring;
  expect(getOrderEnd()).toMatchObject({ completion: { status: "Completed" } });
});

it("lets an order's own completion decide, however late it is", async () => {
  await addGiftCardPayment({ cardNumber: "60000500", pin: "5050" });
  for (const late of [
    "POST orders/{orderId}/completion",
    "GET orders/completed/{orderId}",
  ] as const)
    await chain.interfere(late, { delay: 500, times: 1 });
  // Called by completeOrder, it shows that expireOrder hasn't ended the order by then.
  const onBeforeClearOrder = vi.fn(() => expect(getOrderEnd()).toBeUndefined());
  const completing = completeOrder({ onBeforeClearOrder });
  await expect
    .poll(async () => (await chain.requests()).some(({ path }) => path.endsWith("/completion")))
    .toBe(true);
  // Outdated only once the completion request has arrived, so that expiry and completion overlap.
  outdateOrder();
  await chain.interfere(operation, { status: 500, times: 9 });
  await Promise.all([completing, expireOrder()]);
  expect(onBeforeClearOrder).toHaveBeenCalledOnce();
});
