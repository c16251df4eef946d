import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { queryKey } from "../stores/queryKey.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getSelectedSiteIds } from "./selectedSites.ts";

/** For some films, or all, at the given cinemas or those that the guest has chosen. */
export const createShowtimeQuery = selector(
  (filmIds?: readonly string[], siteIds?: readonly string[]): ShowtimeQuery => ({
    filmIds,
    siteIds: siteIds ?? getSelectedSiteIds(),
  }),
);

/** The days that have showtimes; undefined until loaded. */
export const getFilmScreeningDates = (query: ShowtimeQuery) =>
  getLastPayload(stores.browsing.data.filmScreeningDatesForQuery.get(queryKey(query)));
