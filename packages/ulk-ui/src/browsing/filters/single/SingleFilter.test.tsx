/*
 * Checks the single filter in a real browser page against the filter store: clicks go to the drawn
 * controls, and the results are read from the page or from `getFilter`. The counts of genres sit
 * on the limits of the automatic display mode, where the option for all counts as one more option.
 */
import { getAllFilms, loadAllFilmAvailabilities, loadFilms } from "ulk-domain/browsing";
import { buildFilmFilter, FilmFilterKey, getFilter } from "ulk-domain/filters";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { storeExampleFilter } from "../exampleFilter.ts";
import { WexelSingleFilterComponent } from "./SingleFilter.tsx";

// Has to finish before the first test draws anything.
await startCinema();

/**
 * Stores a filter with `count` genres under an id of its own and draws it with the default display
 * mode and section. The returned functions read the store anew at each call, so they show the
 * state after a click.
 */
const drawGenres = async (count: number) => {
  const genres = Array.from({ length: count }, (_, index) => `Genre ${index + 1}`);
  const id = storeExampleFilter(`genres-${count}`, genres);
  await draw(<WexelSingleFilterComponent filterId={id} config={{ filterType: "Showtime" }} />);
  const getGenres = () => getFilter(id, "Showtime")!.sections.genre;
  return {
    isClearable: () => getGenres().clearable,
    selected: () => getGenres().options.flatMap(({ value, selected }) => (selected ? value : [])),
  };
};

test("tabs without an option for all always have one selected", async () => {
  await draw(
    <WexelSingleFilterComponent
      filterId="films"
      config={{ filter: FilmFilterKey.Category, displayMode: "PrimaryTab", showAllOption: false }}
    />,
  );
  // The component is drawn before its filter exists, so this also covers the filter arriving
  // later.
  await Promise.all([loadFilms(), loadAllFilmAvailabilities()]);
  buildFilmFilter("films", getAllFilms()!);
  const tab = (name: string) => page.getByRole("tab", { name });
  // Nothing has been clicked yet: without an option for all, `useSectionOptions` sees to it that
  // something is selected.
  await expect.element(tab("Now showing")).toHaveAttribute("aria-selected", "true");
  await tab("Coming soon").click();
  await expect.element(tab("Coming soon")).toHaveAttribute("aria-selected", "true");
  await expect.element(tab("Now showing")).toHaveAttribute("aria-selected", "false");
  expect(getFilter("films", "Film")?.sections.category.clearable).toBe(false);
});

// 5 genres and All make 6 options, the most that are still tabs.
test("up to six options are tabs, of which All clears the section", async () => {
  const genres = await drawGenres(5);
  await page.getByRole("tab", { name: "Genre 2" }).click();
  expect(genres.selected()).toEqual(["Genre 2"]);
  await page.getByRole("tab", { name: "All" }).click();
  // All leaves no genre selected, and with 6 options the section counts as clearable.
  expect([genres.selected(), genres.isClearable()]).toEqual([[], true]);
});

// With All these are 7 and 16 options, the lowest and highest counts for a dropdown.
test.each([6, 15])("%i options and All are a dropdown", async (count) => {
  const genres = await drawGenres(count);
  await page.getByRole("button", { name: "Filter" }).click();
  await page.getByRole("option", { name: "Genre 3" }).click();
  expect(genres.selected()).toEqual(["Genre 3"]);
});

// 16 genres and All make 17 options, the first count that opens a modal.
test("more options open in a modal, which a choice closes", async () => {
  const genres = await drawGenres(16);
  await page.getByRole("button", { name: "Filter" }).click();
  await page.getByRole("dialog").getByText("Genre 16").click();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  expect(genres.selected()).toEqual(["Genre 16"]);
});
