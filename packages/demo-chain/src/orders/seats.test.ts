/*
 * Checks through requests to a running demo chain how the seats in orders affect a showtime, which
 * seats an order is refused, and that food follows a changed seat. The tests share one chain and
 * one showtime, and `freeSeats` is a list from before the first test that isn't updated. So their
 * order matters: each test has to leave the first free seat available or start the chain afresh.
 */
import type {
  OrderResponse,
  ShowtimeResponse,
  ShowtimeSeatAvailability,
} from "ulk-domain/sales-api/contract";
import { afterAll, expect, it } from "vitest";
import { findShowtime } from "../controls/guest.ts";
import { startDemoChain } from "../server/index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { send } = chain;

const { showtime, freeSeats } = await findShowtime(chain, ({ screenId }) =>
  screenId.endsWith("-3"),
);

const booking = { siteId: "hafenspeicher", bookingMode: "Paid" };
/**
 * Returns the path of the new order, such as `orders/<id>`, so that tests can append to it.
 */
const createOrder = async (operation: string, request?: object) =>
  `orders/${(await send<OrderResponse>(`POST ${operation}`, request)).body.order.id}`;

const takeSeats = (order: string, ...seats: (string | undefined)[]) =>
  send<OrderResponse>(`PUT ${order}/showtimes/${showtime.id}`, {
    seats,
    tickets: seats.map(() => ({ ticketTypeId: "adult" })),
  });

it("is sold out for as long as orders have the last seats, but not for the order that has them", async () => {
  // With the other seats taken, exactly one is left for the order below to take.
  const [last = "", ...others] = freeSeats;
  const isSoldOut = async () =>
    (await send<ShowtimeResponse>(`GET showtimes/${showtime.id}`)).body.showtime.isSoldOut;
  await chain.takeSeats(showtime.id, ...others);
  expect(await isSoldOut()).toBe(false);

  const order = await createOrder("orders/standard/booking", booking);
  expect((await takeSeats(order, last)).status).toBe(200);
  expect(await isSoldOut()).toBe(true);
  const path = `${order}/showtimes/${showtime.id}/seat-availability`;
  // The showtime is sold out for others, but the order's own seat still counts as available to it,
  // hence 1.
  const { summary } = (await send<ShowtimeSeatAvailability>(`GET ${path}`)).body;
  expect(summary.availableCount).toBe(1);

  await send(`DELETE ${order}`);
  expect(await isSoldOut()).toBe(false);
});

it.each<[string, string, object?]>([
  ["one seat twice", "orders/standard/booking", booking],
  ["seats of another cinema", "orders/standard/booking", { ...booking, siteId: "schauburg" }],
  ["seats among gifts", "orders/gift-shop"],
])("refuses %s", async (what, operation, request) => {
  // The seat itself is free here, so the 400 comes from the repetition, the cinema or the type of
  // the order.
  const order = await createOrder(operation, request);
  const [seat] = freeSeats;
  const seats = what === "one seat twice" ? [seat, seat] : [seat];
  expect((await takeSeats(order, ...seats)).status).toBe(400);
});

it("brings food to the seat that the guest changes to", async () => {
  await chain.startAfresh();
  const [first, second] = freeSeats;
  const order = await createOrder("orders/standard/booking", booking);
  await takeSeats(order, first);
  const toSeat = { id: "seat", method: "InSeatDelivery", schedule: { type: "OnRequest" } };
  await send(`PUT ${order}/items`, {
    items: [{ id: "1", itemId: "pretzel-stick", type: "Normal", deliveryId: "seat" }],
    itemDeliveries: [{ ...toSeat, showtimeId: showtime.id, seatIds: [first] }],
  });
  const { itemDeliveries } = (await takeSeats(order, second)).body.order;
  expect(itemDeliveries[0]?.seats?.map(({ seatId }) => seatId)).toEqual([second]);
});
