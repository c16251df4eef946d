/*
 * Holds the display modes, the default props and the schema of the single filter, from which the
 * props type is derived. The defaults also serve as input to the schema: `textsSchema` takes the
 * default texts and icon names, so a text added there reaches the check as well. What the chosen
 * control receives is the same props plus the options and a callback.
 */
import {
  FilmFilterKey,
  FilterType,
  ShowtimeFilterKey,
  SubscriptionFilterKey,
} from "ulk-domain/filters";
import type { FilterKey, FilterOption, FilterValue } from "ulk-domain/filters";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { imageSizeSchema } from "../../../frame/propChecks.ts";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";

/** `Auto` chooses by the number of options. */
export const SingleFilterDisplayMode = {
  Auto: "Auto",
  PrimaryTab: "PrimaryTab",
  SecondaryTab: "SecondaryTab",
  TertiaryTab: "TertiaryTab",
  Dropdown: "Dropdown",
  Modal: "Modal",
} as const;
/**
 * Shares its name with the constant, so one import gives both the values and the union of their
 * keys.
 */
export type SingleFilterDisplayMode = keyof typeof SingleFilterDisplayMode;

/**
 * The casts widen the values to their whole unions; `displayMode` would otherwise have the type
 * "Auto" alone.
 */
export const singleFilterDefaults = {
  config: {
    filterType: FilterType.Film as FilterType,
    filter: FilmFilterKey.Genre as FilterKey,
    displayMode: SingleFilterDisplayMode.Auto as SingleFilterDisplayMode,
    enableSearch: true,
    showAllOption: true,
  },
  displayText: { modalLabel: "Filter", cancelButtonLabel: "Cancel" },
  assets: { filterModalButtonIconName: "filter" },
  cdnOptions: { attributeIcon: { height: 40 } },
};

const { boolean, nonEmptyString, object, oneOf, optional } = validators;

/**
 * The two optional texts have no default above, so the controls must cope with undefined. `filter`
 * accepts the keys of all three key sets, whichever `filterType` is given.
 */
export const singleFilterSchema = object({
  /** Of a filter that a list of films or showtimes keeps. */
  filterId: nonEmptyString,
  config: object({
    filterType: oneOf(FilterType),
    /** The section that is shown. */
    filter: oneOf<FilterKey>({ ...FilmFilterKey, ...ShowtimeFilterKey, ...SubscriptionFilterKey }),
    displayMode: oneOf(SingleFilterDisplayMode),
    /** In the dropdown. */
    enableSearch: boolean(),
    /** Without it one option is always selected. */
    showAllOption: boolean(),
  }),
  displayText: textsSchema(singleFilterDefaults.displayText, {
    allOptionLabel: optional(nonEmptyString),
    noSearchResultsFoundMessage: optional(nonEmptyString),
  }),
  assets: textsSchema(singleFilterDefaults.assets),
  cdnOptions: object({ attributeIcon: imageSizeSchema }),
});
/**
 * Derived from the schema, so a prop is added there and not here.
 */
export type SingleFilterProps = CheckedBy<typeof singleFilterSchema>;

/** Props of what shows the options. */
export interface SingleFilterOptionsProps extends SingleFilterProps {
  /**
   * Already includes the option for all, if there is one.
   */
  options: readonly FilterOption[];
  /**
   * Expects the value of one of `options`, in its own type and not as text.
   */
  onChoose: (value: FilterValue) => void;
}
