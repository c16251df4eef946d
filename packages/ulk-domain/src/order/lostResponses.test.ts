/*
 * Makes one change to an order while the demo server loses, delays or fails an answer, and checks
 * that the app still ends with the right order or the right error. The table's cases share one
 * body: it begins an order, prepares it, arranges the loss, runs the change, then compares the
 * stored order and counts the requests sent. The later tests cover changes that are repeated after
 * a timeout and a voucher that the server has but the app doesn't know. All of them share one
 * server and the app's global stores, so each begins an order of its own.
 */
import { jonas, startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it } from "vitest";
import { now } from "../records/now.ts";
import type { Order } from "../sales-api/contract/orders.ts";
import { startBookings } from "./booking.fixture.ts";
import { chooseFood, pickUpFood } from "./food.fixture.ts";
import { resetOrderExpiry } from "./completion/resetOrderExpiry.ts";
import { setItemDeliveriesComment } from "./deliveries/chooseDeliveries.ts";
import { saveOrderTip } from "./deliveries/saveOrderTip.ts";
import { setOrderTipAmount } from "./deliveries/tipAmounts.ts";
import { saveOrderItems } from "./items/saveOrderItems.ts";
import { loadSiteMenu } from "./items/siteMenu.ts";
import { getOrder } from "./lifecycle/currentOrder.ts";
import { loadOrderCustomer, setOrderCustomer } from "./lifecycle/orderCustomer.ts";
import { setOrderSettings } from "./order.fixture.ts";
import { addGiftCardPayment } from "./payments/addGiftCardPayment.ts";
import { setMemberBalancePayment } from "./payments/memberBalancePayment.ts";
import { removeOrderPayment } from "./payments/removeOrderPayment.ts";
import { getSellableTicketOptions } from "./prices/sellableTickets.ts";
import { addThirdPartyMemberCard } from "./redemptions/addTicketRedemptionCard.ts";
import { addTicketVoucher } from "./redemptions/addVoucher.ts";
import { removeVoucher } from "./redemptions/removeVoucher.ts";
import { setOrderTicketQuantityForShowtime } from "./seats-and-tickets/chooseTickets.ts";
import { saveOrderTickets } from "./seats-and-tickets/saveOrderShowtime.ts";

/**
 * Started before any test is registered, because startBookings needs the server for the helpers
 * that the cases share.
 */
const chain = await startDemoChain();
afterAll(chain.stop);
const { begin, beginWithSeat, signIn } = startBookings(chain);
beforeEach(() => setOrderSettings({ ticketingMode: "TicketFirst" }));

const giftCard = { cardNumber: "60000010", pin: "1010" };
const voucher = { barcode: "2040005510", pin: "7788" };
const member = {
  name: { givenName: "Ada", familyName: "Storm" },
  email: "ada@example.com",
  phoneNumber: "0301234567",
  preferences: {},
};

/**
 * Chooses one of the first ticket option, without saving it. It needs the showtime that begin has
 * returned: without its options the index access throws.
 */
const chooseTicket = (showtimeId: string) =>
  setOrderTicketQuantityForShowtime(showtimeId, getSellableTicketOptions(showtimeId)![0]!, 1);

interface Step {
  what: string;
  /**
   * Selects the request whose response is lost and also counts the requests afterwards, so it must
   * be the operation that run sends.
   */
  operation: Parameters<typeof chain.interfere>[0];
  /** What the guest has done before. */
  prepare?: (showtimeId: string) => unknown;
  run: (showtimeId: string) => Promise<unknown>;
  /**
   * Reduces the stored order to the one value that is compared, so that a case depends on its own
   * change alone.
   */
  read: (order: Readonly<Order>) => unknown;
  expected: unknown;
}

it.each<Step>([
  {
    what: "tickets with a captcha",
    operation: "PUT orders/{orderId}/showtimes/{showtimeId}",
    prepare: chooseTicket,
    run: (showtimeId) => saveOrderTickets(showtimeId, "a human"),
    read: ({ showtimes }) => showtimes[0]?.tickets.length,
    expected: 1,
  },
  {
    what: "food with its delivery",
    operation: "PUT orders/{orderId}/items",
    prepare: async () => {
      await loadSiteMenu({ siteId: "hafenspeicher" });
      chooseFood("tub-for-a-row");
      pickUpFood();
      setItemDeliveriesComment("No salt");
    },
    run: saveOrderItems,
    read: ({ items }) => items.length,
    expected: 1,
  },
  {
    what: "a tip",
    operation: "PUT orders/{orderId}/tip",
    prepare: async () => {
      // This resets the configuration first, so it replaces the ticketing mode set in beforeEach
      // instead of adding to it.
      setOrderSettings({ tip: { isEnabled: true, includeSundryItems: false } });
      await loadSiteMenu({ siteId: "hafenspeicher" });
      chooseFood("tub-for-a-row");
      pickUpFood();
      setOrderTipAmount(3);
    },
    run: saveOrderTip,
    read: ({ tip }) => tip?.amount.valueIncludingTax,
    expected: 3,
  },
  {
    what: "the customer",
    operation: "PUT orders/{orderId}/customer",
    run: () => setOrderCustomer(member),
    read: ({ hasCustomer }) => hasCustomer,
    expected: true,
  },
  {
    what: "a voucher",
    operation: "POST orders/{orderId}/vouchers",
    run: (showtimeId) => addTicketVoucher(showtimeId, voucher),
    read: ({ vouchers }) => vouchers.length,
    expected: 1,
  },
  {
    what: "the end of a voucher",
    operation: "DELETE orders/{orderId}/vouchers/{voucherId}",
    // Two vouchers, so that the expected 1 is telling: 2 would mean that nothing was removed, 0
    // that too much was.
    prepare: async (showtimeId) => {
      await addTicketVoucher(showtimeId, voucher, false);
      await addTicketVoucher(showtimeId, { barcode: "2040004821" }, false);
    },
    run: () => removeVoucher(getOrder()!.vouchers[0]!.id),
    read: ({ vouchers }) => vouchers.length,
    expected: 1,
  },
  {
    what: "a card of another club",
    operation: "POST orders/{orderId}/ticket-redemption-cards",
    run: (showtimeId) =>
      addThirdPartyMemberCard(showtimeId, {
        thirdPartyMemberSchemeId: "uferpass",
        cardNumber: "8401220518",
      }),
    read: ({ ticketRedemptionCards }) => ticketRedemptionCards.length,
    expected: 1,
  },
  {
    what: "a gift card",
    operation: "POST orders/{orderId}/payments/gift-cards",
    prepare: beginWithSeat,
    run: () => addGiftCardPayment(giftCard),
    // A list rather than a sum: a card that was counted twice would show as a second entry.
    read: ({ payments }) => payments.map(({ value }) => value),
    expected: [10],
  },
  {
    what: "the end of a gift card",
    operation: "DELETE orders/{orderId}/payments/{paymentId}",
    prepare: async () => {
      await beginWithSeat();
      await addGiftCardPayment(giftCard);
      await addGiftCardPayment({ cardNumber: "60000500", pin: "5050" });
    },
    // The id is read only when run is called, so it belongs to the order as prepare has left it.
    run: () => removeOrderPayment(getOrder()!.payments[0]!.id),
    read: ({ payments }) => payments.length,
    expected: 1,
  },
  {
    what: "a payment with points",
    operation: "PUT orders/{orderId}/payments/member-balance",
    prepare: async () => {
      await beginWithSeat();
      await signIn(jonas);
    },
    run: () => setMemberBalancePayment({ value: 0.3 }),
    read: ({ payments }) => payments.map(({ value }) => value),
    expected: [0.3],
  },
  {
    what: "more time",
    operation: "POST orders/{orderId}/expiry/reset",
    // Time has to pass first, or the ten minutes could be those that the order had from the
    // beginning.
    prepare: () => chain.moveClock({ minutes: 5 }),
    run: resetOrderExpiry,
    // Rounded to minutes, so the seconds that the test itself takes don't matter: 598,000 ms are
    // 9.97 minutes, which gives 10.
    read: ({ expiresAt }) => Math.round((Date.parse(expiresAt) - now()) / 60_000),
    expected: 10,
  },
])("counts $what although the response was lost", async (step) => {
  const showtimeId = await begin("stalls");
  await step.prepare?.(showtimeId);
  // Arranged after prepare, so that a matching request in the preparation can't use up the loss.
  await chain.interfere(step.operation, { loses: "response" });
  // The log goes on through all cases, so only what comes after this position belongs to the step.
  const earlier = (await chain.requests()).length;
  await step.run(showtimeId);
  expect(step.read(getOrder()!)).toEqual(step.expected);
  const requests = (await chain.requests()).slice(earlier);
  // Exactly one: the app may not simply send the change again, but has to find its result in the
  // order, as findResult does for gift cards by comparing the payments before and after.
  expect(requests.filter(({ operation }) => operation === step.operation)).toHaveLength(1);
});

it("sends the customer again if the server still has the former address", async () => {
  await begin("stalls");
  await setOrderCustomer(member);
  // Arranged after the first save, so it hits the second. The order has a customer already, so
  // hasCustomer couldn't tell whether the new address has arrived.
  await chain.interfere("PUT orders/{orderId}/customer", { status: 504 });
  await setOrderCustomer({ ...member, email: "ada@work.example" });
  expect(await loadOrderCustomer()).toMatchObject({ email: "ada@work.example" });
});

it("counts a gift card whose first request is so late that the second is refused", async () => {
  await beginWithSeat();
  const operation = "POST orders/{orderId}/payments/gift-cards";
  await chain.interfere(operation, { status: 504 });
  // The two interferences apply in turn: the first attempt gets a 504, the second is held back for
  // half a second.
  await chain.interfere(operation, { delay: 500 });
  // Not awaited yet, because the test has to act while the second attempt is on its way.
  const added = addGiftCardPayment(giftCard);
  const countAttempts = async () =>
    (await chain.requests()).filter((sent) => sent.operation === operation).length;
  await expect.poll(countAttempts).toBe(2);
  // Plays the late first request, sent past the app. It has to arrive within the 500 ms by which
  // the second is delayed, so that the server refuses that one as a duplicate.
  await chain.send(`POST orders/${getOrder()!.id}/payments/gift-cards`, giftCard);
  expect(await added).toMatchObject({ value: 10 });
  expect(getOrder()!.payments).toHaveLength(1);
});

it.each([
  { network: "a good", delay: 0, count: 1 },
  // Longer than a test may take.
  { network: "a bad", delay: 30_000, count: 0 },
])("says on $network network that the order has a voucher already", async ({ delay, count }) => {
  const showtimeId = await begin("stalls");
  // As if the app was closed before the response arrived.
  const request = { type: "Ticket", credentials: voucher, showtimeId };
  // Sent past the app, so the server has the voucher while the stored order has none.
  await chain.send(`POST orders/${getOrder()!.id}/vouchers`, request);
  // Only reading the order is slow, not the request that is refused. A delay of 0 arranges
  // nothing.
  if (delay) await chain.interfere("GET orders/{orderId}", { delay });
  await expect(addTicketVoucher(showtimeId, voucher)).rejects.toMatchObject({ errorCode: 40205 });
  // With 1 the app has loaded the order after the refusal and found the voucher; with 0 it has
  // given the same error without waiting for that answer.
  expect(getOrder()!.vouchers).toHaveLength(count);
});
