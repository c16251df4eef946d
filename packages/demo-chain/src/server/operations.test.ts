/*
 * Sends a request for each sales operation and compares the shape of the answer, not its values.
 * Before each test the chain starts afresh, a guest signs in, and two orders are made: one is
 * completed, the other stays open. The ids found on the way are kept in `ids`, which fills the
 * names in braces when an operation is turned into an address. A case says which keys to expect
 * and, where needed, gives a body, a query or a step to run first.
 */
import type {
  CompletedOrderRecord,
  OrderPayment,
  OrderResponse,
} from "ulk-domain/sales-api/contract";
import { afterAll, beforeEach, expect, it } from "vitest";
import { findShowtime, giftCard, mira, signIn } from "../controls/guest.ts";
import { startDemoChain } from "./index.ts";
import type { Operation } from "./table.ts";

/**
 * One server does for the whole file, since its data is renewed before each test.
 */
const chain = await startDemoChain();
afterAll(chain.stop);

/** Values for the names in braces, for the guest of these tests. */
let ids: Record<string, string>;
/**
 * Signed in anew for each test, and sent both when an order is made and with the request under
 * test.
 */
let asMember: { loyaltySessionToken: string };

/**
 * Shared by the orders made here and by the case that changes the seats of an open order.
 */
const adult = { ticketTypeId: "adult" };
/**
 * Common to the bodies of both kinds of web payment; each case adds its own `webPaymentMethodId`.
 */
const webPayment = { redirectReturnUrl: "http://localhost/paid", languageTag: "en" };
/**
 * The cases that sign in by form or change credentials have to send the right password. The one
 * that deletes the member sends `wrong` on purpose and expects an `errorCode`.
 */
const { password } = mira;
/**
 * Serves two cases: alone as the change of personal details, and as one field of the body that
 * creates a member.
 */
const details = {
  name: { givenName: "Mira", familyName: "Halvorsen" },
  contactDetails: { phoneNumbers: [] },
  preferences: {},
};

/**
 * Makes an order, puts the given seats in it and returns its id. `ids.showtimeId` must be set
 * before the call, because the address of the second request holds it.
 */
const createOrder = async (seats: string[]) => {
  const booking = { siteId: "hafenspeicher", bookingMode: "Paid" };
  const created = await chain.send<OrderResponse>(
    "POST orders/standard/booking",
    booking,
    asMember,
  );
  const { id } = created.body.order;
  // One ticket for each seat, so two seats would give `[adult, adult]`.
  const tickets = seats.map(() => adult);
  await chain.send(`PUT orders/${id}/showtimes/${ids.showtimeId}`, { seats, tickets }, asMember);
  return id;
};

// The steps build on each other: the sign-in gives the token that `createOrder` sends, and the
// search gives the showtime for its address. Starting afresh comes first, so that seats and orders
// of an earlier test don't get in the way.
beforeEach(async () => {
  await chain.startAfresh();
  asMember = await signIn(chain, "mira");
  const { showtime, freeSeats } = await findShowtime(chain, ({ filmId }) => filmId === "ferry");
  const { filmId, screenId, seatLayoutId, siteId, schedule } = showtime;
  const { businessDate } = schedule;
  // The keys must be spelt as in the braces of the operations, because addresses are filled in by
  // name. The showtime's own `id` is therefore stored as `showtimeId`.
  ids = { businessDate, filmId, screenId, seatLayoutId, siteId, showtimeId: showtime.id };
  // The showtime doesn't hold this id or the next two, so they are written out and have to keep
  // step with the chain's data.
  ids.locationId = "bar";
  ids.eventId = "northern-lights";
  ids.cardId = "card-0187";
  // The seats are shared out so that no two uses collide: the first goes to the completed order,
  // the second to the open one, and the third stays free for the cases that choose a seat. If
  // fewer were free, the remaining names would be empty strings.
  const [first = "", second = "", third = ""] = freeSeats;
  ids.seatId = third;

  ids.completedId = await createOrder([first]);
  const customer = { name: { givenName: "Mira" }, email: "mira@postkasten.example" };
  // Customer, payment, completion: this order is taken through to its end, because the operations
  // under `completed` need a finished one.
  await chain.send(`PUT orders/${ids.completedId}/customer`, customer);
  // The same gift card is used again by cases that pay for the open order.
  await chain.send(`POST orders/${ids.completedId}/payments/gift-cards`, giftCard);
  await chain.send(`POST orders/${ids.completedId}/completion`);
  const completed = await chain.send<CompletedOrderRecord>(
    `GET orders/completed/${ids.completedId}`,
  );
  // The operation `by-journey-reference/{reference}` looks for this booking id and not for the
  // order's id, so the completed order is read back to get it.
  ids.reference = completed.body.order.booking.id;

  // Left unpaid, so that cases can still change, pay for or delete it. As it gets a customer here,
  // the case for its completion only has to add a payment first.
  ids.orderId = await createOrder([second]);
  await chain.send(`PUT orders/${ids.orderId}/customer`, customer);
});

/** The keys of the response, "no content", or the type of a file, and what the request needs. */
type Case = { keys: string; body?: () => object; before?: () => Promise<unknown>; query?: string };

/**
 * `body` is a function because the table of cases is built before `beforeEach` has filled `ids`.
 * Reading `ids.siteId` while building it would throw, as `ids` is still undefined then.
 */
const answers = (keys: string, body?: () => object, more: Partial<Case> = {}): Case => ({
  keys,
  body,
  ...more,
});
/**
 * Keys are listed in the order in which the answer holds them, since the test joins them into one
 * string. `relatedData order` would not match.
 */
const order = "order relatedData";
const completedOrder = "order linkedOrders relatedData";

/**
 * Leaves out the operations whose path is written with a leading slash, which the router takes as
 * complete and not as part of the sales API. `GET films` stays, having no slash right after the
 * space.
 */
type SalesOperation = Exclude<Operation, `${string} /${string}`>;

/** The compiler asks for a line here when an operation is added. */
const cases: Record<SalesOperation, Case> = {
  "GET sites": answers("sites"),
  "GET sites/{siteId}": answers("site"),
  "GET films": answers("films relatedData"),
  "GET sites/{siteId}/films": answers("films relatedData"),
  "GET films/{filmId}": answers("film relatedData"),
  "GET films/availability": answers("filmAvailabilities relatedData"),
  "GET sites/{siteId}/films/availability": answers("filmAvailabilities relatedData"),
  "GET films/{filmId}/availability": answers("filmAvailability relatedData"),
  "GET film-screening-dates": answers("filmScreeningDates", undefined, {
    query: "siteIds=kurhaus",
  }),
  "GET showtimes/by-business-date/{businessDate}": answers("showtimes relatedData"),
  "GET showtimes/by-business-date/first": answers("businessDate showtimes relatedData"),
  "GET showtimes/by-screen/{screenId}": answers("showtimes relatedData"),
  "GET showtimes/{showtimeId}": answers("showtime relatedData"),
  "GET events": answers("events relatedData"),
  "GET events/{eventId}": answers("event relatedData"),
  "GET events/{eventId}/showtimes": answers("showtimes relatedData"),
  "GET seat-layouts/{seatLayoutId}": answers("seatLayout relatedData"),
  "GET showtimes/{showtimeId}/seat-layout": answers("seatLayout relatedData"),
  "GET showtimes/{showtimeId}/seat-availability": answers(
    "seatAvailabilities isSoldOut summary areaCategorySummaries",
  ),
  "GET orders/{orderId}/showtimes/{showtimeId}/seat-availability": answers(
    "seatAvailabilities isSoldOut summary areaCategorySummaries",
  ),
  "GET showtimes/{showtimeId}/ticket-prices": answers("ticketPrices relatedData"),
  "GET showtimes/{showtimeId}/discount-availability": answers("discountAvailabilities"),
  "GET sites/{siteId}/discount-availability": answers("discountAvailabilities"),
  "GET sites/{siteId}/order-locations/{locationId}/discount-availability":
    answers("discountAvailabilities"),
  "GET sites/{siteId}/third-party-member-schemes": answers("thirdPartyMemberSchemes"),
  "GET sites/{siteId}/item-profile": answers("itemProfile relatedData"),
  "GET sites/{siteId}/item-availability": answers("itemAvailabilities"),
  "GET sites/{siteId}/order-locations/{locationId}/item-profile":
    answers("itemProfile relatedData"),
  "GET sites/{siteId}/order-locations/{locationId}/item-availability":
    answers("itemAvailabilities"),
  "GET gift-shop/item-profile": answers("itemProfile relatedData"),
  "GET gift-shop/item-availability": answers("itemAvailabilities"),
  "GET web-payment-methods": answers("webPaymentMethods", undefined, {
    query: "orderType=Standard&siteId=kurhaus",
  }),

  "POST orders/standard/booking": answers(order, () => ({
    siteId: ids.siteId,
    bookingMode: "Unpaid",
  })),
  "POST orders/gift-shop": answers(order),
  "POST orders/subscription": answers("message", () => ({ action: "Purchase" })),
  "GET orders/{orderId}": answers(order),
  "DELETE orders/{orderId}": answers("no content"),
  "POST orders/{orderId}/expiry/reset": answers(order, () => ({})),
  "PUT orders/{orderId}/showtimes/{showtimeId}": answers(order, () => ({
    seats: [ids.seatId],
    tickets: [adult],
  })),
  "PUT orders/{orderId}/items": answers(order, () => ({
    items: [{ id: "1", itemId: "water", type: "Normal", modifierGroups: [] }],
    itemDeliveries: [],
  })),
  "PUT orders/{orderId}/tip": answers(order, () => ({ amount: 2 })),
  "GET orders/{orderId}/customer": answers("name email"),
  "PUT orders/{orderId}/customer": answers("no content", () => ({
    name: {},
    email: "a@b.example",
  })),
  "POST orders/{orderId}/vouchers": answers("voucher availableRedemptions", () => ({
    type: "Ticket",
    showtimeId: ids.showtimeId,
    credentials: { barcode: "2040004821" },
  })),
  "DELETE orders/{orderId}/vouchers/{voucherId}": answers("no content", undefined, {
    // Only a voucher that is in the order can be taken out, so one is added first. Its id is known
    // from the answer alone and goes into `ids` for the address.
    before: async () => {
      const voucher = { type: "Deal", credentials: { barcode: "2050001111" } };
      const path = `POST orders/${ids.orderId}/vouchers`;
      ids.voucherId = (
        await chain.send<{ voucher: { id: string } }>(path, voucher)
      ).body.voucher.id;
    },
  }),
  "POST orders/{orderId}/ticket-redemption-cards": answers(
    "ticketRedemptionCard ticketTypeAvailabilities",
    () => ({
      type: "MemberTicketRedemptionCard",
      showtimeId: ids.showtimeId,
      memberTicketRedemptionCardId: "monthly-mira",
    }),
  ),

  "POST orders/{orderId}/payments/gift-cards": answers(
    "id type value maskedCardNumber",
    () => giftCard,
  ),
  "DELETE orders/{orderId}/payments/{paymentId}": answers("no content", undefined, {
    // Makes the payment that the request under test then removes. The open order has none until
    // this step.
    before: async () => {
      const path = `POST orders/${ids.orderId}/payments/gift-cards`;
      ids.paymentId = (await chain.send<OrderPayment>(path, giftCard)).body.id;
    },
  }),
  "GET orders/{orderId}/payments/maximum-member-balance": answers("payment relatedData"),
  "PUT orders/{orderId}/payments/member-balance": answers(
    "id type value units balanceTypeId",
    () => ({ value: 1 }),
  ),
  "POST orders/{orderId}/payments/redirect": answers(
    "redirectUrl status updatedOrderExpiresAt",
    () => ({ webPaymentMethodId: 3, ...webPayment }),
  ),
  "GET orders/{orderId}/payments/redirect/current": answers("message"),
  "POST orders/{orderId}/payments/embedded": answers(
    "clientData status updatedOrderExpiresAt",
    () => ({ webPaymentMethodId: 1, ...webPayment }),
  ),
  "GET orders/{orderId}/payments/embedded/current": answers("message"),
  "POST orders/{orderId}/completion": answers("orderId status", undefined, {
    before: () => chain.send(`POST orders/${ids.orderId}/payments/gift-cards`, giftCard),
  }),
  "GET orders/{orderId}/completion": answers("message"),

  "GET orders/completed/{orderId}": answers(completedOrder),
  "GET orders/completed/by-journey-reference/{reference}": answers(completedOrder),
  "GET orders/completed/{orderId}/customer": answers("customer"),
  "POST orders/completed/{orderId}/child-orders": answers(order),
  "PUT orders/completed/{orderId}/showtimes/{showtimeId}/seats": answers(completedOrder, () => ({
    seats: [ids.seatId],
  })),
  "PUT orders/completed/{orderId}/item-deliveries/preparation-status/requested": answers(
    "errorCode",
    () => ({ includeChildOrders: true }),
  ),
  "POST orders/completed/{orderId}/refunds/full": answers("no content", () => ({})),
  "GET orders/completed/{orderId}/assets/calendar-event": answers("text/calendar"),
  "GET orders/completed/{orderId}/assets/apple-wallet-pass": answers(
    "application/vnd.apple.pkpasses",
  ),
  "GET orders/completed/{orderId}/assets/google-wallet-pass": answers("url"),
  "GET orders/completed/{orderId}/survey": answers("errorCode"),
  "PUT orders/completed/{orderId}/survey/responses": answers("errorCode", () => ({
    responses: [],
    isCompleted: false,
  })),

  "GET loyalty-master-data": answers(
    "clubs customPreferences educationLevels friendConfiguration genres interests " +
      "interestContactMethods occupations photoRequirements sites",
  ),
  "POST members/authentication-token": answers(
    "access_token refresh_token",
    () => new URLSearchParams({ grant_type: "password", username: "mira", password }),
  ),
  "POST members/authentication-cookie": answers(
    "no content",
    () => new URLSearchParams({ grant_type: "password", username: "mira", password }),
  ),
  "POST members/workstation-authentication-cookie": answers(
    "no content",
    () => new URLSearchParams({ grant_type: "password", username: "mira", password }),
  ),
  "DELETE members/authentication-cookie": answers("no content"),
  "POST members": answers("errorCode", () => ({
    credentials: { email: mira.email, password: "Goose9Winter" },
    clubMembership: { clubId: 1 },
    personalDetails: details,
    acceptedTermsAndConditions: true,
    authenticationType: "Token",
  })),
  "POST members/email-availability": answers("isAvailable", () => ({ email: "a@b.example" })),
  "POST members/password-reset-code": answers("no content", () => ({ email: "a@b.example" })),
  "GET members/current": answers("member relatedData"),
  "DELETE members/current": answers("errorCode", () => ({
    type: "ValidatePassword",
    currentPassword: "wrong",
  })),
  "PUT members/current/personal-details": answers("no content", () => details),
  "PUT members/current/credentials/email": answers("no content", () => ({
    email: "new@postkasten.example",
    currentPassword: password,
  })),
  "PUT members/current/credentials/username": answers("no content", () => ({
    username: "newname",
    currentPassword: password,
  })),
  "PUT members/current/credentials/password": answers("no content", () => ({
    password: "Goose9Winter",
    currentPassword: password,
  })),
  "GET members/current/rewards": answers("memberRewards relatedData"),
  "GET members/current/reward-availability/by-showtime/{showtimeId}": answers(
    "memberRewardAvailabilities",
  ),
  "GET members/current/transactions": answers("results hasMoreResults relatedData", undefined, {
    query: "limit=10&offset=0",
  }),
  "GET members/current/payment-cards": answers("cards"),
  "DELETE members/current/payment-cards/{cardId}": answers("no content"),
  "GET members/current/ticket-redemption-cards": answers("ticketRedemptionCards relatedData"),
  "PUT members/current/subscriptions/current/billing/payment-provider/wexel": answers(
    "no content",
    () => ({}),
  ),
  "GET members/current/watchlist-films": answers("films relatedData"),
  "POST members/current/watchlist-films": answers("no content", () => ({ filmId: "chess" })),
  "DELETE members/current/watchlist-films/{filmId}": answers("no content"),
  "GET members/current/journeys/current": answers("journeys relatedData"),
};

// The status is not compared, so a refusal shows only by its keys. Cases that list just `message`
// or `errorCode` expect such an answer.
it.each(Object.entries(cases))("%s", async (operation, { keys, body, before, query }) => {
  // Has to finish before the address is built, because it may add to `ids`, and before
  // `ids.orderId` is changed, because it works on the open order.
  await before?.();
  // `{orderId}` stands for both kinds of order, so the finished one takes the open one's place
  // here. The change doesn't reach the next test, as `ids` is then set anew.
  if (operation.includes("/completed/")) ids.orderId = ids.completedId ?? "";
  // `GET films/{filmId}` becomes `GET films/ferry`. A name that has no id is sent as itself,
  // without its braces.
  const path = operation.replace(/\{(\w+)\}/g, (_, name: string) => ids[name] ?? name);
  // The query is added only now, so that the keys of the table stay equal to the names of the
  // operations.
  const request = query ? `${path}?${query}` : path;
  const answer = await chain.send<object>(request, body?.(), asMember);
  const type = answer.headers.get("content-type");
  // Any content type but exactly `application/json` counts as a file. An answer without a type,
  // such as an empty 204, does not.
  const isFile = type && type !== "application/json";
  // For a file the type is compared, otherwise the keys of the top level: `{ order, relatedData }`
  // gives `order relatedData`. An object without keys gives an empty string and so counts as `no
  // content`.
  expect(isFile ? type : Object.keys(answer.body).join(" ") || "no content").toBe(keys);
});
