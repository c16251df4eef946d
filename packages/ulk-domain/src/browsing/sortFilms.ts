/*
 * Sorts films for display and cuts the list to a maximum. sortFilms unpacks its options into
 * positional arguments for getSortedFilms, which finds out whether any of the films is now showing
 * and then sorts with or without a promoted list. Both ways use compareFilms, where display
 * priority goes before release date or title. The caller's arrays keep their order, since toSorted
 * works on copies.
 */
import type { PromotedEntity } from "../marketing-rules/experiences.ts";
import { FilmCategory } from "../sales-api/contract/films.ts";
import type { Film } from "../sales-api/contract/films.ts";
import type { TranslatableText } from "../sales-api/contract/shared.ts";
import { selector } from "../stores/selector.ts";
import { getFilmAvailability } from "./filmAvailability.ts";

export const FilmSortingMethod = {
  Alphabetical: "Alphabetical",
  ReleaseDate: "ReleaseDate",
} as const;
export type FilmSortingMethod = keyof typeof FilmSortingMethod;

/** Compares texts in the guest's language. */
interface TextOrder {
  compareTranslatable(one: TranslatableText, other: TranslatableText): number;
}

/**
 * Strings are compared by code unit, which puts dates in order only while they share a format that
 * starts with the year, such as "2026-01-01" before "2026-02-01".
 */
const compare = <Value extends string | number>(one: Value, other: Value) =>
  one === other ? 0 : one < other ? -1 : 1;

/** A film without a display priority is placed by the rules that follow it. */
const compareDisplayPriorities = (one?: number | null, other?: number | null) =>
  typeof one === "number" && typeof other === "number" ? compare(one, other) : 0;

const compareFilms = (
  one: Film,
  other: Film,
  i18n: TextOrder,
  sortingMethod: FilmSortingMethod = FilmSortingMethod.Alphabetical,
  isAnyNowShowing = true,
) => {
  const byPriority = compareDisplayPriorities(one.displayPriority, other.displayPriority);
  // This comes before the sorting method, so a list with nothing showing is sorted earliest first
  // even when ReleaseDate, which otherwise means latest first, is asked for.
  if (byPriority !== 0) return byPriority;
  // Guests who can't see any film yet want to know which comes first.
  if (!isAnyNowShowing) return compare(one.releaseDate, other.releaseDate);
  // The swapped arguments put the later date first. Equal dates give 0, and the stable sort then
  // keeps the films in the order they came in.
  return sortingMethod === FilmSortingMethod.ReleaseDate
    ? compare(other.releaseDate, one.releaseDate)
    : Math.sign(i18n.compareTranslatable(one.title, other.title));
};

type Ordering = [i18n: TextOrder, sortingMethod?: FilmSortingMethod, isAnyNowShowing?: boolean];

const sortFilmsByDisplayPriority = (films: readonly Film[], ...ordering: Ordering) =>
  films.toSorted((one, other) => compareFilms(one, other, ...ordering));

/** Promoted films come first, in the order of their list. */
export const sortFilmsByMarketingOrder = (
  films: readonly Film[],
  promotedFilms: readonly PromotedEntity[],
  ...ordering: Ordering
) => {
  // A Map keeps the last value set for a key, so the reversal lets the first mention of a
  // duplicate win: with Brook at 0 and 3, 3 is set first and then replaced by 0.
  const positions = new Map(promotedFilms.map(({ id }, index) => [id, index] as const).reverse());
  // Films that aren't promoted share the position after the last promoted one. It takes ?? here,
  // as || would treat position 0 as missing.
  const getPosition = ({ id }: Film) => positions.get(id) ?? promotedFilms.length;
  return films.toSorted(
    (one, other) => getPosition(one) - getPosition(other) || compareFilms(one, other, ...ordering),
  );
};

interface FilmOrder {
  promotedFilms?: readonly PromotedEntity[];
  /** Without it a film counts as now showing if it is at any cinema. */
  siteId?: string;
  maximumFilms?: number;
  sortingMethod?: FilmSortingMethod;
}

/**
 * One shared array, so that calls without promoted films hand the selector the same argument each
 * time and not a new list.
 */
const noFilms: readonly PromotedEntity[] = [];

/** The order in which guests see films. */
export const sortFilms = (
  films: readonly Film[],
  i18n: TextOrder,
  { promotedFilms = noFilms, siteId, maximumFilms, sortingMethod }: FilmOrder = {},
) => getSortedFilms(films, i18n, promotedFilms, siteId, maximumFilms, sortingMethod);

const getSortedFilms = selector(
  (
    films: readonly Film[],
    i18n: TextOrder,
    promotedFilms: readonly PromotedEntity[],
    siteId?: string,
    maximumFilms?: number,
    sortingMethod?: FilmSortingMethod,
  ) => {
    // Looks at all films, before the maximum is applied. A film without a stored availability
    // counts as not showing.
    const isAnyNowShowing = films.some(({ id }) =>
      getFilmAvailability(id, siteId)?.categories.includes(FilmCategory.NowShowing),
    );
    const ordering: Ordering = [i18n, sortingMethod, isAnyNowShowing];
    const sorted =
      promotedFilms.length > 0
        ? sortFilmsByMarketingOrder(films, promotedFilms, ...ordering)
        : sortFilmsByDisplayPriority(films, ...ordering);
    // Cut only after sorting, so the first films in order remain. Without a maximum, slice gets
    // undefined and keeps them all.
    return sorted.slice(0, maximumFilms);
  },
);
