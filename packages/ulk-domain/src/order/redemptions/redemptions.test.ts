/*
 * Tests adding, using and removing vouchers and cards against a demo server that runs for the
 * whole file. Each test starts with a new booking for the stalls, whose showtime is kept in a
 * shared variable. Several tests make the server answer late or lose a response, to check that the
 * app and the server still agree on the order.
 */
import { greta, mira, startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import { loadMemberTicketRedemptionCards } from "../../member/account/memberCards.ts";
import type { TicketSource } from "../../sales-api/contract/orders.ts";
import { startBookings } from "../booking.fixture.ts";
import { getOrderTicketLines } from "../contents/orderShowtimes.ts";
import { getOrderTicketRedemptionCards } from "../contents/orderTicketRedemptionCards.ts";
import { getDealVouchers, getOrderVoucherRedemptionDetails } from "../contents/orderVouchers.ts";
import { abandonOrder } from "../lifecycle/abandonOrder.ts";
import { createStandardOrder } from "../lifecycle/createOrder.ts";
import { getOrder } from "../lifecycle/currentOrder.ts";
import { reloadOrder } from "../lifecycle/reloadOrder.ts";
import { chooseFood, pickUpFood } from "../food.fixture.ts";
import { saveOrderItems } from "../items/saveOrderItems.ts";
import { loadSiteMenu } from "../items/siteMenu.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { getOrderTotal } from "../totals/orderTotal.ts";
import { OrderEntityType } from "../prices/orderEntities.ts";
import { getSellableTicketOptions } from "../prices/sellableTickets.ts";
import { loadThirdPartyMemberSchemes } from "../prices/thirdPartyMemberSchemes.ts";
import { getTicketRedemptionCardQuantityLimit } from "../prices/ticketRedemptionCardLimits.ts";
import { setOrderTicketQuantityForShowtime } from "../seats-and-tickets/chooseTickets.ts";
import { getTicketLimits } from "../seats-and-tickets/getTicketLimits.ts";
import { saveOrderTickets } from "../seats-and-tickets/saveOrderShowtime.ts";
import {
  addMemberTicketRedemptionCard,
  addThirdPartyMemberCard,
} from "./addTicketRedemptionCard.ts";
import { addDealVoucher, addTicketVoucher } from "./addVoucher.ts";
import { getAddableMemberCards } from "./getAddableMemberCards.ts";
import { isVoucherApplied } from "./isVoucherApplied.ts";
import { removeDealVoucher, removeVoucher } from "./removeVoucher.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { begin, signIn } = startBookings(chain);
vi.spyOn(console, "warn").mockReturnValue();
/**
 * Kept in a variable because a later test reads what was logged.
 */
const logged = vi.spyOn(console, "error").mockReturnValue();

let showtimeId: string;
// Settings come before the booking, so that it starts in ticket-first mode.
beforeEach(async () => {
  setOrderSettings({ ticketingMode: "TicketFirst" });
  showtimeId = await begin("stalls");
});

describe("a voucher", () => {
  // The ticket is added only if one price accepts the voucher and the order has room. In the last
  // row the order takes one seat, which the first voucher's ticket fills.
  it.each([
    { barcode: "2040004821", why: "that one price accepts", tickets: 1 },
    { barcode: "2040006120", why: "that two prices accept", tickets: 0 },
    {
      barcode: "2040004821",
      why: "for a hall with two areas",
      areas: ["stalls", "balcony"],
      tickets: 0,
    },
    { barcode: "2040004821", why: "for a full order", maximumSeatsPerOrder: 1, tickets: 1 },
  ])("$why adds $tickets tickets", async ({ barcode, areas, maximumSeatsPerOrder, tickets }) => {
    // Replaces the booking from beforeEach, and with it the showtime used below.
    if (areas) showtimeId = await begin(...areas);
    if (maximumSeatsPerOrder) {
      setOrderSettings({ maximumSeatsPerOrder });
      await addTicketVoucher(showtimeId, { barcode: "2040005510", pin: "7788" });
    }
    const { id } = await addTicketVoucher(showtimeId, { barcode });
    expect(getOrderTicketLines()).toHaveLength(tickets);
    // In the full order the one ticket belongs to the first voucher, so the second is in the order
    // but not applied.
    expect(isVoucherApplied(id)).toBe(tickets > 0 && !maximumSeatsPerOrder);
  });

  it("stays when its ticket is saved, and can be removed before", async () => {
    const { id } = await addTicketVoucher(showtimeId, { barcode: "2040004821" });
    await saveOrderTickets(showtimeId);
    expect(getOrderTicketLines()).toMatchObject([
      { voucherId: id, price: { valueIncludingTax: 0 } },
    ]);
    // Once its ticket is saved, the voucher can't be removed, and the failed attempt leaves its
    // one redemption as it was.
    await expect(removeVoucher(id)).rejects.toMatchObject({ errorCode: 40206 });
    expect(getOrderVoucherRedemptionDetails(id).availableRedemptions).toBe(1);
    // This is a ticket voucher, which the function for deal vouchers refuses.
    await expect(removeDealVoucher(id)).rejects.toMatchObject({ errorCode: 10002 });

    const deal = await addDealVoucher({ barcode: "2050002222", pin: "2468" });
    expect(getDealVouchers()).toEqual([deal]);
    // Nothing in the order uses its deal yet: there is no food, and the ticket is paid for by the
    // other voucher.
    expect(isVoucherApplied(deal.id)).toBe(false);
    // As if the response to a first attempt was lost.
    await chain.send(`DELETE orders/${getOrder()!.id}/vouchers/${deal.id}`);
    // The server no longer has the voucher, yet the removal succeeds and clears it from the app.
    await removeDealVoucher(deal.id);
    expect(getDealVouchers()).toEqual([]);
    // Now the app doesn't have it either, so another removal is an error.
    await expect(removeVoucher(deal.id)).rejects.toMatchObject({ errorCode: 10003 });
  });

  // Each row changes the tickets after the voucher was added, so the reduction has to be worked
  // out again for a different mix.
  it.each([
    { barcode: "2050001111", tickets: ["adult", "child"] },
    { barcode: "2050001111", tickets: ["child", "adult", "adult"] },
    { barcode: "2050002222", tickets: ["child", "child"] },
    { barcode: "2050002222", tickets: ["child", "adult"] },
  ])("$barcode reduces only what it fits: $tickets", async ({ barcode, tickets }) => {
    await loadSiteMenu({ siteId: "hafenspeicher" });
    chooseFood("popcorn-large", ["sea-salt", "paper-bag"]);
    pickUpFood();
    await saveOrderItems();
    // Sets every offered option, so types that aren't listed drop to 0. For child, adult, adult
    // that is one child and two adults.
    const choose = (ids: string[]) => {
      for (const option of getSellableTicketOptions(showtimeId) ?? []) {
        const quantity = ids.filter((id) => id === option.ticketTypeId).length;
        setOrderTicketQuantityForShowtime(showtimeId, option, quantity);
      }
    };
    choose(["adult", "adult"]);
    await saveOrderTickets(showtimeId);
    // Two adults and the food without a voucher, as the amount that the voucher has to bring down.
    const fullPrice = getOrderTotal().valueIncludingTax;
    await addDealVoucher({ barcode, pin: "2468" });
    await reloadOrder();
    expect(getOrderTotal().valueIncludingTax).toBeLessThan(fullPrice);

    choose(tickets);
    // Read before saving, so this is the app's own calculation for tickets the server doesn't know
    // yet. It must match the server's total afterwards.
    const shown = getOrderTotal();
    await saveOrderTickets(showtimeId);
    expect(shown).toEqual(getOrder()!.totalPrice);
  });

  // Each barcode stands for one reason to refuse, and the rows check the error code the app makes
  // of it. A deal voucher entered for tickets is refused as well.
  it.each([
    { barcode: "0000000000", errorCode: 40204 },
    { barcode: "2040008001", errorCode: 40210 },
    { barcode: "2040008002", errorCode: 40207 },
    { barcode: "2040008003", errorCode: 40209 },
    { barcode: "2050001111", errorCode: 40208 },
    { barcode: "2050003333", isDeal: true, errorCode: 40227 },
  ])("$barcode is refused with $errorCode", async ({ barcode, isDeal, errorCode }) => {
    const add = isDeal ? addDealVoucher({ barcode }) : addTicketVoucher(showtimeId, { barcode });
    await expect(add).rejects.toMatchObject({ errorCode });
  });

  // The guest moves on to a new order while a voucher is still being added. Selecting its ticket
  // then would put it into the wrong order.
  it("adds no ticket to the next order if it belongs to the last one", async () => {
    await chain.interfere("POST orders/{orderId}/vouchers", { delay: 100 });
    // Not awaited, so that the order can be replaced while this is still going on.
    const added = addTicketVoucher(showtimeId, { barcode: "2040004821" });
    await reloadOrder();
    await chain.interfere("GET orders/{orderId}", { delay: 200 });
    // Waits until the voucher is in the order. Abandoning it earlier would test a different case,
    // in which the voucher never arrived.
    await expect.poll(() => getOrder()?.vouchers).toHaveLength(1);
    abandonOrder();
    await createStandardOrder({ siteId: "hafenspeicher" });
    // The rejection keeps addTicketVoucher from going on to select a ticket, so the new order
    // stays empty.
    await expect(added).rejects.toMatchObject({ errorCode: 40224 });
    expect(getOrderTicketLines()).toEqual([]);
  });

  // The log may name the field that is wrong, but must not contain the PIN that was entered with
  // it.
  it("needs a barcode, and is never logged", async () => {
    await expect(addDealVoucher({ barcode: "", pin: "2468" })).rejects.toThrow(
      "Cannot add voucher. Provided voucher credentials are invalid.",
    );
    expect(String(logged.mock.lastCall)).toContain("credentials.barcode");
    expect(String(logged.mock.lastCall)).not.toContain("2468");
  });
});

/**
 * Outside the group because the lost-response test at the end uses it too.
 */
const uferpass = { thirdPartyMemberSchemeId: "uferpass", cardNumber: "8401220518" };

describe("a card", () => {
  const filmklub = { thirdPartyMemberSchemeId: "filmklub", cardNumber: "8422007314" };

  // The limit is the lowest of what the card has left, the seats per card of its scheme and the
  // maximum for the order. Only the first card leads to a single price, so only it brings a
  // ticket.
  it.each([
    { credentials: uferpass, tickets: 1, limit: 2 },
    { credentials: filmklub, tickets: 0, limit: 20 },
  ])("of $credentials admits $limit", async ({ credentials, tickets, limit }) => {
    // The seat limit per card is read from these schemes.
    await loadThirdPartyMemberSchemes("hafenspeicher");
    const { id } = await addThirdPartyMemberCard(showtimeId, credentials);
    expect(getOrderTicketLines()).toHaveLength(tickets);
    const ticket = { type: OrderEntityType.Ticket, showtimeId, ticketTypeId: "adult" };
    expect(getTicketRedemptionCardQuantityLimit(id, ticket)).toBe(limit);
    // The card is in the order already, so adding it a second time is refused.
    await expect(addThirdPartyMemberCard(showtimeId, credentials)).rejects.toMatchObject({
      errorCode: 40213,
    });
  });

  // The same card is refused before its owner has signed in and accepted afterwards. No ticket is
  // chosen here by hand: adding the card selects it.
  it("of the member's subscription pays for their ticket", async () => {
    await expect(addMemberTicketRedemptionCard(showtimeId, "monthly-mira")).rejects.toMatchObject({
      errorCode: 40217,
    });
    await signIn(mira);
    const card = await addMemberTicketRedemptionCard(showtimeId, "monthly-mira");
    expect(getOrderTicketRedemptionCards()).toEqual([card]);
    await saveOrderTickets(showtimeId);
    expect(getOrderTicketLines()).toMatchObject([{ ticketRedemptionCardId: "monthly-mira" }]);
  });

  // The order of the IDs matters, since the arrays are compared element by element: the member's
  // own card comes first.
  it.each([
    { member: mira, offered: ["monthly-mira", "duo-aylin"] },
    // Her last payment was declined.
    { member: greta, offered: [] },
  ])("of $member.email is offered: $offered", async ({ member, offered }) => {
    await signIn(member);
    await loadMemberTicketRedemptionCards();
    expect(getAddableMemberCards().map(({ id }) => id)).toEqual(offered);
  });
});

it.each([
  {
    what: "a voucher",
    operation: "POST orders/{orderId}/vouchers",
    // A function, because the table is built before beforeEach has set the showtime.
    add: () => addTicketVoucher(showtimeId, { barcode: "2040005510", pin: "7788" }),
  },
  {
    what: "a card",
    operation: "POST orders/{orderId}/ticket-redemption-cards",
    add: () => addThirdPartyMemberCard(showtimeId, uferpass),
  },
] as const)("lets the guest use $what when the response to adding it was lost", async (row) => {
  // The server adds the voucher or card, but the app has to find it by comparing the order before
  // and after. What it pays for stays unknown to the app.
  await chain.interfere(row.operation, { loses: "response" });
  await row.add();
  const isPaidFor = (one: TicketSource) => one.voucherId ?? one.ticketRedemptionCardId;
  // The option must still be offered with the voucher or card as its source, although its
  // redemption details are missing.
  const option = getSellableTicketOptions(showtimeId)?.find(isPaidFor);
  expect(getTicketLimits(showtimeId, option!).maxForOrder).toBe(1);
  setOrderTicketQuantityForShowtime(showtimeId, option!, 1);
  await saveOrderTickets(showtimeId);
  // Setting the quantity to 1 must leave one paid ticket, not add a second.
  expect(getOrderTicketLines().filter(isPaidFor)).toHaveLength(1);
});
