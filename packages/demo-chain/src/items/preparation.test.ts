import type {
  CompletedOrderRecord,
  OrderResponse,
  ShowtimesAnswer,
  ShowtimeSeatAvailability,
} from "ulk-domain/sales-api/contract";
import { afterAll, expect, it } from "vitest";
import { startDemoChain } from "../server/index.ts";

const chain = await startDemoChain();
afterAll(chain.stop);

const ask = async <T = { errorCode?: number }>(operation: string, body?: object) => {
  const [method, path] = operation.split(" ");
  const answer = await fetch(`${chain.url}/ulkapi/v1/${path}`, {
    method,
    headers: { "Content-Type": "application/json" },
    body: body && JSON.stringify(body),
  });
  const text = await answer.text();
  return { status: answer.status, body: (text && JSON.parse(text)) as T };
};

/** Forwards to so many minutes after that moment. */
const moveTo = async (moment: string, minutes: number) => {
  const now = Date.parse((await chain.clock()).now);
  await chain.moveClock({ minutes: (Date.parse(moment) - now) / 60_000 + minutes });
};

const findShowtimeTomorrow = async () => {
  const tomorrow = new Date(Date.now() + 24 * 60 * 60_000).toISOString().slice(0, 10);
  const path = `showtimes/by-business-date/${tomorrow}?siteIds=hafenspeicher`;
  const { showtimes } = (await ask<ShowtimesAnswer>(`GET ${path}`)).body;
  const showtime = showtimes.find(
    ({ isSoldOut, screenId }) => !isSoldOut && screenId.endsWith("-1"),
  )!;
  const availability = `showtimes/${showtime.id}/seat-availability`;
  const { seatAvailabilities } = (await ask<ShowtimeSeatAvailability>(`GET ${availability}`)).body;
  const free = seatAvailabilities.filter(({ status }) => status === "Available");
  return { ...showtime, freeSeats: free.map(({ seatId }) => seatId) };
};

it("brings food to the guest's seat once the guest has come", async () => {
  const { id: showtimeId, schedule, freeSeats } = await findShowtimeTomorrow();
  const [own = "", other = ""] = freeSeats;
  const request = { siteId: "hafenspeicher", bookingMode: "Unpaid" };
  const { id } = (await ask<OrderResponse>("POST orders/standard/booking", request)).body.order;
  await ask(`PUT orders/${id}/showtimes/${showtimeId}`, {
    seats: [own],
    tickets: [{ ticketTypeId: "adult" }],
  });
  const bringTo = (seatId: string, type = "OnRequest") =>
    ask(`PUT orders/${id}/items`, {
      // They have run out today, but not for a showtime tomorrow.
      items: [{ id: "1", itemId: "fries", type: "Normal", deliveryId: "seat" }],
      itemDeliveries: [
        { id: "seat", method: "InSeatDelivery", showtimeId, seatIds: [seatId], schedule: { type } },
      ],
    });
  expect((await bringTo(other)).status).toBe(400);
  expect((await bringTo(own, "Immediate")).body.errorCode).toBe(18102);
  expect((await bringTo(own)).status).toBe(200);
  expect((await ask(`POST orders/${id}/completion`)).status).toBe(200);

  const statusNow = async () => {
    const { order } = (await ask<CompletedOrderRecord>(`GET orders/completed/${id}`)).body;
    return order.itemDeliveries[0]?.preparation?.status;
  };
  const begin = () =>
    ask(`PUT orders/completed/${id}/item-deliveries/preparation-status/requested`, {
      includeChildOrders: true,
    });
  expect(await statusNow()).toBe("OnHold");
  expect((await begin()).body.errorCode).toBe(16103);

  await moveTo(schedule.startsAt, -10);
  expect((await begin()).status).toBe(200);
  const statuses = [await statusNow()];
  for (const minutes of [-8, 0, 15]) {
    await moveTo(schedule.startsAt, minutes);
    statuses.push(await statusNow());
  }
  expect(statuses).toEqual(["Requested", "InProgress", "Ready", "Delivered"]);
});
