import { getFilm } from "../browsing/films.ts";
import { toList } from "../records/lists.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { FilterValue, ShowtimeFilterKey } from "../stores/Filter.ts";

/** What a showtime can be filtered by. */
export const getShowtimeFilterValues = (
  showtime: Showtime,
): Record<ShowtimeFilterKey, readonly FilterValue[]> => ({
  genre: getFilm(showtime.filmId)?.genreIds ?? [],
  attribute: showtime.attributeIds,
  event: toList(showtime.eventId),
});
