/*
 * Runs the payment actions against a demo chain that is started once, with a new order of 27.50
 * before each test. The tests call the same functions as a page would, then compare the order in
 * the stores, the error or the log with what the guest should get. Through the chain they also
 * change or lose answers to chosen requests, or change the order without the client knowing. Such
 * an interference has to be set up before the action that is to meet it.
 */
import { jonas, startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import type { Order } from "../../sales-api/contract/orders.ts";
import type { OrderPayment } from "../../sales-api/contract/payments.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { createLoadable } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { startBookings } from "../booking.fixture.ts";
import { getOrderPayments, hasMemberBalancePayment } from "../contents/orderPayments.ts";
import { clearOrderState } from "../lifecycle/abandonOrder.ts";
import { createStandardOrder } from "../lifecycle/createOrder.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { isOrderActionInProgress } from "../lifecycle/inProgressActions.ts";
import { reloadOrder } from "../lifecycle/reloadOrder.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { getSellableTicketOptions } from "../prices/sellableTickets.ts";
import { setOrderTicketQuantityForShowtime } from "../seats-and-tickets/chooseTickets.ts";
import { saveOrderSeats, saveOrderTickets } from "../seats-and-tickets/saveOrderShowtime.ts";
import { setOrderSeats } from "../seats-and-tickets/setOrderSeats.ts";
import { getOrderOutstandingAmount } from "../totals/orderTotal.ts";
import { addGiftCardPayment } from "./addGiftCardPayment.ts";
import { loadCurrentEmbeddedPayment } from "./loadCurrentEmbeddedPayment.ts";
import {
  getUsableMemberBalance,
  loadMaximumMemberBalancePayment,
  setMemberBalancePayment,
} from "./memberBalancePayment.ts";
import { payWithMemberBalance } from "./payWithMemberBalance.ts";
import {
  createRedirectPayment,
  getCurrentRedirectPayment,
  loadCurrentRedirectPayment,
} from "./redirectPayment.ts";
import { removeOrderPayment } from "./removeOrderPayment.ts";
import { getWebPaymentMethods, loadWebPaymentMethods } from "./webPaymentMethods.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { begin, findSeats, signIn } = startBookings(chain);
// Keeps expected failures out of the test output. The spy on the next line is kept in a variable,
// as a later test reads what was logged.
vi.spyOn(console, "error").mockReturnValue();
const informed = vi.spyOn(console, "info").mockReturnValue();

/** An order for two tickets of 12.50 with fees of 1.25. */
beforeEach(async () => {
  // With tickets first, the tickets are saved before the seats are chosen. Two of both are needed:
  // an order whose seats and tickets don't match isn't ready to be paid.
  setOrderSettings({ ticketingMode: "TicketFirst" });
  const showtimeId = await begin("stalls");
  const [adult] = getSellableTicketOptions(showtimeId) ?? [];
  setOrderTicketQuantityForShowtime(showtimeId, adult!, 2);
  await saveOrderTickets(showtimeId);
  setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(0, 2));
  await saveOrderSeats(showtimeId);
});

/**
 * The small card holds less than the order costs and pays 10. The big one covers the whole order,
 * even with food added.
 */
const small = { cardNumber: "60000010", pin: "1010" };
const big = { cardNumber: "60000500", pin: "5050" };

describe("a gift card", () => {
  it("pays what it can, until the guest removes it", async () => {
    // Isn't awaited yet, because the action counts as in progress only until its promise settles.
    const added = addGiftCardPayment(small);
    expect(isOrderActionInProgress()).toBe(true);
    const { id, value } = await added;
    expect(value).toBe(10);
    // Two tickets with their fees are 2 × (12.50 + 1.25) = 27.50, less the 10 of the card.
    expect(getOrderOutstandingAmount()).toBe(17.5);
    await removeOrderPayment(id);
    expect(getOrderPayments()).toEqual([]);
    await expect(removeOrderPayment(id)).rejects.toMatchObject({ errorCode: 10003 });
  });

  // A payment is recognised by its masked card number. In the first row the third answer, *10,
  // replaces payment 0 and goes to the end, which leaves 1 and 2. Without numbers nothing shows
  // that two payments are of the same card, so both stay.
  it.each([
    { numbers: ["*10", "*20", "*10"], left: ["1", "2"] },
    { numbers: [undefined, undefined], left: ["0", "1"] },
  ])("replaces only its own payment: $numbers", async ({ numbers, left }) => {
    for (const [index, maskedCardNumber] of numbers.entries()) {
      const body = { id: String(index), type: "GiftCard", value: 1, maskedCardNumber };
      // The prepared answer decides which card seems to have paid, although the same card is
      // entered in each round.
      await chain.interfere("POST orders/{orderId}/payments/gift-cards", { status: 200, body });
      await addGiftCardPayment(small);
    }
    expect(getOrderPayments()?.map(({ id }) => id)).toEqual(left);
  });

  it.each([
    { card: { cardNumber: "60000010", pin: "0" }, errorCode: 40203 },
    { card: { cardNumber: "60000066", pin: "6060" }, errorCode: 40201 },
    { card: { cardNumber: "60000000", pin: "1234" }, errorCode: 40202 },
    { card: small, again: true, errorCode: 40215 },
  ])("$card.cardNumber is refused with $errorCode", async ({ card, again, errorCode }) => {
    if (again) await addGiftCardPayment(card);
    // Taken after the optional first addition. So in the last row it holds a payment of 10, which
    // the refusal of the second must leave alone.
    const payments = getOrderPayments();
    await expect(addGiftCardPayment(card)).rejects.toMatchObject({ errorCode });
    expect(getOrderPayments()).toEqual(payments);
  });

  it.each([
    { card: small, left: 17.5 },
    { card: big, left: 0 },
  ])("counts even if its responses were lost: $left is left", async ({ card, left }) => {
    // The server has made the payment, but the client isn't told. The action must find it on the
    // order instead of failing or paying twice.
    await chain.interfere("POST orders/{orderId}/payments/gift-cards", { loses: "response" });
    const { id } = await addGiftCardPayment(card);
    expect(getOrderOutstandingAmount()).toBe(left);

    await chain.interfere("DELETE orders/{orderId}/payments/{paymentId}", { loses: "response" });
    await removeOrderPayment(id);
    expect(getOrderOutstandingAmount()).toBe(27.5);
  });

  describe("that pays less than it could, as the order has changed", () => {
    const getPaid = () => getOrderPayments()?.map(({ value }) => value);

    /** Seats and their tickets: 0, as while other seats are chosen, leaves the cards' payments at 0. */
    const setGuests = async (...counts: number[]) => {
      // Read once, before the loop: after a count of 0 the order has no seats left from which a
      // count of 2 could be made.
      const { id, showtimes } = getOrder()!;
      const { showtimeId, tickets, seats } = showtimes[0]!;
      // Goes straight to the server, one change after another, since a payment shrinks with the
      // order but doesn't grow back. The client learns of it only by the reload below.
      for (const count of counts)
        await chain.send(`PUT orders/${id}/showtimes/${showtimeId}`, {
          seats: seats.slice(0, count).map(({ seatId }) => seatId),
          tickets: tickets.slice(0, count).map(({ ticketTypeId }) => ({ ticketTypeId })),
        });
      await reloadOrder();
    };

    // For the counts 1 and 2, the payment of 27.50 falls to 13.75, the price of one guest, and
    // stays there when the second returns. Beside another card, 10 and 17.50 both fall to 0. The
    // big card then pays the full 27.50, as the small one still pays nothing.
    it.each([
      { what: "alone", cards: [big], counts: [0, 2], before: [0], after: [27.5] },
      { what: "with a part", cards: [big], counts: [1, 2], before: [13.75], after: [27.5] },
      {
        what: "beside another",
        cards: [small, big],
        counts: [0, 2],
        before: [0, 0],
        after: [0, 27.5],
      },
    ])("can be entered again $what", async ({ cards, counts, before, after }) => {
      for (const card of cards) await addGiftCardPayment(card);
      await setGuests(...counts);
      expect(getPaid()).toEqual(before);
      // Entering the card again takes its old payment off the order first. That must work even if
      // the answer to the removal is lost.
      await chain.interfere("DELETE orders/{orderId}/payments/{paymentId}", { loses: "response" });
      await addGiftCardPayment(big);
      expect(getPaid()).toEqual(after);
    });

    it("can be entered again after more food", async () => {
      await addGiftCardPayment(big);
      const water = { id: "1", itemId: "water", type: "Normal", modifierGroups: [] };
      const items = { items: [water], itemDeliveries: [] };
      await chain.send(`PUT orders/${getOrder()!.id}/items`, items);
      await reloadOrder();
      await addGiftCardPayment(big);
      // The water adds 2.90 to the 27.50. One payment of the new sum replaces the old one, rather
      // than a second one of 2.90 beside it.
      expect(getPaid()).toEqual([30.4]);
    });

    it("is off the order if the server then refuses it, and can be entered once more", async () => {
      await addGiftCardPayment(big);
      await setGuests(1, 2);
      const addition = "POST orders/{orderId}/payments/gift-cards";
      // These answer two additions in a row. After the second refusal the old payment of 13.75 is
      // already gone, so the order has none.
      for (const errorCode of [11_053, 11_050]) await chain.interfere(addition, { errorCode });
      await expect(addGiftCardPayment(big)).rejects.toMatchObject({ errorCode: 40203 });
      expect(getPaid()).toEqual([]);
      await addGiftCardPayment(big);
      expect(getPaid()).toEqual([27.5]);
    });
  });

  it("counts even if an older response arrives after it", async () => {
    // Fetched before the payment, so that the delayed answer shows an order without it. If that
    // answer were stored when it arrives, 27.50 would be left again instead of 17.50.
    const { body } = await chain.send(`GET orders/${getOrder()!.id}`);
    await chain.interfere("GET orders/{orderId}", { status: 200, delay: 200, body });
    const reloaded = reloadOrder();
    await addGiftCardPayment(small);
    expect((await reloaded).payments).toEqual([]);
    await expect.poll(getOrderOutstandingAmount).toBe(17.5);
  });

  it("without a number is not sent, and its PIN not logged", async () => {
    await expect(addGiftCardPayment({ cardNumber: "", pin: "1010" })).rejects.toThrow(
      "Cannot add gift card payment. Details provided are invalid.",
    );
    // The log has to name the field that failed, but not hold any of the values that were passed
    // along with it.
    expect(String(informed.mock.lastCall)).toContain("OrderGiftCardPaymentCreate.cardNumber");
    expect(String(informed.mock.lastCall)).not.toContain("1010");
  });
});

it("replaces an earlier payment from a member's balance", async () => {
  await signIn(jonas);
  // Until the maximum is loaded it counts as 0, and the lower of it and what is left to pay is
  // usable.
  expect(getUsableMemberBalance()).toBe(0);
  const maximum = await loadMaximumMemberBalancePayment();
  expect(stores.loyalty.data.balanceTypesById.get(maximum!.balanceTypeId)).toBeDefined();
  expect(getUsableMemberBalance()).toBe(maximum!.maximumValue);

  await setMemberBalancePayment({ value: 0.3 });
  // Its first request gets lost.
  await chain.interfere("PUT orders/{orderId}/payments/member-balance", { status: 504 });
  // The earlier 0.3 is still on the order when the first request fails. The result is recognised
  // by its value, so 0.3 isn't taken for the new payment of 0.1.
  await setMemberBalancePayment({ value: 0.1 });
  expect(getOrderPayments()).toMatchObject([{ type: "MemberBalance", value: 0.1 }]);
  expect(hasMemberBalancePayment()).toBe(true);
  // What the balance already pays is added back: 27.40 left and 0.10 paid make 27.50, so the
  // maximum remains the limit.
  expect(getUsableMemberBalance()).toBe(maximum!.maximumValue);
  // On another phone the member has used the rest.
  await chain.interfere("PUT orders/{orderId}/payments/member-balance", { errorCode: 11_000 });
  const payment = { ...maximum, maximumValue: 0.2 };
  await chain.interfere("GET orders/{orderId}/payments/maximum-member-balance", {
    status: 200,
    body: { payment, relatedData: {} },
  });
  await expect(setMemberBalancePayment({ value: 0.3 })).rejects.toThrow();
  // The failed action loads the new maximum without waiting for it, so the value may arrive after
  // the rejection.
  await expect.poll(getUsableMemberBalance).toBe(0.2);
  // As after the session has expired.
  runInAction(() => (stores.loyaltyTemporary.data.isMemberSignedIn = false));
  expect(getUsableMemberBalance()).toBe(0);
});

it("pays with a member's balance what the guest chooses", async () => {
  await signIn(jonas);
  await loadMaximumMemberBalancePayment();
  const usable = getUsableMemberBalance();
  // The first 0 finds no payment and does nothing, while the last one removes a payment. Undefined
  // stands for the most that is usable, which is still the amount read above, since the 0.1
  // already paid is included in it.
  for (const [value, paid] of [
    [0, []],
    [0.1, [0.1]],
    [undefined, [usable]],
    [0, []],
  ] as const) {
    await payWithMemberBalance(value);
    expect(getOrderPayments()?.map((payment) => payment.value)).toEqual(paid);
  }
});

describe("a payment on the web", () => {
  const payment = { webPaymentMethodId: 3, redirectReturnUrl: "https://cinema.example/order" };

  it("extends the order's time, and is polled until it is decided", async () => {
    expect(await loadCurrentRedirectPayment()).toBeUndefined();
    const before = getOrder();
    const { redirectUrl, updatedOrderExpiresAt } = await createRedirectPayment(payment);
    expect(redirectUrl).toContain("payment-provider");
    // Compares the whole order, to show that nothing but its expiry has changed.
    expect(getOrder()).toEqual({ ...before, expiresAt: updatedOrderExpiresAt });
    const sent = (await chain.requests()).find(({ operation }) => operation?.endsWith("redirect"));
    expect(sent?.body).toMatchObject({ languageTag: "en" });

    expect(await loadCurrentRedirectPayment()).toMatchObject({ status: "NotStarted" });
    // The argument below makes loading go on past this undecided answer. Without it, the call
    // above returned a payment that hadn't started.
    await chain.setPendingAnswers(1);
    await chain.settlePayment("Declined");
    expect(await loadCurrentRedirectPayment(true)).toMatchObject({ status: "Declined" });
    expect(getCurrentRedirectPayment()?.status).toBe("Declined");
  });

  it("isn't mistaken for one of the next order", async () => {
    await createRedirectPayment(payment);
    await chain.settlePayment("Completed");
    expect(await loadCurrentRedirectPayment(true)).toMatchObject({ status: "Completed" });
    clearOrderState();
    await createStandardOrder({ siteId: "hafenspeicher" });
    expect(await loadCurrentRedirectPayment()).toBeUndefined();
  });

  it("counts even if the order has expired meanwhile", async () => {
    const { orders } = ulkapiClient.instance.v1;
    await orders.payments.embedded.create(getOrder()!.id, { webPaymentMethodId: 1 });
    await chain.settlePayment("Completed");
    const loaded = loadCurrentEmbeddedPayment();
    // Has to come after the call, which reads the order's id at once, and before its result is
    // awaited.
    stores.orderTemporary.reset();
    expect(await loaded).toMatchObject({ status: "Completed" });
  });

  it("can't be removed", async () => {
    const order = getOrder()!;
    const paid = { id: "web", type: "Redirect", value: 27.5 } as OrderPayment;
    // Put into the store alone, as the type of the payment is enough for the removal to be
    // refused.
    runInAction(() => (stores.order.data.order = { ...order, payments: [paid] }));
    await expect(removeOrderPayment("web")).rejects.toThrow(
      "Cannot remove order payment. Order payment type 'Redirect' is not removable.",
    );
  });

  it.each([
    { what: "a booking", type: "Standard", isRecurring: false, ids: [1, 2, 3] },
    { what: "a month", type: "Subscription", isRecurring: false, ids: [1, 2, 3] },
    { what: "every month", type: "Subscription", isRecurring: true, ids: [1] },
  ] as const)("can be made for $what by the methods $ids", async ({ type, isRecurring, ids }) => {
    const subscription = { subscriptionBillingOptionId: "monthly" };
    const order = { type, siteId: "hafenspeicher", subscription } as Order;
    // Loaded before the billing options are known, so the choice of methods must be made when they
    // are read. Only a subscription that is paid again and again is limited to method 1; the
    // booking ignores its billing option.
    await loadWebPaymentMethods(order);
    runInAction(() => {
      const options = { monthly: { id: "monthly", isRecurring } } as never;
      stores.salesData.data.subscriptionBillingOptionsById = createLoadable(options, 10);
    });
    expect(getWebPaymentMethods(order)?.map(({ id }) => id)).toEqual(ids);
  });
});
