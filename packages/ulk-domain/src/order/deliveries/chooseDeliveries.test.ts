/*
 * Checks how chosen deliveries end up in the request for the items, and how a parcel gets its fee.
 * Deliveries are stored first and lines are then pointed at them by id, since an unknown id is
 * refused. The first test only builds the request, while the second saves a gift shop order to the
 * demo server.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it } from "vitest";
import type { ItemDelivery } from "../../sales-api/contract/deliveries.ts";
import type { OrderResponse } from "../../sales-api/contract/orders.ts";
import { startBookings } from "../booking.fixture.ts";
import { beginFoodOrder, chooseFood } from "../food.fixture.ts";
import { createItemsRequest } from "../items/createItemsRequest.ts";
import { saveOrderItems } from "../items/saveOrderItems.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { storeOrderAnswer } from "../lifecycle/storeOrderAnswer.ts";
import { seat } from "../tickets.fixture.ts";
import {
  setOrderItemDeliveries,
  setOrderItemDelivery,
  setOrderItemsDelivery,
} from "./chooseDeliveries.ts";
import { findInSeatDelivery } from "./currentDeliveries.ts";
import { getOrderDeliveryFee } from "./postalDelivery.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { startAfresh } = startBookings(chain);

beforeEach(async () => {
  await startAfresh();
  await beginFoodOrder();
});

it("sends each delivery with its items, except counter pickups", () => {
  chooseFood("water");
  // Water is chosen twice to get two lines of the same item, of which only this one is moved to
  // the counter.
  const [{ id: waterId } = { id: "" }] = chooseFood("water");
  chooseFood("pretzel-stick");
  const schedule = { type: "ShowtimeDeliveryWindow", showtimeDeliveryWindowId: "late" } as const;
  const toSeats: ItemDelivery = {
    id: "seats",
    method: "InSeatDelivery",
    showtimeId: "show",
    schedule,
  };
  const seats = [seat("stalls", "A1"), seat("stalls", "A2")];
  setOrderItemDeliveries([
    { ...toSeats, seats, comment: "No ice" },
    { id: "counter", method: "CounterPickup" },
    { id: "unused", method: "ServiceAreaPickup", schedule: { type: "OnRequest" } },
  ]);
  // All lines come first, then the exception. The other way round, the water would go back to the
  // seats.
  setOrderItemsDelivery("seats");
  setOrderItemDelivery(waterId, "counter");
  const { items, itemDeliveries } = createItemsRequest();
  // Seats are sent as ids, without the comment.
  expect(itemDeliveries).toEqual([{ ...toSeats, seatIds: ["A1", "A2"] }]);
  // The water for the counter is now last, because its line moves to the end, and it is sent
  // without a delivery.
  expect(items.map(({ itemId, deliveryId }) => [itemId, deliveryId])).toEqual([
    ["water", "seats"],
    ["pretzel-stick", "seats"],
    ["water", undefined],
  ]);
  // Any seat of the delivery finds it, here the second, but the window of the schedule must match
  // too.
  expect(findInSeatDelivery("show", "A2", schedule)?.id).toBe("seats");
  const early = { ...schedule, showtimeDeliveryWindowId: "early" };
  expect(findInSeatDelivery("show", "A2", early)).toBeUndefined();
  expect(() => setOrderItemsDelivery("nowhere")).toThrow(
    "Cannot set delivery for order items. Delivery not found.",
  );
});

it("sends gifts as a parcel, with its delivery fee", async () => {
  storeOrderAnswer((await chain.send<OrderResponse>("POST orders/gift-shop")).body);
  chooseFood("mug");
  setOrderItemDeliveries([{ id: "parcel", method: "PostalDelivery" }]);
  setOrderItemsDelivery("parcel");
  // Assigning a parcel isn't enough for a fee: that comes with the postal method, chosen below.
  expect(getOrderDeliveryFee()).toBeUndefined();
  const price = { valueIncludingTax: 4.9, valueExcludingTax: 4.12, tax: 0.78 };
  const name = { text: "Parcel", translations: [] };
  updateOrderSelections({
    itemPostalDeliveryMethod: { id: "parcel", name, deliveryFee: { price } },
  });
  expect(getOrderDeliveryFee()).toEqual(price);
  await saveOrderItems();
  expect(getOrder()?.itemDeliveries).toMatchObject([{ postalDeliveryMethodId: "parcel" }]);
  // The fee must be the same once the order is saved.
  expect(getOrderDeliveryFee()).toEqual(price);
});
