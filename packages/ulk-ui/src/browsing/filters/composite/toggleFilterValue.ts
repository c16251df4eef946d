/*
 * Works out the next draft from one change and returns a new object, as React needs to notice it.
 */
import type { FilterKey, FilterValues } from "ulk-domain/filters";
import type { FilterOptionChange } from "../chooseFilterOption.ts";
import { allFilterOptionValue } from "../filterOptions.ts";

/** The selected values after a change that isn't applied yet. */
export const toggleFilterValue = (
  values: FilterValues<FilterKey>,
  { key, value, selected, multiselect }: FilterOptionChange,
): FilterValues<FilterKey> => {
  if (value === allFilterOptionValue) return { ...values, [key]: [] };
  // Removing the value first prevents a duplicate: choosing Drama again in Drama, Music gives
  // Music, Drama.
  const others = multiselect ? (values[key] ?? []).filter((other) => other !== value) : [];
  return { ...values, [key]: selected ? [...others, value] : others };
};
