import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { now } from "../../records/now.ts";
import type { OrderRelatedData } from "../../sales-api/contract/orders.ts";
import { startBookings } from "../booking.fixture.ts";
import { completeOrder } from "../completion/completeOrder.ts";
import { addGiftCardPayment } from "../payments/addGiftCardPayment.ts";
import { getOrder } from "./currentOrder.ts";
import { isOrderActionInProgress } from "./inProgressActions.ts";
import { expireOrder, getOrderEnd, settleOrder } from "./settleOrder.ts";
import { storeOrderAnswer } from "./storeOrderAnswer.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { beginWithSeat } = startBookings(chain);
vi.spyOn(console, "info").mockReturnValue();
vi.spyOn(console, "warn").mockReturnValue();

const operation = "GET orders/{orderId}";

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
  expect(isOrderActionInProgress()).toBe(true);
  expect(getOrderEnd()).toBeUndefined();
  await expiring;
  expect(isOrderActionInProgress()).toBe(false);
  expect(getOrderEnd()).toEqual({ orderId: getOrder()!.id });
});

it("keeps what the guest has changed since the server was asked", async () => {
  await chain.interfere(operation, { answerDelay: 500 });
  const settling = settleOrder(getOrder()!.id);
  await expect.poll(async () => (await chain.requests()).at(-1)?.operation).toBe(operation);
  await addGiftCardPayment({ cardNumber: "60000010", pin: "1010" });
  await settling;
  expect(getOrder()!.payments).toHaveLength(1);
});

it("lets an order's own completion decide, however late it is", async () => {
  await addGiftCardPayment({ cardNumber: "60000500", pin: "5050" });
  for (const late of [
    "POST orders/{orderId}/completion",
    "GET orders/completed/{orderId}",
  ] as const)
    await chain.interfere(late, { delay: 500, times: 1 });
  const onBeforeClearOrder = vi.fn(() => expect(getOrderEnd()).toBeUndefined());
  const completing = completeOrder({ onBeforeClearOrder });
  await expect
    .poll(async () => (await chain.requests()).some(({ path }) => path.endsWith("/completion")))
    .toBe(true);
  outdateOrder();
  await chain.interfere(operation, { status: 500, times: 9 });
  await Promise.all([completing, expireOrder()]);
  expect(onBeforeClearOrder).toHaveBeenCalledOnce();
});
