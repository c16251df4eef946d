import type { HeroBannerSlide } from "nolvi-mobile-core/content";
import {
  useBrowsingConfiguration,
  useStandardPagesConfiguration,
} from "nolvi-mobile-core/settings";
import { useMemo } from "react";

/** The chain's slides, or else the film that it has chosen for the banner. */
export const useHeroBannerSlides = (): readonly HeroBannerSlide[] => {
  const slides = useStandardPagesConfiguration()?.home?.heroBanner?.carouselItems;
  const { filmId } = useBrowsingConfiguration({ contentName: "HeroBannerCarousel" }).films
    .filmHeroBanner;
  return useMemo(() => {
    // One slide without its film must not take the page down.
    const complete = slides?.filter((slide) => slide.type !== "Film" || slide.filmId);
    if (complete?.length) return complete;
    return filmId ? [{ type: "Film", filmId }] : [];
  }, [slides, filmId]);
};
