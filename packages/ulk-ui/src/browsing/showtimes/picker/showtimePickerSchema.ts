import { FilmSortingMethod } from "ulk-domain/browsing";
import type { Film, Showtime, ShowtimeAttribute } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import {
  displayTextValueSchema,
  headingLevelSchema,
  imageSizeSchema,
} from "../../../frame/propChecks.ts";
import { checkEach, textsSchema } from "../../../frame/settings/textsSchema.ts";
import { FilmSynopsisLength } from "../../../frame/vocabulary.ts";
import { FilmThumbnailMediaType } from "../../films/thumbnail/filmThumbnailProps.ts";
import { watchlistEvents } from "../../films/watchlist-button/watchlistEvents.ts";
import { trailerButtonChecks } from "../../trailers/trailerSettings.ts";
import { showtimePickerDefaults } from "./ShowtimePicker.defaults.ts";

const { any, array, boolean, fn, nonEmptyString, number, object, oneOf, optional, string } =
  validators;

const filterValues = optional(array({ items: any([nonEmptyString, number()]) }));

/** For the `config` of each picker, which may have more. */
export const showtimePickerConfigFields = {
  /** What is shown of each film above its showtimes. */
  filmDetails: object({
    show: boolean(),
    mediaType: oneOf(FilmThumbnailMediaType),
    headingLevel: headingLevelSchema,
  }),
  filmSynopsisLength: oneOf(FilmSynopsisLength),
  /** Without a heading level the cinemas aren't named. */
  siteDetails: object({ show: boolean(), headingLevel: optional(headingLevelSchema) }),
  /** For showtimes that are grouped by date. */
  showtimeList: object({ dateHeadingLevel: headingLevelSchema }),
  showtimeUrlFactory: optional(fn<(showtime: Showtime) => string>()),
  showScreenName: boolean(),
  filmUrlFactory: optional(fn<(film: Film) => string>()),
  attributeLegend: object({
    show: boolean(),
    /** Leaves out attributes that need no explanation. */
    attributeFilterFn:
      optional(fn<(attributes: readonly ShowtimeAttribute[]) => readonly ShowtimeAttribute[]>()),
  }),
  customFilmActions: object({ show: boolean() }),
  /** Below the films, and below a message in their place. */
  actionButton: object({ show: boolean(), showOnMessage: boolean() }),
  playTrailerButton: object({ show: boolean(), ...trailerButtonChecks.config }),
  /** The stored filter that applies to the showtimes, and values that it always has. */
  filter: optional(
    object({
      filterId: nonEmptyString,
      options: optional(
        object({ genre: filterValues, attribute: filterValues, event: filterValues }),
      ),
    }),
  ),
  /** Lets the marketing rules promote films in this place. */
  componentId: optional(nonEmptyString),
  filmActionLink: object({ show: boolean(), urlFactory: optional(fn<(film: Film) => string>()) }),
  sortingMethod: optional(oneOf(FilmSortingMethod)),
};

/** For those fields of a picker's `displayText` that aren't plain texts. */
export const showtimePickerTextFields = {
  ...trailerButtonChecks.displayText,
  /** Empty for a clock of 24 hours. */
  showtimeAmPmFormat: string(),
  attributeLegendModalHelpText: optional(displayTextValueSchema),
  actionButtonLabel: optional(nonEmptyString),
};

export const showtimePickerAssetsSchema = textsSchema(
  showtimePickerDefaults.assets,
  trailerButtonChecks.assets,
);

export const showtimePickerCdnOptionsSchema = object(
  checkEach(
    [
      "censorRatingIcon",
      "filmThumbnailImage",
      "attributeIcon",
      "heroAttributeIcon",
      "promotedAttributeIcon",
    ],
    imageSizeSchema,
  ),
);

const filmHandler = optional(fn<(film: Film) => void>());

/** For the `events` of each picker, which may have more. */
export const showtimePickerEventFields = {
  ...watchlistEvents,
  ...trailerButtonChecks.events,
  onShowtimeClicked: optional(fn<(showtime: Showtime) => void>()),
  onFilmClicked: filmHandler,
  onActionButtonClicked: optional(fn<() => void>()),
  onFilmActionLinkClicked: filmHandler,
};

/** What both pickers are given. */
const schema = object({
  config: object(showtimePickerConfigFields),
  displayText: textsSchema(showtimePickerDefaults.displayText, showtimePickerTextFields),
  assets: showtimePickerAssetsSchema,
  cdnOptions: showtimePickerCdnOptionsSchema,
  events: object(showtimePickerEventFields),
});
export type ShowtimePickerSettings = CheckedBy<typeof schema>;
