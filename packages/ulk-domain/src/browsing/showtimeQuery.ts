import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { queryKey } from "../stores/queryKey.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { isFromToday } from "./programmeOfToday.ts";
import { getSelectedSiteIds } from "./selectedSites.ts";

/** For some films, or all, at the given cinemas or those that the guest has chosen. */
export const createShowtimeQuery = selector(
  (filmIds?: readonly string[], siteIds?: readonly string[]): ShowtimeQuery => ({
    filmIds,
    siteIds: siteIds ?? getSelectedSiteIds(),
  }),
);

const getEntry = (query: ShowtimeQuery) =>
  stores.browsing.data.filmScreeningDatesForQuery.get(queryKey(query));

/** The days that have showtimes; undefined until they have been loaded today. */
export const getFilmScreeningDates = (query: ShowtimeQuery) =>
  isFromToday(getEntry(query)) ? getLastPayload(getEntry(query)) : undefined;

/** As they were loaded last, maybe weeks ago. */
export const getLastScreeningDates = (query: ShowtimeQuery) => getLastPayload(getEntry(query));
