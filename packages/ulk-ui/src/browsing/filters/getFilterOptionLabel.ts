/*
 * Finds the text that stands for a filter option. The value for all is answered directly, and
 * another value goes to the function that labels holds for its key. Some of these look up a record
 * by id and translate its name, others pick a text from the settings.
 */
import { getAttributeById, getEvent, getGenre } from "ulk-domain/browsing";
import { BillingRecurrenceValue } from "ulk-domain/filters";
import type { FilterKey, FilterOption, FilterValue } from "ulk-domain/filters";
import { getSubscription } from "ulk-domain/member/account";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { UlkContextValue } from "../../frame/useUlkContext.ts";
import { allFilterOptionValue } from "./filterOptions.ts";

type LabelSettings = Pick<UlkContextValue, "config" | "displayText" | "i18n">;
type GetLabel = (value: FilterValue, settings: LabelSettings) => string | undefined;

/**
 * Makes a label function from a lookup and a way to pick the name, so that a missing record is
 * handled in one place.
 */
const nameOf =
  <Entity>(
    getRecord: (id: string) => Entity | undefined,
    getName: (record: Entity, settings: LabelSettings) => TranslatableText | string,
  ): GetLabel =>
  (value, settings) => {
    // The lookups take text ids, while a filter value may be a number.
    const record = getRecord(String(value));
    return record && settings.i18n.translatable(getName(record, settings));
  };

/**
 * Typed by FilterKey, so a key added there fails to compile until it has a label here.
 */
const labels: Record<FilterKey, GetLabel> = {
  genre: nameOf(getGenre, ({ name }) => name),
  attribute: nameOf(getAttributeById, ({ name, shortName }, { config }) =>
    config.filter.showFullAttributeName ? name : shortName,
  ),
  event: nameOf(getEvent, ({ name }) => name),
  subscription: nameOf(getSubscription, ({ name }) => name),
  category: (value, { displayText: { film } }) => {
    // Partial, because the value may be one without a text here, which then gives undefined like a
    // missing record.
    const categories: Partial<Record<FilterValue, string>> = {
      NowShowing: film.nowShowingLabel,
      ComingSoon: film.comingSoonLabel,
      AdvanceBooking: film.advanceBookingLabel,
    };
    return categories[value];
  },
  // One month has a text of its own, and 3 fills the template to "3 months". The comparison is
  // strict, so the text "1" would go to the template.
  billingPeriod: (billingPeriodInMonths, { displayText: { filter }, i18n }) =>
    billingPeriodInMonths === 1
      ? filter.oneMonthSubscriptionBillingPeriodLabel
      : i18n.template(filter.subscriptionBillingPeriodLabel, { billingPeriodInMonths }),
  billingRecurrence: (value, { displayText: { filter } }) =>
    value === BillingRecurrenceValue.Recurring
      ? filter.recurringSubscriptionBillingPeriodLabel
      : filter.nonRecurringSubscriptionBillingPeriodLabel,
};

/**
 * What a guest reads for an option of a filter. Undefined for what the chain has no name for any more:
 * a chosen genre stays chosen when its last film is gone. `ulk` is what `useUlkContext` returns.
 */
export const getFilterOptionLabel = (
  key: FilterKey,
  value: FilterValue,
  ulk: LabelSettings,
  allOptionLabel = ulk.displayText.filter.allOptionLabel,
) => (value === allFilterOptionValue ? allOptionLabel : labels[key](value, ulk));

/** The options that have a name, for controls whose values are texts. */
export const getNamedFilterOptions = (
  key: FilterKey,
  options: readonly FilterOption[],
  ulk: LabelSettings,
  allOptionLabel?: string,
) =>
  options.flatMap(({ value }) => {
    const text = getFilterOptionLabel(key, value, ulk, allOptionLabel);
    // An empty list makes flatMap drop an option without a name. Numbers become texts here, so 3
    // is passed on as "3".
    return text === undefined ? [] : [{ value: String(value), text }];
  });
