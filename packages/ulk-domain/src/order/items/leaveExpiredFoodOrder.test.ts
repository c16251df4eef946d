/*
 * Runs a food order against a demo server twice: once until its time has passed, when the food
 * must carry over to a new order, and once until its completion fails, when it must not. The
 * second part goes on with the order that the first one created.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, expect, it, vi } from "vitest";
import { startBookings } from "../booking.fixture.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { setItemDeliveriesComment } from "../deliveries/chooseDeliveries.ts";
import { getItemDeliveriesComment } from "../deliveries/currentDeliveries.ts";
import { beginFoodOrder, chooseFood, pickUpFood } from "../food.fixture.ts";
import { createStandardOrder } from "../lifecycle/createOrder.ts";
import { getOrderId, getOrderSiteId } from "../lifecycle/currentOrder.ts";
import { settleOrder } from "../lifecycle/settleOrder.ts";
import { leaveExpiredFoodOrder } from "./leaveExpiredFoodOrder.ts";
import { saveOrderItems } from "./saveOrderItems.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
afterAll(() => void vi.useRealTimers());
// The till has removed the order already when it is cancelled.
vi.spyOn(console, "error").mockReturnValue();

it("the food of an expired order goes into the next one", async () => {
  await startBookings(chain).startAfresh();
  const { id } = await beginFoodOrder();
  // The water is saved with the order and the pretzel stick is only chosen, so both kinds have to
  // survive.
  chooseFood("water");
  await saveOrderItems();
  chooseFood("pretzel-stick");
  setItemDeliveriesComment("No salt");
  // Nothing has expired yet, so this call must leave the order alone.
  leaveExpiredFoodOrder();
  expect(getOrderId()).toBe(id);

  // The clocks of the phone and the server both move by one hour, 3,600,000 ms. Only Date is
  // faked, because the requests still need real timers.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 3_600_000 });
  await chain.moveClock({ hours: 1 });
  leaveExpiredFoodOrder();
  // The order is gone but its site stays chosen, ready for the next one.
  expect([getOrderId(), getOrderSiteId()]).toEqual([undefined, "hafenspeicher"]);
  await createStandardOrder({ siteId: "hafenspeicher" });
  pickUpFood();
  await saveOrderItems();
  expect(
    getOrderItems()
      .map(({ itemId }) => itemId)
      .toSorted(),
  ).toEqual(["pretzel-stick", "water"]);
  expect(getItemDeliveriesComment()).toBe("No salt");

  // The guest has paid, and the server couldn't complete the order: nobody pays for the same food again.
  const orderId = getOrderId()!;
  // The request itself succeeds with status 200, and the failure is in the body.
  const failed = { status: 200, body: { orderId, status: "Failed" } };
  await chain.interfere("GET orders/{orderId}/completion", failed);
  await chain.send(`DELETE orders/${orderId}`);
  // Has to come before leaving, which reads from the settled order whether the guest may have
  // paid.
  await settleOrder(orderId);
  leaveExpiredFoodOrder();
  expect([getOrderId(), getOrderItems()]).toEqual([undefined, []]);
});
