/*
 * Carries out a press on a watchlist button: it drops presses that follow too quickly, changes the
 * list, and then reports the result. Success goes to the app's event. A failure goes to the app's
 * handler if there is one for it, and otherwise becomes a warning notification.
 */
import { addFilmToWatchlist, removeFilmFromWatchlist } from "ulk-domain/member/account";
import { showWarningNotification } from "ulk-domain/notifications";
import type { Film } from "ulk-domain/sales-api/contract";
import { useDisplayText, useI18n } from "../../../frame/useUlkContext.ts";
import type { WatchlistEvents } from "./watchlistEvents.ts";

/** In milliseconds. */
const pauseBetweenPresses = 166;

/** One for all buttons, so that a double tap on a list that moves doesn't change two films. */
let lastPress = -Infinity;

/**
 * Ignored presses also restart the pause. With presses at 0, 100 and 200 ms only the first counts,
 * since the third comes just 100 ms after the second.
 */
const isRepeatedPress = () => {
  const previous = lastPress;
  lastPress = performance.now();
  return lastPress - previous < pauseBetweenPresses;
};

/** Returns a function that adds a film to the member's watchlist, or removes it. */
export const useToggleFilmInWatchlist = (events: WatchlistEvents = {}) => {
  const i18n = useI18n();
  const texts = useDisplayText().film;

  const addition = {
    change: addFilmToWatchlist,
    onChanged: events.onFilmAddedToWatchlist,
    onFailed: events.onAddFilmToWatchlistFailed,
    id: "film-watchlist-button-error-failed-to-add-film",
    title: texts.failedToAddFilmToWatchlistTitle,
    message: texts.failedToAddFilmToWatchlistMessage,
  };
  // Has no handler for failures, so a failed removal always ends in the notification. The key is
  // still given so that both objects have the same shape for the destructuring below.
  const removal = {
    change: removeFilmFromWatchlist,
    onChanged: events.onFilmRemovedFromWatchlist,
    onFailed: undefined,
    id: "film-watchlist-button-error-failed-to-remove-film",
    title: texts.failedToRemoveFilmFromWatchlistTitle,
    message: texts.failedToRemoveFilmFromWatchlistMessage,
  };

  return async (film: Film, isInWatchlist: boolean) => {
    if (isRepeatedPress()) return;
    const { change, onChanged, onFailed, id, title, message } = isInWatchlist ? removal : addition;
    // Turns the outcome into a boolean before any event is called, so an error thrown by the app's
    // own handler isn't taken for a failed change.
    const isChanged = await change(film.id).then(
      () => true,
      () => false,
    );
    if (isChanged) onChanged?.(film);
    else if (onFailed) onFailed(film);
    else {
      const filmTitle = i18n.translatable(film.title);
      showWarningNotification({ id, title, messages: [i18n.template(message, { filmTitle })] });
    }
  };
};
