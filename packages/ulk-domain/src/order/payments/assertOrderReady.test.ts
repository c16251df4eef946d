/*
 * Checks that guests don't pay for an order that differs from what they have read. Each test
 * starts with a saved seat and ticket, then leaves choices unsaved or changes the server's order
 * past the app, as a late request would. A payment is then expected to fail with code 10002, after
 * which the stores show the server's order and getCorrectedParts names what has changed. A further
 * attempt succeeds if the order can be paid as it now stands. The helpers read the showtime that
 * beforeEach sets, so they work only inside a test.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import type { ItemDeliveryMode } from "../../stores/OrderSelections.ts";
import { startBookings } from "../booking.fixture.ts";
import { getOrderItems } from "../contents/orderItems.ts";
import { completeOrder } from "../completion/completeOrder.ts";
import {
  setItemDeliveriesComment,
  setItemDeliveryMode,
  setOrderItemDeliveries,
  setOrderItemsDelivery,
} from "../deliveries/chooseDeliveries.ts";
import { getItemDeliveriesComment, getItemDeliveryMode } from "../deliveries/currentDeliveries.ts";
import { setOrderTipAmount } from "../deliveries/tipAmounts.ts";
import { chooseFood } from "../food.fixture.ts";
import { createItemsRequest } from "../items/createItemsRequest.ts";
import { clearOrderItemSelections } from "../items/editOrderItems.ts";
import { saveOrderItems } from "../items/saveOrderItems.ts";
import { loadSiteMenu } from "../items/siteMenu.ts";
import { createChildOrder } from "../lifecycle/createOrder.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { setOrderCustomer } from "../lifecycle/orderCustomer.ts";
import { settleOrder } from "../lifecycle/settleOrder.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { getSellableTicketOptions } from "../prices/sellableTickets.ts";
import { setOrderTicketQuantityForShowtime } from "../seats-and-tickets/chooseTickets.ts";
import { addTicketVoucher } from "../redemptions/addVoucher.ts";
import { saveOrderSeats, saveOrderTickets } from "../seats-and-tickets/saveOrderShowtime.ts";
import { setOrderSeats } from "../seats-and-tickets/setOrderSeats.ts";
import { clearCorrectedParts, correctOrder, getCorrectedParts } from "../totals/correctOrder.ts";
import { getOrderOutstandingAmount } from "../totals/orderTotal.ts";
import { addGiftCardPayment } from "./addGiftCardPayment.ts";
import { setMemberBalancePayment } from "./memberBalancePayment.ts";
import { prepareOrderPayment } from "./prepareOrderPayment.ts";
import { createRedirectPayment } from "./redirectPayment.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { begin, findSeats } = startBookings(chain);
// This hides console errors in all tests here, unexpected ones too: take it out when looking for
// the cause of a failure.
vi.spyOn(console, "error").mockReturnValue();

let showtimeId: string;
/**
 * Changes only the guest's choice; the server learns of it through saveOrderTickets.
 */
const chooseAdults = (count: number) =>
  setOrderTicketQuantityForShowtime(showtimeId, getSellableTicketOptions(showtimeId)![0]!, count);
const chooseSeats = async (count: number) =>
  setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(0, count));

/** An order for one seat and its ticket of 13.75. */
beforeEach(async () => {
  // The order of these steps matters: the helpers need the showtime that begin returns, and each
  // choice must be made before the call that saves it.
  setOrderSettings({ ticketingMode: "TicketFirst" });
  showtimeId = await begin("stalls");
  chooseAdults(1);
  await saveOrderTickets(showtimeId);
  await chooseSeats(1);
  await saveOrderSeats(showtimeId);
});

/** An earlier request that a bad network repeats. */
const arriveLate = (seats: string[], count: number) =>
  chain.send(`PUT orders/${getOrder()!.id}/showtimes/${showtimeId}`, {
    seats,
    tickets: Array.from({ length: count }, () => ({ ticketTypeId: "adult" })),
  });

/**
 * Covers the whole ticket: it pays 13.75 below, so completeOrder can follow without another
 * payment.
 */
const card = { cardNumber: "60000500", pin: "5050" };
const redirect = { webPaymentMethodId: 3, redirectReturnUrl: "https://cinema.example/order" };

// Both tests run for each way to pay, since each has to make the same check. The functions are
// called inside the tests, when the order exists.
describe.each([
  { way: "by card", pay: prepareOrderPayment },
  { way: "at a provider", pay: () => createRedirectPayment(redirect) },
  { way: "by gift card", pay: () => addGiftCardPayment(card) },
  { way: "with points", pay: () => setMemberBalancePayment({ value: 1 }) },
  { way: "with nothing left to pay", pay: () => completeOrder() },
])("a guest who pays $way", ({ pay }) => {
  it("first sees the order as it is, if tickets were chosen but never saved", async () => {
    chooseAdults(3);
    // The sum follows the unsaved choice: 3 × 13.75 = 41.25.
    expect(getOrderOutstandingAmount()).toBe(41.25);
    await expect(pay()).rejects.toMatchObject({ errorCode: 10002 });
    // The refusal has dropped the choice of three, so the sum is that of the one saved ticket
    // again. The difference of 27.50 is why the total counts as corrected, too.
    expect(getOrderOutstandingAmount()).toBe(13.75);
    expect(getCorrectedParts()).toEqual(["Seats", "Tickets", "Total"]);
    expect(getOrder()?.payments).toEqual([]);
  });

  it("can't pay for a ticket without a seat, however often they try", async () => {
    // The server now has one ticket and no seat, while the app still shows the seat that was
    // saved.
    await arriveLate([], 1);
    await expect(pay()).rejects.toMatchObject({ errorCode: 10002 });
    expect(getCorrectedParts()).toEqual(["Seats"]);
    // As if the guest had read the correction. That is enough where only the app was out of date,
    // but here the order itself can't be paid.
    clearCorrectedParts();
    await expect(pay()).rejects.toMatchObject({ errorCode: 10002 });
    // Asks the server itself, as the stored order wouldn't prove that no payment was created.
    expect(
      (await chain.send<{ order: object }>(`GET orders/${getOrder()!.id}`)).body.order,
    ).toMatchObject({ payments: [] });
  });
});

interface Popcorn {
  seasoning?: string;
  /**
   * For the delivery as a whole, unlike the wish.
   */
  comment?: string;
  /** For this item alone. */
  wish?: string;
  mode?: ItemDeliveryMode;
}

const schedule = { type: "OnRequest" } as const;

/**
 * Without fields this is the reference that the tests compare with: sea salt, no comment, no wish,
 * picked up.
 */
const choosePopcorn = ({ seasoning = "sea-salt", comment, wish, mode = "Pickup" }: Popcorn) => {
  // Makes each call replace the former food instead of adding to it.
  clearOrderItemSelections();
  chooseFood("popcorn-large", [seasoning, "paper-bag"]);
  updateOrderSelections({ items: getOrderItems().map((line) => ({ ...line, comment: wish })) });
  // Seats come from the stored order, so a showtime must have been saved before.
  const { seats } = getOrder()!.showtimes[0]!;
  setOrderItemDeliveries([
    mode === "Pickup"
      ? { id: "food", method: "ServiceAreaPickup", schedule }
      : { id: "food", method: "InSeatDelivery", showtimeId, seats, schedule },
  ]);
  setOrderItemsDelivery("food");
  setItemDeliveryMode(mode);
  // Null removes the comment that an earlier call may have left.
  setItemDeliveriesComment(comment ?? null);
};

// Each row differs from the reference in one respect, so each shows that this respect alone is
// noticed.
it.each<{ what: string; earlier: Popcorn }>([
  { what: "with another option", earlier: { seasoning: "paprika" } },
  { what: "brought elsewhere", earlier: { mode: "Delivery" } },
  { what: "with another comment", earlier: { comment: "No bag" } },
  { what: "with another wish for one item", earlier: { wish: "Not too warm" } },
])("food $what is never paid for unseen", async ({ earlier }) => {
  await loadSiteMenu({ siteId: "hafenspeicher" }, showtimeId);
  choosePopcorn(earlier);
  // Taken while the earlier food is still chosen, because it is sent again further down as the
  // late request.
  const request = createItemsRequest();
  await saveOrderItems();
  choosePopcorn({});
  // The reference was chosen but not saved, so the correction goes back to the earlier food and
  // its way of delivery.
  expect(correctOrder()).toEqual(["Items"]);
  expect(getItemDeliveryMode()).toBe(earlier.mode ?? "Pickup");

  // Chosen once more, since the correction has dropped it. Now that it is saved, nothing differs.
  choosePopcorn({});
  await saveOrderItems();
  expect(correctOrder()).toEqual([]);
  // One that couldn't be saved yet stays in its form.
  setItemDeliveriesComment("Two spoons");
  expect([correctOrder(), getItemDeliveriesComment()]).toEqual([[], "Two spoons"]);
  // Without this the unsaved comment would still be there when the late request is tested.
  setItemDeliveriesComment(null);
  // The late request puts the earlier food back on the server, while the app still shows the
  // reference.
  await chain.send(`PUT orders/${getOrder()!.id}/items`, request);
  await expect(prepareOrderPayment()).rejects.toMatchObject({ errorCode: 10002 });
  expect(getCorrectedParts()).toEqual(["Items"]);
  expect(getItemDeliveryMode()).toBe(earlier.mode ?? "Pickup");
  // The same payment goes through now: the guest has had the chance to read the corrected food.
  await prepareOrderPayment();
});

const customer = { name: { givenName: "Ada", familyName: "Storm" }, email: "ada@example.com" };

// The steps have in common that they bring the server's order into the app before any payment is
// tried.
it.each([
  {
    what: "a refused change",
    step: () => expect(addTicketVoucher(showtimeId, { barcode: "0" })).rejects.toThrow(),
  },
  {
    what: "a change of something else",
    step: async () => {
      await loadSiteMenu({ siteId: "hafenspeicher" }, showtimeId);
      choosePopcorn({});
      await saveOrderItems();
    },
  },
  {
    what: "a lost response",
    step: async () => {
      await chain.interfere("PUT orders/{orderId}/customer", { loses: "response" });
      await setOrderCustomer({ ...customer, preferences: {} });
    },
  },
  { what: "a return to the app", step: () => settleOrder(getOrder()!.id) },
])("a guest whose seats were undone before $what reads so before they pay", async ({ step }) => {
  const [other] = await findSeats(showtimeId);
  // Still one ticket with one seat, so the order can be paid once the guest knows about the other
  // seat.
  await arriveLate([other!.seatId], 1);
  await step();
  // The step has already stored the new seat. The difference is still found because
  // storeOrderAnswer keeps the order that the guest knew until the two are compared.
  expect(correctOrder()).toContain("Seats");
  expect(getCorrectedParts()).toEqual(["Seats"]);
  await prepareOrderPayment();
});

it.each([
  {
    what: "other seats",
    save: async () => {
      setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(1, 2));
      await saveOrderSeats(showtimeId);
    },
  },
  {
    what: "other seats, if the response was lost",
    save: async () => {
      const [, seat] = await findSeats(showtimeId);
      setOrderSeats(showtimeId, [seat!]);
      // Stands for a save whose response was lost: the server gets just the seat that is chosen in
      // the app, and settleOrder then brings the answer.
      await arriveLate([seat!.seatId], 1);
      await settleOrder(getOrder()!.id);
    },
  },
  {
    what: "a tip, if the response was lost",
    save: async () => {
      setOrderSettings({ tip: { isEnabled: true, includeSundryItems: false } });
      await loadSiteMenu({ siteId: "hafenspeicher" }, showtimeId);
      choosePopcorn({});
      setOrderTipAmount(0);
      await saveOrderItems();
      setOrderTipAmount(3);
      // The same amount as the one chosen, so what settleOrder loads agrees with the guest's
      // choice and needs no correction.
      await chain.send(`PUT orders/${getOrder()!.id}/tip`, { amount: 3 });
      await settleOrder(getOrder()!.id);
      await saveOrderItems();
    },
  },
])("$what: what guests have chosen themselves is no correction", async ({ save }) => {
  await save();
  expect(correctOrder()).toEqual([]);
  await prepareOrderPayment();
});

it("a late tip on tickets alone is in the sum that guests read, and then pay", async () => {
  await chain.send(`PUT orders/${getOrder()!.id}/tip`, { amount: 3 });
  await expect(prepareOrderPayment()).rejects.toMatchObject({ errorCode: 10002 });
  // The ticket and the late tip: 13.75 + 3 = 16.75. The second attempt pays this sum, as it has
  // now been shown.
  expect(getOrderOutstandingAmount()).toBe(16.75);
  await prepareOrderPayment();
});

it("a tip that was never saved is in no total when the guest pays", async () => {
  setOrderSettings({ tip: { isEnabled: true, includeSundryItems: false } });
  await loadSiteMenu({ siteId: "hafenspeicher" }, showtimeId);
  choosePopcorn({});
  setOrderTipAmount(0);
  await saveOrderItems();
  // Read while the tip is still 0. The 5 chosen next is never saved, so the refused payment has to
  // bring the sum back to this one.
  const total = getOrderOutstandingAmount();
  setOrderTipAmount(5);
  await expect(prepareOrderPayment()).rejects.toMatchObject({ errorCode: 10002 });
  expect(getOrderOutstandingAmount()).toBe(total);
  await prepareOrderPayment();
});

it("keeps what was saved, and pays for it", async () => {
  await addGiftCardPayment(card);
  expect(getCorrectedParts()).toEqual([]);
  // What was saved is no longer kept as a choice, so nothing is left that could differ from the
  // order.
  expect(getOrderSelections().showtime).toBeUndefined();
  await expect(completeOrder()).resolves.toMatchObject({ status: "Completed" });
});

// In the last row the ticket is refunded, but the app can't find that out: doubt alone doesn't
// keep a guest from paying.
it.each([
  { what: "stands", isRefunded: false, canPay: true },
  { what: "was refunded elsewhere", isRefunded: true, canPay: false },
  { what: "may have been refunded elsewhere", isRefunded: true, status: 500, canPay: true },
])(
  "food for a ticket that $what can be paid for: $canPay",
  async ({ isRefunded, status, canPay }) => {
    await addGiftCardPayment(card);
    const { orderId } = await completeOrder();
    // The completed order becomes the parent, and the payment below is for this new order.
    await createChildOrder(orderId);
    if (isRefunded) await chain.send(`POST orders/completed/${orderId}/refunds/full`, {});
    // Fails nine times, so that repeated attempts to read the completed order don't get through
    // either.
    if (status) await chain.interfere("GET orders/completed/{orderId}", { status, times: 9 });
    if (canPay) await prepareOrderPayment();
    else await expect(prepareOrderPayment()).rejects.toMatchObject({ errorCode: 10002 });
  },
);

it("lets an order be paid whose record lacks its total", async () => {
  const { body } = await chain.send<{ order: object }>(`GET orders/${getOrder()!.id}`);
  const order = { ...body.order, totalPrice: null };
  // Replaces the answer with the server's own order, except that its total is null. The missing
  // total must not count as a difference from what the guest has read.
  await chain.interfere("GET orders/{orderId}", { status: 200, body: { ...body, order } });
  await expect(addGiftCardPayment(card)).resolves.toMatchObject({ value: 13.75 });
});
