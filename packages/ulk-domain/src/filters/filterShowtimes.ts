import { getFilm } from "../browsing/films.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { ShowtimeFilter } from "../stores/Filter.ts";
import { selector } from "../stores/selector.ts";
import { matchesFilterSections } from "./matchesFilterSection.ts";
import { getShowtimeFilterValues } from "./showtimeFilterValues.ts";

/** The showtimes that pass. Those whose film is not loaded can't be judged, and don't. */
export const filterShowtimes = selector(
  ({ sections }: ShowtimeFilter, showtimes: readonly Showtime[]) =>
    showtimes.filter(
      (showtime) =>
        getFilm(showtime.filmId) &&
        matchesFilterSections(sections, getShowtimeFilterValues(showtime)),
    ),
);
