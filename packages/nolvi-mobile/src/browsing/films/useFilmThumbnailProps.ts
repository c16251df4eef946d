import { useSharedConfiguration } from "nolvi-mobile-core/settings";
import type { FilmThumbnailMediaType } from "ulk-ui/browsing/films";

const reader = { contentName: "useFilmThumbnailProps" };

/** Of a picture as wide as the page. */
const cdnOptions = { filmThumbnailImage: { width: 1080 } };

/** For a film's picture, in the chain's media type unless another one is given. */
export const useFilmThumbnailProps = (
  showWatchlistButton: boolean,
  mediaType?: FilmThumbnailMediaType,
) => {
  const { filmThumbnailMediaType } = useSharedConfiguration(reader).browsing;
  return {
    config: {
      showWatchlistButton,
      mediaType: mediaType ?? (filmThumbnailMediaType as FilmThumbnailMediaType),
    },
    cdnOptions,
  };
};
