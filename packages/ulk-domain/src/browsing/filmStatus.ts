/*
 * Derives two labels from a film's availability: its status, and the tag on its picture. Both go
 * through the categories in a fixed order and stop at the first match, because a film can be in
 * several at once. They differ for films now showing, which have a status but no tag of their own,
 * and for sponsored films, where the tag comes before all else.
 */
import { FilmCategory } from "../sales-api/contract/films.ts";
import type { FilmAvailability } from "../sales-api/contract/films.ts";
import { isInAdvanceBooking } from "./advanceBooking.ts";
import { getFenraFilmsForComponent } from "./fenraFilms.ts";

export const FilmStatusType = {
  NowShowing: "NowShowing",
  /** This guest can book it already. */
  PreBookNow: "PreBookNow",
  AdvanceBooking: "AdvanceBooking",
  ComingSoon: "ComingSoon",
} as const;
export type FilmStatusType = keyof typeof FilmStatusType;

/**
 * A film in ComingSoon and AdvanceBooking is PreBookNow once this guest can book, and
 * AdvanceBooking until then. The check for an open period must stay ahead of the category, which
 * would otherwise hide it. No matching category gives undefined.
 */
export const getFilmStatus = (availability: FilmAvailability): FilmStatusType | undefined => {
  const { categories } = availability;
  if (categories.includes(FilmCategory.NowShowing)) return FilmStatusType.NowShowing;
  if (isInAdvanceBooking(availability)) return FilmStatusType.PreBookNow;
  if (categories.includes(FilmCategory.AdvanceBooking)) return FilmStatusType.AdvanceBooking;
  return categories.includes(FilmCategory.ComingSoon) ? FilmStatusType.ComingSoon : undefined;
};

export const FilmPromotedTagType = {
  Sponsored: "Sponsored",
  PreBookNow: "PreBookNow",
  ComingSoon: "ComingSoon",
} as const;
export type FilmPromotedTagType = keyof typeof FilmPromotedTagType;

/** What a film's picture is marked with. The component decides which films are sponsored in it. */
export const getFilmPromotedTagType = (
  availability: FilmAvailability,
  componentId?: string,
): FilmPromotedTagType | undefined => {
  const promotedFilms = componentId ? getFenraFilmsForComponent(componentId) : undefined;
  if (promotedFilms?.some(({ id, sponsored }) => sponsored && id === availability.filmId))
    return FilmPromotedTagType.Sponsored;
  const { categories } = availability;
  // Returns early so that a film that is also in ComingSoon isn't marked as coming while it is
  // showing.
  if (categories.includes(FilmCategory.NowShowing)) return undefined;
  if (isInAdvanceBooking(availability)) return FilmPromotedTagType.PreBookNow;
  return categories.includes(FilmCategory.ComingSoon) ? FilmPromotedTagType.ComingSoon : undefined;
};
