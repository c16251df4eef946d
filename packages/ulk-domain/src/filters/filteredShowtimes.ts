import { getListedRecords } from "../browsing/getListedRecords.ts";
import { createShowtimeQuery, getLastScreeningDates } from "../browsing/showtimeQuery.ts";
import { getShowtime } from "../browsing/showtimes.ts";
import { FilterType } from "../stores/Filter.ts";
import type { Loadable } from "../stores/loadable.ts";
import { queryKey } from "../stores/queryKey.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { filterShowtimes } from "./filterShowtimes.ts";
import { getFilter } from "./getFilter.ts";

const getFilteredShowtimes = (list: Loadable<string[]> | undefined, filterId = "") => {
  const showtimes = getListedRecords(list, getShowtime);
  const filter = getFilter(filterId, FilterType.Showtime);
  return filter && showtimes ? filterShowtimes(filter, showtimes) : showtimes;
};

/** The showtimes of a day at the given cinemas or those that the guest has chosen; undefined until loaded. */
export const getShowtimesForBusinessDate = selector(
  (
    businessDate: string | undefined,
    filmIds?: readonly string[],
    siteIds?: readonly string[],
    filterId?: string,
  ) => {
    const query = createShowtimeQuery(filmIds, siteIds);
    const dates = getLastScreeningDates(query);
    // A day without screenings is never requested.
    if (dates?.every((date) => date.businessDate !== businessDate)) return [];
    const days = stores.browsing.data.showtimeIdsForQueryByBusinessDate.get(queryKey(query));
    return getFilteredShowtimes(days?.get(businessDate ?? ""), filterId);
  },
);

/** The showtimes of an event at a cinema; undefined until loaded. */
export const getEventShowtimesForSite = selector(
  (eventId: string, siteId: string, filterId?: string) =>
    getFilteredShowtimes(
      stores.browsing.data.showtimeIdsForEventBySite.get(siteId)?.get(eventId),
      filterId,
    ),
);
