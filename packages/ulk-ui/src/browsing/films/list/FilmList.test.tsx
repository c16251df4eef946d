/*
 * Tests the public film list in a browser against a simulated cinema chain: order, drawing while
 * scrolling, filters, and recovery from a failed request. Filters and cinemas are set directly in
 * the domain stores, and the tests then check what the page shows. The chain is started once for
 * the whole file, while the stores are emptied before each test.
 */
import { loadFilmAvailabilityForFilm, setSelectedSiteIds } from "ulk-domain/browsing";
import {
  FilterType,
  getFilter,
  setFilterSectionClearable,
  setFilterValue,
} from "ulk-domain/filters";
import { resetDomainStores } from "ulk-domain/stores";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { FilmListMode } from "./FilmList.defaults.ts";
import { WexelFilmListComponent } from "./FilmList.tsx";

const chain = await startCinema();

/**
 * Its id must be the one that `select` uses, or the values set there would belong to another
 * filter.
 */
const filter = {
  filterId: "films",
  filterBySelectedSites: true,
  // The chain has no name for a genre whose films are gone.
  alwaysVisibleFilterValues: { category: ["NowShowing", "ComingSoon"], genre: ["retired"] },
};
const onFilmClicked = vi.fn();

/**
 * Without a mode the key is left out altogether, not passed as undefined, so the list's default
 * applies.
 */
const drawList = (mode?: FilmListMode) =>
  draw(
    <WexelFilmListComponent
      config={{ filter, ...(mode && { mode }) }}
      events={{ onFilmClicked }}
    />,
  );

/**
 * In document order, which is what the tests on sorting rely on.
 */
const getTitles = () =>
  [...document.querySelectorAll(".wx-film-title__text")].map(({ textContent }) => textContent);

const select = (key: "genre" | "category", value: string) =>
  setFilterValue({ id: "films", type: FilterType.Film, key, value, selected: true });

/**
 * Only the start of the list; the tests cut the titles to six before they compare.
 */
const inOrder = [
  "Last Ferry to Sandholm",
  "Siebenundzwanzig Stockwerke",
  "Quartet for a Broken Piano",
  "Deep Signal",
  "Die Gans, die Nein sagte",
  "Eight Arms, No Alibi",
];

// Selected cinemas, filters and loaded films would otherwise carry over into the next test.
beforeEach(resetDomainStores);

test("films at a pinned cinema come in their order at once, and keep it", async () => {
  setSelectedSiteIds(["schauburg"]);
  await drawList();
  await expect.poll(getTitles).not.toEqual([]);
  // Compared without polling: the first titles that appear must already be in their final order.
  expect(getTitles().slice(0, 6)).toEqual(inOrder);
  // As opening a film does.
  await loadFilmAvailabilityForFilm("ferry");
  // Availability for one more film has arrived by now, and must not move anything.
  expect(getTitles().slice(0, 6)).toEqual(inOrder);

  await page.getByRole("button", { name: "Deep Signal" }).first().click();
  expect(onFilmClicked.mock.calls).toMatchObject([[{ id: "signal" }]]);
});

test("films of a long row come as the guest scrolls to them", async () => {
  await drawList(FilmListMode.Carousel);
  const countDrawnFilms = () => document.querySelectorAll(".wx-film-list-film__link").length;
  // All 18 titles are there from the start, since films that are still waiting show theirs too.
  // Links exist only for films that are fully drawn, so they tell how far the row has got.
  await expect.poll(getTitles).toHaveLength(18);
  await expect.poll(countDrawnFilms).toBe(11);
  const next = page.getByRole("button", { name: "Scroll next" });
  // Each click brings more films within reach. If drawing stopped early, the loop would go on
  // until the test times out.
  while (countDrawnFilms() < 18) await next.click();
});

test("a filter that hides films is named above the others, and cleared there", async () => {
  await drawList();
  // Waits for the films first; before they are drawn, the check that the button is missing would
  // pass for the wrong reason.
  await expect.poll(getTitles).toContain("Deep Signal");
  const clear = page.getByRole("button", { name: "Clear all filters" });
  await expect.element(clear).not.toBeInTheDocument();
  select("genre", "music");
  // Exact, so that a longer text with the word in it doesn't count. Once the label is there the
  // films are filtered too, and the next check needs no polling.
  await expect.element(page.getByText("Music", { exact: true })).toBeVisible();
  expect(getTitles()).not.toContain("Deep Signal");
  await clear.click();
  await expect.poll(getTitles).toContain("Deep Signal");
  await expect.element(clear).not.toBeInTheDocument();
  // Were it on the film that was first before, the page would follow it down.
  await expect.element(page.getByRole("button", { name: inOrder[0] }).first()).toHaveFocus();
});

test("says which filter leaves no films, and clears it", async () => {
  await drawList();
  await expect.poll(getTitles).not.toEqual([]);
  select("category", "ComingSoon");
  // Tabs always have one selected, which guests don't see as a filter.
  setFilterSectionClearable(getFilter("films", FilterType.Film)!, "category", false);
  // The category alone leaves four films, the number that must come back after clearing.
  await expect.poll(getTitles).toHaveLength(4);
  select("genre", "documentary");
  // The category can't be cleared and so isn't counted: one filter is left, and the message names
  // it.
  await expect.element(page.getByText('There are no "Documentary" films.')).toBeVisible();
  // A second genre makes two filters, for which the message is the general one.
  select("genre", "retired");
  await expect.element(page.getByText("There are no results matching")).toBeVisible();
  await page.getByRole("button", { name: "Clear all filters" }).click();
  // Four and not all films: clearing removes the genres and keeps the category.
  await expect.poll(getTitles).toHaveLength(4);
});

test("films that can't be loaded can be tried again", async () => {
  // The failed request is expected, so its error is kept out of the test's output.
  const log = vi.spyOn(console, "error").mockReturnValue();
  await chain.interfere("GET films", { status: 500 });
  await drawList();
  await expect.element(page.getByText("Refresh your browser to try loading films")).toBeVisible();
  await page.getByRole("button", { name: "Retry" }).click();
  await expect.poll(getTitles).not.toEqual([]);
  log.mockRestore();
});
