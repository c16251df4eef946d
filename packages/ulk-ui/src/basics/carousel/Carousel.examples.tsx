/*
 * Shows the carousel with and without indicators, with a single slide, disabled, and playing by
 * itself.
 */
import { Carousel } from "./Carousel.tsx";

const films = ["Ferry to Sandholm", "The Lighthouse Keeper's Niece", "Storm", "Low Tide", "Wreck"];
/**
 * The slides hold only text, so they get a fixed size.
 */
const slides = films.map((film) => (
  <li key={film} style={{ width: 160, height: 90, background: "var(--color-stock)" }}>
    {film}
  </li>
));

/**
 * Slides are counted from 0, so `scrollToSlide: 2` starts at the third.
 */
export const carouselExamples = {
  "More than fits": <Carousel>{slides}</Carousel>,
  "Starts at the third slide, with position indicators": (
    <Carousel config={{ showPositionIndicators: true, scrollToSlide: 2 }}>{slides}</Carousel>
  ),
  "A single slide": <Carousel>{slides.slice(0, 1)}</Carousel>,
  Disabled: <Carousel disabled>{slides}</Carousel>,
  "Auto-play": (
    <Carousel
      config={{
        showPositionIndicators: true,
        autoPlay: { enabled: true, delay: 4000, showToggle: true },
      }}
    >
      {slides}
    </Carousel>
  ),
};
