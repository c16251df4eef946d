/*
 * Joins the chain's settings, the texts and the app's own handlers into the props of the film list
 * from ulk-ui. The caller's filterId ties the list to the filter components that use the same one.
 * A tap on a film goes through useOpenFilm, which starts loading showtimes and navigates. As an
 * observer it draws again when observable state read during its render changes.
 */
import { observer } from "mobx-react-lite";
import {
  useBrowsingConfiguration,
  useBrowsingLanguageText,
  useSharedConfiguration,
} from "nolvi-mobile-core/settings";
import { useMemo } from "react";
import type { FilmSortingMethod } from "ulk-domain/browsing";
import type { FilmListMode, FilmThumbnailMediaType } from "ulk-ui/browsing/films";
import { WexelFilmListComponent } from "ulk-ui/browsing/films";
import { useNativeTrailerClickHandler } from "../trailers/useNativeTrailerClickHandler.ts";
import { getFilmList } from "./filmLists.ts";
import { posterCdnOptions } from "./useFilmThumbnailProps.ts";
import { useOpenFilm } from "./useOpenFilm.ts";
import { useWatchlistEvents } from "./useWatchlistEvents.ts";

interface MobileFilmListProps {
  /** Shared with the components that change the filter. */
  filterId: string;
  /** Identifies the list to the service that promotes films. */
  componentId: string;
  /** Default: as the chain has set it for its lists. */
  showPlayTrailerButton?: boolean;
  mode?: FilmListMode;
}

/** The films at the guest's cinemas; each opens its page. */
export const MobileFilmList = observer((props: MobileFilmListProps) => {
  const { filterId, componentId, showPlayTrailerButton, mode } = props;
  const { filmList } = useBrowsingLanguageText().films.omnichannel;
  const settings = useBrowsingConfiguration().films;
  const { filmThumbnailMediaType } = useSharedConfiguration().browsing;
  const openFilm = useOpenFilm();
  const onPlayTrailerButtonClicked = useNativeTrailerClickHandler();
  const watchlistEvents = useWatchlistEvents();

  // Only a missing prop falls back to the setting: false given with a setting of true stays false.
  const showTrailer = showPlayTrailerButton ?? settings.filmList.showPlayTrailerButton;
  // Keeps one config object until a dependency changes, so that other renders don't hand the list
  // a new one. Without a mode the key is left out altogether, not set to undefined.
  const config = useMemo(
    () => ({
      ...(mode && { mode }),
      ...getFilmList({ filterId, componentId }),
      playTrailerButton: { show: showTrailer },
      thumbnail: { mediaType: filmThumbnailMediaType as FilmThumbnailMediaType },
      sortingMethod: settings.filmSortingMethod as FilmSortingMethod,
      maximumFilms: 50,
      showReleaseDate: true,
    }),
    [mode, filterId, componentId, showTrailer, filmThumbnailMediaType, settings],
  );
  // The watchlist events hold a handler only for guests, and only where the chain has a text for
  // them; otherwise the spread adds nothing.
  return (
    <WexelFilmListComponent
      config={config}
      displayText={filmList}
      cdnOptions={posterCdnOptions}
      events={{
        ...watchlistEvents,
        onFilmClicked: openFilm,
        onPlayTrailerButtonClicked,
      }}
    />
  );
});
MobileFilmList.displayName = "MobileFilmList";
