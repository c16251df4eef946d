/*
 * Sample carousels: two pictures with a handler that does nothing, and one without a handler.
 */
import { HeroBannerCarousel } from "./HeroBannerCarousel.tsx";

const matinee = {
  type: "Image" as const,
  image: "/media/pictures/promotion/matinee.svg",
  altText: "Sunday matinée: under 12s pay less",
  destination: { page: "Films" },
};
/**
 * Keeps the matinée's destination; the single slide leads nowhere because it gets no handler.
 */
const hall = { ...matinee, image: "/media/pictures/promotion/hall.svg", altText: "The large hall" };

export const heroBannerCarouselExamples = {
  "Several pictures": (
    <HeroBannerCarousel carouselItems={[matinee, hall]} onNavigateToItem={() => {}} />
  ),
  "A single one that leads nowhere": <HeroBannerCarousel carouselItems={[hall]} />,
};
