/*
 * Shows the hero banner slides in a page section of their own and opens a slide's path when it is
 * chosen. With no slides it renders nothing, not even the section.
 */
import { HeroBannerCarousel } from "../../browsing/hero-banner/HeroBannerCarousel.tsx";
import { getSlidePath } from "../../browsing/hero-banner/getSlidePath.ts";
import { useHeroBannerSlides } from "../../browsing/hero-banner/useHeroBannerSlides.ts";
import { PageSection } from "../../frame/PageSection.tsx";
import { useNavigation } from "../../navigation/useNavigation.ts";

/** The chain's slides at the end of Home, if it has any. */
export const HeroBannerSection = () => {
  const slides = useHeroBannerSlides();
  const { navigate } = useNavigation();
  // Must stay below the hooks, which React needs in the same order on every render.
  if (slides.length === 0) return null;
  return (
    <PageSection className="nm-mobile-home-page__hero-banner-section">
      <HeroBannerCarousel
        carouselItems={slides}
        onNavigateToItem={(slide) => {
          // A slide for which no path is found does nothing when chosen.
          const path = getSlidePath(slide);
          if (path) navigate(path);
        }}
      />
    </PageSection>
  );
};
HeroBannerSection.displayName = "HeroBannerSection";
