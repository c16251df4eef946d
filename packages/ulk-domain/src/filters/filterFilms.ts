import type { Film } from "../sales-api/contract/films.ts";
import type { FilmFilter } from "../stores/Filter.ts";
import { selector } from "../stores/selector.ts";
import { getAvailabilitiesForFilter, getFilmFilterValues } from "./filmFilterValues.ts";
import { matchesFilterSections } from "./matchesFilterSection.ts";

/** The films that pass as they stand at one of the filter's cinemas, or at all together. */
export const filterFilms = selector(({ siteIds, sections }: FilmFilter, films: readonly Film[]) =>
  films.filter((film) =>
    getAvailabilitiesForFilter(film.id, siteIds).some((availability) =>
      matchesFilterSections(sections, getFilmFilterValues(film, availability)),
    ),
  ),
);
