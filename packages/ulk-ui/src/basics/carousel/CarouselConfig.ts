import type { EmblaCarouselType } from "embla-carousel";
import { validators } from "ulk-domain/validation";

const { any, boolean, isEqualTo, number, object, objectOf, oneOf, optional } = validators;

const CarouselAlign = { Start: "start", Center: "center" } as const;
type CarouselAlign = (typeof CarouselAlign)[keyof typeof CarouselAlign];

export interface CarouselSettings {
  /** "auto" scrolls by as many as fit. */
  slidesToScroll: number | "auto";
  /** Whether it can be dragged. */
  watchDrag?: boolean;
  /** Whether it may stop between slides. */
  dragFree?: boolean;
  loop?: boolean;
  /** From 20 (fast) to 60 (slow). */
  duration?: number;
  /** Other settings by media query. */
  breakpoints?: Record<string, Partial<CarouselSettings>>;
  align?: CarouselAlign;
}

export interface CarouselConfig {
  settings?: CarouselSettings;
  /** Override `settings` on touch screens. */
  touchSettings?: CarouselSettings;
  /** Index of the slide to start at. */
  scrollToSlide?: number;
  showPositionIndicators?: boolean;
  /** `delay` is in milliseconds. */
  autoPlay?: { enabled: boolean; delay: number; showToggle?: boolean };
  /** Called when the carousel is ready, and after each resize. */
  onInit?: (engine: EmblaCarouselType) => void;
}

const carouselSettingsSchema = object({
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
