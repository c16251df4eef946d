/*
 * Collects the values that showtimes can be filtered by and stores them as a showtime filter, with
 * the ids of the showtimes as its base data.
 */
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import { FilterType, ShowtimeFilterKey } from "../stores/Filter.ts";
import type { FilterValues } from "../stores/Filter.ts";
import { buildFilterSections } from "./buildFilterSections.ts";
import { getShowtimeFilterValues } from "./filterShowtimes.ts";
import { getFilter } from "./getFilter.ts";
import { isBuiltFrom, saveFilter } from "./saveFilter.ts";

/** Creates the filter for a list of showtimes, or updates its options. */
export const buildShowtimeFilter = (
  filterId: string,
  showtimes: readonly Showtime[],
  fixedValues: FilterValues<ShowtimeFilterKey> = {},
) => {
  const former = getFilter(filterId, FilterType.Showtime);
  const showtimeIds = showtimes.map(({ id }) => id);
  // Nothing is rebuilt or saved then. Other fixedValues in a later call have no effect in either
  // case, since existing sections keep the ones they were created with.
  if (former && isBuiltFrom(former, showtimeIds)) return;

  saveFilter({
    id: filterId,
    type: FilterType.Showtime,
    sections: buildFilterSections(Object.values(ShowtimeFilterKey), {
      former: former?.sections,
      fixedValues,
      values: showtimes.map(getShowtimeFilterValues),
    }),
    baseData: showtimeIds,
  });
};
