import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { queryKey } from "../stores/queryKey.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getSelectedSiteIds } from "./selectedSites.ts";

/** Asks for the showtimes of some films, or of all, at the given cinemas or those the guest has chosen. */
export const createShowtimeQuery = selector(
  (filmIds?: readonly string[], siteIds?: readonly string[]): ShowtimeQuery => ({
    filmIds,
    siteIds: siteIds ?? getSelectedSiteIds(),
  }),
);

/** The days on which there are any; nothing until they are loaded. */
export const getFilmScreeningDates = (query: ShowtimeQuery) =>
  getLastPayload(stores.browsing.data.filmScreeningDatesForQuery.get(queryKey(query)));
