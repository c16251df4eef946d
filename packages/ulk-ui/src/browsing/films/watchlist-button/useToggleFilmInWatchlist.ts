import { addFilmToWatchlist, removeFilmFromWatchlist } from "ulk-domain/member/account";
import { showWarningNotification } from "ulk-domain/notifications";
import type { Film } from "ulk-domain/sales-api/contract";
import { useDisplayText, useI18n } from "../../../frame/useUlkContext.ts";
import type { WatchlistEvents } from "./watchlistEvents.ts";

/** In milliseconds. */
const pauseBetweenPresses = 166;

/** One for all buttons, so that a double tap on a list that moves doesn't change two films. */
let lastPress = -Infinity;

const isRepeatedPress = () => {
  const previous = lastPress;
  lastPress = performance.now();
  return lastPress - previous < pauseBetweenPresses;
};

/** Returns a function that adds a film to the member's watchlist, or removes it. */
export const useToggleFilmInWatchlist = (events: WatchlistEvents = {}) => {
  const i18n = useI18n();
  const texts = useDisplayText().film;

  const warn = (id: string, film: Film, title: string, message: string) => {
    const filmTitle = i18n.translatable(film.title);
    showWarningNotification({ id, title, messages: [i18n.template(message, { filmTitle })] });
  };
  const add = async (film: Film) => {
    try {
      await addFilmToWatchlist(film.id);
    } catch {
      if (events.onAddFilmToWatchlistFailed) events.onAddFilmToWatchlistFailed(film);
      else
        warn(
          "film-watchlist-button-error-failed-to-add-film",
          film,
          texts.failedToAddFilmToWatchlistTitle,
          texts.failedToAddFilmToWatchlistMessage,
        );
      return;
    }
    events.onFilmAddedToWatchlist?.(film);
  };
  const remove = async (film: Film) => {
    try {
      await removeFilmFromWatchlist(film.id);
    } catch {
      warn(
        "film-watchlist-button-error-failed-to-remove-film",
        film,
        texts.failedToRemoveFilmFromWatchlistTitle,
        texts.failedToRemoveFilmFromWatchlistMessage,
      );
      return;
    }
    events.onFilmRemovedFromWatchlist?.(film);
  };

  return async (film: Film, isInWatchlist: boolean) => {
    if (isRepeatedPress()) return;
    await (isInWatchlist ? remove(film) : add(film));
  };
};
