import type { HeroBannerSlide } from "nolvi-mobile-core/content";
import { getHomeSectionRoute } from "../../navigation/getHomeSectionRoute.ts";
import { BrowsingRoutePath, fillRoutePath } from "../../navigation/routePaths.ts";

/** The page that a slide leads to, if it does. */
export const getSlidePath = (slide: HeroBannerSlide) =>
  slide.type === "Film"
    ? fillRoutePath(BrowsingRoutePath.Film, { filmId: slide.filmId })
    : getHomeSectionRoute(slide.destination?.page);
