/*
 * These tests drive one running demo chain through its requests, as the app would. Before each
 * test the chain starts afresh and a showtime with free seats is looked up; a test then buys two
 * tickets, acts on the completed order and reads its record back. States that depend on time, such
 * as a closed refund window or an open survey, are reached by moving the chain's clock. Expected
 * numbers are the error codes that the operations refuse with.
 */
import type {
  CompletedOrderRecord,
  OrderResponse,
  Showtime,
  Survey,
  SurveyResponse,
} from "ulk-domain/sales-api/contract";
import { afterAll, beforeEach, describe, expect, it } from "vitest";
import { total } from "../chain/money.ts";
import { hour } from "../chain/time.ts";
import { buyTickets, findFreeSeats, findShowtime, giftCard } from "../controls/guest.ts";
import { startDemoChain } from "../server/index.ts";

/**
 * One chain serves all tests, and each test resets it, so they have to run one after another.
 */
const chain = await startDemoChain();
afterAll(chain.stop);

/**
 * Both are set before each test, so they can be read only while a test runs, not while the tests
 * are being declared.
 */
let showtime: Showtime;
let freeSeats: string[];

beforeEach(async () => {
  await chain.startAfresh();
  // The outer parentheses are needed: a statement that starts with a brace would be read as a
  // block.
  ({ showtime, freeSeats } = await findShowtime(chain));
});

const bookTwoSeats = () => buyTickets(chain, showtime.id, freeSeats.slice(0, 2));

const read = async (orderId: string) =>
  (await chain.send<CompletedOrderRecord>(`GET orders/completed/${orderId}`)).body;

/**
 * Measured on the chain's clock, which the tests move, and not on the computer's. At 18:00 chain
 * time, 20:30 gives 2.5; a time that has passed gives a negative number.
 */
const hoursUntil = async (time: string) =>
  (Date.parse(time) - Date.parse((await chain.clock()).now)) / hour;

it("has the tickets and all related records", async () => {
  const { order, linkedOrders, relatedData } = await read(await bookTwoSeats());
  expect(order.showtimes[0]?.seats.map((seat) => seat.seatId)).toEqual(freeSeats.slice(0, 2));
  expect(linkedOrders).toEqual([]);
  expect(relatedData.showtimes).toEqual([showtime]);
  expect(relatedData.films[0]?.id).toBe(showtime.filmId);
});

describe("a refund", () => {
  it("frees the seats, once, and leaves the booking fee", async () => {
    const orderId = await bookTwoSeats();
    const paid = (await read(orderId)).order;
    // A function, so that the same request can be sent twice: the second one has to be refused.
    const refund = () => chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
    expect((await refund()).status).toBe(204);
    expect(await findFreeSeats(chain, showtime.id)).toEqual(freeSeats);
    expect((await refund()).body).toEqual({ errorCode: 19003 });
    const { totalPrice, totalRefunded, payments } = (await read(orderId)).order;
    // With tickets for 20 and a fee of 2, the price falls from 22 to 2 and 20 is refunded, which
    // adds up to 22 again.
    expect(totalPrice).toEqual(paid.booking.totalBookingFee);
    expect(total(totalPrice, totalRefunded)).toEqual(paid.totalPrice);
    expect(payments).toEqual(paid.payments);
  });

  it("ends an hour before the showtime", async () => {
    const orderId = await bookTwoSeats();
    // Half an hour before the start is inside the last hour, when refunds are closed.
    await chain.moveClock({ hours: (await hoursUntil(showtime.schedule.startsAt)) - 0.5 });
    const { refundAvailability } = (await read(orderId)).order;
    // The order only says that some line can't be refunded. The refund request looks at the lines
    // themselves and so answers with the more exact 19001.
    expect(refundAvailability?.unavailableReason).toBe("NoRefundableOrderLines");
    const response = await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
    expect(response.body).toEqual({ errorCode: 19001 });
  });
});

describe("other seats for an order", () => {
  // The seats are picked by functions because the table is built before any free seats are known.
  // A number is the expected error code, an empty object means that the swap succeeds.
  it.each([
    { choice: "two free seats", pick: () => freeSeats.slice(2, 4), expected: {} },
    { choice: "one seat twice", pick: () => [freeSeats[2], freeSeats[2]], expected: 16009 },
    { choice: "a seat that isn't there", pick: () => ["Z-99", freeSeats[2]], expected: 16006 },
    { choice: "a single seat", pick: () => [freeSeats[2]], expected: 16007 },
  ])("$choice: $expected", async ({ pick, expected }) => {
    const orderId = await bookTwoSeats();
    const seats = pick();
    const { body } = await chain.send<Partial<CompletedOrderRecord> & { errorCode?: number }>(
      `PUT orders/completed/${orderId}/showtimes/${showtime.id}/seats`,
      { seats },
    );
    if (typeof expected === "number") expect(body.errorCode).toBe(expected);
    else expect(body.order?.showtimes[0]?.seats.map((seat) => seat.seatId)).toEqual(seats);
  });

  it("no more once food that was added later comes to a seat", async () => {
    const orderId = await bookTwoSeats();
    const added = await chain.send<OrderResponse>(`POST orders/completed/${orderId}/child-orders`);
    const food = `orders/${added.body.order.id}`;
    await chain.send(`PUT ${food}/items`, {
      items: [{ id: "1", itemId: "pretzel-stick", type: "Normal", deliveryId: "seat" }],
      itemDeliveries: [
        {
          id: "seat",
          method: "InSeatDelivery",
          showtimeId: showtime.id,
          seatIds: freeSeats.slice(0, 1),
          schedule: { type: "OnRequest" },
        },
      ],
    });
    await chain.send(`POST ${food}/payments/gift-cards`, giftCard);
    // Only completed orders count as part of the visit, so the food blocks the swap from here on.
    await chain.send(`POST ${food}/completion`);
    const path = `orders/completed/${orderId}/showtimes/${showtime.id}/seats`;
    const response = await chain.send(`PUT ${path}`, { seats: freeSeats.slice(2, 4) });
    expect(response.body).toEqual({ errorCode: 16004 });
  });
});

it("asks the guest after the film, and keeps the responses", async () => {
  const orderId = await bookTwoSeats();
  const survey = `orders/completed/${orderId}/survey`;
  expect((await chain.send(`GET ${survey}`)).body).toEqual({ errorCode: 50001 });

  // An hour after the film the survey is open; it closes 14 days after the film.
  await chain.moveClock({ hours: (await hoursUntil(showtime.schedule.filmEndsAt)) + 1 });
  const responses: Survey["responses"] = [{ questionId: "film", response: 4, type: "RatingScale" }];
  // Without completion the survey stays open, with the status "Started".
  await chain.send(`PUT ${survey}/responses`, { responses, isCompleted: false });
  expect((await chain.send<SurveyResponse>(`GET ${survey}`)).body.survey).toMatchObject({
    status: "Started",
    responses,
  });
});
