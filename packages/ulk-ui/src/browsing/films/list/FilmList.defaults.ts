/*
 * Holds the default settings of the film list and the schema that checks them, from which the type
 * of its props is derived. Texts and icons are listed once and used for both, so a new one is
 * added in one place. What concerns trailers, thumbnails, the carousel and the watchlist is taken
 * from their own modules and merged in.
 */
import { FilmSortingMethod } from "ulk-domain/browsing";
import { FilmFilterKey } from "ulk-domain/filters";
import type { FilterValue } from "ulk-domain/filters";
import type { Film } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { carouselConfigSchema } from "../../../basics/carousel/CarouselConfig.ts";
import { imageSizeSchema } from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { trailerButtonChecks, trailerButtonDefaults } from "../../trailers/trailerSettings.ts";
import { filmThumbnailConfig, filmThumbnailConfigSchema } from "../thumbnail/filmThumbnailProps.ts";
import { watchlistEvents } from "../watchlist-button/watchlistEvents.ts";

/** How the films are laid out. */
export const FilmListMode = { Grid: "Grid", Carousel: "Carousel" } as const;
/**
 * Shares its name with the constant, so one import serves as both value and type.
 */
export type FilmListMode = keyof typeof FilmListMode;

/**
 * The `${...}` parts stand in ordinary quotes, so JavaScript leaves them alone and they are filled
 * in when the text is shown. Turning these strings into template literals would break that.
 */
const texts = {
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading films again.",
  noFilmsTitle: "Sorry, there are no films!",
  noFilmsForSelectedSitesTitle: "Sorry, there are no films at your selected cinemas",
  noFilmsForSelectedSitesDescription: "Choose another cinema to view films.",
  noFilmsForFilterOptionTitle: 'There are no "${label}" films.',
  noFilmsForFilterOptionMessage: "Choose another filter option to view films.",
  noFilmsForMultipleFiltersMessage: "There are no results matching the selected filters.",
  noFilmsForFilterClearButtonLabel: "Clear all filters",
  releaseDateFormat: "${date|d|D MMM YYYY}",
};

const icons = {
  noFilmsIconName: "film-info-message",
  noFilmsForFilterOptionIconName: "film-info-message",
  noFilmsForMultipleFiltersIconName: "film-info-message",
  failedToLoadDataIconName: "generic-error-message",
};

/**
 * Used where the page gives no setting of its own. `show: true` comes after the trailer defaults,
 * so it wins over a `show` among them. `events` can be empty because a handler is optional, and
 * settings without a sensible default, such as `siteId` and `filter`, are left out.
 */
export const filmListDefaults = {
  config: {
    mode: FilmListMode.Grid,
    sortingMethod: FilmSortingMethod.Alphabetical,
    carousel: {
      showPositionIndicators: false,
      settings: {
        slidesToScroll: "auto" as const,
        watchDrag: true,
        dragFree: true,
        duration: 60,
      },
    },
    structuredData: { enable: false },
    playTrailerButton: { ...trailerButtonDefaults.config, show: true },
    thumbnail: filmThumbnailConfig,
    showReleaseDate: false,
  },
  displayText: { ...trailerButtonDefaults.displayText, ...texts },
  assets: { ...trailerButtonDefaults.assets, ...icons },
  events: {},
  cdnOptions: { filmThumbnailImage: { width: 250 }, censorRatingIcon: { height: 60 } },
};

const { array, boolean, fn, nonEmptyString, number, object, oneOf, optional, string } = validators;

/**
 * One check serves all four keys below, and each key may be missing.
 */
const filterValues = optional(array<FilterValue>());
/**
 * The keys are the filters that can have fixed or always visible values; another filter key needs
 * its own entry here.
 */
const filterValuesSchema = object({
  [FilmFilterKey.Genre]: filterValues,
  [FilmFilterKey.Attribute]: filterValues,
  [FilmFilterKey.Category]: filterValues,
  [FilmFilterKey.Event]: filterValues,
});

/**
 * Settings that aren't marked optional need a value in `filmListDefaults`, or a page that leaves
 * them out fails the check. A `filter` may be missing as a whole, but once given it needs a
 * `filterId` that isn't empty. `maximumFilms` starts at 1, so 0 is refused; for no limit it is
 * left out.
 */
export const filmListSchema = object({
  /** Only films at this cinema. */
  siteId: optional(nonEmptyString),
  config: object({
    mode: oneOf(FilmListMode),
    /** Gives a film's link its address. */
    filmUrlFactory: optional(fn<(film: Film) => string>()),
    /** Identifies this list to the service that promotes films. */
    componentId: optional(string()),
    maximumFilms: optional(number({ min: 1 })),
    filter: optional(
      object({
        filterId: nonEmptyString,
        /** Values that always apply, and aren't offered. */
        options: optional(filterValuesSchema),
        /** Values that are offered even if no film has them. */
        alwaysVisibleFilterValues: optional(filterValuesSchema),
        /** Only films at the guest's cinemas, once they have chosen some. */
        filterBySelectedSites: optional(boolean()),
      }),
    ),
    /** The order of films that are equal by promotion and priority. */
    sortingMethod: oneOf(FilmSortingMethod),
    carousel: carouselConfigSchema,
    /** Whether search engines are told about the films. */
    structuredData: object({ enable: boolean() }),
    playTrailerButton: object({ ...trailerButtonChecks.config, show: boolean() }),
    thumbnail: filmThumbnailConfigSchema,
    /** Not among films that are now showing. */
    showReleaseDate: optional(boolean()),
  }),
  displayText: textsSchema(texts, trailerButtonChecks.displayText),
  assets: textsSchema(icons, trailerButtonChecks.assets),
  events: object({
    onFilmClicked: optional(fn<(film: Film) => void>()),
    ...watchlistEvents,
    ...trailerButtonChecks.events,
  }),
  cdnOptions: object({ filmThumbnailImage: imageSizeSchema, censorRatingIcon: imageSizeSchema }),
});
/**
 * Derived, so a setting added to the schema is in the props at once, and the two can't drift
 * apart.
 */
export type FilmListProps = CheckedBy<typeof filmListSchema>;
