/*
 * Runs the member account functions against a demo chain, a real server that is started once and
 * put back to its first state before each test. A test usually signs in one of the demo members,
 * calls a function and reads the stores. To learn what the server holds, it loads again with true,
 * signs in anew or counts the requests. Delays, refusals and lost messages are arranged with
 * interfere, which has to come before the call it is meant to disturb.
 */
import { greta, jonas, mira, startDemoChain } from "demo-chain/server";
import { runInAction } from "mobx";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import { getFilm } from "../../browsing/films.ts";
import { getLanguageTag, setLanguageTag } from "../../language/languageTag.ts";
import { getRewardAvailability } from "../../order/prices/rewards.ts";
import type { MemberAuthToken } from "../../sales-api/contract/member-account.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import type { ShowtimesResponse } from "../../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { initialise } from "../../start/initialise.ts";
import { createLoadable } from "../../stores/loadable.ts";
import { resetDomainStores, stores } from "../../stores/stores.ts";
import {
  hasSessionEnded,
  loadLoyaltyMasterData,
  loadMember,
  signInMember,
  signMemberOut,
} from "../session/index.ts";
import * as account from "./index.ts";
import { getMemberPrimaryBalance } from "./memberBalances.ts";
import { getMemberTicketRedemptionCards } from "./memberCards.ts";
import { getMemberPersonalDetails, getPrimaryMemberCard } from "./memberDetails.ts";
import { getMemberRewards, getReward } from "./memberRewards.ts";
import { switchSubscriptionToWexelPayment } from "./switchSubscriptionToWexelPayment.ts";
import { isFilmInWatchlist } from "./watchlist.ts";

/**
 * Awaited at the top of the module, because initialise below needs the chain's address.
 */
const chain = await startDemoChain();
afterAll(chain.stop);

/**
 * Stands in for the device's storage of the member's token. The authentication settings read and
 * write it, and clearing it leaves no earlier sign-in to the next test.
 */
let token: MemberAuthToken | undefined;
vi.spyOn(console, "info").mockReturnValue();
/**
 * Kept in a constant because a test below counts the logged errors. The mock also keeps expected
 * errors out of the test output.
 */
const logged = vi.spyOn(console, "error").mockReturnValue();

initialise({
  api: { url: chain.url, authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.` },
  cdn: { wexel: { url: chain.url } },
  logger: { thresholdLevel: "ERROR" },
  loyalty: {
    authentication: {
      type: "Token",
      getToken: async () => token,
      // The void makes the function resolve to undefined instead of the token that the assignment
      // yields.
      setToken: async (newToken) => void (token = newToken),
    },
  },
});

// Tests change passwords and delete members, so without a fresh server the later sign-ins with the
// demo credentials would fail. The token is cleared apart from the stores because it lives in this
// module. mockClear forgets the calls but leaves the console silent.
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  token = undefined;
  logged.mockClear();
});

const currentPassword = mira.password;

/**
 * Takes an operation by its method and path, such as "GET members/current". The count starts
 * afresh with the server, so tests can compare it with fixed numbers.
 */
const countRequests = async (name: string) =>
  (await chain.requests()).filter(({ operation }) => operation === name).length;

/**
 * Two days of 86,400,000 milliseconds ahead; the first ten characters of the ISO text are the date
 * in UTC. Without a showtime on that date the id is empty.
 */
const findShowtimeId = async () => {
  const date = new Date(Date.now() + 2 * 86_400_000).toISOString().slice(0, 10);
  const path = `GET showtimes/by-business-date/${date}?siteIds=hafenspeicher`;
  return (await chain.send<ShowtimesResponse>(path)).body.showtimes[0]?.id ?? "";
};

// The rows hold a name, the loading function, a getter for what it has stored, and the error
// expected without a sign-in. They pass functions rather than results, so that nothing is loaded
// before the test has signed a member in.
it.each<[string, () => Promise<unknown>, () => unknown, string]>([
  [
    "payment cards",
    account.loadMemberPaymentCards,
    () => account.getMemberPaymentCards()?.[0],
    "No user is signed in",
  ],
  [
    "rewards",
    account.loadMemberRewards,
    () => getMemberRewards()?.[0] && getReward("free-ticket"),
    "Cannot load member rewards when user is not signed in.",
  ],
  [
    "ticket redemption cards",
    account.loadMemberTicketRedemptionCards,
    () => getMemberTicketRedemptionCards()?.[0],
    "Cannot load ticket redemption cards when user is not signed in.",
  ],
  [
    "watchlist",
    account.loadWatchlistFilms,
    () => isFilmInWatchlist("signal") && getFilm("signal"),
    "Cannot load watchlist films when member isn't signed in.",
  ],
  [
    "reward availabilities",
    async () => account.loadMemberRewardAvailabilities(await findShowtimeId()),
    () => {
      // The loading function of this row finds the showtime itself, so the getter takes the id
      // from the key under which the result was stored.
      const { memberRewardAvailabilitiesByShowtimeId } = stores.loyaltyTemporary.data;
      const [showtimeId = ""] = [...memberRewardAvailabilitiesByShowtimeId.keys()];
      return getRewardAvailability("free-ticket", showtimeId);
    },
    "Cannot load member reward availabilities when user is not signed in.",
  ],
])(
  "loads a member's %s, and hides them once the session has ended",
  async (_, load, get, signedOutText) => {
    // Has to come before the sign-in, as it checks the refusal of a guest.
    await expect(load()).rejects.toThrow(signedOutText);
    await signInMember(mira);
    await load();
    expect(get()).toBeTruthy();
    // As after the session has expired.
    runInAction(() => (stores.loyaltyTemporary.data.isMemberSignedIn = false));
    // Only the flag was changed, and nothing here has cleared the loaded data. The getters must
    // therefore heed the flag, or they would go on showing the member's data.
    expect(get()).toBeUndefined();
  },
);

it("neither stores nor returns data of a member who has signed out meanwhile", async () => {
  await signInMember(mira);
  // A second's delay for both answers leaves time for the sign-out to overtake them.
  await chain.interfere("GET members/current/rewards", { delay: 1000 });
  await chain.interfere("PUT members/current/personal-details", { delay: 1000 });
  // allSettled handles both rejections from the start. They happen while the test still awaits
  // other things and would otherwise be reported as unhandled.
  const late = Promise.allSettled([
    account.loadMemberRewards(),
    account.updateMemberPersonalDetails({ gender: "Other" }),
  ]);
  // Signing out earlier could stop the update before it is sent, and the test would then miss the
  // case of an answer that comes too late.
  await expect.poll(() => countRequests("PUT members/current/personal-details")).toBe(1);
  await signMemberOut();
  const ended = { status: "rejected", reason: new Error("The member has signed out.") };
  expect(await late).toEqual([ended, ended]);
  const stored = [account.getMember(), getMemberRewards(), getReward("free-ticket")];
  expect(stored).toEqual([undefined, undefined, undefined]);
});

it("reads the parts of a member's record", async () => {
  await signInMember(mira);
  await loadLoyaltyMasterData();
  expect(account.getMemberPreferredSiteIds()).toEqual([
    "hafenspeicher",
    "lichtspielhaus",
    "schauburg",
  ]);
  expect(getMemberPrimaryBalance()).toMatchObject({ balanceTypeId: "points" });
  expect(getPrimaryMemberCard()).toMatchObject({ cardNumber: "7004318826520914" });
  expect(account.getMemberFriend("jonas")).toMatchObject({ name: { givenName: "Jonas" } });
  expect(account.getClubLevel(3)).toMatchObject({ id: 3 });
  expect(account.getLoyaltySites()?.length).toBeGreaterThan(2);
  // toContain compares objects by identity, so the single getter has to return the very entry of
  // the list and not a copy.
  expect(account.getCustomPreferences()).toContain(account.getCustomPreference(1));
  await signMemberOut();
  expect(account.getMemberPreferredSiteIds()).toBeUndefined();
  expect(account.getLoyaltySites()).toBeUndefined();
});

const recurring = { billingDetails: { isRecurring: true } };
const single = { billingDetails: { isRecurring: false } };
// A recurring subscription that has an expiry date no longer counts as renewing, while a single
// one followed by a recurring one does. Rows that leave out isSubscribed expect true.
it.each([
  { subscriptions: null, isRecurring: false, isSubscribed: false },
  { subscriptions: { current: null, future: null }, isRecurring: false, isSubscribed: false },
  { subscriptions: { current: recurring }, isRecurring: true },
  { subscriptions: { current: { ...recurring, expiresAt: "2027-01-01" } }, isRecurring: false },
  { subscriptions: { current: single, future: recurring }, isRecurring: true },
])("$subscriptions renews until the member cancels: $isRecurring", (row) => {
  const member = { subscriptions: row.subscriptions } as Member;
  // Puts the member straight into the store, without a server. The flag is needed as well, since
  // the getters hide the data of a member who isn't signed in.
  runInAction(() => {
    stores.loyaltyTemporary.data.isMemberSignedIn = true;
    stores.loyaltyTemporary.data.member = createLoadable(member, 30);
  });
  expect(account.hasRecurringSubscription()).toBe(row.isRecurring);
  expect(account.hasSubscriptions()).toBe(row.isSubscribed ?? true);
});

it("changes details and keeps the others, and saves the language on request", async () => {
  await signInMember(mira);
  const before = getMemberPersonalDetails()!;
  const preferences = { ...before.preferences, languageTag: "de" };
  // Only the language is passed. The result must equal the earlier details in everything else, the
  // other preferences included, so nested preferences are merged and not replaced.
  const changed = await account.updateMemberPersonalDetails({ preferences: { languageTag: "de" } });
  expect(changed).toEqual({ ...before, preferences });
  expect(getMemberPersonalDetails()).toEqual(changed);

  // The language applies at once, but saving it to the member's record goes on in the background
  // with no promise to await. Hence the polling below.
  setLanguageTag("fr", true);
  expect(getLanguageTag()).toBe("fr");
  await expect.poll(() => getMemberPersonalDetails()?.preferences.languageTag).toBe("fr");
  // Loaded from the server again, because the store alone could show a change that was not saved.
  expect((await loadMember(true)).personalDetails).toEqual({
    ...before,
    preferences: { ...preferences, languageTag: "fr" },
  });
});

it("keeps two changes made at the same time, and applies none to another member", async () => {
  await signInMember(mira);
  const update = account.updateMemberPersonalDetails;
  // If both changes started from the same old details and were sent whole, the later would undo
  // the earlier. The record must end up with both.
  await Promise.all([update({ gender: "Other" }), update({ preferences: { languageTag: "de" } })]);
  const changed = { gender: "Other", preferences: { languageTag: "de" } };
  expect((await loadMember(true)).personalDetails).toMatchObject(changed);

  await chain.interfere("PUT members/current/personal-details", { delay: 200 });
  // The first update is held up for 200 milliseconds, so the second is still waiting its turn when
  // mira signs out and greta signs in.
  const updates = [update({ gender: "Male" }), update({ gender: "Female" })];
  const outcome = Promise.allSettled(updates);
  await signMemberOut();
  await signInMember(greta);
  const { personalDetails } = await loadMember();
  // The empty object matches whichever way the first update ends. The second must fail with 30001,
  // the code for no signed-in member, instead of being sent for greta.
  expect(await outcome).toMatchObject([{}, { reason: { errorCode: 30001 } }]);
  expect((await loadMember(true)).personalDetails).toEqual(personalDetails);
});

it("shows new credentials at once, even if the member can't be loaded again", async () => {
  await signInMember(mira);
  // With the reload failing, the new address can reach the store only from the change itself.
  await chain.interfere("GET members/current", { status: 500 });
  await account.updateMemberEmail({ email: "mira@sandholm.example", currentPassword });
  expect(account.getMember()?.credentials.email).toBe("mira@sandholm.example");
  await account.updateMemberUsername({ username: "halvorsen", currentPassword });
  expect(account.getMember()?.credentials).toEqual({
    email: "mira@sandholm.example",
    username: "halvorsen",
  });
  await account.updateMemberPassword({ password: "Lighthouse5", currentPassword });
  await signMemberOut();
  // Signing in with the new address and password shows that the server has taken both.
  await signInMember({ ...mira, email: "mira@sandholm.example", password: "Lighthouse5" });
});

it.each<[string, () => Promise<unknown>, object]>([
  [
    "an e-mail address that another member has",
    () => account.updateMemberEmail({ email: jonas.email, currentPassword }),
    { name: "MemberError", errorCode: 30010 },
  ],
  [
    "a text that is no e-mail address",
    () => account.updateMemberEmail({ email: "mira", currentPassword }),
    { errorCode: 30009 },
  ],
  [
    "a user name that another member has",
    () => account.updateMemberUsername({ username: "jonas", currentPassword }),
    { errorCode: 30011 },
  ],
  [
    "a wrong password",
    () => account.updateMemberPassword({ password: "Lighthouse5", currentPassword: "" }),
    { errorCode: 30013 },
  ],
  [
    "a password against the rules",
    () => account.updateMemberPassword({ password: "a", currentPassword }),
    { errorCode: 10000 },
  ],
  [
    "deleting a member with a subscription",
    () => account.deleteMember(currentPassword),
    { errorCode: 30045 },
  ],
  [
    "a reset code without a member",
    () => account.createMemberPasswordResetCode({ username: "mira" }),
    { message: "Cannot create password reset code without a loyalty member identifier" },
  ],
])("refuses %s", async (_, act, error) => {
  // The rows are functions for this reason: their calls must run after the sign-in. Mira has the
  // subscription that keeps her from being deleted.
  await signInMember(mira);
  await expect(act()).rejects.toMatchObject(error);
});

it("sends a password reset code, and deletes a member", async () => {
  // Works for a guest, who names the member by e-mail address; the table above has the refusal for
  // a user name alone.
  await account.createMemberPasswordResetCode({ email: jonas.email, languageTag: "de" });
  await expect(account.deleteMember("")).rejects.toThrow(
    "Cannot delete member when no user is signed in.",
  );
  await signInMember(jonas);
  await account.deleteMember(jonas.password);
  await expect(signInMember(jonas)).rejects.toMatchObject({ errorCode: 30002 });
});

const old = { currentPassword: jonas.password };
const email = "jonas@sandholm.example";
const password = "Lighthouse5";
const unknown = { name: "UnknownChangeError" };
const wrongPassword = { errorCode: 30013 };

/**
 * A change, the operation it sends and what should be true afterwards. Missing credentials mean
 * that the member is gone and signing in must fail.
 */
interface LostRow {
  operation: Parameters<typeof chain.interfere>[0];
  change: (captchaResponse?: string) => Promise<unknown>;
  /** With which the member can sign in afterwards. */
  credentials?: Partial<typeof jonas>;
  /** If a captcha keeps the app from looking. */
  withCaptcha?: object;
}

const lostRows: LostRow[] = [
  {
    operation: "PUT members/current/credentials/email",
    change: (captcha) => account.updateMemberEmail({ email, ...old }, captcha),
    credentials: { email },
  },
  {
    operation: "PUT members/current/credentials/password",
    change: (captcha) => account.updateMemberPassword({ password, ...old }, captcha),
    credentials: { password },
    withCaptcha: unknown,
  },
  {
    operation: "PUT members/current/personal-details",
    // The braces drop the updated details that the function returns, so that success gives
    // undefined as in the other rows.
    change: async (captcha) => {
      await account.updateMemberPersonalDetails({ gender: "Other" }, captcha);
    },
    credentials: {},
  },
  {
    operation: "DELETE members/current",
    change: (captcha) => account.deleteMember(jonas.password, captcha),
  },
];

it.each(lostRows)("$operation has worked if only its response is lost", async (row) => {
  const { operation, change, credentials, withCaptcha } = row;
  for (const captcha of [undefined, "a captcha's response"]) {
    // The first round has already changed or deleted jonas, so the second needs a fresh server.
    await chain.startAfresh();
    await signInMember(jonas);
    await chain.interfere(operation, { loses: "response" });
    // Turns a rejection into a value. Success is undefined, and an error that nobody expected
    // fails the comparison below.
    const outcome = await change(captcha).catch((error: unknown) => error);
    // Only the password change with a captcha ends in an UnknownChangeError; the others find out
    // that the change was made and succeed.
    expect(outcome).toEqual(
      captcha && withCaptcha ? expect.objectContaining(withCaptcha) : undefined,
    );
    expect(hasSessionEnded()).toBe(false);
    await signMemberOut();
    // The row's credentials come last and replace the old ones. This holds even where the outcome
    // was reported as unknown, since the server had made the change before its response was lost.
    const signIn = signInMember({ ...jonas, ...credentials });
    await (credentials ? signIn : expect(signIn).rejects.toMatchObject({ errorCode: 30002 }));
  }
});

it.each(lostRows)(
  "$operation is made later if the request is lost, too, but sends no captcha twice",
  async (row) => {
    await signInMember(jonas);
    await chain.interfere(row.operation, { status: 504 });
    await expect(row.change("a captcha's response")).rejects.toThrow();
    // One request and no more: with a captcha's response the change is not sent a second time.
    expect(await countRequests(row.operation)).toBe(1);
    await chain.interfere(row.operation, { status: 504 });
    await row.change();
    // Without a captcha the change is sent again after the 504, which makes 1 + 2 = 3 requests.
    // The password change sends one more to the same operation, so 1 + 3 = 4.
    expect(await countRequests(row.operation)).toBe(row.withCaptcha ? 4 : 3);
  },
);

it("refuses a wrong password also after a lost request", async () => {
  await signInMember(mira);
  await chain.interfere("PUT members/current/credentials/password", { status: 504 });
  // The current password given here is that of jonas, which is wrong for mira. The lost first
  // request must not hide that.
  await expect(account.updateMemberPassword({ password, ...old })).rejects.toMatchObject(
    wrongPassword,
  );
  await chain.interfere("DELETE members/current", { status: 504 });
  await expect(account.deleteMember("wrong")).rejects.toMatchObject(wrongPassword);
  expect(account.getMember()).toBeDefined();
});

it("removes a payment card", async () => {
  const remove = account.removeMemberPaymentCard;
  await expect(remove("1")).rejects.toThrow(
    "Cannot remove payment card when no user is signed in.",
  );
  await signInMember(greta);
  // Cards are looked up in the store, so they have to be loaded before one can be removed. An
  // unknown id and an empty list have errors of their own below.
  await expect(remove("1")).rejects.toThrow("Member payment cards have not been loaded.");
  const [card] = await account.loadMemberPaymentCards();
  await expect(remove("1")).rejects.toThrow(
    "Cannot remove member payment card. Card with id: '1' does not exist.",
  );
  await remove(card!.id);
  expect(account.getMemberPaymentCards()).toEqual([]);
  await expect(remove(card!.id)).rejects.toThrow("Member has no payment cards.");
});

it.each([
  { what: "only the response was lost", fault: { loses: "response" } },
  { what: "the request was lost at first", fault: { status: 502 } },
] as const)("changes the card wallet and the watchlist although $what", async ({ fault }) => {
  await signInMember(greta);
  const [card] = await account.loadMemberPaymentCards();
  await account.loadWatchlistFilms();
  await chain.interfere("DELETE members/current/payment-cards/{cardId}", fault);
  await account.removeMemberPaymentCard(card!.id);
  expect(await account.loadMemberPaymentCards()).toEqual([]);
  // The constants for the two operations are declared further down. That is no problem, because
  // the tests run after the whole module has been evaluated.
  await chain.interfere(addition, fault);
  await account.addFilmToWatchlist("tower");
  await chain.interfere(removal, fault);
  await account.removeFilmFromWatchlist("tower");
  await account.loadWatchlistFilms(true);
  expect(isFilmInWatchlist("tower")).toBe(false);
});

it("switches a subscription to payment through the chain", async () => {
  const change = switchSubscriptionToWexelPayment;
  await signInMember(jonas);
  // Jonas has no subscription to switch; greta has one.
  await expect(change()).rejects.toThrow("or the member has no subscriptions.");
  await signMemberOut();
  await signInMember(greta);
  await change();
  const { billingDetails } = account.getCurrentSubscription()!;
  expect(billingDetails).toMatchObject({
    isUsingThirdPartyPaymentProvider: false,
    billingError: undefined,
    isRecurring: true,
  });
});

it("adds each page of a member's history once", async () => {
  await expect(account.loadMoreMemberTransactions(20)).rejects.toMatchObject({
    errorCode: 30001,
    message: "Cannot load member transactions. No member is signed in.",
  });
  await signInMember(mira);
  const loadPage = () => account.loadMoreMemberTransactions(20);
  const loaded = () => account.getMemberTransactions().length;
  await loadPage();
  // Two calls at the same time must share one page: 20 + 20 entries make 40, not 60.
  await Promise.all([loadPage(), loadPage()]);
  expect([loaded(), account.hasMoreMemberTransactions()]).toEqual([40, true]);
  const { siteId } = account.getMemberTransactions()[0]!;
  expect(account.getLoyaltySite(siteId)).toBeDefined();

  // The fault is over by the next call. The failed page must add nothing and must not be skipped,
  // so the same page is loaded afterwards.
  await chain.interfere("GET members/current/transactions", { status: 500 });
  await expect(loadPage()).rejects.toThrow();
  expect(loaded()).toBe(40);
  await loadPage();
  const all = loaded();
  // A page stored twice would repeat ids, and the set would be smaller than the list.
  expect(new Set(account.getMemberTransactions().map(({ id }) => id)).size).toBe(all);
  const count = await countRequests("GET members/current/transactions");
  // The third page was the last, so another call must not send a request.
  await loadPage();
  expect(await countRequests("GET members/current/transactions")).toBe(count);
  account.clearMemberTransactions();
  expect([loaded(), account.hasMoreMemberTransactions()]).toEqual([0, false]);
});

const addition = "POST members/current/watchlist-films";
/**
 * Unlike the 502 and 504 above, after which the change is sent again, this is a final answer, and
 * the change has to be taken back.
 */
const refusal = { status: 400 };
const removal = "DELETE members/current/watchlist-films/{filmId}";

it("changes the watchlist at once, and reverts the change if the server refuses", async () => {
  await expect(account.addFilmToWatchlist("harbour")).rejects.toThrow(
    "Cannot add film to watchlist when member isn't signed in.",
  );
  expect(logged).toHaveBeenCalledOnce();
  await signInMember(mira);
  await account.loadWatchlistFilms();
  const before = account.getWatchlistFilms();
  await chain.interfere(addition, refusal);
  // Not awaited, so that the next line sees the list before the server has answered.
  const added = account.addFilmToWatchlist("umbrella");
  expect(isFilmInWatchlist("umbrella")).toBe(true);
  await expect(added).rejects.toThrow();
  expect(account.getWatchlistFilms()).toEqual(before);

  await chain.interfere(removal, refusal);
  const removed = account.removeFilmFromWatchlist("signal");
  expect(isFilmInWatchlist("signal")).toBe(false);
  await expect(removed).rejects.toThrow();
  // The film is back, but its place in the list may differ, so the order is left open here.
  expect(account.getWatchlistFilms()).toEqual(expect.arrayContaining(before!));
});

it("keeps the last of quick changes to the watchlist, on the phone and on the server", async () => {
  await signInMember(mira);
  await account.loadWatchlistFilms();
  // Looks at the store first and then at the server's own list, since the two could disagree.
  const expectLast = async (isOnList: boolean) => {
    expect(isFilmInWatchlist("tower")).toBe(isOnList);
    await account.loadWatchlistFilms(true);
    expect(isFilmInWatchlist("tower")).toBe(isOnList);
  };
  const [add, remove] = [account.addFilmToWatchlist, account.removeFilmFromWatchlist];
  // Sent side by side, the removal would overtake the delayed addition, and the film would stay on
  // the server's list.
  await chain.interfere(addition, { delay: 100 });
  await Promise.all([add("tower"), remove("tower")]);
  await expectLast(false);

  await chain.interfere(addition, refusal);
  const ends = await Promise.allSettled([add("tower"), remove("tower"), add("tower")]);
  // The refusal of the first addition must not revert the two newer changes, which still go
  // through.
  expect(ends.map(({ status }) => status)).toEqual(["rejected", "fulfilled", "fulfilled"]);
  await expectLast(true);
});

it("keeps a film off the watchlist when an older response arrives", async () => {
  await signInMember(mira);
  await account.loadWatchlistFilms();
  // The removal is held up, so the reload below can still get a list with the film on it.
  await chain.interfere(removal, { delay: 100 });
  const removed = account.removeFilmFromWatchlist("signal");
  await account.loadWatchlistFilms(true);
  expect(isFilmInWatchlist("signal")).toBe(false);
  await removed;
  await account.loadWatchlistFilms(true);
  expect(account.getWatchlistFilmIds()).not.toContain("signal");
});

it("keeps changes when older responses arrive after them", async () => {
  await signInMember(mira);
  const { members } = ulkapiClient.instance.v1.loyalty;
  // Fetched before the changes and served again later with a delay, as answers that are out of
  // date when they arrive.
  const [member, watchlist] = [await members.getCurrent(), await members.watchlistFilms.getAll()];
  const late = { status: 200, delay: 200 };
  await chain.interfere("GET members/current", { ...late, body: member });
  await chain.interfere("GET members/current/watchlist-films", { ...late, body: watchlist });
  // Started but not awaited, so both loads are under way while the changes are made.
  const loaded = Promise.all([loadMember(true), account.loadWatchlistFilms()]);
  await account.updateMemberPersonalDetails({ gender: "Other" });
  await account.removeFilmFromWatchlist("signal");
  await loaded;
  expect(isFilmInWatchlist("signal")).toBe(false);
  await expect.poll(() => getMemberPersonalDetails()?.gender).toBe("Other");
});

// The second row stores a text of 61 characters marked as available. It must give undefined like
// an empty store, not that text or an error.
it.each([undefined, { lastValidatedEmail: `0${"a".repeat(60)}`, isAvailable: true }])(
  "returns no e-mail address for %j",
  async (emailAvailability) => {
    runInAction(() => (stores.loyalty.data.emailAvailability = emailAvailability));
    expect(await account.getLastValidatedEmail()).toBeUndefined();
  },
);
