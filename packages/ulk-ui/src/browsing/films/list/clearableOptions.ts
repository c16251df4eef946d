/*
 * Finds the selected options of a film filter that may be cleared, and clears the sections they
 * belong to.
 */
import {
  clearFilterSections,
  FilmFilterKey,
  FilterType,
  getFilter,
  getSelectedFilterValues,
} from "ulk-domain/filters";

const keys = Object.values(FilmFilterKey);

/** The selected options, without those of sections in which one always is. */
export const getClearableOptions = (filterId: string) => {
  const filter = getFilter(filterId, FilterType.Film);
  const selected = filter && getSelectedFilterValues(filter);
  return keys.flatMap((key) =>
    filter?.sections[key].clearable ? selected![key].map((value) => ({ key, value })) : [],
  );
};

/**
 * Reads the selection anew at each call. Two values selected in one section pass that section's
 * key twice.
 */
export const clearOptions = (filterId: string) =>
  clearFilterSections({
    id: filterId,
    type: FilterType.Film,
    keys: getClearableOptions(filterId).map(({ key }) => key),
  });
