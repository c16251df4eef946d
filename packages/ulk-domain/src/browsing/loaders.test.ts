/*
 * Runs the loaders against a demo server, then checks what can be read from the stores and which
 * requests the server has recorded. The server starts once for all tests; before each one, it and
 * the stores are set back, so that neither recorded requests nor cached entries carry over. Where
 * a test needs a delay, a failure or a certain body, it calls interfere before the loader whose
 * request is to meet it.
 */
import { startDemoChain } from "demo-chain/server";
import { afterAll, beforeEach, expect, it, vi } from "vitest";
import {
  getEventShowtimesForSite,
  getFilmsForSites,
  getShowtimesForBusinessDate,
} from "../filters/index.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { isValidLoadable } from "../stores/loadable.ts";
import { resetDomainStores } from "../stores/stores.ts";
import { loadFilm } from "./films.ts";
import {
  createShowtimeQuery,
  formatBusinessDate,
  getAllEvents,
  getAllFilms,
  getAllSites,
  getEvent,
  getFilm,
  getFilmAvailability,
  getFilmScreeningDates,
  getGenres,
  getScreen,
  getSelectedSiteIds,
  getSite,
  loadAllEvents,
  loadEvent,
  loadEventShowtimesForSite,
  loadFilmAvailabilities,
  loadFilmAvailabilityForFilm,
  loadFilms,
  loadFilmScreeningDates,
  loadShowtime,
  loadShowtimesForBusinessDate,
  loadShowtimesForFirstBusinessDate,
  loadShowtimesForScreeningDate,
  loadSite,
  loadSites,
  setSelectedSiteIds,
} from "./index.ts";
import { loadShowtimesForScreen } from "./loadShowtimes.ts";
import { getScreenShowtimes } from "./screenShowtimes.ts";
import { getShowtimeFilm, getShowtimeLoadable } from "./showtimes.ts";

/**
 * Awaited at the top level because the client below needs the server's address before a test can
 * run.
 */
const chain = await startDemoChain();
afterAll(chain.stop);
ulkapiClient.update({
  url: chain.url,
  clientId: "ULK",
  authTokenProvider: async () => `e30.${btoa('{"sub":"guest"}')}.`,
});
beforeEach(async () => {
  await chain.startAfresh();
  resetDomainStores();
});

const siteIds = ["schauburg", "lichtspielhaus"];
/**
 * Names its cinemas, so it doesn't depend on the guest's choice, which is cleared with the stores
 * before each test.
 */
const query = createShowtimeQuery(undefined, siteIds);
const inDays = (days: number) => formatBusinessDate(new Date(Date.now() + days * 24 * 60 * 60_000));
const operations = async () => (await chain.requests()).map(({ operation }) => operation);

// Each row holds the one request expected, the loader and a reader. The reader's result must be
// truthy, which is why lists are read by their length or first item: an empty array would pass,
// but 0 or undefined doesn't.
it.each<[string, () => Promise<unknown>, () => unknown]>([
  ["GET sites", loadSites, () => getAllSites()?.length],
  ["GET sites/{siteId}", () => loadSite("schauburg"), () => getSite("schauburg")],
  ["GET films", loadFilms, () => getAllFilms()?.length],
  ["GET films/{filmId}", () => loadFilm("ferry"), () => getGenres(getFilm("ferry")!.genreIds)[0]],
  ["GET films/availability", loadFilmAvailabilities, () => getFilmAvailability("ferry")],
  [
    "GET films/{filmId}/availability",
    () => loadFilmAvailabilityForFilm("ferry"),
    () => getFilmAvailability("ferry"),
  ],
  ["GET events", loadAllEvents, () => getAllEvents()?.length],
  ["GET events/{eventId}", () => loadEvent("silent"), () => getEvent("silent")],
  [
    "GET events/{eventId}/showtimes",
    () => loadEventShowtimesForSite("northern-lights", "schauburg"),
    () =>
      getEvent("northern-lights") && getEventShowtimesForSite("northern-lights", "schauburg")?.[0],
  ],
  [
    "GET film-screening-dates",
    () => loadFilmScreeningDates(query),
    () => getFilmScreeningDates(query)?.length,
  ],
  [
    "GET showtimes/by-business-date/{businessDate}",
    () => loadShowtimesForBusinessDate(query, inDays(1)),
    () => getShowtimesForBusinessDate(inDays(1), undefined, siteIds)?.[0],
  ],
])("%s is requested once, and its records can be read", async (operation, load, read) => {
  // The two calls at once must share a request, and the third, made after the answer, must be
  // served from the store. Any further request would lengthen the list of operations compared
  // below.
  await Promise.all([load(), load()]);
  await load();
  expect(read()).toBeTruthy();
  expect(await operations()).toEqual([operation]);
});

it("loads the films of each chosen cinema, and lists each film once", async () => {
  await loadFilms(siteIds);
  await loadFilmAvailabilities(siteIds);
  const [one, other] = siteIds.map((id) => getFilmsForSites([id])!);
  const films = getFilmsForSites(siteIds)!;
  // The films of the first cinema come first, then those that only the second one adds. The
  // comparison with includes goes by identity, so a shared film must be the same object in both
  // lists.
  expect(films).toEqual([...one!, ...other!.filter((film) => !one!.includes(film))]);
  // Proves that the two cinemas have a film in common. Without one, the check above couldn't show
  // that duplicates are dropped.
  expect(films.length).toBeLessThan(one!.length + other!.length);
  expect(getFilmAvailability(films[0]!.id, "schauburg")).toBeTruthy();
  // An empty choice gives an empty list, whereas no argument asks for the list of all films, which
  // is undefined until it is loaded. Calling loadFilms with an empty array fills that list.
  expect(getFilmsForSites([])).toEqual([]);
  expect(getFilmsForSites()).toBeUndefined();
  await loadFilms([]);
  expect(getFilmsForSites()).toBe(getAllFilms());
});

it("loads everything that belongs to a showtime", async () => {
  await loadShowtimesForBusinessDate(query, inDays(1));
  const [{ id, screenId }] = getShowtimesForBusinessDate(inDays(1), undefined, siteIds) as [
    Showtime,
  ];
  // Only the two ids are kept. With the stores empty again, the film, cinema and auditorium can be
  // found below only if loading the showtime brings them along.
  resetDomainStores();
  const showtime = await loadShowtime(id);
  expect(isValidLoadable(getShowtimeLoadable(id)!)).toBe(true);
  expect(getShowtimeFilm(id)?.id).toBe(showtime.filmId);
  expect(getSite(showtime.siteId)).toBeTruthy();
  expect(getScreen(screenId)).toBeTruthy();
  await loadShowtimesForScreen(screenId);
  expect(getScreenShowtimes(screenId)).toContainEqual(expect.objectContaining({ screenId }));
});

it("keeps a record readable when loading it again fails", async () => {
  const film = await loadFilm("ferry");
  await chain.interfere("GET films/{filmId}", { status: 500 });
  // The reload is forced, as the entry just loaded would otherwise answer from the cache and the
  // status 500 would never be met.
  await expect(loadFilm("ferry", true)).rejects.toMatchObject({ statusCode: 500 });
  // The very same object, so the failed load has neither cleared nor replaced the record.
  expect(getFilm("ferry")).toBe(film);
});

it("finds the availability across all cinemas when the server sends null for the cinema", async () => {
  const filmAvailability = { filmId: "ferry", siteId: null, categories: ["NowShowing"] };
  const body = { filmAvailabilities: [filmAvailability], relatedData: { attributes: [] } };
  await chain.interfere("GET films/availability", { status: 200, body });
  // The reader below is called without a cinema and must still find the entry that was sent with
  // null.
  await loadFilmAvailabilities();
  expect(getFilmAvailability("ferry")).toMatchObject({ categories: ["NowShowing"] });
});

it("loads each day once, also the first one, and no day without screenings", async () => {
  const read = (date: string) => getShowtimesForBusinessDate(date, undefined, siteIds);
  const [today, tomorrow] = (await loadFilmScreeningDates(query)).map((day) => day.businessDate);
  // Keeps the request for the first day running long enough for the other loader to find it and
  // wait for it.
  await chain.interfere("GET showtimes/by-business-date/first", { delay: 50 });
  await Promise.all([
    loadShowtimesForFirstBusinessDate(query),
    loadShowtimesForScreeningDate(query, today!),
  ]);
  expect(read(today!)).not.toHaveLength(0);
  expect(read(tomorrow!)).toBeUndefined();
  await loadShowtimesForScreeningDate(query, tomorrow!);
  await loadShowtimesForScreeningDate(query, inDays(999));
  // A day that isn't listed reads as an empty list. Tomorrow, which is listed but not loaded at
  // that point, reads as undefined above.
  expect(read(inDays(999))).toEqual([]);
  await loadShowtimesForScreeningDate(query, today!);
  // One request for the screening dates, one for the first day and one for tomorrow. The unlisted
  // day makes the loader ask for the dates again, but the cache answers; so it does for today's
  // second load.
  expect(await operations()).toHaveLength(3);
});

// The empty answer leaves the server's own list in place, which has "schauburg" but not "closed".
// In the second case the list has no cinemas at all, and then nothing is unpinned.
it.each([
  { listed: "others", answer: {}, left: ["schauburg"] },
  { listed: "none", answer: { status: 200, body: { sites: [] } }, left: ["closed", "schauburg"] },
])("a chain that lists $listed leaves $left pinned", async ({ answer, left }) => {
  setSelectedSiteIds(["closed", "schauburg"]);
  await chain.interfere("GET sites", answer);
  await loadSites();
  expect(getSelectedSiteIds()).toEqual(left);
});

it("sends no request without an id", async () => {
  // Mutes just one message; a second one would still be printed.
  vi.spyOn(console, "error").mockReturnValueOnce();
  await expect(loadSite("")).rejects.toThrow("Cannot load site. Provided siteId is invalid.");
  expect(await operations()).toEqual([]);
});

it("shows all films but the one that has no title", async () => {
  const error = vi.spyOn(console, "error").mockReturnValue();
  const film = { id: "ferry", title: { text: "Ferry", translations: [] } };
  const body = { films: [{ id: "tower" }, film], relatedData: {} };
  await chain.interfere("GET films", { status: 200, body });
  await loadFilms();
  expect(getAllFilms()).toMatchObject([film]);
  expect(String(error.mock.lastCall)).toContain('Ignored an invalid film: "tower".');

  // In a list, the invalid film is skipped and the others stay. As the only film of a response it
  // makes the load reject.
  await chain.interfere("GET films/{filmId}", { status: 200, body: { film: { id: "tower" } } });
  await expect(loadFilm("tower")).rejects.toThrow("The film in the response is invalid.");
});

it("unpins a cinema that has closed since the cinemas were loaded", async () => {
  // Loaded before the cinemas are pinned, so this load can't be what removes "closed". The failing
  // loadFilms must do it, and before it rejects, since the pins are read right afterwards.
  await loadSites();
  setSelectedSiteIds(["closed", "schauburg"]);
  await expect(loadFilms(["closed", "schauburg"])).rejects.toThrow();
  expect(getSelectedSiteIds()).toEqual(["schauburg"]);
});
