/*
 * Builds the examples of the composite filter: one for each display mode, over a stored showtime
 * filter with two genres chosen, and one of the skeleton.
 */
import { setFilterValue } from "ulk-domain/filters";
import { storeExampleFilter } from "../exampleFilter.ts";
import type { CompositeFilterDisplayMode } from "./CompositeFilter.defaults.ts";
import { WexelCompositeFilterComponent } from "./CompositeFilter.tsx";
import { CompositeFilterSkeleton } from "./CompositeFilterSkeleton.tsx";

const show = (displayMode: CompositeFilterDisplayMode) => {
  // With the mode in the id each example has a filter of its own, and a choice in one doesn't show
  // in another.
  const id = storeExampleFilter(`composite-${displayMode}`);
  for (const value of ["Documentary", "Thriller"])
    setFilterValue({
      id,
      type: "Showtime",
      key: "genre",
      value,
      selected: true,
      multiselect: true,
    });
  return (
    <WexelCompositeFilterComponent filterId={id} config={{ filterType: "Showtime", displayMode }} />
  );
};

export const compositeFilterExamples = {
  "In a page": show("Inline"),
  "As a button that opens a modal": show("Modal"),
  "Either, by the width of the screen": show("Auto"),
  Loading: <CompositeFilterSkeleton displayMode="Inline" numberOfSections={3} />,
};
