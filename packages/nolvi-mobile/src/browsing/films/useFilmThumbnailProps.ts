import { useSharedConfiguration } from "nolvi-mobile-core/settings";
import type { FilmThumbnailMediaType } from "ulk-ui/browsing/films";

/** Of a poster in a list. A film's page opens with the same file, which the phone has by then. */
export const posterCdnOptions = { filmThumbnailImage: { width: 400 } };
/** Of a picture as wide as the page. */
const wideCdnOptions = { filmThumbnailImage: { width: 1080 } };

/** For a film's picture, in the chain's media type unless another one is given. */
export const useFilmThumbnailProps = (
  showWatchlistButton: boolean,
  mediaType?: FilmThumbnailMediaType,
) => {
  const { filmThumbnailMediaType } = useSharedConfiguration().browsing;
  const shownMediaType = mediaType ?? (filmThumbnailMediaType as FilmThumbnailMediaType);
  return {
    config: { showWatchlistButton, mediaType: shownMediaType },
    cdnOptions: shownMediaType === "Poster" ? posterCdnOptions : wideCdnOptions,
  };
};
