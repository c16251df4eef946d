/*
 * Runs whole bookings through the domain code against a demo chain: choosing tickets, seats and
 * food, paying, completing, and what is left in the stores afterwards. Before each test the chain
 * and the stores start afresh with an empty order for a showtime, whose id the helpers share.
 * Several tests make the chain fail, delay or repeat requests, to show that a paid order is
 * neither lost nor confused with the one after it. Some abandon the prepared order first, because
 * they need one of another kind.
 */
import { greta, jonas, mira, startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import { getMemberPaymentCards } from "../member/account/memberCards.ts";
import { getMember } from "../member/account/memberDetails.ts";
import { getCurrentSubscription } from "../member/account/memberSubscriptions.ts";
import { endRefusedSession } from "../member/session/endRefusedSession.ts";
import { signInMember } from "../member/session/signInMember.ts";
import { signMemberOut } from "../member/session/signMemberOut.ts";
import type { OrderCompletion } from "../sales-api/contract/completed-orders.ts";
import type { MemberAuthToken } from "../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { initialise } from "../start/initialise.ts";
import { startBookings } from "./booking.fixture.ts";
import { completeOrder, handleOrderCompletion } from "./completion/completeOrder.ts";
import { loadOrderCompletion } from "./completion/loadOrderCompletion.ts";
import { resetOrderExpiry } from "./completion/resetOrderExpiry.ts";
import { getCompletedStandardOrder } from "./contents/completedOrders.ts";
import { getItemDeliveryOptions } from "./context/getItemDeliveryOptions.ts";
import { loadOrderSubject } from "./context/loadOrderSubject.ts";
import { beginPurchase } from "./context/purchase.ts";
import { setOrderTipPercentage } from "./deliveries/tipAmounts.ts";
import { chooseFood, pickUpFood } from "./food.fixture.ts";
import { loadSiteMenu } from "./items/siteMenu.ts";
import { saveOrderItems } from "./items/saveOrderItems.ts";
import { abandonOrder, clearOrderState } from "./lifecycle/abandonOrder.ts";
import {
  createChildOrder,
  createStandardOrder,
  createSubscriptionOrder,
} from "./lifecycle/createOrder.ts";
import { getOrder, hasOrder, hasOrderCustomer, isOrderExpired } from "./lifecycle/currentOrder.ts";
import {
  getTypedCustomerDetails,
  setSaidCustomer,
  setTypedCustomerDetails,
} from "./lifecycle/guest.ts";
import { isOrderActionInProgress } from "./lifecycle/inProgressActions.ts";
import { ensureOrderCustomer, setOrderCustomer } from "./lifecycle/orderCustomer.ts";
import { getOrderEnd, reportOrderCompleted } from "./lifecycle/settleOrder.ts";
import { addGiftCardPayment } from "./payments/addGiftCardPayment.ts";
import { setMemberBalancePayment } from "./payments/memberBalancePayment.ts";
import { removeOrderPayment } from "./payments/removeOrderPayment.ts";
import { getSellableTicketOptions } from "./prices/sellableTickets.ts";
import { addMemberTicketRedemptionCard } from "./redemptions/addTicketRedemptionCard.ts";
import { addTicketVoucher } from "./redemptions/addVoucher.ts";
import { setOrderTicketQuantityForShowtime } from "./seats-and-tickets/chooseTickets.ts";
import { saveOrderSeats, saveOrderTickets } from "./seats-and-tickets/saveOrderShowtime.ts";
import { setOrderSeats } from "./seats-and-tickets/setOrderSeats.ts";
import { getOrderOutstandingAmount, getOrderTotal } from "./totals/orderTotal.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { begin, findSeats } = startBookings(chain);

/**
 * Plays the part of the host app's storage: signing in writes the token through setToken, and
 * getToken reads it back.
 */
let token: MemberAuthToken | undefined;
/**
 * Keeps expected errors out of the output, and lets a test look at what was logged.
 */
const logged = vi.spyOn(console, "error").mockReturnValue();
vi.spyOn(console, "info").mockReturnValue();
initialise({
  api: { url: chain.url, authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.` },
  cdn: { wexel: { url: chain.url } },
  logger: { thresholdLevel: "ERROR" },
  loyalty: {
    authentication: {
      type: "Token",
      getToken: () => token,
      setToken: (newToken) => void (token = newToken),
    },
  },
});

const place = { siteId: "hafenspeicher" };
const smallCard = { cardNumber: "60000010", pin: "1010" };
const bigCard = { cardNumber: "60000500", pin: "5050" };

let showtimeId: string;
beforeEach(async () => {
  token = undefined;
  showtimeId = await begin("stalls");
  // Cleared after the set-up, so that a test sees just the errors of its own steps.
  logged.mockClear();
});

const takeSeats = async (count: number) => {
  // Availability is requested anew each time, so seats that are no longer free aren't picked.
  setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(0, count));
  await saveOrderSeats(showtimeId);
};

/** Two tickets of 12.50 with fees of 1.25. */
const bookForTwo = async () => {
  const [adult] = getSellableTicketOptions(showtimeId) ?? [];
  setOrderTicketQuantityForShowtime(showtimeId, adult!, 2);
  // Tickets are saved before the seats that go with them, two of each.
  await saveOrderTickets(showtimeId);
  await takeSeats(2);
};

it("books two seats, and completes when they are paid", async () => {
  await bookForTwo();
  // 2 * 12.50 is 25, and 2 * 1.25 in fees makes 27.50. The small card then pays 10, which leaves
  // 17.50.
  expect(getOrderTotal().valueIncludingTax).toBe(27.5);
  await addGiftCardPayment(smallCard);
  expect(getOrderOutstandingAmount()).toBe(17.5);
  // The refusal leaves the order open, so the second card can still pay the rest.
  await expect(completeOrder()).rejects.toThrow(
    "Cannot complete order. Order has an unpaid balance of 17.5.",
  );
  await addGiftCardPayment(bigCard);
  const { orderId } = await completeOrder();
  expect(hasOrder()).toBe(false);
  expect(getCompletedStandardOrder(orderId)).toMatchObject({ payments: [{}, {}] });
});

it("books on a phone whose clock is fast, even without the server's date header", async () => {
  await chain.setDateHeader(false);
  // Setting the chain back by 30 minutes has the same effect as a device clock that is 30 minutes
  // fast. The prepared order dates from before the change, so it is replaced by one that was made
  // under it.
  await chain.moveClock({ minutes: -30 });
  abandonOrder();
  await createStandardOrder(place);
  expect(isOrderExpired()).toBe(false);
  await bookForTwo();
  await addGiftCardPayment(bigCard);
  expect(await completeOrder()).toMatchObject({ status: "Completed" });
});

it("books tickets, seats and food for a member", async () => {
  await signInMember(mira);
  expect(hasOrderCustomer()).toBe(true);
  const getPoints = () => getMember()?.balances?.[0]?.availableUnits;
  const points = getPoints();

  // The voucher and the redemption card bring one ticket each, which is why two seats are taken
  // below.
  await addTicketVoucher(showtimeId, { barcode: "2040004821" });
  await addMemberTicketRedemptionCard(showtimeId, "monthly-mira");
  await saveOrderTickets(showtimeId);
  await takeSeats(2);

  // The menu has to be loaded before food can be chosen from it.
  await loadSiteMenu(place, showtimeId);
  chooseFood("popcorn-small");
  pickUpFood();
  await saveOrderItems();

  // The balance pays a part of the order, and the gift card then covers what is left.
  await setMemberBalancePayment({ value: 2 });
  await addGiftCardPayment(bigCard);
  // The callback must run while the order is still there, so that a page can read it before it is
  // cleared.
  const onBeforeClearOrder = vi.fn(() => expect(hasOrder()).toBe(true));
  // Not awaited yet, because the next check needs the completion to be under way.
  const completed = completeOrder({ onBeforeClearOrder });
  expect(isOrderActionInProgress()).toBe(true);
  const { orderId } = await completed;
  expect(onBeforeClearOrder).toHaveBeenCalledTimes(1);
  expect(isOrderActionInProgress()).toBe(false);
  const { showtimes, items } = getCompletedStandardOrder(orderId)!;
  expect(showtimes).toMatchObject([{ seats: [{}, {}], tickets: [{}, {}] }]);
  expect(items).toMatchObject([{ itemId: "popcorn-small" }]);
  // The new balance is visible without another sign-in, so completing the order also reloads the
  // member.
  expect(getPoints()).toBeLessThan(points!);
  await signMemberOut();
  // Signing out also removes the completed order, so that the next person on the device can't see
  // it.
  expect(getCompletedStandardOrder(orderId)).toBeUndefined();
});

// Each case signs a member in if it names one, gives the customer's details, lets something
// happen, and starts another order. The email that a form would then show tells whether the
// details have lasted.
describe("who a guest says they are", () => {
  const said = "friend@post.example";
  const customer = { name: { givenName: "Ida" }, email: said };
  // Returns the id of the completed order, which food for the same ticket needs as its parent.
  const buy = async () => {
    await bookForTwo();
    await addGiftCardPayment(bigCard);
    const onBeforeClearOrder = (completion: OrderCompletion) =>
      void reportOrderCompleted(completion);
    return (await completeOrder({ onBeforeClearOrder })).orderId;
  };
  const addFood = async (parentOrderId: string) => {
    beginPurchase({ ...place, parentOrderId });
    await createChildOrder(parentOrderId);
  };
  // The default next step. It ignores the id that it is passed, and starts an independent order
  // for the same showtime.
  const bookAgain = async () => {
    abandonOrder();
    beginPurchase({ showtimeId });
    await createStandardOrder(place);
  };
  const declineTipForFood = async () => {
    await addFood(await buy());
    setOrderTipPercentage(0);
  };
  // The details are typed before the sign-in, so they must not cover those of the member
  // afterwards.
  const signInWhileTyping = async () => {
    setTypedCustomerDetails({ email: said });
    await signInMember(mira);
    setOrderTipPercentage(0);
  };
  // The guest's email is given again after the sign-in, together with a phone number, yet the
  // member's email has to win.
  const signInAndAddPhone = async () => {
    await signInMember(mira);
    setSaidCustomer({ ...customer, phoneNumber: "0151 5550 1188" });
  };

  interface Case {
    what: string;
    member?: typeof mira;
    happens: () => unknown;
    next?: typeof addFood;
    /**
     * Left out where no email may be shown at all.
     */
    email?: string;
  }
  it.each<Case>([
    { what: "goes with them to another showtime", happens: abandonOrder, email: said },
    { what: "ends with their purchase", happens: buy },
    { what: "counts for food for its ticket", happens: buy, next: addFood, email: said },
    { what: "ends with that food, too, if they want no tip", happens: declineTipForFood },
    { what: "ends when they sign in", happens: () => signInMember(mira), email: mira.email },
    {
      what: "ends when they sign in while they type",
      happens: signInWhileTyping,
      email: mira.email,
    },
    { what: "ends when they sign in and add to it", happens: signInAndAddPhone, email: mira.email },
    { what: "replaces a member's record", member: mira, happens: abandonOrder, email: said },
    { what: "ends with a member's purchase, too", member: mira, happens: buy, email: mira.email },
    { what: "ends when they sign out", member: mira, happens: signMemberOut },
    { what: "outlives a session", member: mira, happens: () => endRefusedSession(""), email: said },
  ])("$what", async ({ member, happens, next = bookAgain, email }) => {
    if (member) await signInMember(member);
    // Saved with the order and also remembered as what the guest said, so that the cases can tell
    // whether it reaches the next order.
    await setOrderCustomer(customer);
    setSaidCustomer(customer);
    // Only buying yields an id. The other events pass on the text "undefined", which bookAgain
    // doesn't read.
    await next(String(await happens()));
    // As forms show it.
    const shown = { ...(await ensureOrderCustomer()), ...getTypedCustomerDetails() };
    expect(shown.email).toBe(email);
  });
});

it("reserves seats that are paid at the cinema", async () => {
  // An order's booking mode is chosen when it is created, so the prepared one can't be used.
  abandonOrder();
  await createStandardOrder({ ...place, bookingMode: "Unpaid" });
  await bookForTwo();
  expect(await completeOrder()).toMatchObject({ status: "Completed" });
});

it("brings food to the seats of a completed order", async () => {
  abandonOrder();
  const { id: parentOrderId } = await createStandardOrder({ ...place, bookingMode: "Unpaid" });
  const subject = { ...place, parentOrderId };
  await bookForTwo();
  // Food can't be ordered for these seats while their order is still open.
  await expect(loadOrderSubject(subject)).rejects.toThrow();
  // Read before completion, which clears the order from the stores.
  const [seat] = getOrder()!.showtimes[0]!.seats;
  await completeOrder();
  await loadOrderSubject(subject);
  expect(getItemDeliveryOptions(subject, "Delivery")).toMatchObject({
    deliveryOption: { showtimeId, seat: { id: seat?.seatId }, schedule: { type: "OnRequest" } },
    pickupOption: { serviceAreaPickupSchedule: { type: "OnRequest" } },
  });
});

it("shows an order that can't be completed as it is", async () => {
  await bookForTwo();
  await addGiftCardPayment(bigCard);
  // An earlier request that a bad network repeats.
  const late = { seats: [], tickets: [] };
  // Sent past the domain code, so the stores still hold two tickets while the chain has none.
  await chain.send(`PUT orders/${getOrder()!.id}/showtimes/${showtimeId}`, late);
  await expect(completeOrder()).rejects.toMatchObject({ errorCode: 10002 });
  // After the refusal the stores show the order as the chain has it, not as the guest last saw it.
  expect(getOrder()?.showtimes).toEqual([]);
});

describe("a completed order", () => {
  // Runs after the outer set-up, so each test here starts with an order that is fully paid.
  beforeEach(async () => {
    await bookForTwo();
    await addGiftCardPayment(bigCard);
  });

  it("stays in progress until it can be loaded", async () => {
    // The completion itself succeeds; what fails is loading the completed order.
    await chain.interfere("GET orders/completed/{orderId}", { status: 500, times: 20 });
    await expect(completeOrder()).rejects.toMatchObject({ statusCode: 500 });
    expect(hasOrder()).toBe(true);
    expect(getOrderEnd()?.completion).toBeDefined();
    const getCompleted = () => chain.send(`GET orders/completed/${getOrder()!.id}`);
    // Asks until the failures have run out, for ten seconds at most.
    await vi.waitUntil(async () => (await getCompleted()).status === 200, 10_000);
    expect(isOrderActionInProgress()).toBe(false);
    // Picks up where the failed attempt stopped: the known completion is loaded again and handled,
    // and now the order is cleared.
    await handleOrderCompletion((await loadOrderCompletion())!);
    expect(hasOrder()).toBe(false);
  });

  describe("whose response was lost", () => {
    beforeEach(async () => {
      // Completes the order behind the domain code's back. Its own request then fails with a 500,
      // as if the first answer had been lost on the way.
      await chain.send(`POST orders/${getOrder()!.id}/completion`);
      await chain.interfere("POST orders/{orderId}/completion", { status: 500 });
    });

    it("still counts as completed", async () => {
      expect(await completeOrder()).toMatchObject({ status: "Completed" });
      expect(hasOrder()).toBe(false);
    });

    it.each([
      { what: "is shown even if the guest has left meanwhile", hasNext: false },
      { what: "isn't mistaken for the next one", hasNext: true },
    ])("$what", async ({ hasNext }) => {
      // The delay leaves time to abandon the order, and to create another, while the completion is
      // still being looked up.
      await chain.interfere("GET orders/{orderId}/completion", { delay: 100 });
      const onBeforeClearOrder = vi.fn();
      const completed = completeOrder({ onBeforeClearOrder });
      abandonOrder();
      const next = hasNext ? await createStandardOrder(place) : undefined;
      expect(await completed).toMatchObject({ status: "Completed" });
      // With a new order in place, the callback must stay silent, as it would act on the wrong
      // one. Without one, the guest still gets to see what they bought.
      expect(onBeforeClearOrder).toHaveBeenCalledTimes(hasNext ? 0 : 1);
      expect(getOrder()).toEqual(next);
    });
  });

  it("still counts if the member can't be reloaded", async () => {
    await signInMember(jonas);
    // Set after the sign-in, which needs to load the member itself.
    await chain.interfere("GET members/current", { status: 500 });
    await completeOrder();
    expect(hasOrder()).toBe(false);
    expect(String(logged.mock.lastCall)).toContain("Failed to reload the member's points");
  });

  it("doesn't clear the next one", async () => {
    // Starts another order at the last moment before the clearing, which must then leave the
    // stores alone.
    const onBeforeClearOrder = async () => {
      abandonOrder();
      await createStandardOrder(place);
    };
    const { orderId } = await completeOrder({ onBeforeClearOrder });
    expect(hasOrder()).toBe(true);
    expect(getOrder()?.id).not.toBe(orderId);
  });
});

it("reactivates a subscription, and switches it to payment through the chain", async () => {
  abandonOrder();
  await signInMember(greta);
  // Reads the subscription anew at each call. Without one it gives undefined, which fails both
  // checks.
  const isPaidElsewhere = () =>
    getCurrentSubscription()?.billingDetails.isUsingThirdPartyPaymentProvider;
  expect(isPaidElsewhere()).toBe(true);
  await createSubscriptionOrder("Reactivate");
  await addGiftCardPayment(bigCard);
  await completeOrder();
  expect(isPaidElsewhere()).toBe(false);
  expect(getMemberPaymentCards()).toHaveLength(1);
});

it("waits for the completion of a paid order, also if the server begins it a moment later", async () => {
  await bookForTwo();
  await addGiftCardPayment(bigCard);
  // Requests the completion directly, so that loadOrderCompletion is tested on its own.
  await ulkapiClient.instance.v1.orders.completion.create(getOrder()!.id);
  await chain.setPendingAnswers(1);
  // Two answers of 404 mustn't be taken as proof that the order was never completed.
  await chain.interfere("GET orders/{orderId}/completion", { status: 404, times: 2 });
  expect(await loadOrderCompletion()).toMatchObject({ status: "Completed" });
});

it("extends the order's time without losing a payment, unless the order has ended", async () => {
  const { expiresAt } = getOrder()!;
  // With five minutes gone by, a renewed expiry has to be later than the first.
  await chain.moveClock({ minutes: 5 });
  expect(Date.parse((await resetOrderExpiry()).expiresAt)).toBeGreaterThan(Date.parse(expiresAt));

  const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
  const late = { status: 200, delay: 500, body: { order: { expiresAt: inAnHour } } };
  await bookForTwo();
  await chain.interfere("POST orders/{orderId}/expiry/reset", late);
  // Left running for its 500 milliseconds while a payment is added. The late answer must bring the
  // new expiry without dropping that payment.
  const reset = resetOrderExpiry();
  const payment = await addGiftCardPayment(smallCard);
  expect(await reset).toMatchObject({ expiresAt: inAnHour, payments: [payment] });

  // This answer carries the expiry from the start of the test. The result keeps the hour's
  // extension, and the payment that was removed meanwhile doesn't come back.
  await chain.interfere("POST orders/{orderId}/expiry/reset", {
    ...late,
    body: { order: { expiresAt } },
  });
  const resetEarlier = resetOrderExpiry();
  await removeOrderPayment(payment.id);
  expect(await resetEarlier).toMatchObject({ expiresAt: inAnHour, payments: [] });

  const resetTooLate = resetOrderExpiry();
  // The order goes while the request is on its way. The reset is then rejected, and its answer
  // must not bring the order back.
  clearOrderState();
  await expect(resetTooLate).rejects.toMatchObject({ errorCode: 40224 });
  expect(hasOrder()).toBe(false);
});
