import { getFilm } from "../browsing/films.ts";
import { getLastScreeningDates } from "../browsing/showtimeQuery.ts";
import type { FilmScreeningDate } from "../sales-api/contract/films.ts";
import type { ShowtimeQuery } from "../sales-api/contract/showtimes.ts";
import { FilterType } from "../stores/Filter.ts";
import type { ShowtimeFilter } from "../stores/Filter.ts";
import { selector } from "../stores/selector.ts";
import { matchesFilterSection } from "./filterSections.ts";
import { getFilter } from "./getFilter.ts";

const filterScreeningDate = (
  { genre, attribute }: ShowtimeFilter["sections"],
  date: FilmScreeningDate,
): FilmScreeningDate => ({
  ...date,
  filmScreenings: date.filmScreenings
    .filter(({ filmId }) => {
      const film = getFilm(filmId);
      // Films are loaded with the showtimes of their day. Until then they may pass.
      return !film || matchesFilterSection(genre, film.genreIds);
    })
    .map((screening) => ({
      ...screening,
      sites: screening.sites.filter((site) =>
        matchesFilterSection(attribute, site.showtimeAttributeIds),
      ),
    }))
    .filter(({ sites }) => sites.length > 0),
});

/** The days with showtimes that pass a filter, as far as is known; undefined until loaded. */
export const getFilteredScreeningDates = selector((query: ShowtimeQuery, filterId?: string) => {
  const dates = getLastScreeningDates(query);
  const filter = getFilter(filterId ?? "", FilterType.Showtime);
  if (!dates || !filter) return dates;
  return dates
    .map((date) => filterScreeningDate(filter.sections, date))
    .filter(({ filmScreenings }) => filmScreenings.length > 0);
});
