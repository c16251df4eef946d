/*
 * Tests the member's session with the authentication type `Token` against the server of a demo
 * chain. The app is initialised once, while each test starts with a fresh chain, empty stores and
 * no stored token. `storedToken` plays the host app's storage: tests read it to see what the app
 * has kept, and overwrite it to act as another tab. `moveClock` lets tokens age, `interfere` makes
 * chosen requests fail or wait, and the chain's list of requests shows what the app has really
 * sent.
 */
import { jonas, mira, startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { createStandardOrder } from "../../order/lifecycle/createOrder.ts";
import { getOrder, getOrderId } from "../../order/lifecycle/currentOrder.ts";
import { getOrderEnd } from "../../order/lifecycle/settleOrder.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { initialise } from "../../start/initialise.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import { loadMemberRewards } from "../account/memberRewards.ts";
import {
  isMemberSignedIn,
  loadLoyaltyMasterData,
  loadMember,
  loadMemberIfSignedIn,
  signInMember,
  signMemberOut,
  signUpMember,
  whenTokenIsRenewed,
} from "./index.ts";
import { updateMemberSignedInFromToken } from "./verifyMemberSession.ts";

/**
 * Awaited at the top level, because `initialise` needs the address of the running server.
 */
const chain = await startDemoChain();
afterAll(chain.stop);

/** Kept as text, as in a phone's storage. */
let storedToken: string | undefined;
/**
 * Called with true if the server has ended the session, and with false if the member has signed
 * out.
 */
const onSignedOut = vi.fn();
/**
 * Kept in a variable, as one test counts the warnings.
 */
const warned = vi.spyOn(console, "warn").mockReturnValue();
vi.spyOn(console, "info").mockReturnValue();

initialise({
  api: {
    url: chain.url,
    // The token of the app itself, which guests need too. The member's token travels separately,
    // in the header `loyaltysessiontoken`.
    authTokenProvider: async () => {
      const address = "/zav-token/api/v1/auth-token/sales-channels/mobile/current";
      return (await fetch(chain.url + address)).json() as Promise<string>;
    },
  },
  cdn: { wexel: { url: chain.url } },
  logger: { thresholdLevel: "INFO" },
  loyalty: {
    authentication: {
      type: "Token",
      // Each read parses the text anew, so the app gets another object every time and can compare
      // tokens only by their content, as `isStored` does.
      getToken: async () =>
        storedToken ? (JSON.parse(storedToken) as MemberAuthToken) : undefined,
      // Without a token, undefined is stored instead of text, which is how signing out empties the
      // storage.
      setToken: async (token) => void (storedToken = token && JSON.stringify(token)),
    },
    onSignedOut,
  },
});

beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  // Has to be emptied together with the stores: a token left behind would sign its member in at
  // the next read. `shownMember` in `storedToken.ts` outlives the test, but without a token and a
  // signed-in member `readToken` merely updates it.
  storedToken = undefined;
  // Forgets the calls but keeps the return values, so the console stays silent.
  vi.clearAllMocks();
});

/**
 * In the order of arrival, so that tests can wait with `at(-1)` until a certain request is the
 * latest.
 */
const operations = async () => (await chain.requests()).map(({ operation }) => operation);
const getGivenName = ({ personalDetails }: Awaited<ReturnType<typeof loadMember>>) =>
  personalDetails.name.givenName;

/**
 * Puts the order into the store by hand, without the steps of `createStandardOrder`.
 */
const createOrder = async () => {
  const { orders } = ulkapiClient.instance.v1;
  const { order } = await orders.create.standard({ siteId: "hafenspeicher", bookingMode: "Paid" });
  runInAction(() => (stores.order.data.order = order));
  return order.id;
};

it("signs a member in, loads them and keeps their token", async () => {
  expect(await loadMemberIfSignedIn()).toBeUndefined();
  await expect(loadMember()).rejects.toThrow("Cannot load member when user is not signed in.");
  await signInMember(mira);
  expect(isMemberSignedIn()).toBe(true);
  expect(getGivenName(await loadMember())).toBe("Mira");
  expect(storedToken).toContain("refresh_token");
  expect(stores.loyalty.data.memberHash).toBeTruthy();
  // Nothing has loaded the master data here: the club has come with the member.
  expect(stores.loyalty.data.clubsById.get("1")).toMatchObject({ loadingState: "Success" });
  // Signing in loads the member already, so the explicit `loadMember` above sends no second
  // request.
  expect((await operations()).filter((name) => name === "GET members/current")).toHaveLength(1);
});

it("signs a member in even if their order has expired", async () => {
  vi.spyOn(console, "error").mockReturnValueOnce();
  // The order is gone on the server but still in the store, so signing in meets an order that no
  // longer exists. That must not undo the sign-in.
  await chain.send(`DELETE orders/${await createOrder()}`);
  await signInMember(mira);
  expect(isMemberSignedIn()).toBe(true);
});

// Rows with a `refusal` make the server answer with that code, which has to arrive translated:
// 32000 as 30033, and 32001 as 30044. The last two rows fail within the app, before any request to
// sign in, and expect its own message instead of a `MemberError`.
it.each([
  { request: { ...mira, password: "wrong" }, error: { name: "MemberError", errorCode: 30002 } },
  { request: mira, refusal: 32000, error: { name: "MemberError", errorCode: 30033 } },
  { request: mira, refusal: 32001, error: { name: "MemberError", errorCode: 30044 } },
  {
    request: { ...mira, email: "" },
    error: { message: "Cannot sign in without a loyalty member identifier" },
  },
  {
    request: { grant_type: "device_token" as const },
    error: {
      message: "Cannot sign in member. Requires LoyaltyAuthenticationType.WorkstationCookie.",
    },
  },
])("leaves a guest signed out: $error", async ({ request, refusal, error }) => {
  vi.spyOn(console, "error").mockReturnValueOnce();
  if (refusal)
    await chain.interfere("POST members/authentication-token", { status: 400, errorCode: refusal });
  await expect(signInMember(request)).rejects.toMatchObject(error);
  expect(isMemberSignedIn()).toBe(false);
});

const request = {
  credentials: { email: "jorun@postkasten.example", password: "Sandholm4ever" },
  clubMembership: {},
  personalDetails: {
    name: { givenName: "Jorun", familyName: "Falk" },
    contactDetails: { phoneNumbers: [] },
    preferences: {},
  },
  acceptedTermsAndConditions: true,
};

it("creates a member once, and only if the server accepts", async () => {
  expect(getGivenName(await signUpMember(request))).toBe("Jorun");
  expect(isMemberSignedIn()).toBe(true);
  expect(getGivenName(await loadMember())).toBe("Jorun");
  // `createMember` stores the details from the response to the sign-up, so neither signing up nor
  // `loadMember` has to ask for them.
  expect(await operations()).not.toContain("GET members/current");
  await signMemberOut();
  // The member still exists after signing out, so the same request is refused now.
  await expect(signUpMember(request)).rejects.toMatchObject({ errorCode: 30010 });
  await expect(
    signUpMember({ ...request, acceptedTermsAndConditions: false }),
  ).rejects.toMatchObject({ name: "MemberError", errorCode: 10000 });
});

it("signs a new member in whose sign-up was answered too late", async () => {
  // The server creates the member, but the app doesn't hear of it. Signing in with the same
  // credentials then proves that the sign-up went through.
  await chain.interfere("POST members", { loses: "response" });
  expect(getGivenName(await signUpMember(request))).toBe("Jorun");
  expect(isMemberSignedIn()).toBe(true);
  await signMemberOut();

  // The email is taken, but the password differs, so signing in proves nothing and the caller ends
  // up with the refusal.
  const other = { ...request, credentials: { ...request.credentials, password: "Other7Harbours" } };
  await chain.interfere("POST members", { status: 504 });
  await expect(signUpMember(other)).rejects.toMatchObject({ errorCode: 30010 });
  // Removes the member, so that the next sign-up is a new one again.
  await chain.startAfresh();
  await chain.interfere("POST members", { loses: "response" });
  // With a captcha's response there is no `findProof`, so the app can't find out what became of
  // the sign-up and says so.
  await expect(signUpMember(request, "a captcha's response")).rejects.toMatchObject({
    name: "UnknownChangeError",
  });
});

/** Signs in and lets the token get old, so that the next request renews it. */
const signInLongAgo = async () => {
  await signInMember(mira);
  // After 55 minutes the token is old but still counts. The 10 minutes that some tests add let it
  // expire.
  await chain.moveClock({ minutes: 55 });
  return createOrder();
};
/**
 * Signing in with a password is the same operation, so counts over a whole test include the
 * sign-in.
 */
const renewal = "POST members/authentication-token";
/**
 * Guests can make this request too, so it starts no renewal of the member's token.
 */
const loadSites = () => ulkapiClient.instance.v1.browsing.masterData.sites.getAll();
/** Needs the member's token, as members may pay less. */
const loadItems = () =>
  ulkapiClient.instance.v1.sales.masterData.itemProfiles.getForSite("hafenspeicher");
const loadRewards = () => ulkapiClient.instance.v1.loyalty.members.rewards.getAll();

// `minutes` are added to the 55 of `signInLongAgo`. With 0 the old token still counts, so even a
// refused renewal leaves the member signed in. With 10 it has expired: a refusal by 401 or 400
// ends the session, while 503 is no refusal and the member stays, though the request goes out
// without them.
it.each([
  { answer: { status: 503 }, minutes: 0, isSignedIn: true, isSent: true },
  { answer: { status: 401 }, minutes: 0, isSignedIn: true, isSent: true },
  { answer: { status: 503 }, minutes: 10, isSignedIn: true, isSent: false },
  { answer: { status: 401 }, minutes: 10, isSignedIn: false, isSent: false },
  { answer: { status: 400 }, minutes: 10, isSignedIn: false, isSent: false },
])(
  "after $answer.status for a renewal, $minutes minutes after it was due, the member stays: $isSignedIn",
  async ({ answer, minutes, isSignedIn, isSent }) => {
    const orderId = await signInLongAgo();
    const lastToken = storedToken;
    await chain.moveClock({ minutes });
    await loadSites();
    // Marks where the requests of interest begin: what signing in and `loadSites` have sent isn't
    // counted.
    const before = await operations();
    // More often than the app tries, so that no attempt gets through.
    await chain.interfere(renewal, { ...answer, times: 9 });
    await loadItems();
    const sent = async () => (await chain.requests()).slice(before.length);
    // A token that still counts is renewed in the background, so the attempt may arrive after
    // `loadItems` has finished. Hence the polling.
    const countAttempts = async () =>
      (await sent()).filter(({ operation }) => operation === renewal).length;
    // Refused, it is sent again with another token of the app.
    await expect.poll(countAttempts).toBe(answer.status === 401 ? 2 : 1);
    // The call of `loadSites` lies before `sent` begins, so this finds the request of `loadItems`.
    const { headers } = (await sent()).find(({ operation }) => operation?.startsWith("GET sites"))!;
    expect("loyaltysessiontoken" in headers).toBe(isSent);
    // Whoever stays signed in keeps exactly the token they had, as no renewal has succeeded.
    expect([isMemberSignedIn(), storedToken]).toEqual([
      isSignedIn,
      isSignedIn ? lastToken : undefined,
    ]);
    expect(onSignedOut.mock.calls).toEqual(isSignedIn ? [] : [[true]]);
    // What is being ordered goes on, with or without the member.
    expect([getOrderId(), getOrderEnd()]).toEqual([orderId, undefined]);
    expect(await operations()).not.toContain("DELETE orders/{orderId}");
  },
);

it("keeps a member signed in whose expired token can't be renewed at once", async () => {
  await signInLongAgo();
  await chain.moveClock({ minutes: 10 });
  await loadSites();
  await chain.interfere(renewal, { status: 500 });
  // The token has expired and its renewal has failed without a refusal: this request can't be
  // sent, but the session is kept. The second call below renews the token and succeeds.
  await expect(loadRewards()).rejects.toThrow("can't be renewed yet");
  expect(isMemberSignedIn()).toBe(true);
  await loadRewards();
});

// The server answers 401 although the token hasn't expired. Two such answers leave room for a
// repetition with the renewed token, which succeeds; nine outlast it, so the session ends in spite
// of the renewal. In the second row the renewal itself is refused.
it.each([
  { what: "renewed", tokens: {}, times: 2, isSignedIn: true },
  { what: "refused", tokens: { refreshes: "refused" }, times: 2, isSignedIn: false },
  { what: "renewed in vain", tokens: {}, times: 9, isSignedIn: false },
] as const)(
  "goes on with a purchase when the server ends the session, which is then $what",
  async ({ tokens, times, isSignedIn }) => {
    await signInMember(mira);
    // Makes the cached member outdated, so that creating the order loads them again and runs into
    // the 401.
    stores.loyaltyTemporary.data.member.change({ expiresAt: undefined });
    await chain.setMemberTokens(tokens);
    await chain.interfere("GET members/current", { status: 401, times });
    const { id, hasCustomer } = await createStandardOrder({ siteId: "hafenspeicher" });
    expect([isMemberSignedIn(), getOrder()?.hasCustomer]).toEqual([isSignedIn, isSignedIn]);
    // The returned order has no customer yet, whatever becomes of the session. Only the order in
    // the store gets one, if the member stays.
    expect([getOrderId(), getOrderEnd(), hasCustomer]).toEqual([id, undefined, false]);
  },
);

it("goes on with a purchase when a renewal is refused", async () => {
  await signInMember(mira);
  // Past the expiry at once, so the token can't serve while its renewal is tried.
  await chain.moveClock({ minutes: 65 });
  await loadSites();
  stores.order.setState({ selections: { siteId: "hafenspeicher" } });
  await chain.interfere(renewal, { status: 400 });
  const { id } = await createStandardOrder({ siteId: "hafenspeicher" });
  expect([isMemberSignedIn(), getOrderId()]).toEqual([false, id]);
  // The end of the session must not take away what has been chosen for the purchase.
  expect(stores.order.data.selections.siteId).toBe("hafenspeicher");
});

it("renews an old token once for all calls", async () => {
  await signInLongAgo();
  const lastToken = storedToken;
  // Both calls find the same old token. The first starts its renewal, and `lastAttempt` keeps the
  // second from starting another.
  await Promise.all([loadItems(), loadMember(true)]);
  await expect.poll(() => storedToken).not.toBe(lastToken);
  // One is the sign-in and one the renewal.
  expect((await operations()).filter((name) => name === renewal)).toHaveLength(2);
});

/** The token that another tab gets, which shares only the stored one. */
const signInElsewhere = async (member: typeof mira) =>
  JSON.stringify((await chain.send<MemberAuthToken>(renewal, new URLSearchParams(member))).body);

it("goes on with the token that another tab has renewed meanwhile", async () => {
  await signInLongAgo();
  await chain.moveClock({ minutes: 10 });
  await loadSites();
  // Fetched now but stored only later, while the app's own renewal is under way.
  const newToken = await signInElsewhere(mira);
  // The delay leaves time to swap the stored token. It is refused twice because the app repeats a
  // request after a 401.
  await chain.interfere(renewal, { delay: 200, status: 401, times: 2 });
  const rewards = loadRewards();
  await expect.poll(async () => (await operations()).at(-1)).toBe(renewal);
  // When the refusal arrives, the refused token is no longer the stored one. `renew` therefore
  // drops the refusal, and `refreshMemberToken` returns the new token instead of ending the
  // session.
  storedToken = newToken;
  await rewards;
  expect([isMemberSignedIn(), onSignedOut.mock.calls]).toEqual([true, []]);
});

it("sends nothing of a member in whose place another tab has signed in another", async () => {
  await signInMember(mira);
  const { personalDetails } = await loadMember();
  const orderId = await createOrder();
  // Only the storage changes, as if by another tab. The app notices at its next read, when the
  // token belongs to somebody else.
  storedToken = await signInElsewhere(jonas);
  const { members } = ulkapiClient.instance.v1.loyalty;
  // These details are Mira's, so they must not be sent with the token of Jonas.
  await expect(members.update.setPersonalDetails(personalDetails)).rejects.toThrow();
  expect(getGivenName(await loadMember())).toBe("Jonas");
  expect([isMemberSignedIn(), getOrderId()]).toEqual([true, undefined]);
  // The order leaves the store first; its deletion on the server may follow later.
  await expect.poll(operations).toContain("DELETE orders/{orderId}");
  expect(await operations()).not.toContain("PUT members/current/personal-details");

  // The order of a guest goes on when they sign in elsewhere, and that of a member who signs out there.
  storedToken = undefined;
  await createOrder();
  await loadSites();
  expect([isMemberSignedIn(), getOrderId()]).toEqual([false, expect.not.stringContaining(orderId)]);
  storedToken = await signInElsewhere(mira);
  await loadSites();
  // The guest's order is given its customer in the background after the sign-in is noticed.
  await expect.poll(() => getOrder()?.hasCustomer).toBe(true);
  // Changes made by another tab aren't reported to the host app as signing out.
  expect(onSignedOut).not.toHaveBeenCalled();
});

it("replaces an app token that the server refuses, and keeps the member signed in", async () => {
  await signInMember(mira);
  // In the first round only the app's token is refused; in the second the member's has expired as
  // well. Three requests at once run into it each time.
  for (const minutes of [0, 65]) {
    await chain.moveClock({ minutes });
    await chain.changeKeys();
    await Promise.all([loadSites(), loadRewards(), loadItems()]);
  }
  expect([isMemberSignedIn(), onSignedOut.mock.calls]).toEqual([true, []]);
});

it.each([
  { token: "an old token", minutes: 0, isSent: true },
  { token: "no expired token", minutes: 10, isSent: false },
])(
  "sends $token with requests that guests can make too, without waiting for its renewal",
  async (row) => {
    await signInLongAgo();
    await chain.moveClock({ minutes: row.minutes });
    await loadSites();
    // The renewal takes a second and then fails, so a request that waited for it would show in the
    // list of requests.
    await chain.interfere(renewal, { delay: 1000, status: 500 });
    const items = loadItems();
    await loadSites();
    const sent = (await chain.requests()).slice(-2);
    // Compared as sets, because the two requests may arrive in either order.
    expect(new Set(sent.map(({ operation }) => operation))).toEqual(
      new Set(["GET sites", renewal]),
    );
    await items;
    for (const { operation, headers } of (await chain.requests()).slice(-2))
      if (operation !== renewal) expect("loyaltysessiontoken" in headers).toBe(row.isSent);
    // A renewal in the background may outlast `loadItems` and would otherwise reach into the next
    // test.
    await whenTokenIsRenewed();
  },
);

it("continues as a guest when the stored token is invalid", async () => {
  // Valid JSON, but it parses to plain text without an `access_token`.
  storedToken = '"broken"';
  await updateMemberSignedInFromToken();
  await loadSites();
  expect([isMemberSignedIn(), storedToken]).toEqual([false, undefined]);
  // The invalid token is removed when it is first noticed, so `loadSites` has nothing left to warn
  // about.
  expect(warned).toHaveBeenCalledTimes(1);
});

it("stores neither token nor data of a member who has signed out meanwhile", async () => {
  await signInLongAgo();
  // Holds the answer back, so that the member signs out between the request for a renewal and its
  // answer.
  await chain.interfere(renewal, { answerDelay: 300 });
  const late = loadMember(true);
  await expect.poll(async () => (await operations()).at(-1)).toBe(renewal);
  await signMemberOut();
  await late.catch(() => undefined);
  // Only once the renewal has ended is it certain that its token isn't stored after all.
  await whenTokenIsRenewed();
  expect([isMemberSignedIn(), storedToken]).toEqual([false, undefined]);

  await signInMember(mira);
  await chain.interfere("GET members/current", { delay: 100 });
  // Forces a request, as the member is in the cache since signing in.
  const lateMember = loadMember(true);
  await expect.poll(async () => (await operations()).at(-1)).toBe("GET members/current");
  await signMemberOut();
  // A load that outlives its session fails instead of bringing the member back into the stores.
  await expect(lateMember).rejects.toThrow("The member has signed out.");
  expect(stores.loyalty.data.memberHash).toBeUndefined();
  expect(stores.loyaltyTemporary.data.member.toRecord()).toEqual({ loadingState: "NotLoaded" });
});

it("shows a member nothing of the one who was signed in before", async () => {
  await signInMember(mira);
  await loadMemberRewards();
  // Nobody signs out in between, so signing in has to clear the first member's rewards itself.
  await signInMember(jonas);
  expect(stores.loyaltyTemporary.data.memberRewards.toRecord()).toEqual({
    loadingState: "NotLoaded",
  });
});

it("loads the options in the forms of the member programme", async () => {
  await loadLoyaltyMasterData();
  const { masterData, occupationsById, friendConfiguration } = stores.loyalty.data;
  // `masterData` holds only ids, and the record is looked up in its map. Without any ids the
  // lookup finds nothing and the test fails.
  const [occupationId = ""] = masterData.payload?.occupationIds ?? [];
  expect(occupationsById.get(occupationId)?.payload).toMatchObject({ id: occupationId });
  expect(friendConfiguration.payload).toEqual({ maximumFriends: 5 });
});
