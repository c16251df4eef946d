import type { EmblaCarouselType } from "embla-carousel";
import { validators } from "ulk-domain/validation";

const { any, boolean, isEqualTo, number, object, objectOf, oneOf, optional } = validators;

export const CarouselAlign = { Start: "start", Center: "center" } as const;
export type CarouselAlign = (typeof CarouselAlign)[keyof typeof CarouselAlign];

export interface CarouselSettings {
  /** "auto" scrolls by as many as fit. */
  slidesToScroll: number | "auto";
  /** Whether it can be dragged. */
  watchDrag?: boolean;
  /** Whether it may come to rest between slides. */
  dragFree?: boolean;
  loop?: boolean;
  /** From 20, quick, to 60. */
  duration?: number;
  /** Other settings by media query. */
  breakpoints?: Record<string, Partial<CarouselSettings>>;
  align?: CarouselAlign;
}

export interface CarouselConfig {
  settings?: CarouselSettings;
  /** Laid over the others on devices that are touched. */
  touchSettings?: CarouselSettings;
  /** Index of a slide to begin with. */
  scrollToSlide?: number;
  showPositionIndicators?: boolean;
  /** `delay` is in milliseconds. */
  autoPlay?: { enabled: boolean; delay: number; showToggle?: boolean };
  /** Called when the carousel stands, and after every change of its size. */
  onInit?: (engine: EmblaCarouselType) => void;
}

export const carouselSettingsSchema = object({
  slidesToScroll: any([number(), isEqualTo("auto")]),
  watchDrag: optional(boolean()),
  dragFree: optional(boolean()),
  loop: optional(boolean()),
  duration: optional(number({ min: 20, max: 60 })),
  breakpoints: optional(objectOf(objectOf<never>(() => true))),
  align: optional(oneOf(CarouselAlign)),
});

export const carouselConfigSchema = object({
  settings: optional(carouselSettingsSchema),
  touchSettings: optional(carouselSettingsSchema),
  scrollToSlide: optional(number()),
  showPositionIndicators: optional(boolean()),
  autoPlay: optional(
    object({
      enabled: boolean(),
      delay: number({ min: 1000 }),
      showToggle: optional(boolean()),
    }),
  ),
});
