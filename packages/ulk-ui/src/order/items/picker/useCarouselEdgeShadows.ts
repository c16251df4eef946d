import type { EmblaCarouselType } from "embla-carousel";
import { useEffect, useState } from "react";
import { getHiddenWidths } from "../../../basics/carousel/engineInternals.ts";

/** In pixels. */
const itemPickerCarouselMaxShadowWidth = 60;

/** The widths of the shadows at the edges of a carousel, narrower near its ends. */
export const useCarouselEdgeShadows = () => {
  const [carousel, setCarousel] = useState<EmblaCarouselType>();
  const [widths, setWidths] = useState({ left: 0, right: 0 });

  useEffect(() => {
    if (!carousel) return undefined;
    const update = () => {
      const { left, right } = getHiddenWidths(carousel);
      const toWidth = (distance: number) =>
        Math.min(Math.max(distance, 0), itemPickerCarouselMaxShadowWidth);
      setWidths({ left: toWidth(left), right: toWidth(right) });
    };
    update();
    carousel.on("scroll", update).on("reInit", update);
    return () => void carousel.off("scroll", update).off("reInit", update);
  }, [carousel]);

  return { ...widths, setCarousel };
};
