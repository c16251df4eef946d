/*
 * Tests the member operations over a running demo chain: sessions, refusals with their error
 * codes, changes to an account, sign-up and deletion, subscription cards, transactions and
 * expiring points. All tests share one server, which starts afresh before each, so none sees what
 * another changed and each signs in for itself. Time passes only as far as a test needs by moving
 * the chain's clock.
 */
import type {
  CreateMemberResponse,
  MemberResponse,
  MemberAuthToken,
  MemberTicketRedemptionCardsResponse,
  MemberTransactionsResponse,
  OrderResponse,
} from "ulk-domain/sales-api/contract";
import { afterAll, beforeEach, describe, expect, it } from "vitest";
import { giftCard, jonas, mira } from "../controls/guest.ts";
import { startDemoChain } from "../server/index.ts";

/**
 * Started once for the whole file, as the tests need only fresh data, not a fresh server.
 */
const chain = await startDemoChain();
afterAll(chain.stop);
beforeEach(async () => {
  await chain.startAfresh();
});

const { send } = chain;

/**
 * The grant follows from the credentials: a `refresh_token` among them asks for a renewal,
 * anything else for a sign-in by password. The body is form-encoded, as OAuth wants it. `way`
 * chooses between a token in the body and a cookie.
 */
const signIn = <T = MemberAuthToken>(credentials: object, way = "authentication-token") => {
  const grant = "refresh_token" in credentials ? "refresh_token" : "password";
  return send<T>(`POST members/${way}`, new URLSearchParams({ grant_type: grant, ...credentials }));
};

/**
 * Returns the option that `send` takes to act as this member.
 */
const signedIn = async (credentials: object) => ({
  loyaltySessionToken: (await signIn(credentials)).body.access_token,
});

describe("a session", () => {
  it("ends with its token, and goes on with a refresh token that counts once", async () => {
    // Ten minutes, so the 11 minutes below are just enough to end the session.
    await chain.setMemberTokens({ life: 600 });
    const { body: first } = await signIn(mira);
    const open = { loyaltySessionToken: first.access_token };
    expect((await send("GET members/current", undefined, open)).status).toBe(200);
    await chain.moveClock({ minutes: 11 });
    expect((await send("GET members/current", undefined, open)).status).toBe(401);

    // The refresh token outlives the access token that came with it.
    const renewed = await signIn({ refresh_token: first.refresh_token });
    const goesOn = { loyaltySessionToken: renewed.body.access_token };
    expect((await send("GET members/current", undefined, goesOn)).status).toBe(200);
    // Using the first refresh token has spent it, although the session it opened still runs.
    expect((await signIn({ refresh_token: first.refresh_token })).status).toBe(401);

    // This refresh token has not been used yet, so only the new setting can be the reason for the
    // 401.
    await chain.setMemberTokens({ refreshes: "refused" });
    expect((await signIn({ refresh_token: renewed.body.refresh_token })).status).toBe(401);
  });

  it("lives in a cookie beside a marker for scripts, until the chain ends it", async () => {
    const { headers } = await signIn(mira, "authentication-cookie");
    // The order counts: the session's cookie comes first, the marker second.
    const [session = "", marker = ""] = headers.getSetCookie();
    expect(session).toContain("HttpOnly");
    // The lookahead fails if HttpOnly appears anywhere after the value, since scripts could not
    // read the marker then.
    expect(marker).toMatch(/^wexel-loyalty-member-is-authenticated=true; (?!.*HttpOnly)/);
    // Another cookie goes first, so the server has to find its own among several. Only the name
    // and value are sent back, without the attributes, as browsers do.
    const Cookie = `other=1; ${session.split(";")[0]}`;
    expect((await send("GET members/current", undefined, { Cookie })).status).toBe(200);

    await chain.endSession("mira");
    expect((await send("GET members/current", undefined, { Cookie })).status).toBe(401);
    const signedOut = await send("DELETE members/authentication-cookie", undefined, { Cookie });
    // The second cookie is the marker. A `Max-Age` of 0 makes the browser delete it, so scripts
    // notice the end as well.
    expect(signedOut.headers.getSetCookie()[1]).toContain("Max-Age=0");
  });
});

/**
 * Valid in every respect, which the sign-up test below proves. The refusals each spoil one thing
 * in it, so the code can be traced to that.
 */
const newcomer = {
  credentials: {
    email: "nils.aalto@postkasten.example",
    username: "nilsson",
    password: "Whale7Sleeps",
  },
  clubMembership: { clubId: 1 },
  personalDetails: {
    name: { givenName: "Nils", familyName: "Aalto" },
    contactDetails: { phoneNumbers: [] },
    preferences: {},
  },
  acceptedTermsAndConditions: true,
  authenticationType: "Token",
};

/**
 * Replaces single credentials and keeps the others; undefined takes one away.
 */
const newcomerWith = (credentials: object) => ({
  ...newcomer,
  credentials: { ...newcomer.credentials, ...credentials },
});

describe("refuses with its code", () => {
  // An unknown address, a wrong password and a wrong club share code 100, so the answer doesn't
  // tell which of them it was. Only the locked member gets a code of their own.
  it.each([
    { what: "a wrong password", credentials: { ...mira, password: "ferry2sandholm" }, code: 100 },
    { what: "a stranger", credentials: { ...mira, email: "m@postkasten.example" }, code: 100 },
    { what: "the wrong club", credentials: { ...mira, club_id: "2" }, code: 100 },
    {
      what: "a locked member",
      credentials: { username: "theo", password: "Goose9Winter" },
      code: 32000,
    },
  ])("to sign in: $what", async ({ credentials, code }) => {
    const { status, body } = await signIn<{ errorCode: number }>(credentials);
    // Spreading the body into the comparison also checks that it holds nothing but the code.
    expect({ status, ...body }).toEqual({ status: 400, errorCode: code });
  });

  const password = (value: string) => newcomerWith({ password: value });
  // The address in capitals and the user name in another case show that upper and lower case don't
  // matter. The long password has 6 × 12 = 72 characters, the short one 6. The password with the
  // user name also contains the given name, but is expected to fail for the user name.
  it.each([
    { what: "no e-mail address", body: newcomerWith({ email: undefined }), code: 14002 },
    {
      what: "a taken address",
      body: newcomerWith({ email: mira.email.toUpperCase() }),
      code: 14003,
    },
    { what: "a taken user name", body: newcomerWith({ username: "mira" }), code: 14004 },
    { what: "a taken address as name", body: newcomerWith({ username: mira.email }), code: 14005 },
    { what: "no terms", body: { ...newcomer, acceptedTermsAndConditions: false }, code: 14006 },
    { what: "a long password", body: password("Whale7Sleeps".repeat(6)), code: 33000 },
    { what: "a short password", body: password("Whale7"), code: 33001 },
    { what: "no digit", body: password("WhaleSleeps"), code: 33002 },
    { what: "too few letters", body: password("1234567W"), code: 33003 },
    { what: "the same letters", body: password("Whhh7777"), code: 33004 },
    { what: "the address as password", body: password("7nils.aalto"), code: 33005 },
    { what: "the user name as password", body: password("Nilsson77"), code: 33006 },
    { what: "the name as password", body: password("Aalto1234"), code: 33007 },
    { what: "a stolen password", body: password("Qwertz123"), code: 33008 },
    { what: "a forbidden word", body: password("MyCinema123"), code: 33009 },
  ])("to sign up: $what", async ({ body, code }) => {
    const response = await send("POST members", body);
    expect(response).toMatchObject({ status: 400, body: { errorCode: code } });
  });

  const wrong = { currentPassword: "wrong" };
  const right = { currentPassword: mira.password };
  // Complete details except for a site that doesn't exist, so they get past the check that refuses
  // the empty body with 30000.
  const lost = {
    ...newcomer.personalDetails,
    preferences: { sites: { primarySiteId: "nowhere" } },
  };
  // The first e-mail case has both a wrong password and an empty address, and expects 30013: the
  // password is checked first. "m@h" fails for want of a dot in its domain. The right password
  // isn't enough to delete this member, which gives 35000, whereas the newcomer below can be
  // deleted in the same way.
  it.each([
    { change: "PUT members/current/personal-details", body: {}, code: 30000 },
    { change: "PUT members/current/personal-details", body: lost, code: 30004 },
    { change: "PUT members/current/credentials/email", body: { ...wrong, email: "" }, code: 30013 },
    {
      change: "PUT members/current/credentials/email",
      body: { ...right, email: "m@h" },
      code: 30009,
    },
    {
      change: "PUT members/current/credentials/email",
      body: { ...right, email: jonas.email },
      code: 30014,
    },
    {
      change: "PUT members/current/credentials/username",
      body: { ...right, username: "Jonas" },
      code: 30015,
    },
    {
      change: "PUT members/current/credentials/password",
      body: { ...right, password: "short" },
      code: 33001,
    },
    { change: "DELETE members/current", body: { ...wrong, type: "ValidatePassword" }, code: 30013 },
    { change: "DELETE members/current", body: { ...right, type: "ValidatePassword" }, code: 35000 },
    { change: "DELETE members/current", body: { type: "None" }, code: 35001 },
    { change: "POST members/password-reset-code", body: { email: "", username: "" }, code: 33010 },
  ])("$change: $code", async ({ change, body, code }) => {
    const response = await send(change, body, await signedIn(mira));
    expect(response).toMatchObject({ status: 400, body: { errorCode: code } });
  });
});

it("keeps what a member changes, and leaves the rest as it was", async () => {
  const session = await signedIn(mira);
  const { member } = (await send<MemberResponse>("GET members/current", undefined, session)).body;
  // Sends all details back with one changed, as the request replaces them as a whole.
  const personalDetails = { ...member.personalDetails, maritalStatus: "Married" };
  await send("PUT members/current/personal-details", personalDetails, session);
  const changed = { email: "mira@sandholm.example", password: "Lighthouse5" };
  const currentPassword = mira.password;
  // One after the other, with the password last: both requests carry the old password, which would
  // no longer be right for the e-mail address if the password had changed first.
  for (const [name, value] of Object.entries(changed))
    await send(
      `PUT members/current/credentials/${name}`,
      { [name]: value, currentPassword },
      session,
    );

  // Neither the old address nor the old password is valid any more.
  expect((await signIn(mira)).status).toBe(400);
  const after = await send<MemberResponse>(
    "GET members/current",
    undefined,
    await signedIn(changed),
  );
  // Compares the whole member, so an accidental change elsewhere fails too. Photos and friends are
  // exempt because the photo addresses carry an expiry time that moves with the clock.
  expect(after.body.member).toEqual({
    ...member,
    personalDetails,
    credentials: { username: "mira", email: changed.email },
    photo: expect.anything(),
    friends: expect.anything(),
  });
});

it("signs a new member in at once, and deletes them on request", async () => {
  const { body } = await send<CreateMemberResponse>("POST members", newcomer);
  // The token comes with the answer to the sign-up, so no separate sign-in is needed.
  const session = { loyaltySessionToken: body.authenticationToken?.access_token };
  const { member } = (await send<MemberResponse>("GET members/current", undefined, session)).body;
  expect(member.personalDetails.name.givenName).toBe("Nils");

  const { password } = newcomer.credentials;
  const request = { type: "ValidatePassword", currentPassword: password };
  await send("DELETE members/current", request, session);
  // Deletion has to end the open session and also forget the credentials: the first gives 401, the
  // second 400 as for any stranger.
  expect((await send("GET members/current", undefined, session)).status).toBe(401);
  expect((await signIn({ username: "nilsson", password })).status).toBe(400);
});

it("gives whoever subscribes a card that pays for tickets", async () => {
  const session = await signedIn({ username: "jonas", password: jonas.password });
  // Asks the server anew at each call, to compare the cards before and after the purchase.
  const cards = async () =>
    (
      await send<MemberTicketRedemptionCardsResponse>(
        "GET members/current/ticket-redemption-cards",
        undefined,
        session,
      )
    ).body.ticketRedemptionCards;
  // Proves that the card found at the end comes from the purchase.
  expect(await cards()).toEqual([]);
  const request = { action: "Purchase" };
  const { body } = await send<OrderResponse>("POST orders/subscription", request, session);
  const order = `orders/${body.order.id}`;
  // The order must be paid before it can be completed, and the card is expected only after that.
  await send(`POST ${order}/payments/gift-cards`, giftCard);
  await send(`POST ${order}/completion`);
  // The lengths of the arrays must match too, so there is exactly one card.
  expect(await cards()).toMatchObject([{ status: "Active", subscriptionId: "monthly" }]);
});

it("returns the transactions page by page, the latest first", async () => {
  const session = await signedIn(mira);
  const loaded: MemberTransactionsResponse["results"] = [];
  let hasMore = true;
  while (hasMore) {
    // The offset is the number of transactions loaded so far, so the next page starts right behind
    // the last one.
    const path = `members/current/transactions?limit=10&offset=${loaded.length}`;
    const { body } = await send<MemberTransactionsResponse>(`GET ${path}`, undefined, session);
    loaded.push(...body.results);
    hasMore = body.hasMoreResults;
  }
  // A page that overlaps the one before would bring an id twice.
  expect(new Set(loaded.map(({ id }) => id)).size).toBe(loaded.length);
  // Compared as instants, because texts with different offsets from UTC don't sort by time.
  const times = loaded.map(({ createdAt }) => Date.parse(createdAt));
  expect(times).toEqual(times.toSorted((one, other) => other - one));
  // More than 35 at 10 a page takes at least four requests, so the paging is really put to use.
  expect(loaded.length).toBeGreaterThan(35);
  // Written as a negation so that a missing price is caught as well, which a test for zero or less
  // would miss.
  expect(loaded.filter((one) => !(one.totalPriceIncludingTax > 0))).toEqual([]);
});

it("lets points expire", async () => {
  // Signs in at each call, as a session from before the leap in time may have ended.
  const pointsOf = async () => {
    const { body } = await send<MemberResponse>(
      "GET members/current",
      undefined,
      await signedIn(mira),
    );
    return body.member.balances[0];
  };
  const before = await pointsOf();
  // Reaches past New Year's Eve from any day of the year, even from 1 January of a leap year.
  await chain.moveClock({ days: 366 });
  // If nothing was due to expire, NaN spoils the expected sum and the test fails instead of
  // passing without having tested anything.
  const expired = before?.expiries[0]?.units ?? NaN;
  // Just the expired units are gone: 1000 points with 200 expiring would leave 800 and no further
  // expiries.
  expect(await pointsOf()).toEqual({
    ...before,
    availableUnits: (before?.availableUnits ?? 0) - expired,
    expiries: [],
  });
});
