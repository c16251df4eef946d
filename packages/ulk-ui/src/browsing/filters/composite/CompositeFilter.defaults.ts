/*
 * Describes the settings of the composite filter twice: as a schema, from which the prop types are
 * derived, and as default values. The config is a union of three shapes told apart by filterType,
 * each with the section keys of its type. The defaults are looked up by the same filterType, so
 * that type and sections fit together.
 */
import {
  FilmFilterKey,
  FilterType,
  ShowtimeFilterKey,
  SubscriptionFilterKey,
} from "ulk-domain/filters";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { headingLevelSchema, imageSizeSchema } from "../../../frame/propChecks.ts";
import { checkEach, textsSchema } from "../../../frame/settings/textsSchema.ts";

/** `Auto` is inline on screens from 1200 pixels on, and a modal on narrower ones. */
export const CompositeFilterDisplayMode = {
  Auto: "Auto",
  Inline: "Inline",
  Modal: "Modal",
} as const;
/**
 * Shares its name with the constant, so one import serves as value and as type. Being built from
 * the keys, it relies on each key being equal to its value.
 */
export type CompositeFilterDisplayMode = keyof typeof CompositeFilterDisplayMode;

/**
 * The title of a section is looked up by joining its filter key and "FilterLabel", so genre finds
 * genreFilterLabel. A new filter key needs a text here that follows this pattern.
 */
const displayText = {
  filterTitleLabel: "Filter",
  genreFilterLabel: "Genre",
  attributeFilterLabel: "Experience",
  categoryFilterLabel: "Category",
  eventFilterLabel: "Event",
  billingPeriodFilterLabel: "Billing period",
  billingRecurrenceFilterLabel: "Billing type",
  subscriptionFilterLabel: "Subscription",
  modalTriggerButtonLabel: "Filter by",
  accordionHeaderClearFiltersButtonLabel: "Clear filters",
  modalCancelButtonLabel: "Cancel",
  modalApplyButtonLabel: "Apply",
  modalClearFiltersButtonLabel: "Clear",
  selectFiltersMessage: "Select filters to update results",
  resultCountMessage: "${count} film result(s) found",
};
const assets = { filterModalButtonIconName: "filter" };

const { any, boolean, isEqualTo, nonEmptyString, number, object, oneOf, optional } = validators;

/**
 * All three fields are required, but a caller can leave some to the defaults, as the test does
 * when it gives isMultiselect alone.
 */
const sectionSchema = object({
  enabled: boolean(),
  /** Its place among the sections. */
  index: number(),
  /** By checkboxes; otherwise by radio buttons, of which the first is for all. */
  isMultiselect: boolean(),
});

/**
 * Spread into each of the three shapes below, so a setting added here applies to every filterType.
 * The anchoring is optional because the defaults don't set it.
 */
const commonConfig = {
  displayMode: oneOf(CompositeFilterDisplayMode),
  isFilterModalAnchoredToTop: optional(boolean()),
  filterTitleHeadingLevel: headingLevelSchema,
  filterSectionTitleHeadingLevel: headingLevelSchema,
};

export const compositeFilterSchema = object({
  /** Of a filter that a list of films or showtimes keeps. */
  filterId: nonEmptyString,
  config: any([
    object({
      ...commonConfig,
      filterType: isEqualTo(FilterType.Film),
      filters: object(checkEach(Object.values(FilmFilterKey), sectionSchema)),
    }),
    object({
      ...commonConfig,
      filterType: isEqualTo(FilterType.Showtime),
      filters: object(checkEach(Object.values(ShowtimeFilterKey), sectionSchema)),
    }),
    object({
      ...commonConfig,
      filterType: isEqualTo(FilterType.Subscription),
      filters: object(checkEach(Object.values(SubscriptionFilterKey), sectionSchema)),
    }),
  ]),
  displayText: textsSchema(displayText, {
    /** By default the one that all filters share. */
    allFilterOptionLabel: optional(nonEmptyString),
  }),
  assets: textsSchema(assets),
  cdnOptions: object({ attributeIcon: imageSizeSchema }),
});
export type CompositeFilterProps = CheckedBy<typeof compositeFilterSchema>;
type Config = CompositeFilterProps["config"];

/**
 * The const assertion keeps "h2" and "h3" as literal types instead of widening them to string.
 */
const common = {
  displayMode: CompositeFilterDisplayMode.Auto,
  filterTitleHeadingLevel: "h2",
  filterSectionTitleHeadingLevel: "h3",
} as const;
const severalAt = (index: number) => ({ enabled: true, index, isMultiselect: true });
const oneAt = (index: number) => ({ enabled: true, index, isMultiselect: false });

/**
 * The indexes are only compared when sections are sorted, so gaps do no harm: 0, 1 and 3 for
 * showtimes still give genre, attribute, event. The keys are plain strings, so a lookup can find
 * nothing, and getCompositeFilterDefaults then falls back to Film.
 */
const configs: Record<string, Config> = {
  Film: {
    ...common,
    filterType: FilterType.Film,
    filters: {
      genre: severalAt(0),
      attribute: severalAt(1),
      category: oneAt(2),
      event: severalAt(3),
    },
  },
  Showtime: {
    ...common,
    filterType: FilterType.Showtime,
    filters: { genre: severalAt(0), attribute: severalAt(1), event: severalAt(3) },
  },
  Subscription: {
    ...common,
    filterType: FilterType.Subscription,
    filters: { billingPeriod: oneAt(0), billingRecurrence: oneAt(1), subscription: severalAt(2) },
  },
};
const cdnOptions = { attributeIcon: { height: 40 } };

/** The sections depend on what is filtered; by default films. */
export const getCompositeFilterDefaults = (given: { config?: { filterType?: FilterType } }) => ({
  config: configs[given.config?.filterType ?? FilterType.Film] ?? configs.Film,
  displayText,
  assets,
  cdnOptions,
});
