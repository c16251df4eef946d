/*
 * Sorts a film into one of four statuses and turns that status into the text of its button. The
 * status that getFilmButtonStatus returns is a key of filmButtonLabels, whose function then gets
 * the texts, the film and the formatter.
 */
import { getFilmAdvanceBookingPeriod, isFilmBookable } from "ulk-domain/browsing";
import { FilmCategory } from "ulk-domain/sales-api/contract";
import type { Film, FilmAvailability } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";
import type { MemberFilmWatchlistProps } from "./MemberFilmWatchlist.defaults.ts";

/** Whether the member can book a film now, later or no more. */
export const MemberFilmWatchlistFilmButtonStatus = {
  BookNow: "BookNow",
  AdvanceBookingSoon: "AdvanceBookingSoon",
  ComingSoon: "ComingSoon",
  Unavailable: "Unavailable",
} as const;
export type MemberFilmWatchlistFilmButtonStatus = keyof typeof MemberFilmWatchlistFilmButtonStatus;

const { BookNow, AdvanceBookingSoon, ComingSoon, Unavailable } =
  MemberFilmWatchlistFilmButtonStatus;

export const getFilmButtonStatus = ({ filmId, categories }: FilmAvailability) => {
  // The order of the checks matters. A film that can be booked gets BookNow even if its categories
  // still include AdvanceBooking or ComingSoon, and AdvanceBooking wins if both of these are
  // listed.
  if (isFilmBookable(filmId)) return BookNow;
  if (categories.includes(FilmCategory.AdvanceBooking)) return AdvanceBookingSoon;
  return categories.includes(FilmCategory.ComingSoon) ? ComingSoon : Unavailable;
};

type Texts = MemberFilmWatchlistProps["displayText"];
type GetLabel = (texts: Texts, film: Film, i18n: I18nFormatter) => string;

/** When its sale starts for this member, or else when it is released. */
const getWaitingLabel: GetLabel = (texts, { id, releaseDate }, i18n) => {
  // Both waiting statuses end up here, and the period decides the text, not the status. A
  // ComingSoon film with a known period names its startsAt; an AdvanceBookingSoon film without one
  // falls back to the release date.
  const startsAt = getFilmAdvanceBookingPeriod(id)?.startsAt;
  return startsAt
    ? i18n.template(texts.filmAdvanceBookingSoonButtonLabel, { startsAt })
    : i18n.template(texts.filmComingSoonButtonLabel, { releaseDate });
};

/**
 * The Record type makes the compiler ask for a label as soon as a status is added above.
 */
export const filmButtonLabels: Record<MemberFilmWatchlistFilmButtonStatus, GetLabel> = {
  [BookNow]: (texts) => texts.filmBookNowButtonLabel,
  [AdvanceBookingSoon]: getWaitingLabel,
  [ComingSoon]: getWaitingLabel,
  [Unavailable]: (texts) => texts.filmUnavailableButtonLabel,
};
