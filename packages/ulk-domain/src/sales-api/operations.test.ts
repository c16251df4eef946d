import { startDemoChain } from "demo-chain/server";
import { afterAll, expect, it } from "vitest";
import type { PollingConfiguration } from "../http/poll.ts";
import { untilJourneyReady, untilLinkOpened, untilSettled } from "./pollingConfigurations.ts";
import { ulkapiClient } from "./ulkapiClient.ts";

const chain = await startDemoChain();
afterAll(() => chain.stop());

ulkapiClient.update({
  url: chain.url,
  clientId: "ULK",
  authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.`,
});
const {
  browsing,
  loyalty,
  orders,
  payments,
  sales,
  seating,
  surveys,
  trackingEvents,
  workstations,
} = ulkapiClient.instance.v1;
const { members } = loyalty;

const query = { siteIds: ["schauburg", "lichtspielhaus"], filmIds: ["ferry"] };
const seats = { seats: ["A1"], tickets: [{ ticketTypeId: "adult" }] };
const signIn = {
  grant_type: "password",
  email: "mira@postkasten.example",
  password: "a&b=c",
  username: "",
  club_id: 0,
  remember: true,
} as const;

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
  await call().catch(() => {});
  const sent = (await chain.requests()).at(-1);
  expect(`${sent?.method} ${sent?.path}`).toBe(request.replace(" ", " /ulkapi/v1/"));
  expect(sent?.body).toEqual(body);
  expect(sent?.operation).toBeDefined();
});
