/*
 * Collects the values that films can be filtered by and stores them as a film filter. The sections
 * of a filter already stored under the id are passed on, so that a guest's choices outlast a
 * rebuild.
 */
import type { Film } from "../sales-api/contract/films.ts";
import { FilmFilterKey, FilterType } from "../stores/Filter.ts";
import type { FilterValues } from "../stores/Filter.ts";
import { buildFilterSections } from "./buildFilterSections.ts";
import { getAvailabilitiesForFilter, getFilmFilterValues } from "./filterFilms.ts";
import { getFilter } from "./getFilter.ts";
import { saveFilter } from "./saveFilter.ts";

/** Creates the filter for the films of some cinemas, or of all, or updates its options. */
export const buildFilmFilter = (
  filterId: string,
  films: readonly Film[],
  siteIds: readonly string[] = [],
  fixedValues: FilterValues<FilmFilterKey> = {},
  alwaysVisibleValues: FilterValues<FilmFilterKey> = {},
) => {
  const current = getFilter(filterId, FilterType.Film);
  // The first entry has no availability. It offers a film's genres and event even if the film has
  // no availability at any of these cinemas.
  const values = films.flatMap((film) => [
    getFilmFilterValues(film),
    ...getAvailabilitiesForFilter(film.id, siteIds).map((one) => getFilmFilterValues(film, one)),
  ]);
  saveFilter({
    id: filterId,
    type: FilterType.Film,
    siteIds: [...siteIds],
    sections: buildFilterSections(Object.values(FilmFilterKey), {
      former: current?.sections,
      fixedValues,
      values: [alwaysVisibleValues, ...values],
    }),
    baseData: films.map(({ id }) => id),
  });
};
