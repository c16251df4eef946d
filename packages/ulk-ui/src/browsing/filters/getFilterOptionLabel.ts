import { getAttributeById, getEvent, getGenre } from "ulk-domain/browsing";
import { BillingRecurrenceValue } from "ulk-domain/filters";
import type { FilterKey, FilterValue } from "ulk-domain/filters";
import { getSubscription } from "ulk-domain/member/account";
import type { TranslatableText } from "ulk-domain/sales-api/contract";
import type { UlkContextValue } from "../../frame/useUlkContext.ts";
import { allFilterOptionValue } from "./filterOptions.ts";

type LabelSettings = Pick<UlkContextValue, "config" | "displayText" | "i18n">;
type GetLabel = (value: FilterValue, settings: LabelSettings) => string;

const nameOf =
  <Entity>(
    kind: string,
    getRecord: (id: string) => Entity | undefined,
    getName: (record: Entity, settings: LabelSettings) => TranslatableText | string,
  ): GetLabel =>
  (value, settings) => {
    const record = getRecord(String(value));
    if (!record) throw new Error(`Cannot get filter label for ${kind} with ID: '${value}'.`);
    return settings.i18n.translatable(getName(record, settings));
  };

const labels: Record<FilterKey, GetLabel> = {
  genre: nameOf("genre", getGenre, ({ name }) => name),
  attribute: nameOf("attribute", getAttributeById, ({ name, shortName }, { config }) =>
    config.filter.showFullAttributeName ? name : shortName,
  ),
  event: nameOf("event", getEvent, ({ name }) => name),
  subscription: nameOf("subscription", getSubscription, ({ name }) => name),
  category: (value, { displayText: { film } }) => {
    const categories: Partial<Record<FilterValue, string>> = {
      NowShowing: film.nowShowingLabel,
      ComingSoon: film.comingSoonLabel,
      AdvanceBooking: film.advanceBookingLabel,
    };
    const label = categories[value];
    if (!label) throw new Error(`Cannot get filter label for unknown FilmCategory '${value}'.`);
    return label;
  },
  billingPeriod: (billingPeriodInMonths, { displayText: { filter }, i18n }) =>
    billingPeriodInMonths === 1
      ? filter.oneMonthSubscriptionBillingPeriodLabel
      : i18n.template(filter.subscriptionBillingPeriodLabel, { billingPeriodInMonths }),
  billingRecurrence: (value, { displayText: { filter } }) =>
    value === BillingRecurrenceValue.Recurring
      ? filter.recurringSubscriptionBillingPeriodLabel
      : filter.nonRecurringSubscriptionBillingPeriodLabel,
};

/** What a guest reads for an option of a filter. `ulk` is what `useUlkContext` returns. */
export const getFilterOptionLabel = (
  key: FilterKey,
  value: FilterValue,
  ulk: LabelSettings,
  allOptionLabel = ulk.displayText.filter.allOptionLabel,
) => (value === allFilterOptionValue ? allOptionLabel : labels[key](value, ulk));
