/*
 * Shows the single filter in three display modes and while loading, each mode with a filter stored
 * for it and one value already selected.
 */
import { setFilterValue } from "ulk-domain/filters";
import type { FilterKey } from "ulk-domain/filters";
import { storeExampleFilter } from "../exampleFilter.ts";
import type { SingleFilterDisplayMode } from "./SingleFilter.defaults.ts";
import { WexelSingleFilterComponent } from "./SingleFilter.tsx";
import { SingleFilterSkeleton } from "./SingleFilterSkeleton.tsx";

/**
 * The filter is stored before its value is set, because both go by the same id. That id comes from
 * the display mode, so two examples with the same mode would share one filter.
 */
const show = (displayMode: SingleFilterDisplayMode, filter: FilterKey) => {
  const id = storeExampleFilter(`single-${displayMode}`);
  const value = filter === "genre" ? "Drama" : "dome";
  setFilterValue({ id, type: "Showtime", key: filter, value, selected: true });
  return (
    <WexelSingleFilterComponent
      filterId={id}
      config={{ filterType: "Showtime", displayMode, filter }}
    />
  );
};

export const singleFilterExamples = {
  Tabs: show("PrimaryTab", "attribute"),
  "A dropdown": show("Dropdown", "genre"),
  "A modal": show("Modal", "attribute"),
  Loading: <SingleFilterSkeleton displayMode="PrimaryTab" />,
};
