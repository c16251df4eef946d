/*
 * Draws a film's picture with an optional watchlist button, and the matching skeleton. The
 * thumbnail's config is split up: two fields are handled here and the rest goes on to the image.
 * The picture uses the film from the props, but the button reads its film from the context, so
 * both must be about the same one.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { cssBlock } from "../../../frame/cssBlock.ts";
import { FilmImageMediaType } from "../image/filmImages.ts";
import { FilmImageSkeleton, FilmImageUI } from "../image/FilmImageUI.tsx";
import { FilmWatchlistButton } from "../watchlist-button/FilmWatchlistButton.tsx";
import type { FilmThumbnailMediaType, FilmThumbnailProps } from "./filmThumbnailProps.ts";
import "./FilmThumbnail.css";

interface FilmThumbnailUIProps extends FilmThumbnailProps {
  film: Film;
  className?: string;
}

const css = cssBlock("wx-film-thumbnail");

/**
 * The Record type makes the compiler demand an entry for each thumbnail type, so a new type can't
 * be forgotten here. It can't check values that arrive at run time: an unknown one finds no entry
 * and is drawn as a poster.
 */
const imageMediaTypes: Record<FilmThumbnailMediaType, FilmImageMediaType> = {
  Poster: FilmImageMediaType.Poster,
  Still: FilmImageMediaType.Still,
  Backdrop: FilmImageMediaType.Backdrop,
};

/** The type may come from the chain's content. */
const toFilmImageMediaType = (mediaType: FilmThumbnailMediaType) =>
  imageMediaTypes[mediaType] ?? FilmImageMediaType.Poster;

/** A film's picture. Its watchlist button is about the surrounding film. */
export const FilmThumbnailUI = (props: FilmThumbnailUIProps) => {
  const { film, config, cdnOptions, events, className } = props;
  // What remains in image is isDisabled and showGlow. Any field added to the config later reaches
  // the image as well, unless it is taken out here.
  const { mediaType, showWatchlistButton, ...image } = config;
  return (
    <div className={css.block({ mediaType }, className)}>
      <FilmImageUI
        film={film}
        config={{ ...image, mediaType: toFilmImageMediaType(mediaType) }}
        cdnOptions={{ filmImage: cdnOptions.filmThumbnailImage }}
      />
      {showWatchlistButton && <FilmWatchlistButton config={{ iconOnly: true }} events={events} />}
    </div>
  );
};
FilmThumbnailUI.displayName = "FilmThumbnailUI";

/**
 * Uses the same mapping as the picture, so an unknown type gets a poster's placeholder followed by
 * a poster.
 */
export const FilmThumbnailSkeleton = ({ mediaType }: { mediaType: FilmThumbnailMediaType }) => (
  <FilmImageSkeleton mediaType={toFilmImageMediaType(mediaType)} />
);
FilmThumbnailSkeleton.displayName = "FilmThumbnailSkeleton";
