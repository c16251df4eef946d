export const FilterType = {
  Film: "Film",
  Showtime: "Showtime",
  Subscription: "Subscription",
} as const;
export type FilterType = keyof typeof FilterType;

export const FilmFilterKey = {
  Genre: "genre",
  Attribute: "attribute",
  Category: "category",
  Event: "event",
} as const;
export type FilmFilterKey = (typeof FilmFilterKey)[keyof typeof FilmFilterKey];

export const ShowtimeFilterKey = {
  Genre: "genre",
  Attribute: "attribute",
  Event: "event",
} as const;
export type ShowtimeFilterKey = (typeof ShowtimeFilterKey)[keyof typeof ShowtimeFilterKey];

export const SubscriptionFilterKey = {
  BillingPeriod: "billingPeriod",
  BillingRecurrence: "billingRecurrence",
  Subscription: "subscription",
} as const;
export type SubscriptionFilterKey =
  (typeof SubscriptionFilterKey)[keyof typeof SubscriptionFilterKey];

export const BillingRecurrenceValue = { NonRecurring: 0, Recurring: 1 } as const;
export type BillingRecurrenceValue =
  (typeof BillingRecurrenceValue)[keyof typeof BillingRecurrenceValue];

/** An id, a film category, a number of months or a billing recurrence. */
export type FilterValue = string | number;

export interface FilterOption {
  value: FilterValue;
  selected: boolean;
}

export interface FilterSection {
  options: FilterOption[];
  /** Values that always apply and are never offered. */
  fixed: FilterValue[];
  clearable: boolean;
}

interface FilterOf<Type extends FilterType, Key extends string> {
  id: string;
  type: Type;
  sections: Record<Key, FilterSection>;
  /** The ids of the records that the options were last taken from. */
  baseData: string[];
}

export interface FilmFilter extends FilterOf<"Film", FilmFilterKey> {
  /** The cinemas whose films are listed; without them those of all. */
  siteIds?: string[];
}
export type ShowtimeFilter = FilterOf<"Showtime", ShowtimeFilterKey>;
export type SubscriptionFilter = FilterOf<"Subscription", SubscriptionFilterKey>;
export type Filter = FilmFilter | ShowtimeFilter | SubscriptionFilter;

export interface FilterOfType {
  Film: FilmFilter;
  Showtime: ShowtimeFilter;
  Subscription: SubscriptionFilter;
}

export type FilterKey = FilmFilterKey | ShowtimeFilterKey | SubscriptionFilterKey;

/** Identifies a filter in the store. */
export interface FilterReference {
  id: string;
  type: FilterType;
}

/** Some values for some sections of a filter. */
export type FilterValues<Key extends string> = Partial<Record<Key, readonly FilterValue[]>>;
