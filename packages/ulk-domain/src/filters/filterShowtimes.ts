import { getFilm } from "../browsing/films.ts";
import { toList } from "../records/lists.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { FilterValue, ShowtimeFilter, ShowtimeFilterKey } from "../stores/Filter.ts";
import { selector } from "../stores/selector.ts";
import { matchesFilterSections } from "./filterSections.ts";

/** What a showtime can be filtered by. */
export const getShowtimeFilterValues = (
  showtime: Showtime,
): Record<ShowtimeFilterKey, readonly FilterValue[]> => ({
  genre: getFilm(showtime.filmId)?.genreIds ?? [],
  attribute: showtime.attributeIds,
  event: toList(showtime.eventId),
});

/** The showtimes that pass. One whose film is not loaded never does. */
export const filterShowtimes = selector(
  ({ sections }: ShowtimeFilter, showtimes: readonly Showtime[]) =>
    showtimes.filter(
      (showtime) =>
        getFilm(showtime.filmId) &&
        matchesFilterSections(sections, getShowtimeFilterValues(showtime)),
    ),
);
