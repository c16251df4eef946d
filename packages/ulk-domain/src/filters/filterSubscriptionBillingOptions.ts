/*
 * Picks the billing options that a subscription filter lets through, by matching the period,
 * recurrence and subscription of each against the filter's sections.
 */
import type { SubscriptionBillingOption } from "../sales-api/contract/subscriptions.ts";
import { BillingRecurrenceValue } from "../stores/Filter.ts";
import type { FilterValue, SubscriptionFilter, SubscriptionFilterKey } from "../stores/Filter.ts";
import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { matchesFilterSections } from "./filterSections.ts";

/**
 * Each value is wrapped in a list because sections are matched against lists. The boolean becomes
 * one of two named values, so that either can be offered as an option.
 */
const getBillingOptionFilterValues = ({
  billingPeriodInMonths,
  isRecurring,
  subscriptionId,
}: SubscriptionBillingOption): Record<SubscriptionFilterKey, readonly FilterValue[]> => ({
  billingPeriod: [billingPeriodInMonths],
  billingRecurrence: [
    isRecurring ? BillingRecurrenceValue.Recurring : BillingRecurrenceValue.NonRecurring,
  ],
  subscription: [subscriptionId],
});

/** Those of the filter's billing options that pass; none while they are not loaded. */
export const filterSubscriptionBillingOptions = selector(
  ({ baseData, sections }: SubscriptionFilter) => {
    const billingOptions = getLastPayload(stores.salesData.data.subscriptionBillingOptionsById);
    // Goes through the loaded options rather than the base data, so the result has their order,
    // and an id without a loaded option is passed over.
    return Object.values(billingOptions ?? {}).filter(
      (option) =>
        baseData.includes(option.id) &&
        matchesFilterSections(sections, getBillingOptionFilterValues(option)),
    );
  },
);
