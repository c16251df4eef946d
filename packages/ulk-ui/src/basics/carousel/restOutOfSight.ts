import type { EmblaCarouselType } from "embla-carousel";
import { getAutoplay } from "./useCarouselState.ts";

/**
 * Auto-play goes on where another page covers it or the guest has scrolled on, and an old phone needs its
 * time for what they look at. Returns a function that ends this.
 */
export const restOutOfSight = (engine: EmblaCarouselType) => {
  let isSeen = true;
  let playsWhenSeen = false;
  const observer = new IntersectionObserver((entries) => {
    const autoplay = getAutoplay(engine);
    if (isSeen) playsWhenSeen = autoplay?.isPlaying() ?? false;
    isSeen = entries.at(-1)!.isIntersecting;
    if (!isSeen) autoplay?.stop();
    else if (playsWhenSeen) autoplay?.play();
  });
  observer.observe(engine.rootNode());
  /** With new slides the engine plays again. */
  const stayAtRest = () => {
    if (!isSeen) getAutoplay(engine)?.stop();
  };
  engine.on("reInit", stayAtRest);
  return () => {
    observer.disconnect();
    engine.off("reInit", stayAtRest);
  };
};
