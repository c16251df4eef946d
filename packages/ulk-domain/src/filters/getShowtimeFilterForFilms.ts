import { FilterType } from "../stores/Filter.ts";
import type { FilmFilter } from "../stores/Filter.ts";
import { selector } from "../stores/selector.ts";
import { getFilter } from "./getFilter.ts";

/** A showtime filter as one for films, which passes those without showtimes too. */
export const getShowtimeFilterForFilms = selector((filterId: string): FilmFilter | undefined => {
  const filter = getFilter(filterId, FilterType.Showtime);
  const category = { fixed: [], options: [], clearable: true };
  return (
    filter && {
      id: filterId,
      type: FilterType.Film,
      sections: { ...filter.sections, category },
      baseData: [],
    }
  );
});
