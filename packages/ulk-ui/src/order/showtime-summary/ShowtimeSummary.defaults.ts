/*
 * Holds the default settings of the showtime summary and the schema that describes its props. The
 * prop type is derived from the schema, and parts of the schema are built from the defaults, so a
 * change to one of them reaches the others.
 */
import type { ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { FilmThumbnailMediaType } from "../../browsing/films/thumbnail/filmThumbnailProps.ts";
import {
  displayTextValueSchema,
  headingLevelSchema,
  imageSizeSchema,
} from "../../frame/propChecks.ts";
import { checkEach, textsSchema } from "../../frame/settings/textsSchema.ts";
import type { HeadingLevel } from "../../frame/vocabulary.ts";
import { showtimeSummaryTexts } from "./showtimeSummaryTexts.ts";

/**
 * Stands apart from the defaults because the schema takes its keys from here: an image added here
 * is also checked.
 */
const cdnOptions = {
  filmThumbnailImage: { width: 200 },
  filmBackdropImage: { width: 1920 },
  censorRatingIcon: { height: 60 },
  attributeIcon: { height: 40 },
};

/**
 * The cast keeps the heading level from widening to string, which would not fit the prop type.
 */
export const showtimeSummaryDefaults = {
  config: {
    filmThumbnail: { show: true, mediaType: FilmThumbnailMediaType.Poster },
    showOrderTotal: true,
    showSeatsSummary: true,
    showFilmBackdrop: false,
    attributeLegend: { show: true, showLabel: false },
    filmTitle: { headingLevel: "h2" as HeadingLevel },
  },
  displayText: showtimeSummaryTexts,
  assets: {
    siteIconName: "location-pin",
    startsAtIconName: "calendar-clock",
    screenIconName: "screen-wth-seats",
    runtimeIconName: "clock-duration",
    seatIconName: "seat",
  },
  cdnOptions,
};

const { boolean, fn, object, oneOf, optional } = validators;

type Attributes = readonly ShowtimeAttribute[];

/**
 * The optional entries, such as the attribute filter, can be left out, and the filter has no
 * default. Object.keys returns plain strings, so the cast restores the exact keys for the type.
 */
export const showtimeSummarySchema = object({
  config: object({
    filmThumbnail: object({ show: boolean(), mediaType: oneOf(FilmThumbnailMediaType) }),
    showOrderTotal: boolean(),
    /** Once seats are chosen. */
    showSeatsSummary: boolean(),
    showFilmBackdrop: boolean(),
    attributeLegend: object({
      show: boolean(),
      showLabel: optional(boolean()),
      /** Returns the attributes to show. */
      attributeFilterFn: optional(fn<(attributes: Attributes) => Attributes>()),
    }),
    filmTitle: object({ headingLevel: headingLevelSchema }),
  }),
  displayText: textsSchema(showtimeSummaryTexts, {
    attributeLegendModalHelpText: optional(displayTextValueSchema),
  }),
  assets: textsSchema(showtimeSummaryDefaults.assets),
  cdnOptions: object(
    checkEach(Object.keys(cdnOptions) as (keyof typeof cdnOptions)[], imageSizeSchema),
  ),
});
/**
 * Follows the schema, so a prop is added there and not here.
 */
export type ShowtimeSummaryProps = CheckedBy<typeof showtimeSummarySchema>;
