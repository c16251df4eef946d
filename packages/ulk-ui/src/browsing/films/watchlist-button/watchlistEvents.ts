import type { Film } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";

const { fn, object, optional } = validators;
const filmHandler = optional(fn<(film: Film) => void>());

/** For the events of components with a watchlist button. */
export const watchlistEvents = {
  /** Replaces the notification, for example for guests, who have to sign in first. */
  onAddFilmToWatchlistFailed: filmHandler,
  onFilmAddedToWatchlist: filmHandler,
  onFilmRemovedFromWatchlist: filmHandler,
};

export const watchlistEventsSchema = object(watchlistEvents);
export type WatchlistEvents = CheckedBy<typeof watchlistEventsSchema>;
