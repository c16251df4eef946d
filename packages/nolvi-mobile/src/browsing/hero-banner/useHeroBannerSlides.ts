import type { HeroBannerSlide } from "nolvi-mobile-core/content";
import {
  useBrowsingConfiguration,
  useStandardPagesConfiguration,
} from "nolvi-mobile-core/settings";
import { useMemo } from "react";

/** The chain's slides, or else the film that it has chosen for the banner. */
export const useHeroBannerSlides = (): readonly HeroBannerSlide[] => {
  const slides = useStandardPagesConfiguration()?.home?.heroBanner?.carouselItems;
  const { filmId } = useBrowsingConfiguration().films.filmHeroBanner;
  return useMemo(() => {
    if (slides?.length) return slides;
    return filmId ? [{ type: "Film", filmId }] : [];
  }, [slides, filmId]);
};
