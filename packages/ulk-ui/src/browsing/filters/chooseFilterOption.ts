/*
 * Turns one change made in a list of options into a change of the stored filter: the value for all
 * empties the section, and another value is set with the change's own flags.
 */
import { clearFilterSections, setFilterValue } from "ulk-domain/filters";
import type { FilterKey, FilterReference, FilterValue } from "ulk-domain/filters";
import { allFilterOptionValue } from "./filterOptions.ts";

export interface FilterOptionChange {
  key: FilterKey;
  value: FilterValue;
  selected: boolean;
  /** Without it no other option of the section stays selected. */
  multiselect: boolean;
}

export const chooseFilterOption = ({ id, type }: FilterReference, change: FilterOptionChange) =>
  change.value === allFilterOptionValue
    ? clearFilterSections({ id, type, keys: [change.key] })
    : setFilterValue({ id, type, ...change });
