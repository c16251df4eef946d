import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import { startBookings } from "../booking.fixture.ts";
import { completeOrder } from "../completion/completeOrder.ts";
import { getOrder, getOrderSelections } from "../lifecycle/currentOrder.ts";
import { setOrderSettings } from "../order.fixture.ts";
import { getSellableTicketOptions } from "../prices/sellableTickets.ts";
import { setOrderTicketQuantityForShowtime } from "../seats-and-tickets/chooseTickets.ts";
import { saveOrderSeats, saveOrderTickets } from "../seats-and-tickets/saveOrderShowtime.ts";
import { setOrderSeats } from "../seats-and-tickets/setOrderSeats.ts";
import { clearCorrectedParts, getCorrectedParts } from "../totals/correctOrder.ts";
import { getOrderOutstandingAmount } from "../totals/orderTotal.ts";
import { addGiftCardPayment } from "./addGiftCardPayment.ts";
import { setMemberBalancePayment } from "./memberBalancePayment.ts";
import { prepareOrderPayment } from "./prepareOrderPayment.ts";
import { createRedirectPayment } from "./redirectPayment.ts";

const chain = await startDemoChain();
afterAll(chain.stop);
const { begin, findSeats } = startBookings(chain);
vi.spyOn(console, "error").mockReturnValue();

let showtimeId: string;
const chooseAdults = (count: number) =>
  setOrderTicketQuantityForShowtime(showtimeId, getSellableTicketOptions(showtimeId)![0]!, count);
const chooseSeats = async (count: number) =>
  setOrderSeats(showtimeId, (await findSeats(showtimeId)).slice(0, count));

/** An order for one seat and its ticket of 13.75. */
beforeEach(async () => {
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

const card = { cardNumber: "60000500", pin: "5050" };
const redirect = { webPaymentMethodId: 3, redirectReturnUrl: "https://cinema.example/order" };

describe.each([
  { way: "by card", pay: prepareOrderPayment },
  { way: "at a provider", pay: () => createRedirectPayment(redirect) },
  { way: "by gift card", pay: () => addGiftCardPayment(card) },
  { way: "with points", pay: () => setMemberBalancePayment({ value: 1 }) },
  { way: "with nothing left to pay", pay: () => completeOrder() },
])("a guest who pays $way", ({ pay }) => {
  it("first sees the order as it is, if tickets were chosen but never saved", async () => {
    chooseAdults(3);
    expect(getOrderOutstandingAmount()).toBe(41.25);
    await expect(pay()).rejects.toMatchObject({ errorCode: 10002 });
    expect(getOrderOutstandingAmount()).toBe(13.75);
    expect(getCorrectedParts()).toEqual(["Seats", "Tickets", "Total"]);
    expect(getOrder()?.payments).toEqual([]);
  });

  it("can't pay for a ticket without a seat, however often they try", async () => {
    await arriveLate([], 1);
    await expect(pay()).rejects.toMatchObject({ errorCode: 10002 });
    expect(getCorrectedParts()).toEqual(["Seats"]);
    clearCorrectedParts();
    await expect(pay()).rejects.toMatchObject({ errorCode: 10002 });
    expect(
      (await chain.send<{ order: object }>(`GET orders/${getOrder()!.id}`)).body.order,
    ).toMatchObject({ payments: [] });
  });
});

it("keeps what was saved, and pays for it", async () => {
  await addGiftCardPayment(card);
  expect(getCorrectedParts()).toEqual([]);
  expect(getOrderSelections().showtime).toBeUndefined();
  await expect(completeOrder()).resolves.toMatchObject({ status: "Completed" });
});

it("lets an order be paid whose record lacks its total", async () => {
  const { body } = await chain.send<{ order: object }>(`GET orders/${getOrder()!.id}`);
  const order = { ...body.order, totalPrice: null };
  await chain.interfere("GET orders/{orderId}", { status: 200, body: { ...body, order } });
  await expect(addGiftCardPayment(card)).resolves.toMatchObject({ value: 13.75 });
});
