import { getMember } from "./memberDetails.ts";

const getMemberSubscriptions = () => getMember()?.subscriptions ?? undefined;

export const getCurrentSubscription = () => getMemberSubscriptions()?.current ?? undefined;

/** It starts when the current one ends. */
export const getFutureSubscription = () => getMemberSubscriptions()?.future ?? undefined;

/** Their record may be there without any in it. */
export const hasSubscriptions = () => Boolean(getCurrentSubscription() ?? getFutureSubscription());

/** Whether the member goes on paying until they cancel. */
export const hasRecurringSubscription = () => {
  const [current, future] = [getCurrentSubscription(), getFutureSubscription()];
  const isCurrentRecurring = current?.billingDetails.isRecurring && !current.expiresAt;
  return Boolean(isCurrentRecurring || future?.billingDetails.isRecurring);
};
