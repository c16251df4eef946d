/*
 * Runs the whole picker in a browser against a simulated cinema chain, whose answers single tests
 * replace, delay or let fail. Before each test the chain, the domain stores, the chosen cinema and
 * both clocks are set up anew. The tests then tap days, links and switches as a guest would, and
 * compare the strip, the times and the requests that were sent. Dates matter throughout, so the
 * clocks of the chain and of the browser have to move together.
 */
import type { Showtime } from "ulk-domain/sales-api/contract";
import { setSelectedSiteIds } from "ulk-domain/browsing";
import { getNotifications } from "ulk-domain/notifications";
import { refreshDomainData } from "ulk-domain/start";
import { resetDomainStores } from "ulk-domain/stores";
import { afterAll, afterEach, beforeEach, expect, test, vi } from "vitest";
import { cdp, page } from "vitest/browser";
import { cleanup } from "vitest-browser-react";
import { PageVisibilityContext } from "../../../frame/PageVisibilityContext.ts";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { exampleFilms } from "../../films/exampleFilms.ts";
import { exampleSites } from "../../sites/exampleSites.ts";
import { showtimePickerFilmElementId } from "../picker/showtimePickerFilmElementId.ts";
import { WexelDateShowtimePickerComponent } from "./DateShowtimePicker.tsx";

const chain = await startCinema();

beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
  // Pickers drawn without siteIds take this choice.
  setSelectedSiteIds(["schauburg"]);
  // Late in the evening no showtimes are left.
  await setClocks(`${new Date().toISOString().slice(0, 10)}T11:00:00Z`);
});
afterEach(() => void vi.useRealTimers());
afterAll(() => setTimeZone(""));

/** An empty name stands for the phone's own. */
const setTimeZone = (timezoneId: string) =>
  cdp().send("Emulation.setTimezoneOverride", { timezoneId });

/** Without pictures, which come whenever they are drawn. */
const operations = async () =>
  (await chain.requests())
    .map(({ operation }) => operation)
    .filter((operation) => !operation?.includes("/media/"));
/**
 * Without props the picker shows its defaults: today, for the chosen cinema.
 */
const drawPicker = (props: Parameters<typeof WexelDateShowtimePickerComponent>[0] = {}) =>
  draw(<WexelDateShowtimePickerComponent {...props} />);
const getDays = () =>
  page
    .getByRole("tab")
    .elements()
    .map(({ textContent }) => textContent);
/**
 * Reads the machine-readable times, which are in UTC and don't depend on the zone or on how times
 * are written.
 */
const getTimes = () =>
  [...document.querySelectorAll<HTMLTimeElement>(".wx-showtime-list time")].map(
    ({ dateTime }) => dateTime,
  );

/**
 * Sets the chain and the browser to the same moment.
 */
const setClocks = async (time: string) => {
  const { now } = await chain.clock();
  // The chain takes a difference and not a time: from 09:30 to 11:00 it moves by 90 minutes, and
  // back again by -90.
  await chain.moveClock({ minutes: (Date.parse(time) - Date.parse(now)) / 60_000 });
  // Just Date is replaced, and it stands still until the next call. Timers keep running, as
  // polling and the delays in these tests need them.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(time) });
};

/** A film that is shown only on 3 November. */
const answerWithOneShowtime = async () => {
  const businessDate = "2026-11-03";
  const showtime = {
    id: "1",
    filmId: "ferry",
    siteId: "schauburg",
    screenId: "1",
    attributeIds: [],
    restrictions: [],
    schedule: { businessDate, startsAt: "2026-11-03T19:30:00Z" },
  } as unknown as Showtime;
  // The list of days and the showtimes must name the same film, cinema and date, or the day would
  // be offered without its showtime.
  const sites = [{ siteId: "schauburg", showtimeAttributeIds: [] }];
  const filmScreeningDates = [{ businessDate, filmScreenings: [{ filmId: "ferry", sites }] }];
  const relatedData = { films: [exampleFilms.ferry], sites: exampleSites };
  await chain.interfere("GET film-screening-dates", { status: 200, body: { filmScreeningDates } });
  await chain.interfere("GET showtimes/by-business-date/first", {
    status: 200,
    body: { businessDate, showtimes: [showtime], relatedData },
  });
};

// The configured date is today, 10:00 on 30 October in New York, but the film's one screening is
// on 3 November. The hidden article has the same id as the film in the picker and comes first in
// the document, so taking the first match would scroll to an invisible element and leave the focus
// lost.
test("a film without showtimes today opens on its first day, and other days lead there", async () => {
  await setTimeZone("America/New_York");
  await setClocks("2026-10-30T14:00:00Z");
  await answerWithOneShowtime();
  const onDateClicked = vi.fn();
  await draw(
    <>
      {/* On the page of a cinema beneath */}
      <article hidden id={showtimePickerFilmElementId("ferry")} />
      <WexelDateShowtimePickerComponent filmIds={["ferry"]} events={{ onDateClicked }} />
    </>,
  );
  // Weekday, day and month are separate elements, so their text runs together without spaces.
  await expect.element(page.getByRole("tab", { selected: true })).toHaveTextContent("Tue3Nov");
  await page.getByRole("tab", { name: "Today" }).click();
  await expect.element(page.getByText("Next screening is on the 3rd of November.")).toBeVisible();
  // The clocks change on 1 November.
  expect(getDays()).toEqual(["Today", "Sat31Oct", "Sun1Nov", "Mon2Nov", "Tue3Nov"]);

  await page.getByRole("button", { name: "3rd of November" }).click();
  await expect.element(page.getByRole("tab", { selected: true })).toHaveTextContent("Tue3Nov");
  // The tapped link disappears with the message, so the focus has to move to the selected day.
  await expect.element(page.getByRole("tab", { selected: true })).toHaveFocus();
  await expect.poll(getTimes).toEqual(["2026-11-03T19:30:00.000Z"]);
  // The first date is the one that the picker chose by itself, then come the tap on Today and the
  // link.
  expect(onDateClicked.mock.calls.flat()).toEqual(["2026-11-03", "2026-10-30", "2026-11-03"]);
  // The showtime of 3 November came with the first response, and today has no screenings, so no
  // day needs a request of its own.
  expect(await operations()).not.toContain("GET showtimes/by-business-date/{businessDate}");
});

test("a guest who returns days later, and refreshes, sees that day's showtimes, or that they can't be loaded", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  // Counts from the clock as it is at the time of the call: once the clock has moved by five days,
  // inDays(0) is the fifth day.
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  const filmScreenings = [
    { filmId: "ferry", sites: [{ siteId: "schauburg", showtimeAttributeIds: [] }] },
  ];
  // This week's programme, and an advance sale.
  const filmScreeningDates = [0, 1, 21].map((days) => ({
    businessDate: inDays(days).slice(0, 10),
    filmScreenings,
  }));
  const loadDays = "GET film-screening-dates";
  // None of these days is the fifth one, so the showtimes expected at the end can't come from this
  // answer.
  await chain.interfere(loadDays, { status: 200, body: { filmScreeningDates } });
  await drawPicker();
  await expect.poll(getTimes).not.toHaveLength(0);
  // The picker is taken off the page while the stores keep their data, as when a guest leaves for
  // another page.
  await cleanup();

  await setClocks(inDays(5));
  refreshDomainData({ browsing: true });
  // Were the old days still used, no Retry button would appear here.
  await chain.interfere(loadDays, { status: 500 });
  await drawPicker();
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.element(page.getByRole("tab", { name: "Today", selected: true })).toBeVisible();
  await expect.poll(() => getTimes()[0]?.slice(0, 10)).toBe(inDays(0).slice(0, 10));
});

// The page is hidden, a day passes, and it is shown again without being mounted anew. Today must
// then mean the new date, also for the showtimes beneath it.
test("a guest who books across midnight comes back to the new day", async () => {
  const drawPage = (isVisible: boolean) => (
    <PageVisibilityContext value={isVisible}>
      <WexelDateShowtimePickerComponent />
    </PageVisibilityContext>
  );
  const { redraw } = await draw(drawPage(true));
  const selectedDay = page.getByRole("tab", { selected: true });
  await expect.element(selectedDay).toHaveTextContent("Today");
  // Kept to show that coming back sends further requests, and doesn't just label the old day
  // differently.
  const before = await operations();
  await redraw(drawPage(false));
  await setClocks(new Date(Date.now() + 86_400_000).toISOString());
  await redraw(drawPage(true));
  await expect.poll(async () => (await operations()).length).toBeGreaterThan(before.length);
  await expect.element(selectedDay).toHaveTextContent("Today");
  await expect.poll(() => getTimes()[0]?.slice(0, 10)).toBe(new Date().toISOString().slice(0, 10));
});

// First a failing answer arrives after another day was chosen, then one arrives for the day that
// is still selected. The former must change nothing, the latter must offer Retry.
test("the showtimes of a date stay when an earlier choice is slower or fails", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  await drawPicker();
  await expect.poll(getTimes).not.toHaveLength(0);
  const choose = (day: number) => page.getByRole("tab").nth(day).click();
  const loadDay = "GET showtimes/by-business-date/{businessDate}";
  // The replaced answer is for the first choice; the second must get an ordinary one.
  await chain.interfere(loadDay, { delay: 400, status: 500 });
  await choose(1);
  await choose(2);
  await expect.poll(getTimes).not.toHaveLength(0);
  const times = getTimes();
  // Longer than the 400 ms delay, so the late failure has arrived before the times are compared.
  await new Promise((resolve) => void setTimeout(resolve, 500));
  expect(getTimes()).toEqual(times);

  await chain.interfere(loadDay, { status: 500 });
  await choose(1);
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.poll(getTimes).not.toHaveLength(0);
  expect(getTimes()).not.toEqual(times);
});

// A tap on the fourth day belongs to the first cinema and must not carry over to the next.
test("other cinemas begin with the configured date again, and none need no request", async () => {
  await drawPicker({ config: { datePicker: { selectedBusinessDate: "NextAvailable" } } });
  await page.getByRole("tab").nth(3).click();
  setSelectedSiteIds(["zeche"]);
  await expect.element(page.getByRole("tab", { name: "Today", selected: true })).toBeVisible();
  const requests = await operations();
  setSelectedSiteIds([]);
  await expect.element(page.getByText("Where would you like to see the movie?")).toBeVisible();
  expect(page.getByRole("tab").elements()).toEqual([]);
  // Without cinemas there is nothing to ask for, so the list of requests may not have grown.
  expect(await operations()).toEqual(requests);
});

// Loading the other films fails at first: the switch must go back, the films must stay, and a
// notification must tell why. The second attempt succeeds.
test("all films can be shown, also those without showtimes", async () => {
  await drawPicker({ siteIds: ["schauburg"] });
  const toggle = page.getByRole("switch", { name: "Show all films" });
  const countFilms = () => document.querySelectorAll("article").length;
  await expect.poll(countFilms).toBeGreaterThan(0);
  const shown = countFilms();
  await chain.interfere("GET films", { status: 500 });
  await toggle.click();
  await expect
    .poll(() => getNotifications()[0]?.id)
    .toBe("date-showtime-picker-error-show-all-films");
  await expect.element(toggle).not.toBeChecked();
  await expect.poll(countFilms).toBe(shown);
  await toggle.click();
  await expect.poll(countFilms).toBeGreaterThan(shown);
  // The added films have no showtimes today and point to their next day instead.
  await expect.element(page.getByText("Next screening is on the").first()).toBeVisible();
});

test("a filter leaves out the showtimes and the days that it doesn't pass", async () => {
  // Counts elements inside the tabs, not days, so the number serves for comparing two strips and
  // not as a number of days.
  const countDays = () =>
    document.querySelectorAll('[role="tab"] :not([class*="inactive"])').length;
  await drawPicker();
  await expect.poll(getTimes).not.toHaveLength(0);
  const [showtimes, days] = [getTimes().length, countDays()];
  // Otherwise both pickers would be on the page, and the times of both would be counted.
  await cleanup();
  await drawPicker({
    config: { filter: { filterId: "picker", options: { attribute: ["dome"] } } },
  });
  await expect.poll(() => getTimes().length).toBeLessThan(showtimes);
  expect(countDays()).toBeLessThan(days);
});
