import { afterEach, expect, it, vi } from "vitest";
import type { CmsData } from "./CmsData.ts";
import { beginTrial, hasFailedTrial, receiveCmsData } from "./nextCmsData.ts";

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const moveClock = (minutes: number) =>
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + minutes * 60_000 });

const leaveApp = () => {
  vi.spyOn(document, "hidden", "get").mockReturnValue(true);
  document.dispatchEvent(new Event("visibilitychange"));
};

const tagged = { entityTag: "new" };
const data = { configuration: tagged, languageText: tagged, assets: {} } as CmsData;

it.each([
  { when: "the app was gone before it could tell", happen: () => {}, hasFailed: true },
  { when: "the guest has left during the start", happen: leaveApp, hasFailed: false },
  { when: "that was an hour ago", happen: () => moveClock(61), hasFailed: false },
  { when: "the clock was set back a day", happen: () => moveClock(-1440), hasFailed: false },
])("content has failed if $when: $hasFailed", async ({ happen, hasFailed }) => {
  beginTrial(await receiveCmsData(data));
  happen();
  expect(hasFailedTrial(data)).toBe(hasFailed);
});
