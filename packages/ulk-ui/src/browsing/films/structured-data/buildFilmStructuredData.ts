import {
  getFilmActors,
  getFilmCensorRating,
  getFilmDirectors,
  getGenres,
} from "ulk-domain/browsing";
import type { CastAndCrewMember, Film } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../../texts/I18nFormatter.ts";
import { getClassificationDescription } from "../details/filmTexts.ts";
import { getFilmImageUrl } from "../image/filmImages.ts";

/**
 * The shape depends on the number of people: one gives a bare object, several give an array, and
 * none gives an empty array.
 */
const buildPeople = (members: readonly CastAndCrewMember[], i18n: I18nFormatter) => {
  const people = members.map(({ name }) => ({
    "@type": "Person",
    name: i18n.personName(name) ?? "",
    givenName: name.givenName,
    familyName: name.familyName,
  }));
  return people.length === 1 ? people[0] : people;
};

/**
 * A film without a rating passes its missing value on, so contentRating has no half-filled object.
 */
const buildRating = (film: Film, i18n: I18nFormatter) => {
  const rating = getFilmCensorRating(film);
  return (
    rating && {
      "@type": "Rating",
      ratingValue: i18n.translatable(rating.classification),
      ratingExplanation: getClassificationDescription(film, i18n),
    }
  );
};

/** A film as schema.org describes it. */
export const buildFilmStructuredData = (film: Film, i18n: I18nFormatter, url?: string) => {
  // Only the first genre is described. Without genres this is undefined, which the optional access
  // below allows for. The runtime becomes an ISO 8601 duration, so 112 minutes give PT112M, and a
  // runtime of 0 is left out like a missing one.
  const [genre] = getGenres(film.genreIds);
  return {
    "@type": "Movie",
    name: i18n.translatable(film.title),
    url,
    image: getFilmImageUrl(film, "Poster", { width: 200 }),
    datePublished: film.releaseDate,
    dateCreated: film.releaseDate,
    actor: buildPeople(getFilmActors(film), i18n),
    director: buildPeople(getFilmDirectors(film), i18n),
    duration: film.runtimeInMinutes ? `PT${film.runtimeInMinutes}M` : undefined,
    abstract: i18n.translatable(film.synopsis),
    genre: i18n.translatable(genre?.name),
    contentRating: buildRating(film, i18n),
  };
};

/**
 * Positions count from 1 and follow the order of the array. Without getUrl the items have no url.
 */
export const buildFilmListStructuredData = (
  films: readonly Film[],
  i18n: I18nFormatter,
  getUrl?: (film: Film) => string | undefined,
) => ({
  "@type": "ItemList",
  itemListElement: films.map((film, index) => ({
    "@type": "ListItem",
    position: index + 1,
    item: buildFilmStructuredData(film, i18n, getUrl?.(film)),
  })),
  itemListOrder: "http://schema.org/ItemListOrderDescending",
  numberOfItems: films.length,
});
