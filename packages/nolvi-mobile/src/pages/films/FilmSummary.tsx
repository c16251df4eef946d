/*
 * Shows a film's poster, facts and genres, a trailer button if the configuration wants one, and a
 * button for more details. The parts take the film from the context around them. The details modal
 * is loaded on demand and gets the film id, from which it sets up a context of its own. Clicks on
 * the poster's watchlist and on the trailer go to handlers from hooks.
 */
import { observer } from "mobx-react-lite";
import { enableTrailerFullscreen } from "nolvi-mobile-core/device";
import { useBrowsingConfiguration, useBrowsingLanguageText } from "nolvi-mobile-core/settings";
import { useState } from "react";
import {
  WexelFilmClassificationDescriptionComponent,
  WexelFilmContextComponent,
  WexelFilmGenresComponent,
  WexelFilmReleaseDateComponent,
  WexelFilmRuntimeComponent,
  WexelFilmThumbnailComponent,
  WexelFilmTitleComponent,
} from "ulk-ui/browsing/films";
import { WexelFilmTrailerButtonComponent } from "ulk-ui/browsing/trailers";
import { cssBlock, lazyComponent } from "ulk-ui/frame";
import { useFilmThumbnailProps } from "../../browsing/films/useFilmThumbnailProps.ts";
import { useWatchlistEvents } from "../../browsing/films/useWatchlistEvents.ts";
import { useNativeTrailerClickHandler } from "../../browsing/trailers/useNativeTrailerClickHandler.ts";
import { MobileButton } from "../../controls/MobileButton.tsx";
import "./FilmSummary.css";

/**
 * The import runs on demand, so the modal's code is not among the static imports of the page.
 */
const FilmDetailsModal = lazyComponent(
  async () => (await import("./FilmDetailsModal.tsx")).FilmDetailsModal,
);

/**
 * Shares its block name with the film page, so the two have to be renamed together.
 */
const css = cssBlock("nm-film-page");

/** The film's poster with its facts, trailer and details. */
export const FilmSummary = observer(({ filmId }: { filmId: string }) => {
  const { pages, omnichannel } = useBrowsingLanguageText().films;
  const texts = omnichannel.filmDetails;
  // Without this setting the trailer button is not rendered at all, so neither of its events can
  // occur.
  const { showPlayTrailerButton } = useBrowsingConfiguration().films.filmDetails;
  const thumbnailProps = useFilmThumbnailProps(true);
  // Passed after the spread thumbnail props, so these events replace any that the props might
  // bring.
  const watchlistEvents = useWatchlistEvents();
  // Named like the event of the trailer button, to which it is passed in shorthand; a new name
  // here needs a new key there.
  const onPlayTrailerButtonClicked = useNativeTrailerClickHandler();
  // Three states: undefined before the first opening, when no modal exists; true while it is open;
  // false after closing, when it stays mounted and only show changes. A start with false would
  // mount it with the page.
  const [areDetailsOpen, setAreDetailsOpen] = useState<boolean>();
  return (
    <WexelFilmContextComponent filmId={filmId} displayText={omnichannel.filmContext}>
      <div className={css.element("container")}>
        <div className={css.element("summary")}>
          <WexelFilmThumbnailComponent {...thumbnailProps} events={watchlistEvents} />
          <div className={css.element("facts")}>
            <WexelFilmTitleComponent as="h2" />
            <WexelFilmRuntimeComponent displayText={{ label: texts.runtimeLabel }} />
            <WexelFilmReleaseDateComponent
              displayText={{ label: texts.releaseDateLabel, format: texts.releaseDateFormat }}
            />
            {showPlayTrailerButton && (
              <WexelFilmTrailerButtonComponent
                displayText={{
                  playTrailerButtonLabel: texts.playTrailerButtonLabel,
                  failedToLoadTrailerTitle: texts.failedToLoadTrailerTitle,
                  failedToLoadTrailerRetryButtonLabel: texts.failedToLoadTrailerRetryButtonLabel,
                }}
                events={{ onTrailerLoaded: enableTrailerFullscreen, onPlayTrailerButtonClicked }}
              />
            )}
          </div>
        </div>
        <div className={css.element("about")}>
          <WexelFilmGenresComponent />
          <WexelFilmClassificationDescriptionComponent />
          <MobileButton
            className={css.element("view-details")}
            color="Tertiary"
            expand="block"
            label={pages.filmDetails.viewDetailsButtonLabel}
            iconName="chevron-right"
            iconPosition="Right"
            onClick={() => setAreDetailsOpen(true)}
          />
        </div>
      </div>
      {areDetailsOpen !== undefined && (
        <FilmDetailsModal
          show={areDetailsOpen}
          onClose={() => setAreDetailsOpen(false)}
          filmId={filmId}
        />
      )}
    </WexelFilmContextComponent>
  );
});
FilmSummary.displayName = "FilmSummary";
