/*
 * Answers which of the member's current and future subscriptions are recurring, by name for the
 * texts and as a yes or no for the removal check.
 */
import {
  getCurrentSubscription,
  getFutureSubscription,
  getSubscription,
} from "ulk-domain/member/account";
import type { MemberSubscription } from "ulk-domain/sales-api/contract";
import type { I18nFormatter } from "../../texts/I18nFormatter.ts";

const getRecurringName = (subscription: MemberSubscription | undefined, i18n: I18nFormatter) => {
  if (!subscription?.billingDetails.isRecurring) return undefined;
  // The member's subscription has just an id, so the name comes from a separate record. If that is
  // not found, the name stays undefined.
  const name = getSubscription(subscription.subscriptionId)?.name;
  return name && i18n.translatable(name);
};

/** The names of the subscriptions that the member's card goes on paying for. */
export const getRecurringSubscriptionNames = (i18n: I18nFormatter) => ({
  currentName: getRecurringName(getCurrentSubscription(), i18n),
  futureName: getRecurringName(getFutureSubscription(), i18n),
});

/**
 * Doesn't go by the names, so a recurring subscription counts even when its record can't be found.
 */
export const isSubscriptionBilled = () =>
  [getCurrentSubscription(), getFutureSubscription()].some(
    (subscription) => subscription?.billingDetails.isRecurring,
  );
