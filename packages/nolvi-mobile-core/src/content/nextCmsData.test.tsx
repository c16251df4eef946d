/*
 * Follows new content through the trial in nextCmsData: received, begun, and then passed, failed
 * or left, with a look at what remains as the copy and what waits for the next start. The tests
 * share the module's state, and the functions compare content by identity, so the object that
 * receiveCmsData returns is the one to hand on.
 */
import { setLanguageTag } from "ulk-domain/language";
import { afterEach, expect, it, vi } from "vitest";
import { clearLatePreferences } from "../device/latePreferences.ts";
import type { CmsData } from "./CmsData.ts";
import {
  beginTrial,
  failTrial,
  hasFailedTrial,
  passTrial,
  readLateCmsData,
  receiveCmsData,
} from "./nextCmsData.ts";
import { createCopy, readOfflineCmsData, storeOfflineCmsData } from "./storedCmsData.ts";

// A mocked hidden page or a moved clock would otherwise reach the next test. The module's own
// next, trial and copy stay as they are.
afterEach(async () => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  await clearLatePreferences();
});

/**
 * Only Date is faked, so timeouts and vi.waitFor keep running. 61 minutes are 3,660,000 ms, just
 * over the pause of 3,600,000.
 */
const moveClock = (minutes: number) =>
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + minutes * 60_000 });

/**
 * The getter is mocked before the event is sent, because forgetIfHidden reads document.hidden when
 * it is called.
 */
const leaveApp = () => {
  vi.spyOn(document, "hidden", "get").mockReturnValue(true);
  document.dispatchEvent(new Event("visibilitychange"));
};

const createContent = (entityTag: string) =>
  ({
    configuration: { entityTag },
    languageText: { entityTag, languageText: { en: {} } },
    assets: { cinemaLogoDarkDataUrl: "data:", cinemaLogoLightDataUrl: "data:" },
  }) as unknown as CmsData;

const data = createContent("new");

it.each([
  { when: "the app was gone before it could tell", happen: () => {}, hasFailed: true },
  { when: "the guest has left during the start", happen: leaveApp, hasFailed: false },
  { when: "that was an hour ago", happen: () => moveClock(61), hasFailed: false },
  { when: "the clock was set back a day", happen: () => moveClock(-1440), hasFailed: false },
])("content has failed if $when: $hasFailed", async ({ happen, hasFailed }) => {
  await beginTrial(await receiveCmsData(data));
  happen();
  expect(hasFailedTrial(data)).toBe(hasFailed);
});

it.each([
  { end: passTrial, outcome: "keeps", keptTag: "tried" },
  { end: failTrial, outcome: "drops", keptTag: "first" },
])("$outcome what the app starts with, whatever else the server sends", async (row) => {
  setLanguageTag("en");
  await storeOfflineCmsData(createCopy(createContent("first")));
  // For a try that the guest has ended with Retry.
  await receiveCmsData(createContent("before"));
  // Takes the place of "before" in next. beginTrial then moves it to trial, so that "after" fills
  // next without touching what is being tried.
  const tried = await receiveCmsData(createContent("tried"));
  await beginTrial(tried);
  await receiveCmsData(createContent("after"));
  await row.end(tried);
  expect((await readOfflineCmsData())?.configuration.entityTag).toBe(row.keptTag);
  // The last waits for the next start.
  await vi.waitFor(async () =>
    expect((await readLateCmsData())?.configuration.entityTag).toBe("after"),
  );
});

it("doesn't go back to late content when the phone has ended the app with newer", async () => {
  setLanguageTag("en");
  await storeOfflineCmsData(createCopy(createContent("first")));
  await receiveCmsData(createContent("late"));
  await vi.waitFor(async () =>
    expect((await readLateCmsData())?.configuration.entityTag).toBe("late"),
  );
  // A hidden page draws no frames.
  vi.spyOn(window, "requestAnimationFrame").mockReturnValue(0);
  // storeNext looks at next only after its wait. By then beginTrial has moved "newer" to trial, so
  // null is written over "late".
  const newer = await receiveCmsData(createContent("newer"));
  await beginTrial(newer);
  leaveApp();
  await passTrial(newer);
  await vi.waitFor(async () => expect(await readLateCmsData()).toBeUndefined());
});
