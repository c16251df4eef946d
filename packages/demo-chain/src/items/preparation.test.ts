/*
 * Follows one delivery to a seat from the booking until the food is served, against a running demo
 * chain. The order is completed first, and its food then waits until the guest asks for it. Time
 * passes by moving the chain's clock, so the steps depend on each other and on their order.
 */
import type { CompletedOrderRecord, OrderResponse } from "ulk-domain/sales-api/contract";
import { afterAll, expect, it } from "vitest";
import { minute } from "../chain/time.ts";
import { findShowtime } from "../controls/guest.ts";
import { startDemoChain } from "../server/index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

const { send } = chain;

/** Moves the clock forward to so many minutes after that time. */
const moveTo = async (time: string, minutes: number) => {
  // Reads the clock anew, so the minutes count from the given time and not from the last move. If
  // it is 18:00 and the time is 20:00, -10 moves the clock by 110 minutes.
  const now = Date.parse((await chain.clock()).now);
  await chain.moveClock({ minutes: (Date.parse(time) - now) / minute + minutes });
};

it("brings food to the guest's seat once the guest has come", async () => {
  const { showtime, freeSeats } = await findShowtime(chain, ({ screenId }) =>
    screenId.endsWith("-1"),
  );
  const { id: showtimeId, schedule } = showtime;
  // The guest books the first seat. The second stays outside the order, to show that food can't be
  // sent there.
  const [own = "", other = ""] = freeSeats;
  const request = { siteId: "hafenspeicher", bookingMode: "Unpaid" };
  const { id } = (await send<OrderResponse>("POST orders/standard/booking", request)).body.order;
  await send(`PUT orders/${id}/showtimes/${showtimeId}`, {
    seats: [own],
    tickets: [{ ticketTypeId: "adult" }],
  });
  const bringTo = (seatId: string, type = "OnRequest") =>
    send(`PUT orders/${id}/items`, {
      // They have run out today, but not for a showtime tomorrow.
      items: [{ id: "1", itemId: "fries", type: "Normal", deliveryId: "seat" }],
      itemDeliveries: [
        { id: "seat", method: "InSeatDelivery", showtimeId, seatIds: [seatId], schedule: { type } },
      ],
    });
  expect((await bringTo(other)).status).toBe(400);
  // The seat is right this time, so the refusal is due to the type of schedule.
  expect((await bringTo(own, "Immediate")).body.errorCode).toBe(18102);
  expect((await bringTo(own)).status).toBe(200);
  expect((await send(`POST orders/${id}/completion`)).status).toBe(200);

  const statusNow = async () => {
    const { order } = (await send<CompletedOrderRecord>(`GET orders/completed/${id}`)).body;
    return order.itemDeliveries[0]?.preparation?.status;
  };
  const begin = () =>
    send(`PUT orders/completed/${id}/item-deliveries/preparation-status/requested`, {
      includeChildOrders: true,
    });
  expect(await statusNow()).toBe("OnHold");
  // It is too early for service at the seats, so the request is refused and the food stays on
  // hold.
  expect((await begin()).body.errorCode).toBe(16103);

  await moveTo(schedule.startsAt, -10);
  expect((await begin()).status).toBe(200);
  const statuses = [await statusNow()];
  // Preparation began 10 minutes before the start, so these moves are 2, 10 and 25 minutes into
  // it. They pass the steps at 1, 8 and 20 minutes.
  for (const minutes of [-8, 0, 15]) {
    await moveTo(schedule.startsAt, minutes);
    statuses.push(await statusNow());
  }
  expect(statuses).toEqual(["Requested", "InProgress", "Ready", "Delivered"]);
});
