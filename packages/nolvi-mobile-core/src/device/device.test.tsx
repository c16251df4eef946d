/*
 * Runs the device modules on the web versions of the Capacitor plugins, so preferences and the
 * secure store both end up in localStorage. Failures and phones are imitated by spies on Storage,
 * Object.keys and the platform check, which each test restores when it is done with them. The
 * stores are emptied before each test, but what the modules hold in memory lives on. A test that
 * leaves orders unwritten or a token behind would therefore change the ones after it.
 */
import { Capacitor } from "@capacitor/core";
import { Preferences } from "@capacitor/preferences";
import { SecureStoragePlugin } from "capacitor-secure-storage-plugin";
import { beforeEach, expect, it, vi } from "vitest";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { countCompletedOrderForAppRating, promptForAppRating } from "./appRating.ts";
import {
  changeStoredOrders,
  isOrderKept,
  readStoredOrders,
  removeMembersStoredOrders,
} from "./completedOrderRecords.ts";
import type { StoredOrder } from "./completedOrderRecords.ts";
import { getDeviceLanguageTag, readDeviceLanguageTag } from "./languageTags.ts";
import { getLoyaltyAuthToken, setLoyaltyAuthToken } from "./loyaltyAuthToken.ts";
import { openInAppBrowser, openInSystemBrowser } from "./openAddress.ts";
import { getPreference } from "./preferences.ts";
import { getSecureValue, removeSecureValue, setSecureValue } from "./secureStorage.ts";

/**
 * Vitest moves vi.mock above the imports, so the function it refers to is created by vi.hoisted,
 * which is moved along with it.
 */
const requestReview = vi.hoisted(() => vi.fn(async () => {}));
vi.mock("@capawesome/capacitor-app-review", () => ({ AppReview: { requestReview } }));

vi.mock("@capacitor/device", () => ({
  Device: { getLanguageTag: async () => ({ value: "fr-CA" }) },
}));

/**
 * Keeps expected errors out of the output. Clearing it before each test resets the calls but not
 * the silence, so a count covers one test only.
 */
const error = vi.spyOn(console, "error").mockReturnValue();
beforeEach(async () => {
  await Preferences.clear();
  await SecureStoragePlugin.clear();
  error.mockClear();
});

/**
 * Replaces the order of the same id and puts it last. The extra values come after asOf and can
 * override it, and a memberHash moves the order to the member's list.
 */
const store = (id: string, seat: string, more: Partial<StoredOrder> = {}) =>
  changeStoredOrders((orders) => [
    ...orders.filter(({ record }) => record.order.id !== id),
    { record: { order: { id }, seat } as never, asOf: Date.now(), ...more },
  ]);
const readSeats = async () =>
  Object.fromEntries(
    (await readStoredOrders()).map(({ record }) => [
      record.order.id,
      (record as unknown as { seat: string }).seat,
    ]),
  );

it("keeps every completed order, those of a member until they sign out", async () => {
  // What can't be read keeps nothing out.
  await Preferences.set({ key: PersistentStorageKeys.completedOrderRecords, value: "{broken" });
  expect(await readStoredOrders()).toEqual([]);
  const memberHash = "mira";
  // Started together on purpose: each change has to read what the one before it wrote, or the last
  // would wipe out the others.
  await Promise.all([store("a", "A1"), store("b", "B1"), store("c", "C1", { memberHash })]);
  expect(await readSeats()).toEqual({ a: "A1", b: "B1", c: "C1" });
  // Begun before the sign-out and not awaited, so it is first in the queue and the removal takes
  // "d" along with "c".
  const lateWrite = store("d", "D1", { memberHash });
  await removeMembersStoredOrders();
  await lateWrite;
  expect(await readSeats()).toEqual({ a: "A1", b: "B1" });

  const stored = await getPreference<Record<string, { expiresAt: string }>>(
    PersistentStorageKeys.completedOrderRecords,
  );
  // A day has 86,400,000 milliseconds, so the lifetime of 60,000,000,000 comes to about 694 days.
  const days = (Date.parse(stored?.["a"]?.expiresAt ?? "") - Date.now()) / 86_400_000;
  expect(days).toBeGreaterThan(365);
});

it("keeps the orders that other tabs store at the same time, and waits for none that is suspended", async () => {
  const key = PersistentStorageKeys.completedOrderRecords;
  // Holds the lock under the name that changes of this key wait for, as another tab would.
  const runInOtherTab = (run: () => Promise<unknown>) =>
    navigator.locks.request(`change ${key}`, run);
  await store("a", "A1");
  let storing: Promise<void> | undefined;
  await runInOtherTab(async () => {
    const stored = await getPreference<object>(key);
    storing = store("c", "C1");
    // Gives the store of "c" time to go wrong. If it didn't wait for the lock, the write below,
    // made from a copy without "c", would erase it.
    await new Promise((resolve) => setTimeout(resolve, 50));
    const payload = { order: { id: "b" }, seat: "B1" };
    await Preferences.set({ key, value: JSON.stringify({ ...stored, b: { payload } }) });
  });
  await storing;
  expect(await readSeats()).toEqual({ a: "A1", b: "B1", c: "C1" });

  vi.useFakeTimers();
  let wakeUp = () => {};
  // Stands for a suspended tab: the lock stays taken until wakeUp is called. The store of "d" has
  // to finish before that, within five seconds of fake time.
  void runInOtherTab(() => new Promise<void>((resolve) => (wakeUp = resolve)));
  storing = store("d", "D1");
  await vi.advanceTimersByTimeAsync(5000);
  await storing;
  wakeUp();
  vi.useRealTimers();
  expect(await readSeats()).toMatchObject({ b: "B1", d: "D1" });
});

// Offsets from now in milliseconds. In the first case the copy's -1000 is later than the answer's
// -2000, so the old seat stays; in the second, -500 beats -1000. In the third the copy lies an
// hour ahead of the clock, is read as 0 and loses to the answer.
it.each([
  { answer: "requested before the copy changed", copy: -1000, asked: -2000, seat: "old" },
  { answer: "requested after it", copy: -1000, asked: -500, seat: "new" },
  { answer: "to a phone whose clock was set back", copy: 3_600_000, asked: 0, seat: "new" },
])("takes or drops an answer $answer", async ({ copy, asked, seat }) => {
  await store("a", "old", { asOf: Date.now() + copy });
  // It still says whose the order is.
  await store("a", "new", { asOf: Date.now() + asked, memberHash: "mira" });
  expect(await readSeats()).toEqual({ a: seat });
  expect((await readStoredOrders())[0]?.memberHash).toBe("mira");
});

it("shows orders that a full storage refuses, and says that they will be gone", async () => {
  await store("a", "A1");
  // Only writing fails. Reading still works, which is how the lost orders are told from those with
  // an older copy.
  const full = vi.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
    throw new Error("The storage is full.");
  });
  await expect(store("b", "B1")).rejects.toThrow("full");
  await expect(store("a", "A2")).rejects.toThrow("full");
  // The older copy of the first one stays.
  expect([isOrderKept("a"), isOrderKept("b")]).toEqual([true, false]);
  expect(await readSeats()).toEqual({ a: "A2", b: "B1" });
  full.mockRestore();
  // The next write that succeeds brings everything held in memory with it, so "b" and the new seat
  // of "a" are stored as well.
  await store("c", "C1");
  expect(isOrderKept("b")).toBe(true);
  expect(await readSeats()).toEqual({ a: "A2", b: "B1", c: "C1" });
});

it("speaks the phone's language, which an iPhone's web view doesn't know", async () => {
  // Has to come before the phone's tag is read, since the getter answers from that afterwards.
  expect(getDeviceLanguageTag()).toBe(navigator.language);
  const isNativePlatform = vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(true);
  await readDeviceLanguageTag();
  expect(getDeviceLanguageTag()).toBe("fr-CA");
  isNativePlatform.mockRestore();
});

it("asks for a rating once after three orders", async () => {
  const isNativePlatform = vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(true);
  const storedCount = () => getPreference(PersistentStorageKeys.appRatingPromptOrderCount);
  // Two counts at once must add up to 2, one short of a prompt, so the count stays. The third
  // leads to the prompt and removes it, and the last call starts from 0 again.
  await Promise.all([countCompletedOrderForAppRating(), countCompletedOrderForAppRating()]);
  await promptForAppRating();
  expect(await storedCount()).toBe(2);
  await countCompletedOrderForAppRating();
  await promptForAppRating();
  await promptForAppRating();
  // Polled because the prompt isn't awaited and loads its plugin first.
  await expect.poll(() => requestReview.mock.calls).toHaveLength(1);
  expect(await storedCount()).toBeUndefined();
  isNativePlatform.mockRestore();
});

it("reads nothing where nothing is", async () => {
  await Preferences.set({ key: "empty", value: "" });
  expect(await getPreference("empty")).toBeUndefined();
  expect(await getPreference("missing")).toBeUndefined();
  expect(await getSecureValue("missing")).toBeUndefined();
  expect(await removeSecureValue("missing")).toBe(false);
});

it("keeps the member's token in the secure store until it is taken away", async () => {
  await setLoyaltyAuthToken({ refresh_token: "r", access_token: "abc" });
  expect(await getLoyaltyAuthToken()).toEqual({ refresh_token: "r", access_token: "abc" });
  await setLoyaltyAuthToken(undefined);
  expect(await getLoyaltyAuthToken()).toBeUndefined();
});

/**
 * Throws for localStorage only, which is enough to make reading the secure store fail. Other
 * objects go to the saved function; calling Object.keys in here would call the mock again without
 * end.
 */
const lockSecureStore = () => {
  const listKeys = Object.keys;
  return vi.spyOn(Object, "keys").mockImplementation((record: object) => {
    if (record === localStorage) throw new Error("Locked");
    return listKeys(record);
  });
};

it("says that the member's token can't be removed, and goes on with it while the store is locked", async () => {
  const token = { refresh_token: "r", access_token: "abc" };
  await setLoyaltyAuthToken(token);
  const remove = vi.spyOn(Storage.prototype, "removeItem").mockImplementation(() => {
    throw new Error("Locked");
  });
  // A refused removal must reject, because the member would otherwise seem signed out while the
  // token is still there.
  await expect(setLoyaltyAuthToken()).rejects.toThrow("The secure store keeps");
  remove.mockRestore();
  expect(await getLoyaltyAuthToken()).toEqual(token);
  const locked = lockSecureStore();
  expect(await getLoyaltyAuthToken()).toEqual(token);
  locked.mockRestore();
  await setLoyaltyAuthToken();
  expect(await getLoyaltyAuthToken()).toBeUndefined();
});

it("gives plain text back as it is, and no member where the secure store fails", async () => {
  await SecureStoragePlugin.set({ key: "old", value: "plain text" });
  expect(await getSecureValue("old")).toBe("plain text");
  await setSecureValue("old", undefined);
  // Unlike in the test above, no token is known from before, so the locked store reads as no
  // member instead of throwing.
  const locked = lockSecureStore();
  expect(await getLoyaltyAuthToken()).toBeUndefined();
  expect(error).toHaveBeenCalledTimes(2);
  locked.mockRestore();
});

it("opens links only, and gives no page hold of the app", () => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  for (const openAddress of [openInSystemBrowser, openInAppBrowser]) {
    openAddress("javascript:alert(1)");
    expect(open).not.toHaveBeenCalled();
    openAddress("https://kino.example/terms");
    expect(open).toHaveBeenCalledExactlyOnceWith(
      "https://kino.example/terms",
      "_blank",
      "noopener,noreferrer",
    );
    // Both functions share this spy, so the second needs a fresh count.
    open.mockClear();
  }
  // One for the refused address in each of the two functions.
  expect(error).toHaveBeenCalledTimes(2);
});
