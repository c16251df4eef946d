/*
 * Counts by running the filter function for the filter's type. It uses the filter it is given and
 * not the stored one, so choices can be tried out with withSelectedValues before they are saved.
 */
import { getFilms } from "../browsing/films.ts";
import { getShowtime } from "../browsing/showtimes.ts";
import { mapDefined } from "../records/lists.ts";
import { FilterType } from "../stores/Filter.ts";
import type { Filter } from "../stores/Filter.ts";
import { filterFilms } from "./filterFilms.ts";
import { filterShowtimes } from "./filterShowtimes.ts";
import { filterSubscriptionBillingOptions } from "./filterSubscriptionBillingOptions.ts";

const getResults = (filter: Filter) => {
  if (filter.type === FilterType.Film) return filterFilms(filter, getFilms(filter.baseData));
  if (filter.type === FilterType.Showtime)
    return filterShowtimes(filter, mapDefined(filter.baseData, getShowtime));
  // Takes no records, as this function finds the billing options by the filter's base data itself.
  return filterSubscriptionBillingOptions(filter);
};

/** How many of the records that a filter was built from pass it. */
export const countFilterResults = (filter: Filter) => getResults(filter).length;
