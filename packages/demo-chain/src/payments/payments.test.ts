/*
 * Runs the payment operations of a demo chain through its server, from booking seats to paying,
 * completing and refunding. Orders are passed around as paths such as orders/ID, which the helpers
 * extend into requests. The showtime and its free seats are shared variables, filled again before
 * each test, and booking uses the seats up from the front. One adult ticket costs 13.75, so a gift
 * card with 10 euros leaves 3.75 to pay. The chain's controls move the clock, settle payments,
 * hold operations and switch behaviours.
 */
import type {
  MemberResponse,
  OrderCompletion,
  OrderPayment,
  OrderResponse,
  RedirectPayment,
  Showtime,
} from "ulk-domain/sales-api/contract";
import { afterAll, beforeEach, describe, expect, it } from "vitest";
import { findShowtime, giftCard, signIn } from "../controls/guest.ts";
import { startDemoChain } from "../server/index.ts";

/**
 * One chain serves the whole suite, so whatever a test changes must be undone by the reset before
 * the next.
 */
const chain = await startDemoChain();
afterAll(chain.stop);

const { send } = chain;

let showtime: Showtime;
let freeSeats: string[];

beforeEach(async () => {
  await chain.startAfresh();
  ({ showtime, freeSeats } = await findShowtime(chain));
});

const createOrder = async (bookingMode = "Paid") => {
  const request = { siteId: showtime.siteId, bookingMode };
  return `orders/${(await send<OrderResponse>("POST orders/standard/booking", request)).body.order.id}`;
};

/**
 * Tickets follow the number of seats unless given, which lets a test make the two differ on
 * purpose.
 */
const takeSeats = (order: string, seats: string[], tickets = seats.length) =>
  send<OrderResponse>(`PUT ${order}/showtimes/${showtime.id}`, {
    seats,
    tickets: Array.from({ length: tickets }, () => ({ ticketTypeId: "adult" })),
  });

/** An order with that many seats, each with a ticket. */
const book = async (count: number, bookingMode?: string) => {
  const order = await createOrder(bookingMode);
  // Removes the seats from the shared list, so a second booking in the same test gets others.
  await takeSeats(order, freeSeats.splice(0, count));
  return order;
};

const tenEuros = { cardNumber: "60000010", pin: "1010" };
const payByGiftCard = (order: string, card: object) =>
  send<OrderPayment>(`POST ${order}/payments/gift-cards`, card);

const webPayment = { webPaymentMethodId: 3, redirectReturnUrl: "http://localhost/index.html" };
const payOnTheWeb = (order: string) =>
  send<RedirectPayment>(`POST ${order}/payments/redirect`, webPayment);

const statusOf = async (path: string) => {
  const { status, body } = await send<{ status: string }>(`GET ${path}`);
  // A failed request gives its HTTP status instead, so a test can expect 404 and Pending through
  // the same helper.
  return status === 200 ? body.status : status;
};

describe("a payment on the web", () => {
  it("pays what a gift card left over, and completes the order by itself", async () => {
    await chain.setPendingAnswers(1);
    // Kept before booking, which takes this seat off the list; it is asked for again at the end.
    const [seat = ""] = freeSeats;
    const order = await book(2);
    expect((await payByGiftCard(order, tenEuros)).body.value).toBe(10);
    await payOnTheWeb(order);
    expect(await statusOf(`${order}/completion`)).toBe(404);

    await chain.settlePayment("Completed");
    // Each address is asked twice. With one pending answer set, the first request gets Pending and
    // the second the real status, and the two addresses count separately.
    for (const path of [`${order}/payments/redirect/current`, `${order}/completion`])
      expect([await statusOf(path), await statusOf(path)]).toEqual(["Pending", "Completed"]);
    expect((await send<OrderCompletion>(`POST ${order}/completion`)).body.status).toBe("Completed");

    // Long past the expiry of an unpaid order, the seat must still be taken.
    await chain.moveClock({ hours: 1 });
    const other = await createOrder();
    expect((await takeSeats(other, [seat])).body).toEqual({ errorCode: 10000 });
  });

  it("keeps the order alive, and leaves it unpaid when it is declined", async () => {
    const order = await book(1);
    // Beginning the payment at 9 minutes restarts the expiry. At 18 minutes the order would be
    // gone without that, as an order left alone has expired after 11.
    await chain.moveClock({ minutes: 9 });
    await payOnTheWeb(order);
    await chain.moveClock({ minutes: 9 });
    await chain.settlePayment("Declined");
    expect(await statusOf(`${order}/payments/redirect/current`)).toBe("Declined");
    expect((await send<OrderResponse>(`GET ${order}`)).body.order.payments).toEqual([]);
  });

  it.each([
    { on: false, charges: 1 },
    { on: true, charges: 2 },
  ])("can charge a guest who pays twice: $on", async ({ on, charges }) => {
    await chain.setDoublePayments(on);
    const order = await book(1);
    await payOnTheWeb(order);
    await payOnTheWeb(order);
    const [, orderId = ""] = order.split("/");
    await chain.settlePayment("Completed", orderId);
    // The first call ends one open payment and pays the order; this one ends the other. Nothing is
    // due any more, so it is charged only if double payments are allowed.
    await chain.settlePayment("Completed", orderId);
    expect(await chain.countCharges(orderId)).toBe(charges);
  });

  it("does not complete an order that has become dearer meanwhile", async () => {
    const order = await book(1);
    await payOnTheWeb(order);
    // More seats raise the price after the payment was begun for 13.75, so part of it is still due
    // when the payment settles.
    await takeSeats(order, freeSeats.slice(0, 2));
    await chain.settlePayment("Completed");
    expect(await statusOf(`${order}/completion`)).toBe("Failed");

    await payByGiftCard(order, giftCard);
    expect((await send(`POST ${order}/completion`)).status).toBe(200);
  });
});

describe("the chain refuses", () => {
  it.each<[string, object, (order: string) => Promise<{ body: object }>]>([
    [
      "a wrong PIN",
      { errorCode: 11050 },
      (order) => payByGiftCard(order, { ...tenEuros, pin: "1" }),
    ],
    [
      "an expired gift card",
      { errorCode: 11051 },
      (order) => payByGiftCard(order, { cardNumber: "60000066", pin: "6060" }),
    ],
    [
      "an empty gift card",
      { errorCode: 11052 },
      (order) => payByGiftCard(order, { cardNumber: "60000000", pin: "1234" }),
    ],
    [
      "the same gift card again",
      { errorCode: 11053 },
      async (order) => {
        // Pays 10 of 13.75, so the second attempt is refused because of the card and not because
        // the order is paid.
        await payByGiftCard(order, tenEuros);
        return payByGiftCard(order, tenEuros);
      },
    ],
    [
      "a gift card that pays nothing since the order had no tickets",
      { errorCode: 11053 },
      async (order) => {
        await payByGiftCard(order, tenEuros);
        const seats = freeSeats.slice(0, 1);
        // With no tickets there is nothing to pay, yet the card stays on the order and still
        // counts as used after the tickets return.
        await takeSeats(order, seats, 0);
        await takeSeats(order, seats);
        return payByGiftCard(order, tenEuros);
      },
    ],
    [
      "money for an order that is paid",
      { errorCode: 11001 },
      async (order) => {
        await payByGiftCard(order, giftCard);
        return payByGiftCard(order, tenEuros);
      },
    ],
    [
      "money for a reservation",
      { errorCode: 11000 },
      async () => payByGiftCard(await book(1, "Unpaid"), tenEuros),
    ],
    [
      "to send a guest back to a script",
      { field: "redirectReturnUrl" },
      (order) =>
        send(`POST ${order}/payments/redirect`, {
          ...webPayment,
          redirectReturnUrl: "javascript:alert(1)",
        }),
    ],
    [
      "to complete an unpaid order",
      { message: "The order has an unpaid balance of 13.75." },
      (order) => send(`POST ${order}/completion`),
    ],
    [
      "to complete an order with more seats than tickets",
      { message: "Seats and tickets do not match." },
      async (order) => {
        // Paid in full below, so that only the missing ticket can stop the completion.
        await takeSeats(order, freeSeats.slice(0, 2), 1);
        await payByGiftCard(order, giftCard);
        return send(`POST ${order}/completion`);
      },
    ],
  ])("%s", async (_, body, attempt) => {
    expect(await attempt(await book(1))).toMatchObject({ status: 400, body });
  });
});

describe("the money of a gift card", () => {
  it.each<[string, number, (order: string, paymentId: string) => Promise<unknown>]>([
    ["a payment that is taken back", 10, (order, id) => send(`DELETE ${order}/payments/${id}`)],
    ["a cancelled order", 10, (order) => send(`DELETE ${order}`)],
    ["an order that has expired", 10, () => chain.moveClock({ minutes: 11 })],
    [
      "a completed order",
      0,
      async (order) => {
        await payByGiftCard(order, giftCard);
        await send(`POST ${order}/completion`);
      },
    ],
  ])("after %s: €%d can be spent again", async (_, left, end) => {
    const order = await book(1);
    const { id } = (await payByGiftCard(order, tenEuros)).body;
    await end(order, id);
    // A new order of 13.75 costs more than the 10 on the card, so the value paid shows what the
    // card has left. A refusal counts as 0.
    const { status, body } = await payByGiftCard(await book(1), tenEuros);
    expect(status === 200 ? body.value : 0).toBe(left);
  });
});

it("a member's points pay one order at a time, and are spent when it is completed", async () => {
  const asMember = await signIn(chain, "mira");
  const payByPoints = (order: string, value?: number) =>
    send<OrderPayment>(`PUT ${order}/payments/member-balance`, { value }, asMember);

  const [order, other] = [await book(2), await book(1)];
  // Two tickets cost 27.50, and the points are worth 12.50: one cent more is refused.
  expect((await payByPoints(order, 12.51)).body).toEqual({ errorCode: 11000 });
  expect((await payByPoints(order, 5)).body).toMatchObject({ value: 5, units: 500 });
  // Without a value all the points are used, 1250 at 100 to the euro, in place of the 5 euros from
  // before.
  expect((await payByPoints(order)).body).toMatchObject({ value: 12.5, units: 1250 });
  expect((await payByPoints(other, 1)).body).toEqual({ errorCode: 11000 });

  await payByGiftCard(order, giftCard);
  await send(`POST ${order}/completion`);
  const pointsLeft = async () => {
    const { member } = (await send<MemberResponse>("GET members/current", undefined, asMember))
      .body;
    return member.balances[0]?.availableUnits;
  };
  // The rest of the price has earned new ones.
  expect(await pointsLeft()).toBe(15);
  await send(`POST ${order.replace("/", "/completed/")}/refunds/full`, {});
  // Booking fees are not refunded.
  expect(await pointsLeft()).toBe(1250 + 2);
});

describe("of two guests who want the same at the same time", () => {
  /** Sends both requests while the operation is held. With the lock off, both pass its checks. */
  const race = async (
    operation: Parameters<typeof chain.hold>[0],
    attempt: (order: string) => Promise<{ status: number }>,
  ) => {
    const orders = [await book(1), await book(1)];
    const countBefore = (await chain.requests()).length;
    await chain.hold(operation);
    // Started without waiting for either, as the operation is held and neither could finish.
    const attempts = orders.map(attempt);
    // Waits until the chain has both requests; releasing earlier could let one finish before the
    // other arrives.
    await expect
      .poll(async () => (await chain.requests()).length)
      .toBe(countBefore + attempts.length);
    await chain.release(operation);
    // Sorted because either guest may win.
    return (await Promise.all(attempts)).map(({ status }) => status).toSorted((a, b) => a - b);
  };

  it("one gets the money of a gift card", async () => {
    const statuses = await race("POST orders/{orderId}/payments/gift-cards", (order) =>
      payByGiftCard(order, tenEuros),
    );
    expect(statuses).toEqual([200, 400]);
  });

  it.each([
    { lock: true, statuses: [200, 400] },
    { lock: false, statuses: [200, 200] },
  ])("with lock $lock, the requests end with $statuses", async ({ lock, statuses }) => {
    await chain.setLock(lock);
    // Taken from the end of the list, since race books its orders from the front.
    const seat = freeSeats.slice(-1);
    const results = await race("PUT orders/{orderId}/showtimes/{showtimeId}", (order) =>
      takeSeats(order, seat),
    );
    expect(results).toEqual(statuses);
  });
});
