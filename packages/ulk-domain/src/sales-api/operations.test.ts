/*
 * Checks the sales API client against a demo chain, a server that records the requests it gets.
 * The table makes one call per row and compares the method, path and body that reached the chain;
 * the answer doesn't matter there. The two tests after it look at answers: one takes an order from
 * its creation through a web payment to its completion, the other looks at the errors that
 * operations throw. They share one chain, so the requests of earlier tests are still on record in
 * later ones.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, expect, it } from "vitest";
import { ulkapiClient } from "./ulkapiClient.ts";

const chain = await startDemoChain();
afterAll(() => chain.stop());

ulkapiClient.update({
  url: chain.url,
  clientId: "ULK",
  authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.`,
});
const { browsing, loyalty, orders, payments, sales, seating, surveys, workstations } =
  ulkapiClient.instance.v1;
const { members } = loyalty;

/**
 * Shows how arrays are written: the key is repeated for each value, as in
 * siteIds=schauburg&siteIds=lichtspielhaus, without commas or brackets.
 */
const query = { siteIds: ["schauburg", "lichtspielhaus"], filmIds: ["ferry"] };
const seats = { seats: ["A1"], tickets: [{ ticketTypeId: "adult" }] };
/**
 * The password holds & and =, which would split a form body if they weren't encoded. The body
 * expected in the table leaves out username and club_id and has remember as text.
 */
const signIn = {
  grant_type: "password",
  email: "mira@postkasten.example",
  password: "a&b=c",
  username: "",
  club_id: 0,
  remember: true,
} as const;

// A row holds the expected request, the call that must cause it and the body. Without a third
// entry the body must be undefined, so an empty object and no body are told apart: resetting the
// expiry sends {}, creating a child order sends nothing.
it.each<[string, () => Promise<unknown>, unknown?]>([
  [
    "GET showtimes/by-business-date/2026-03-01?siteIds=schauburg&siteIds=lichtspielhaus&filmIds=ferry",
    () => browsing.masterData.showtimes.getForBusinessDate("2026-03-01", query),
  ],
  [
    "GET showtimes/by-business-date/first?siteIds=schauburg&siteIds=lichtspielhaus&filmIds=ferry",
    () => browsing.masterData.showtimes.getForFirstBusinessDate(query),
  ],
  [
    "GET sites/s/order-locations/l/item-availability",
    () => sales.availability.itemAvailability.getForSiteOrderLocation("s", "l"),
  ],
  ["GET orders/o/showtimes/s/seat-availability", () => seating.availability.getForOrder("o", "s")],
  [
    "GET web-payment-methods?orderType=GiftShop",
    () => payments.masterData.webPaymentMethods.get({ orderType: "GiftShop" }),
  ],
  [
    "PUT orders/completed/o/survey/responses",
    () => surveys.setResponsesForOrder("o", { responses: [], isCompleted: false }),
    { responses: [], isCompleted: false },
  ],
  ["DELETE orders/o", () => orders.cancel("o")],
  ["POST orders/o/expiry/reset", () => orders.resetExpiry("o"), {}],
  ["PUT orders/o/showtimes/s", () => orders.showtimes.set("o", "s", undefined, seats), seats],
  ["DELETE orders/o/vouchers/v", () => orders.vouchers.remove("o", "v")],
  ["POST orders/completed/o/child-orders", () => orders.create.child("o")],
  ["POST orders/completed/o/refunds/full", () => orders.completed.createFullRefund("o", {}), {}],
  [
    "PUT orders/completed/o/showtimes/s/seats",
    () => orders.completed.swapSeats("o", "s", { seats: ["A1"] }),
    { seats: ["A1"] },
  ],
  [
    "POST members/authentication-token",
    () => members.authentication.createToken(signIn),
    {
      grant_type: "password",
      email: "mira@postkasten.example",
      password: "a&b=c",
      remember: "true",
    },
  ],
  [
    "DELETE members/current",
    () => members.deleteCurrent({ type: "ValidatePassword", currentPassword: "secret" }),
    { type: "ValidatePassword", currentPassword: "secret" },
  ],
  [
    "PUT members/current/subscriptions/current/billing/payment-provider/wexel",
    () => members.subscriptions.setWexelAsSubscriptionPaymentProvider(),
    {},
  ],
  [
    "GET members/current/transactions?limit=10&offset=0",
    () => members.transactions.get({ limit: 10, offset: 0 }),
  ],
])("%s", async (request, call, body) => {
  // Ids such as o and s needn't exist on the chain. A refusal is swallowed, because what was sent
  // is the point here.
  await call().catch(() => {});
  // Relies on the rows running one after another: the last request is then the one of this call.
  const sent = (await chain.requests()).at(-1);
  // Replaces the first space alone, so "DELETE orders/o" becomes "DELETE /ulkapi/v1/orders/o".
  expect(`${sent?.method} ${sent?.path}`).toBe(request.replace(" ", " /ulkapi/v1/"));
  expect(sent?.body).toEqual(body);
  expect(sent?.operation).toBeDefined();
});

it("follows a payment on the web until its order is completed", async () => {
  // The date is that of UTC: 2026-03-01T09:30:00.000Z is cut to its first ten characters,
  // 2026-03-01.
  const tomorrow = new Date(Date.now() + 24 * 60 * 60_000).toISOString().slice(0, 10);
  const { showtimes } = await browsing.masterData.showtimes.getForBusinessDate(tomorrow, {
    siteIds: ["hafenspeicher"],
  });
  const { id: showtimeId, siteId } = showtimes.find((one) => one.isAllocatedSeating)!;
  const { seatAvailabilities } = await seating.availability.getForShowtime(showtimeId);
  const { seatId } = seatAvailabilities.find(({ status }) => status === "Available")!;
  const { order } = await orders.create.standard({ siteId, bookingMode: "Paid" });
  await orders.showtimes.set(order.id, showtimeId, undefined, {
    seats: [seatId],
    tickets: [{ ticketTypeId: "adult" }],
  });

  const { redirect } = orders.payments;
  expect(await redirect.getCurrent(order.id, true)).toBeUndefined();
  expect(await orders.completion.get(order.id)).toBeUndefined();
  // The 404 of the API itself means that there is no completion and gives undefined, as above. A
  // 404 with a foreign page says nothing about the order, so it must reject.
  const proxyPage = { status: 404, webPage: "default backend - 404" };
  await chain.interfere("GET orders/{orderId}/completion", proxyPage);
  await expect(orders.completion.get(order.id)).rejects.toMatchObject({ statusCode: 404 });
  await redirect.create(order.id, {
    webPaymentMethodId: 3,
    redirectReturnUrl: "http://localhost/index.html",
  });
  await chain.setPendingAnswers(2);
  await chain.settlePayment("Completed");
  // Without polling, the answer that is still Pending is returned; with it, the call goes on to
  // Completed.
  expect(await redirect.getCurrent(order.id, false)).toMatchObject({ status: "Pending" });
  expect(await redirect.getCurrent(order.id, true)).toMatchObject({ status: "Completed" });
  // Neither a 503 nor a web page may end the wait for the completion.
  await chain.interfere("GET orders/{orderId}/completion", { status: 503 });
  await chain.interfere("GET orders/{orderId}/completion", { webPage: "<h1>Hotel Sandholm</h1>" });
  expect(await orders.completion.get(order.id)).toMatchObject({ status: "Completed" });

  const calendar = await orders.completed.assets.getCalendarEvent(order.id);
  expect(await calendar.text()).toContain("BEGIN:VCALENDAR");
});

it("throws the typed errors of an operation", async () => {
  const filmUnavailableDateTimeRange = { endsAt: "2026-03-02T00:00:00Z" };
  const addVoucher = () =>
    orders.vouchers.add("o", { type: "Ticket", credentials: { barcode: "1" }, showtimeId: "s" });
  const refuse = (errorCode: number) =>
    chain.interfere("POST orders/{orderId}/vouchers", {
      status: 409,
      errorCode,
      body: { filmUnavailableDateTimeRange },
    });
  // 12004 has a typed error, which takes over the extra field of the body; 12005 has none and
  // stays an HttpError.
  await refuse(12004);
  await expect(addVoucher()).rejects.toMatchObject({
    message: "Failed to add voucher. API error code 12004: VoucherExpired",
    filmUnavailableDateTimeRange,
  });
  await refuse(12005);
  await expect(addVoucher()).rejects.toMatchObject({ name: "HttpError", statusCode: 409 });
  // No interference is set up for this one: the chain itself turns the sign-in down.
  await expect(members.authentication.createToken(signIn)).rejects.toMatchObject({
    errorCode: 100,
  });
  expect(await workstations.getCurrent()).toBeUndefined();
});
