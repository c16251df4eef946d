import { observer } from "mobx-react-lite";
import type { HeroBannerSlide } from "nolvi-mobile-core/content";
import { useMemo } from "react";
import { isFilmUnknown } from "ulk-domain/browsing";
import { Carousel } from "ulk-ui/basics";
import { cssBlock, useAnimationConfig, useIsPainted } from "ulk-ui/frame";
import { HeroBannerCarouselSlide } from "./HeroBannerCarouselSlide.tsx";
import "./HeroBannerCarousel.css";

interface HeroBannerCarouselProps {
  carouselItems: readonly HeroBannerSlide[];
  /** Without it the slides lead nowhere. */
  onNavigateToItem?: (item: HeroBannerSlide) => void;
}

const css = cssBlock("nm-hero-banner-carousel");

/** An editor may forget a slide whose film is over. */
const isKnown = (slide: HeroBannerSlide) => slide.type !== "Film" || !isFilmUnknown(slide.filmId);

/**
 * What the chain recommends: slides from edge to edge, one after the other. The first comes with the page, the
 * others after it.
 */
export const HeroBannerCarousel = observer((props: HeroBannerCarouselProps) => {
  const { onNavigateToItem } = props;
  const carouselItems = props.carouselItems.filter(isKnown);
  const { enableAnimations } = useAnimationConfig();
  const isPagePainted = useIsPainted();
  const isSingleSlide = carouselItems.length === 1;
  // Another record would take the carousel back to its first slide.
  const config = useMemo(
    () => ({
      settings: { slidesToScroll: 1, loop: true, align: "center" as const },
      showPositionIndicators: !isSingleSlide,
      autoPlay: { enabled: enableAnimations, delay: 5000, showToggle: true },
    }),
    [isSingleSlide, enableAnimations],
  );
  if (carouselItems.length === 0) return null;
  return (
    <div className={css.block({ singleSlide: isSingleSlide })}>
      <Carousel config={config} disabled={isSingleSlide}>
        {(isPagePainted ? carouselItems : carouselItems.slice(0, 1)).map((item, index) => (
          <HeroBannerCarouselSlide
            key={`carousel-item-${index}`}
            item={item}
            onClick={onNavigateToItem}
          />
        ))}
      </Carousel>
    </div>
  );
});
HeroBannerCarousel.displayName = "HeroBannerCarousel";
