/*
 * Defines the thumbnail's props as a schema and derives their type from it, so the run-time check
 * and the compiler agree. The defaults stand beside it and have to be kept in step by hand.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { imageSizeSchema } from "../../../frame/propChecks.ts";
import { watchlistEventsSchema } from "../watchlist-button/watchlistEvents.ts";

/**
 * The object serves as the list of allowed values for the schema, and the type of the same name is
 * taken from its keys.
 */
export const FilmThumbnailMediaType = {
  Poster: "Poster",
  Still: "Still",
  Backdrop: "Backdrop",
} as const;
export type FilmThumbnailMediaType = keyof typeof FilmThumbnailMediaType;

const { boolean, object, oneOf, optional } = validators;

/**
 * The cast keeps mediaType open to all three types, where plain inference would make it any
 * string.
 */
export const filmThumbnailConfig = {
  mediaType: "Poster" as FilmThumbnailMediaType,
  isDisabled: false,
  showGlow: false,
  showWatchlistButton: true,
};

export const filmThumbnailConfigSchema = object({
  mediaType: oneOf(FilmThumbnailMediaType),
  isDisabled: optional(boolean()),
  /** Puts a larger, pale copy behind the picture. */
  showGlow: optional(boolean()),
  /** Only if the app has a watchlist. */
  showWatchlistButton: boolean(),
});

export const filmThumbnailDefaults = {
  config: filmThumbnailConfig,
  events: {},
  cdnOptions: { filmThumbnailImage: { width: 200 } },
};

export const filmThumbnailSchema = object({
  config: filmThumbnailConfigSchema,
  events: watchlistEventsSchema,
  cdnOptions: object({ filmThumbnailImage: imageSizeSchema }),
});
export type FilmThumbnailProps = CheckedBy<typeof filmThumbnailSchema>;
