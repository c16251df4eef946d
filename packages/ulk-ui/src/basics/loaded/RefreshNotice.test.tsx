/*
 * Checks when guests are told that a refresh has failed while old data stays on the screen. A test
 * starts a refresh with `refreshDomainData`, makes `Loaded` load again by hiding and showing the
 * page, and then reads the notifications. Whether a load fails depends on `isServerUp` at the
 * moment it starts, so that has to be set before the step that causes it.
 */
import { Activity } from "react";
import { loadSites } from "ulk-domain/browsing";
import { clearNotifications, getNotifications } from "ulk-domain/notifications";
import { refreshDomainData } from "ulk-domain/start";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { PageVisibilityContext } from "../../frame/PageVisibilityContext.ts";
import { draw } from "../../root/testing/draw.tsx";
import { startCinema } from "../../root/testing/startCinema.ts";
import { Loaded } from "./Loaded.tsx";

let isServerUp = true;
/**
 * Brings no data of its own: `showtimes` passes fixed data, which therefore stays when this fails.
 */
const load = async () => {
  if (!isServerUp) throw new Error("Offline");
};
const notice = "The showtimes may have changed.";
/**
 * The title is needed for more than its words, since `Loaded` draws a `RefreshNotice` only if it
 * gets `failed`.
 */
const showtimes = (title = notice) => (
  <Loaded load={load} data="18:30" failed={{ title }}>
    {(time) => time}
  </Loaded>
);

/**
 * Holds two `Loaded` side by side that fail together, so the tests also show that only the first
 * of them tells the guests.
 */
const openPage = async () => {
  let isOnTop = true;
  const drawPage = (mode: "visible" | "hidden") => (
    <PageVisibilityContext value={isOnTop}>
      <Activity mode={mode}>
        {showtimes()}
        {showtimes("These may have changed, too.")}
      </Activity>
    </PageVisibilityContext>
  );
  const { redraw } = await draw(drawPage("visible"));
  return {
    // Changes only what the page knows about being on top; the `Activity` stays visible and its
    // effects aren't run anew by it.
    setOnTop: async (isNowOnTop: boolean) => {
      isOnTop = isNowOnTop;
      await redraw(drawPage("visible"));
    },
    /** As a refresh does, and the way to another tab and back. */
    loadAgain: async (isServerUpNow: boolean) => {
      isServerUp = isServerUpNow;
      // A hidden `Activity` keeps its state but cleans up its effects. Showing it runs them again,
      // and with them the load.
      await redraw(drawPage("hidden"));
      await redraw(drawPage("visible"));
    },
  };
};
/**
 * The notices here have no description, so the title is what stands in `messages`.
 */
const getNotices = () => getNotifications().map(({ messages }) => messages[0]);

beforeEach(() => {
  isServerUp = true;
  clearNotifications();
});
afterEach(() => vi.useRealTimers());

test("guests are told once of each refresh that fails, and not of what fails later", async () => {
  const { loadAgain } = await openPage();
  await loadAgain(false);
  // It failed, but nobody had refreshed, so there is nothing to tell.
  expect(getNotices()).toEqual([]);
  // Each round is a refresh of its own: two that fail give one notice each, and the third works
  // and leaves none.
  for (const isWorking of [false, false, true]) {
    refreshDomainData({});
    await loadAgain(isWorking);
    expect(getNotices()).toEqual(isWorking ? [] : [notice]);
  }
  // The last refresh has worked, so this later failure isn't put down to it.
  await loadAgain(false);
  expect(getNotices()).toEqual([]);
});

test("a failed refresh is told where guests see what is old", async () => {
  const { loadAgain, setOnTop } = await openPage();
  refreshDomainData({});
  await setOnTop(false);
  await loadAgain(false);
  // The next page, such as a hall, has nothing yet.
  await draw(
    <Loaded load={load} data={undefined} failed={{ title: notice }}>
      {String}
    </Loaded>,
  );
  // A page without data shows the failure itself and draws no notice, so the failed refresh is
  // still to be told on the page with the old data.
  expect(getNotices()).toEqual([]);
  await setOnTop(true);
  await expect.poll(getNotices).toEqual([notice]);
  await expect.element(page.getByText("18:30").first()).toBeVisible();
  // They have read it the second time.
  for (const notices of [[notice], []]) {
    // Leaving takes the notice away and, as it was still standing, hands the failure back to be
    // told again on return.
    await setOnTop(false);
    expect(getNotices()).toEqual([]);
    await setOnTop(true);
    // Only then has it been loaded again.
    await setOnTop(true);
    expect(getNotices()).toEqual(notices);
    // Stands for guests who dismiss the notice. As it is gone before they leave, the failure isn't
    // handed back, and the second round expects none.
    clearNotifications();
  }
});

test.each([
  { when: "before it failed", hasLeftBefore: true },
  { when: "before they had read that it failed", hasLeftBefore: false },
])("guests who left $when, and come back, see what can be loaded by then", async (guest) => {
  const { loadAgain, setOnTop } = await openPage();
  refreshDomainData({});
  await setOnTop(!guest.hasLeftBefore);
  await loadAgain(false);
  expect(getNotices()).toEqual(guest.hasLeftBefore ? [] : [notice]);
  await setOnTop(false);
  // Set before the return, because coming back to outdated data is what loads it again.
  isServerUp = true;
  await setOnTop(true);
  await setOnTop(true);
  expect(getNotices()).toEqual([]);
});

test.each([
  { refresh: "has no answer yet", isAnswered: false, notices: [notice] },
  { refresh: "has worked", isAnswered: true, notices: [] },
])("what fails on the next page, while the refresh $refresh, is told: $notices", async (next) => {
  const { loadAgain } = await openPage();
  refreshDomainData({});
  // Once a load has worked, the refresh is over and the next failure isn't told. Without an answer
  // it is still open, and the failure on the next page counts as its own.
  if (next.isAnswered) await loadAgain(true);
  isServerUp = false;
  await draw(showtimes());
  expect(getNotices()).toEqual(next.notices);
});

test("what arrives late, when guests have left and come back, is new to them", async () => {
  const chain = await startCinema();
  await loadSites();
  const onAnswer = vi.fn();
  for (const delay of [2000, 10_000]) await chain.interfere("GET sites", { delay });
  refreshDomainData({ browsing: true });
  // Faked before drawing, so that the time limit can be reached without waiting for it.
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  const drawPage = (isOnTop: boolean) => (
    <PageVisibilityContext value={isOnTop}>
      <Loaded
        load={() => loadSites().finally(onAnswer)}
        data="Hafenspeicher"
        failed={{ title: notice }}
      >
        {String}
      </Loaded>
    </PageVisibilityContext>
  );
  const { redraw } = await draw(drawPage(true));
  // The time limit passes before the answer is there, which counts as a failed refresh.
  vi.advanceTimersByTime(15_000);
  await expect.poll(getNotices).toEqual([notice]);
  await redraw(drawPage(false));
  await redraw(drawPage(true));
  // Waits for a real answer, which comes only after the guests have left and returned.
  await expect.poll(() => onAnswer).toHaveBeenCalled();
  // The time limit passes once more, yet nothing is told, since the data has arrived by now.
  vi.advanceTimersByTime(15_000);
  await redraw(drawPage(true));
  expect(getNotices()).toEqual([]);
});
