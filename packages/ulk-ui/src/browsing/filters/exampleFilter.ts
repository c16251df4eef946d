/*
 * Stores a showtime filter for examples and tests, built from one film and one showtime. The
 * records go into the stores first, because the showtime refers to them only by id.
 */
import { buildShowtimeFilter } from "ulk-domain/filters";
import type { Film, Showtime } from "ulk-domain/sales-api/contract";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";
import { exampleAttributes } from "../../basics/attributes/exampleAttributes.ts";

const text = (words: string) => ({ text: words, translations: [] });

const exampleGenres = [
  "Documentary",
  "Drama",
  "Comedy",
  "Thriller",
  "Music",
  "Science fiction",
  "Kinder- und Familienfilm",
  "Short film",
];

/** Stores a filter with these genres, some attributes and an event, none of them selected. */
export const storeExampleFilter = (filterId: string, genres: readonly string[] = exampleGenres) => {
  // The id is derived from the filter's, so filters stored side by side have separate films and
  // can have different genres. The cast covers the fields left out.
  const film = { id: `${filterId}-film`, genreIds: [...genres] } as unknown as Film;
  mergeBrowsingRelatedData(
    {
      films: [film],
      genres: genres.map((name) => ({ id: name, name: text(name) })),
      attributes: exampleAttributes,
      events: [{ id: "short-film-days", name: text("Short film days"), schedule: {} }],
    },
    3_600_000,
  );
  const attributeIds = exampleAttributes.map(({ id }) => id);
  const showtime = { id: filterId, filmId: film.id, attributeIds, eventId: "short-film-days" };
  buildShowtimeFilter(filterId, [showtime as Showtime]);
  return filterId;
};
