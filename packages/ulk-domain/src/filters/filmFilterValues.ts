import { getFilmAvailability, requireFilmAvailability } from "../browsing/filmAvailability.ts";
import { mapDefined, toList } from "../records/lists.ts";
import type { Film, FilmAvailability } from "../sales-api/contract/films.ts";
import type { FilmFilterKey, FilterValue } from "../stores/Filter.ts";
import { LoadingState } from "../stores/loadable.ts";
import { stores } from "../stores/stores.ts";

/** How a film stands at each of a filter's cinemas; without any, at all together. */
export const getAvailabilitiesForFilter = (filmId: string, siteIds: readonly string[] = []) => {
  if (siteIds.length > 0) return mapDefined(siteIds, (id) => getFilmAvailability(filmId, id));
  const { loadingState } = stores.browsing.data.allFilmAvailabilities;
  // A film that is new in the programme may come before its availability: the others must stay.
  return loadingState === LoadingState.NotLoaded
    ? [requireFilmAvailability(filmId)]
    : toList(getFilmAvailability(filmId));
};

/** What a film can be filtered by, as it stands at one cinema or at all together. */
export const getFilmFilterValues = (
  film: Film,
  availability?: FilmAvailability,
): Record<FilmFilterKey, readonly FilterValue[]> => ({
  genre: film.genreIds,
  attribute: availability?.showtimeAttributeIds ?? [],
  category: availability?.categories ?? [],
  event: toList(film.eventId),
});
