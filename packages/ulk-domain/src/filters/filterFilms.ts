import {
  getListedFilmAvailability,
  requireFilmAvailability,
} from "../browsing/filmAvailability.ts";
import { getAllFilms, getSiteFilms } from "../browsing/films.ts";
import { mapDefined, toList } from "../records/lists.ts";
import type { Film, FilmAvailability } from "../sales-api/contract/films.ts";
import type { FilmFilter, FilmFilterKey, FilterValue } from "../stores/Filter.ts";
import { LoadingState } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { matchesFilterSections } from "./filterSections.ts";

/** A film's availability at each of a filter's cinemas; without any, across all. */
export const getAvailabilitiesForFilter = (filmId: string, siteIds: readonly string[] = []) => {
  if (siteIds.length > 0) return mapDefined(siteIds, (id) => getListedFilmAvailability(filmId, id));
  const { loadingState } = stores.browsing.data.allFilmAvailabilities;
  // A new film may be loaded before its availability: the others must stay.
  return loadingState === LoadingState.NotLoaded
    ? [requireFilmAvailability(filmId)]
    : toList(getListedFilmAvailability(filmId));
};

/** What a film can be filtered by, with its availability at one cinema or across all. */
export const getFilmFilterValues = (
  film: Film,
  availability?: FilmAvailability,
): Record<FilmFilterKey, readonly FilterValue[]> => ({
  genre: film.genreIds,
  attribute: availability?.showtimeAttributeIds ?? [],
  category: availability?.categories ?? [],
  event: toList(film.eventId),
});

/** The films that pass at one of the filter's cinemas, or across all. */
export const filterFilms = selector(({ siteIds, sections }: FilmFilter, films: readonly Film[]) =>
  films.filter((film) =>
    getAvailabilitiesForFilter(film.id, siteIds).some((availability) =>
      matchesFilterSections(sections, getFilmFilterValues(film, availability)),
    ),
  ),
);

/**
 * The films of some cinemas, each once; without a list of cinemas, those of all. Undefined until
 * loaded. With a filter only those that pass.
 */
export const getFilmsForSites = selector((siteIds?: readonly string[], filter?: FilmFilter) => {
  const films = siteIds
    ? [...new Set(siteIds.flatMap((siteId) => getSiteFilms(siteId) ?? []))]
    : getAllFilms();
  return filter && films ? filterFilms(filter, films) : films;
});
