/*
 * Checks that a choice of pickup, seat or table reaches the lines of the cart, and that repeating
 * the same choice changes nothing. Each test starts with a new food order on a demo server,
 * chooses food, assigns a delivery and then reads the lines and current deliveries back.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it } from "vitest";
import { startBookings } from "../booking.fixture.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { beginFoodOrder, chooseFood } from "../food.fixture.ts";
import { saveOrderItems } from "../items/saveOrderItems.ts";
import { getOrderSelections } from "../lifecycle/currentOrder.ts";
import { deliverItemsToLocation, deliverItemsToSeat, pickUpItems } from "./assignDeliveries.ts";
import { getCurrentItemDeliveries } from "./currentDeliveries.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { startAfresh } = startBookings(chain);

beforeEach(async () => {
  await startAfresh();
  await beginFoodOrder();
});

const onRequest = { type: "OnRequest" } as const;
const immediate = { type: "Immediate" } as const;

/** The method of each line's delivery. */
const getMethods = () =>
  getOrderItems().map(({ itemId, deliveryId }) => [
    itemId,
    getCurrentItemDeliveries().find(({ id }) => id === deliveryId)?.method,
  ]);

it("collects only what is prepared as a delivery, and saves that once", async () => {
  chooseFood("pretzel-stick");
  chooseFood("water");
  pickUpItems(onRequest);
  expect(getMethods()).toEqual([
    ["pretzel-stick", "ServiceAreaPickup"],
    ["water", undefined],
  ]);
  // Saving empties the unsaved items, so they stay undefined only if the repeated pickup writes
  // nothing. For that, each saved line must have a delivery that counts as a pickup, the water
  // too.
  await saveOrderItems();
  pickUpItems(onRequest);
  expect(getOrderSelections().items).toBeUndefined();
  // Another schedule matches no current delivery, so a new one takes its place.
  pickUpItems(immediate);
  expect(getCurrentItemDeliveries()).toMatchObject([{ schedule: immediate }]);
});

it("brings all items to one seat or table, and notices another one", () => {
  const position = { areaNumber: 1, rowIndex: 0, columnIndex: 0 };
  const seat = (id: string) =>
    ({ id, areaCategoryId: "stalls", position, label: "1", rowLabel: id }) as never;
  const layout = { areas: [{ number: 1, name: { text: "Stalls" } }] } as never;
  const deliver = (seatId: string) => {
    deliverItemsToSeat({ showtimeId: "show", seat: seat(seatId), schedule: immediate }, layout);
    return getCurrentItemDeliveries();
  };
  chooseFood("pretzel-stick");
  const first = deliver("A1");
  expect(first).toMatchObject([{ showtimeId: "show", seats: [{ seatId: "A1" }] }]);
  // `toBe` compares identity: an equal delivery under a new id would fail here.
  expect(deliver("A1")).toBe(first);
  chooseFood("water");
  // The list of deliveries is replaced, not extended, so both lines share one.
  expect(deliver("A1")).toHaveLength(1);
  expect(getMethods()).toEqual([
    ["pretzel-stick", "InSeatDelivery"],
    ["water", "InSeatDelivery"],
  ]);
  expect(deliver("A2")).toMatchObject([{ seats: [{ seatId: "A2" }] }]);
  deliverItemsToLocation({ locationName: "Table 4", schedule: immediate });
  expect(getCurrentItemDeliveries()).toMatchObject([{ locationName: "Table 4" }]);
});
