import { isIos, openInAppBrowser } from "nolvi-mobile-core/device";
import { useMemo } from "react";
import type { Film } from "ulk-domain/sales-api/contract";
import { chooseFilmTrailer, getVideoSourceType, VideoSourceType } from "ulk-ui/browsing/trailers";
import { useConfig } from "ulk-ui/frame";

/** On iPhones a trailer from YouTube opens in the browser within the app, instead of a modal. */
export const useNativeTrailerClickHandler = () => {
  const { preferredTrailerProvider } = useConfig().film;
  return useMemo(() => {
    if (!isIos()) return undefined;
    return (film: Film) => {
      const uri = chooseFilmTrailer(film, preferredTrailerProvider)?.uri;
      const isFromYouTube = uri && getVideoSourceType(uri) === VideoSourceType.YouTube;
      if (isFromYouTube) void openInAppBrowser(uri);
      return !isFromYouTube;
    };
  }, [preferredTrailerProvider]);
};
