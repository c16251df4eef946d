/*
 * Draws the hero banner of a film that is already loaded, and the skeleton that holds its place
 * until then. The film and its availability go into `FilmProvider`, which surrounds the banner so
 * that parts such as `FilmStatus`, which get no props, can find them. Both versions build the same
 * content block from the same `config`, so a change to the layout of one usually needs the same
 * change in the other.
 */
import { observer } from "mobx-react-lite";
import { getFilmCensorRating } from "ulk-domain/browsing";
import type { Film, FilmAvailability } from "ulk-domain/sales-api/contract";
import { Button } from "../../../basics/button/Button.tsx";
import { ButtonSkeleton } from "../../../basics/button/ButtonSkeleton.tsx";
import { HeroBanner, HeroBannerSkeleton } from "../../../basics/hero-banner/HeroBanner.tsx";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { ButtonColor, Size } from "../../../frame/vocabulary.ts";
import { FilmTrailerButton } from "../../trailers/button/FilmTrailerButton.tsx";
import { FilmProvider } from "../context/FilmProvider.tsx";
import { FilmStatus } from "../details/FilmStatus.tsx";
import { useFilmImage } from "../image/filmImages.ts";
import { FilmTitleSkeleton, FilmTitleUI } from "../title/FilmTitleUI.tsx";
import type { FilmHeroBannerSettings } from "./FilmHeroBanner.defaults.ts";
import "./FilmHeroBanner.css";

interface FilmHeroBannerUIProps extends FilmHeroBannerSettings {
  film: Film;
  /** Across all cinemas. */
  filmAvailability?: FilmAvailability;
}

const css = cssBlock("wx-film-hero-banner");

/**
 * The trailer button and the action button appear only if their own `show` is set. The content
 * also gets a modifier for the action button, so that styles can depend on whether it is there.
 * Without an `onActionButtonClicked` handler the action button is still drawn, and a click does
 * nothing.
 */
export const FilmHeroBannerUI = observer((props: FilmHeroBannerUIProps) => {
  const { film, filmAvailability, config, displayText, assets, events, cdnOptions } = props;
  const { mediaType, actionButton, playTrailerButton } = config;
  // Holds the address, alt text and placeholder type, which are spread onto `HeroBanner` as they
  // are.
  const image = useFilmImage(film, mediaType, cdnOptions.heroBannerImage);
  return (
    <FilmProvider film={film} filmAvailability={filmAvailability}>
      <HeroBanner {...image} className={css.block()}>
        {playTrailerButton.show && (
          <FilmTrailerButton
            config={playTrailerButton}
            displayText={displayText}
            assets={assets}
            events={events}
          />
        )}
        <div className={css.element("content", { hasActionButton: actionButton.show })}>
          <FilmStatus />
          <FilmTitleUI
            as="div"
            film={film}
            censorRating={getFilmCensorRating(film)}
            censorRatingIconCdnOptions={cdnOptions.censorRatingIcon}
          />
          {actionButton.show && (
            <Button
              className={css.element("action-button")}
              color={ButtonColor.Primary}
              size={Size.Large}
              label={displayText.actionButtonLabel}
              onClick={() => events.onActionButtonClicked?.(film)}
            />
          )}
        </div>
      </HeroBanner>
    </FilmProvider>
  );
});
FilmHeroBannerUI.displayName = "FilmHeroBannerUI";

/**
 * Needs only `config`, as no film is known yet. It puts no `FilmProvider` around `FilmStatus`,
 * which therefore has to cope with having no film from here.
 */
export const FilmHeroBannerSkeleton = ({ config }: Pick<FilmHeroBannerSettings, "config">) => {
  // Named like the modifier, so that the shorthand below sets the same one as in the loaded
  // banner.
  const hasActionButton = config.actionButton.show;
  return (
    <div className={css.block({ skeleton: true })} aria-busy="true">
      <HeroBannerSkeleton>
        <div className={css.element("content", { skeleton: true, hasActionButton })}>
          <FilmStatus />
          <FilmTitleSkeleton />
          {hasActionButton && (
            <ButtonSkeleton
              className={css.element("action-button", { skeleton: true })}
              size={Size.Large}
            />
          )}
        </div>
      </HeroBannerSkeleton>
    </div>
  );
};
FilmHeroBannerSkeleton.displayName = "FilmHeroBannerSkeleton";
