/*
 * Puts partial browsing records into the shared store for tests. It resets the store first, then
 * merges the records through the helpers that the loaders use, all in one MobX action, so
 * observers react to the finished state. Records of an earlier test don't survive a call.
 */
import { runInAction } from "mobx";
import type {
  Film,
  FilmAdvanceBookingRule,
  FilmAvailability,
} from "../sales-api/contract/films.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { Site } from "../sales-api/contract/sites.ts";
import { createLoadable, mergeLoadableMaps, toLoadableMap } from "../stores/loadable.ts";
import { queryKey } from "../stores/queryKey.ts";
import { mergeBrowsingRelatedData, mergeById } from "../stores/relatedData.ts";
import { stores } from "../stores/stores.ts";

/**
 * Partial records are cast to full ones, so a field that a test omits reads as undefined without a
 * type error.
 */
interface BrowsingRecords {
  sites?: Partial<Site>[];
  films?: Partial<Film>[];
  showtimes?: Partial<Showtime>[];
  filmAvailabilities?: Partial<FilmAvailability>[];
  filmAdvanceBookingRules?: FilmAdvanceBookingRule[];
}

/** Fills the empty browsing store as loading does, with the fields that a test needs. */
export const storeBrowsingRecords = (records: BrowsingRecords) =>
  runInAction(() => {
    stores.browsing.reset();
    const { data } = stores.browsing;
    const films = (records.films ?? []) as Film[];
    const { filmAvailabilities = [], filmAdvanceBookingRules } = records;
    mergeBrowsingRelatedData(
      { films, sites: records.sites as Site[], filmAdvanceBookingRules },
      30,
    );
    mergeById(data.showtimesById, records.showtimes as Showtime[], 30);
    mergeLoadableMaps(
      data.filmAvailabilitiesByQuery,
      toLoadableMap(
        filmAvailabilities as FilmAvailability[],
        ({ filmId, siteId }) => queryKey({ filmId, siteId }),
        30,
      ),
    );
    // Set even when no films are given: the list then counts as loaded and empty, not as still
    // loading.
    data.allFilmIds = createLoadable(
      films.map(({ id }) => id),
      30,
    );
  });
