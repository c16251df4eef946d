import { getFilms, getSiteFilms } from "ulk-domain/browsing";
import { filterFilms, getFilmsForSites, getShowtimeFilterForFilms } from "ulk-domain/filters";
import type { Film, Showtime } from "ulk-domain/sales-api/contract";

const toIds = (films: readonly Film[] | undefined) => films?.map(({ id }) => id);

/** Also films without showtimes; undefined until those of all these cinemas are loaded. */
export const getAllFilmIds = (siteIds: readonly string[] | undefined, filterId = "") =>
  siteIds && !siteIds.every(getSiteFilms)
    ? undefined
    : toIds(getFilmsForSites(siteIds, getShowtimeFilterForFilms(filterId)));

/** The films of some showtimes. Those that a picker is limited to are shown without any, too. */
export const getShownFilmIds = (
  showtimes: readonly Showtime[],
  givenFilmIds: readonly string[] | undefined,
  filterId = "",
) => {
  if (!givenFilmIds) return [...new Set(showtimes.map(({ filmId }) => filmId))];
  const filter = getShowtimeFilterForFilms(filterId);
  return filter ? toIds(filterFilms(filter, getFilms(givenFilmIds))) : [...new Set(givenFilmIds)];
};
