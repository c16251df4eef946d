/*
 * Draws a button that adds the surrounding film to the member's watchlist or removes it, depending
 * on whether its id is in the loaded list. Rendering reads the session and the list inside an
 * observer, so the button follows their changes. The press itself is left to
 * useToggleFilmInWatchlist, which gets the state that was shown when the button was pressed.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { getWatchlistFilmIds, loadWatchlistFilms } from "ulk-domain/member/account";
import { isMemberSignedIn } from "ulk-domain/member/session";
import { Button } from "../../../basics/button/Button.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { useUlkContext } from "../../../frame/useUlkContext.ts";
import { ButtonColor } from "../../../frame/vocabulary.ts";
import { useFilmContext } from "../context/FilmContextValue.ts";
import { useToggleFilmInWatchlist } from "./useToggleFilmInWatchlist.ts";
import type { WatchlistEvents } from "./watchlistEvents.ts";
import "./FilmWatchlistButton.css";

interface FilmWatchlistButtonProps {
  config?: { iconOnly?: boolean };
  events?: WatchlistEvents;
}

const css = cssBlock("wx-film-watchlist-button");

/** Loads the list for a signed-in member, and again for the next one. */
const useWatchlist = (isShown: boolean) => {
  // A guest has no list to load, and an app without a watchlist must not ask for one.
  const isNeeded = isShown && isMemberSignedIn();
  const filmIds = getWatchlistFilmIds();
  const isLoaded = filmIds !== undefined;
  // Runs again when isNeeded or isLoaded changes. The second matters if the list disappears while
  // isNeeded stays true, as it then has to be loaded once more. A failed load that leaves the list
  // missing changes neither value, so it doesn't repeat itself in a loop.
  useEffect(() => {
    // Without the list the button still adds films.
    if (isNeeded) loadWatchlistFilms().catch(() => undefined);
  }, [isNeeded, isLoaded]);
  // A list that isn't loaded counts as empty, so until then the button offers to add the film.
  return filmIds ?? [];
};

/** Adds the surrounding film to the member's watchlist, or removes it. */
export const FilmWatchlistButton = observer(({ config, events }: FilmWatchlistButtonProps) => {
  const { film } = useFilmContext();
  const { config: globalConfig, displayText, assets, i18n } = useUlkContext();
  const { showWatchlistButtons } = globalConfig.film;
  // This hook and the next must stay above the early return, since React needs the same hooks in
  // every render.
  const filmIds = useWatchlist(showWatchlistButtons);
  const toggle = useToggleFilmInWatchlist(events);
  if (!film || !showWatchlistButtons) return null;

  const isInWatchlist = filmIds.includes(film.id);
  const { addToWatchlistButtonLabel, removeFromWatchlistButtonLabel } = displayText.film;
  // The label names what a press will do, not the present state, which the active modifier shows.
  const label = isInWatchlist ? removeFromWatchlistButtonLabel : addToWatchlistButtonLabel;
  const iconOnly = config?.iconOnly ?? false;
  return (
    <Button
      className={css.block({ active: isInWatchlist, iconOnly })}
      color={ButtonColor.Tertiary}
      iconName={assets.filmWatchlistButtonIconName}
      iconOnly={iconOnly}
      // A list has many of these buttons.
      label={iconOnly ? `${label}: ${i18n.translatable(film.title)}` : label}
      onClick={() => toggle(film, isInWatchlist)}
    />
  );
});
FilmWatchlistButton.displayName = "FilmWatchlistButton";
