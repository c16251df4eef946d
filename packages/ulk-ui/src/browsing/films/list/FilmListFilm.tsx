/*
 * Draws one film of the list: a link with thumbnail, title and perhaps release date, followed by
 * the buttons for watchlist and trailer. It takes the settings of the whole list and passes each
 * part its share. `FilmProvider` surrounds everything, so that parts without a `film` prop, such
 * as the promoted tag and the watchlist button, know which film they belong to.
 */
import { observer } from "mobx-react-lite";
import { getFilmAvailability, getFilmCensorRating } from "ulk-domain/browsing";
import type { Film } from "ulk-domain/sales-api/contract";
import { Link } from "../../../basics/link/Link.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { optionalComponent } from "../../../frame/lazyComponent.tsx";
import { FilmTrailerButton } from "../../trailers/button/FilmTrailerButton.tsx";
import { FilmProvider } from "../context/FilmProvider.tsx";
import { FilmPromotedTag } from "../details/FilmPromotedTag.tsx";
import { FilmThumbnailUI } from "../thumbnail/FilmThumbnailUI.tsx";
import { FilmTitleUI } from "../title/FilmTitleUI.tsx";
import { FilmWatchlistButton } from "../watchlist-button/FilmWatchlistButton.tsx";
import type { FilmListProps } from "./FilmList.defaults.ts";

interface FilmListFilmProps extends FilmListProps {
  film: Film;
  /**
   * Decided by the caller for this film; the setting of the same name in `config` isn't read here.
   */
  showReleaseDate: boolean;
}

const css = cssBlock("wx-film-list-film");
// Late: an app begins with films that are now showing.
const FilmReleaseDate = optionalComponent(
  async () => (await import("../details/FilmReleaseDate.tsx")).FilmReleaseDate,
);

/**
 * These two stay outside the component, so that each draw passes the same objects.
 */
const iconOnly = { iconOnly: true };
const withoutLabel = { showLabel: false, inDescriptionList: false };

/**
 * The buttons come after the link and not inside it, as HTML allows no button within a link and a
 * click on one would also open the film. That is why the thumbnail's own watchlist button is
 * switched off and another is drawn below.
 */
export const FilmListFilm = observer((props: FilmListFilmProps) => {
  // With a `siteId` the availability is that of the one cinema. The link gets an address only from
  // `filmUrlFactory` and a click handler only if `onFilmClicked` is given, so with neither it
  // receives both as undefined.
  const { film, siteId, config, displayText, assets, events, cdnOptions, showReleaseDate } = props;
  const { thumbnail, playTrailerButton } = config;
  return (
    <FilmProvider film={film} filmAvailability={getFilmAvailability(film.id, siteId)}>
      <Link
        className={css.element("link")}
        href={config.filmUrlFactory?.(film)}
        onClick={events.onFilmClicked && (() => events.onFilmClicked?.(film))}
      >
        <div className={css.element("thumbnail")}>
          <FilmThumbnailUI
            film={film}
            config={{ ...thumbnail, showWatchlistButton: false }}
            cdnOptions={cdnOptions}
            events={events}
          />
          <FilmPromotedTag componentId={config.componentId} />
        </div>
        <FilmTitleUI
          as="span"
          film={film}
          censorRating={getFilmCensorRating(film)}
          censorRatingIconCdnOptions={cdnOptions.censorRatingIcon}
        />
        {showReleaseDate && (
          <FilmReleaseDate
            config={withoutLabel}
            displayText={{ label: "", format: displayText.releaseDateFormat }}
          />
        )}
      </Link>
      {thumbnail.showWatchlistButton && <FilmWatchlistButton config={iconOnly} events={events} />}
      {playTrailerButton.show && (
        <FilmTrailerButton
          config={playTrailerButton}
          displayText={displayText}
          assets={assets}
          events={events}
        />
      )}
    </FilmProvider>
  );
});
FilmListFilm.displayName = "FilmListFilm";
