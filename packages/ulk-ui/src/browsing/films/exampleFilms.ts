/*
 * Provides made-up films, and the ratings, genres and people they refer to, for examples and
 * tests. The films hold ids only, so storeExampleFilms has to run before anything looks up a name
 * or rating. An id must therefore be the same in a film and in the stored data. A film's key here
 * may differ from its id: steamer has the id tower.
 */
import type {
  CensorRating,
  Film,
  FilmAvailability,
  TranslatableText,
} from "ulk-domain/sales-api/contract";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";

const text = (words: string): TranslatableText => ({ text: words, translations: [] });

/**
 * The id doubles as the classification and as the age in the description, so 16 gives "From 16
 * years".
 */
const rating = (id: string): CensorRating => ({
  id,
  classification: text(id),
  classificationDescription: text(`From ${id} years`),
});
const genre = (id: string, name: string) => ({ id, name: text(name) });
/**
 * Keeps the parts of the name apart; putting them together is left to the formatter.
 */
const person = (id: string, givenName: string, familyName: string) => ({
  id,
  name: { givenName, familyName },
});

/**
 * A film with the required fields and little else. Empty texts and lists make its details
 * disappear, so an example overrides just what it wants to show, as the ferry does after the
 * spread.
 */
const film = (id: string, title: string, runtimeInMinutes: number): Film => ({
  id,
  title: text(title),
  synopsis: text(""),
  shortSynopsis: text(""),
  releaseDate: "2026-12-17",
  runtimeInMinutes,
  genreIds: [],
  actors: [],
  directors: [],
  trailers: [],
  displayPriority: 1,
});

/**
 * The ids are what a film names in its censorRatingId, as the ferry does with 12.
 */
export const exampleRatings = { from12: rating("12"), from16: rating("16"), from18: rating("18") };

/** For the component page. The demo chain has pictures for these ids. */
export const exampleFilms = {
  ferry: {
    ...film("ferry", "Last Ferry to Sandholm", 112),
    synopsis: text(
      "On the last crossing before the bridge opens, nine passengers and a crew of two find a tenth coat on the rack.\n\nNobody wants to be the first to count again.",
    ),
    shortSynopsis: text("Nine passengers, and ten coats on the rack."),
    censorRatingId: "12",
    censorRatingNote: text("Moderate peril, one strong scene at sea"),
    genreIds: ["drama", "mystery", "seafaring"],
    directors: [{ castAndCrewMemberId: "rosvold" }],
    actors: ["kjelstrup", "wieczorek", "oyelaran"].map((id) => ({ castAndCrewMemberId: id })),
  },
  steamer: film(
    "tower",
    "Die außergewöhnliche Donau\u00ADdampfschifffahrts\u00ADgesellschaft",
    131,
  ),
  signal: film("signal", "Deep Signal", 98),
} satisfies Record<string, Film>;

/** Adds what the films refer to, as loading them does. */
export const storeExampleFilms = () =>
  mergeBrowsingRelatedData(
    {
      censorRatings: Object.values(exampleRatings),
      genres: [
        genre("drama", "Drama"),
        genre("mystery", "Mystery"),
        genre("seafaring", "Seafaring"),
      ],
      castAndCrew: [
        person("rosvold", "Hanne", "Rosvold"),
        person("kjelstrup", "Ida", "Kjelstrup"),
        person("wieczorek", "Tomasz", "Wieczorek"),
        person("oyelaran", "Marguerite", "Oyelaran"),
      ],
    },
    3_600_000,
  );

/**
 * The categories set what the film's status is derived from. The one booking period opens before
 * the release date that the example films share.
 */
export const getExampleAvailability = (
  filmId: string,
  categories: FilmAvailability["categories"],
): FilmAvailability => ({
  filmId,
  categories,
  advanceBookingPeriods: [
    { startsAt: "2026-12-01T09:00:00Z", restriction: "None", orderBookingModes: ["Paid"] },
  ],
  showtimeAttributeIds: [],
});
