/*
 * Defines which settings a hero banner takes, their defaults and their checks. A banner either
 * names its film or asks for a position among a component's promoted films, and the type decides
 * between the two. Everything else is common to both, so it is written once and spread into each
 * variant. The props types are derived from the schemas and change with them.
 */
import type { Film } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { imageSizeSchema } from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";
import { trailerButtonChecks, trailerButtonDefaults } from "../../trailers/trailerSettings.ts";

/**
 * Each key equals its value. The type below is made from the keys, while props carry the values,
 * so the two have to stay the same.
 */
export const FilmHeroBannerType = {
  /** Shows the given film. */
  Normal: "Normal",
  /** Shows the film that a component's promoted films have at one position. */
  Fenra: "Fenra",
} as const;
export type FilmHeroBannerType = keyof typeof FilmHeroBannerType;

export const FilmHeroBannerMediaType = {
  Advertisement: "Advertisement",
  Backdrop: "Backdrop",
  Still: "Still",
} as const;
export type FilmHeroBannerMediaType = keyof typeof FilmHeroBannerMediaType;

/**
 * Takes the play button's label out of the defaults and keeps the other trailer texts.
 */
const { playTrailerButtonLabel: _, ...trailerTexts } = trailerButtonDefaults.displayText;

const texts = {
  actionButtonLabel: "View showtimes",
  failedToLoadDataTitle: "Sorry, something went wrong.",
  failedToLoadDataMessage: "Refresh your browser to try loading the film banner again.",
};
const icons = { failedToLoadDataIconName: "generic-error-message" };

/**
 * What both types share. The banner's own show and showLabel come after the trailer defaults and
 * so win over them.
 */
export const filmHeroBannerDefaults = {
  config: {
    mediaType: FilmHeroBannerMediaType.Backdrop,
    actionButton: { show: true },
    playTrailerButton: { ...trailerButtonDefaults.config, showLabel: false, show: true },
  },
  displayText: { ...trailerTexts, ...texts },
  assets: { ...trailerButtonDefaults.assets, ...icons },
  events: {},
  cdnOptions: { heroBannerImage: { width: 1920 }, censorRatingIcon: { height: 60 } },
};

/**
 * The last two are optional because a Normal banner has neither.
 */
type Defaults = typeof filmHeroBannerDefaults & {
  type: FilmHeroBannerType;
  componentId?: string;
  sequenceIndex?: number;
};

/**
 * Looks at the props as given, where the type may still be missing; that means Normal. A Fenra
 * banner with nothing else gets position 0 of "Hero". A Normal banner gets no default for filmId,
 * so it has to be given.
 */
export const getFilmHeroBannerDefaults = (given: { type?: FilmHeroBannerType }): Defaults =>
  given.type === FilmHeroBannerType.Fenra
    ? { ...filmHeroBannerDefaults, type: given.type, componentId: "Hero", sequenceIndex: 0 }
    : { ...filmHeroBannerDefaults, type: FilmHeroBannerType.Normal };

const { any, boolean, fn, isEqualTo, nonEmptyString, number, object, oneOf, optional } = validators;

const common = {
  config: object({
    mediaType: oneOf(FilmHeroBannerMediaType),
    actionButton: object({ show: boolean() }),
    playTrailerButton: object({ ...trailerButtonChecks.config, show: boolean() }),
  }),
  displayText: textsSchema(texts, trailerButtonChecks.displayText),
  assets: textsSchema(icons, trailerButtonChecks.assets),
  events: object({
    onActionButtonClicked: optional(fn<(film: Film) => void>()),
    ...trailerButtonChecks.events,
  }),
  cdnOptions: object({ heroBannerImage: imageSizeSchema, censorRatingIcon: imageSizeSchema }),
};

/**
 * Gives the shared settings a type of their own, without the fields that choose a film.
 */
const commonSchema = object(common);
export type FilmHeroBannerSettings = CheckedBy<typeof commonSchema>;

/**
 * The type tells the variants apart, so checking it also narrows the props to filmId or to
 * componentId and sequenceIndex.
 */
export const filmHeroBannerSchema = any([
  object({ type: isEqualTo(FilmHeroBannerType.Normal), filmId: nonEmptyString, ...common }),
  object({
    type: isEqualTo(FilmHeroBannerType.Fenra),
    /** Identifies the banner to the service that promotes films. */
    componentId: nonEmptyString,
    /** From 0. */
    sequenceIndex: number({ min: 0 }),
    ...common,
  }),
]);
export type FilmHeroBannerProps = CheckedBy<typeof filmHeroBannerSchema>;
