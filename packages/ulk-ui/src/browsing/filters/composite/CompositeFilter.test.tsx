/*
 * Checks the composite filter in a browser by clicking through it and comparing the selection in
 * the store. The tests of the display modes start from drawFilter, which stores a filter, selects
 * a value in each section, draws the component and returns a reader of the stored selection. The
 * last test draws a list of options by itself.
 */
import { getFilter, getSelectedFilterValues, selectFilterValues } from "ulk-domain/filters";
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { draw } from "../../../root/testing/draw.tsx";
import { startCinema } from "../../../root/testing/startCinema.ts";
import { storeExampleFilter } from "../exampleFilter.ts";
import { FilterOptionList } from "../option-list/FilterOptionList.tsx";
import type { CompositeFilterDisplayMode } from "./CompositeFilter.defaults.ts";
import { WexelCompositeFilterComponent } from "./CompositeFilter.tsx";

await startCinema();

/** A filter for showtimes with a choice in each section, of which the one for events is hidden. */
const drawFilter = async (displayMode: CompositeFilterDisplayMode) => {
  const id = storeExampleFilter(`test-${displayMode}`);
  selectFilterValues({
    id,
    type: "Showtime",
    values: { genre: ["Drama"], attribute: ["dome"], event: ["short-film-days"] },
  });
  await draw(
    <WexelCompositeFilterComponent
      filterId={id}
      config={{
        filterType: "Showtime",
        displayMode,
        filters: { attribute: { isMultiselect: false }, event: { enabled: false } },
      }}
    />,
  );
  // A function and not the values, as the tests need the state of the store at the time of each
  // call.
  return () => getSelectedFilterValues(getFilter(id, "Showtime")!);
};
const button = (name: string) => page.getByRole("button", { name, exact: true });

// Puts the size back so that a width set by one test doesn't carry over into the next.
afterEach(() => page.viewport(390, 844));

test("inline each change counts at once, and clearing leaves hidden sections alone", async () => {
  const selected = await drawFilter("Inline");
  await button("Genre").click();
  await page.getByText("Music").click();
  await button("Experience").click();
  // Of the displayed sections only the single-choice one has an option for all, so the exact text
  // finds one element.
  await page.getByText("All", { exact: true }).click();
  const event = ["short-film-days"];
  expect(selected()).toEqual({ genre: ["Drama", "Music"], attribute: [], event });
  await button("Clear filters").click();
  expect(selected()).toEqual({ genre: [], attribute: [], event });
  await expect.element(button("Clear filters")).not.toBeInTheDocument();
});

test("in the modal nothing counts before it is applied", async () => {
  const selected = await drawFilter("Modal");
  const before = selected();
  const music = page.getByRole("checkbox", { name: "Music" });
  // Two and not three: genre and attribute have one value each, while the value of the hidden
  // event section isn't counted.
  const count = page.getByText("2", { exact: true });

  await button("Filter by").click();
  await page.getByText("Music").click();
  await button("Cancel").click();
  expect(selected()).toEqual(before);
  await expect.element(count).toBeVisible();

  await button("Filter by").click();
  // Opening copies the stored values again, so the Music chosen before cancelling is gone.
  await expect.element(music).not.toBeChecked();
  await expect.element(page.getByText("film result(s) found")).toBeVisible();
  await button("Clear").click();
  await expect.element(page.getByText("Select filters to update results")).toBeVisible();
  await page.getByText("Music").click();
  await button("Apply").click();
  expect(selected()).toEqual({ genre: ["Music"], attribute: [], event: ["short-film-days"] });
  // One displayed value is left after applying, so the indicator no longer reads 2.
  await expect.element(count).not.toBeInTheDocument();
});

// The widths lie on both sides of the switch: 1199 still gives the button, 1200 the sections in
// the page.
test.each([
  { width: 1199, shown: "Filter by", hidden: "Genre" },
  { width: 1200, shown: "Genre", hidden: "Filter by" },
])("a screen of $width pixels shows '$shown'", async ({ width, shown, hidden }) => {
  await page.viewport(width, 844);
  await drawFilter("Auto");
  await expect.element(button(shown)).toBeVisible();
  // Auto renders both variants, but a query by role passes over elements that styles hide, so the
  // list is empty.
  expect(button(hidden).elements()).toEqual([]);
});

test("a number stays a number when it is chosen", async () => {
  const change = vi.fn();
  await draw(
    <FilterOptionList
      filterKey="billingPeriod"
      label="Billing period"
      options={[1, 3].map((value) => ({ value, selected: false }))}
      isMultiselect={false}
      onChange={change}
    />,
  );
  await page.getByText("3 months").click();
  // The text "3", as an input would hold it, would not match the number here.
  expect(change).toHaveBeenCalledWith(expect.objectContaining({ value: 3, selected: true }));
});
