import { Carousel } from "./Carousel.tsx";

const films = ["Ferry to Sandholm", "The Lighthouse Keeper's Niece", "Storm", "Low Tide", "Wreck"];
const slides = films.map((film) => (
  <li key={film} style={{ width: 160, height: 90, background: "var(--color-stock)" }}>
    {film}
  </li>
));

export const carouselExamples = {
  "More than fits": <Carousel>{slides}</Carousel>,
  "Begins further on, and says where it stands": (
    <Carousel config={{ showPositionIndicators: true, scrollToSlide: 2 }}>{slides}</Carousel>
  ),
  "A single slide": <Carousel>{slides.slice(0, 1)}</Carousel>,
  "Not to be moved": <Carousel disabled>{slides}</Carousel>,
  "Plays by itself": (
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
