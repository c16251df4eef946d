/*
 * Holds the default settings of the watchlist and the schema for its props, from which the type of
 * the props is derived. Both take in the trailer button's settings, since each film's row can
 * contain that button.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { FilmThumbnailMediaType } from "../../browsing/films/thumbnail/filmThumbnailProps.ts";
import {
  trailerButtonChecks,
  trailerButtonDefaults,
} from "../../browsing/trailers/trailerSettings.ts";
import { imageSizeSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";

/**
 * The ${...} parts stand in ordinary quoted strings, so JavaScript leaves them as they are, to be
 * filled in when a label is made. In a template literal they would be evaluated here and fail.
 * These texts are kept apart from the trailer button's because the schema below needs them on
 * their own.
 */
const texts = {
  filmBookNowButtonLabel: "Book now",
  filmComingSoonButtonLabel: "Release date: ${releaseDate|d|DD/MM/YYYY}",
  filmAdvanceBookingSoonButtonLabel: "Sales start: ${startsAt|d|DD/MM/YYYY}",
  filmUnavailableButtonLabel: "No longer showing",
  emptyWatchlistTitle: "You don't have any movies in your watchlist yet.",
  emptyWatchlistActionButtonLabel: "Discover more",
  failedToRemoveFilm:
    "Sorry, something went wrong when we tried to remove the movie from your watchlist. Please try again.",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage:
    "Sorry, we weren't able to get your watchlist. Please try refreshing this page.",
};

const icons = {
  emptyWatchlistIconName: "watchlist-info-message",
  failedToLoadDataIconName: "generic-error-message",
  removeFilmButtonIconName: "cross-circle",
};

/**
 * An own text or icon wins over one of the trailer button with the same name, as it is spread
 * later. The URL factory and the events have no defaults, so the code that uses them must cope
 * with their absence.
 */
export const memberFilmWatchlistDefaults = {
  config: {
    filmMediaType: FilmThumbnailMediaType.Poster as FilmThumbnailMediaType,
    playTrailerButton: { ...trailerButtonDefaults.config, show: true },
    emptyListButton: { show: true },
  },
  displayText: { ...trailerButtonDefaults.displayText, ...texts },
  assets: { ...trailerButtonDefaults.assets, ...icons },
  events: {},
  cdnOptions: { filmThumbnailImage: { width: 380 }, censorRatingIcon: { height: 60 } },
};

const { boolean, fn, object, oneOf, optional } = validators;

/**
 * Without filmUrlFactory a film's link gets no address, and a click then does no more than call
 * onFilmClicked, if that is given.
 */
export const memberFilmWatchlistSchema = object({
  config: object({
    filmMediaType: oneOf(FilmThumbnailMediaType),
    /** Gives a film's link its address. */
    filmUrlFactory: optional(fn<(film: Film) => string>()),
    playTrailerButton: object({ ...trailerButtonChecks.config, show: boolean() }),
    emptyListButton: object({ show: boolean() }),
  }),
  displayText: textsSchema(texts, trailerButtonChecks.displayText),
  assets: textsSchema(icons, trailerButtonChecks.assets),
  events: object({
    onFilmClicked: optional(fn<(film: Film) => void>()),
    onEmptyListButtonClicked: optional(fn<() => void>()),
    onFilmRemoved: optional(fn<(film: Film) => void>()),
    ...trailerButtonChecks.events,
  }),
  cdnOptions: object({ filmThumbnailImage: imageSizeSchema, censorRatingIcon: imageSizeSchema }),
});
export type MemberFilmWatchlistProps = CheckedBy<typeof memberFilmWatchlistSchema>;
