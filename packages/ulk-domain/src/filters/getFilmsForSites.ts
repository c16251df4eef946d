import { getAllFilms, getSiteFilms } from "../browsing/films.ts";
import type { FilmFilter } from "../stores/Filter.ts";
import { selector } from "../stores/selector.ts";
import { filterFilms } from "./filterFilms.ts";

/**
 * The films of some cinemas, each once, or without a list of cinemas those of all; nothing until they
 * are loaded. With a filter only those that pass.
 */
export const getFilmsForSites = selector((siteIds?: readonly string[], filter?: FilmFilter) => {
  const films = siteIds
    ? [...new Set(siteIds.flatMap((siteId) => getSiteFilms(siteId) ?? []))]
    : getAllFilms();
  return filter && films ? filterFilms(filter, films) : films;
});
