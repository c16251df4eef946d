/*
 * Describes subscriptions, the ways to bill them and a member's own subscription. Billing options
 * and member subscriptions refer to a subscription by subscriptionId and don't contain its name,
 * which has to be looked up in the Subscription.
 */
import type { MonetaryValue, TranslatableText } from "./shared.ts";

export const SubscriptionStatus = {
  Active: "Active",
  Frozen: "Frozen",
  OnHold: "OnHold",
  NotStarted: "NotStarted",
} as const;
export type SubscriptionStatus = keyof typeof SubscriptionStatus;

export const SubscriptionAction = {
  Purchase: "Purchase",
  Reactivate: "Reactivate",
} as const;
export type SubscriptionAction = keyof typeof SubscriptionAction;

/**
 * Names and values differ here, so the type is built from the values and not from the keys:
 * billingPeriodInMonths accepts 1, 2, 3, 4, 6 or 12, and 5 doesn't compile.
 */
export const SubscriptionBillingPeriod = {
  OneMonth: 1,
  TwoMonths: 2,
  ThreeMonths: 3,
  FourMonths: 4,
  SixMonths: 6,
  TwelveMonths: 12,
} as const;
export type SubscriptionBillingPeriod =
  (typeof SubscriptionBillingPeriod)[keyof typeof SubscriptionBillingPeriod];

export const FutureRecurringCreationStatus = {
  NotStarted: "NotStarted",
  Pending: "Pending",
  Failed: "Failed",
  Completed: "Completed",
} as const;
export type FutureRecurringCreationStatus = keyof typeof FutureRecurringCreationStatus;

export interface Subscription {
  id: string;
  name: TranslatableText;
}

export interface SubscriptionBillingOption {
  id: string;
  subscriptionId: string;
  billingPeriodInMonths: SubscriptionBillingPeriod;
  isRecurring: boolean;
}

export interface MemberSubscription {
  subscriptionId: string;
  status: SubscriptionStatus;
  expiresAt?: string;
  billingDetails: {
    isRecurring: boolean;
    isUsingThirdPartyPaymentProvider: boolean;
    billingError?: string;
    reactivationPrice?: MonetaryValue;
  };
}
