/*
 * Brings a signed-in member's account up to date from the subscription of a completed order: first
 * the payment switch that a reactivation may need, then the payment cards.
 */
import { logger } from "../../logger/logger.ts";
import { loadMemberPaymentCards } from "../../member/account/memberCards.ts";
import { getCurrentSubscription } from "../../member/account/memberSubscriptions.ts";
import { switchSubscriptionToWexelPayment } from "../../member/account/switchSubscriptionToWexelPayment.ts";
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import type { Order } from "../../sales-api/contract/orders.ts";
import { SubscriptionAction } from "../../sales-api/contract/subscriptions.ts";

/** Switches a reactivated subscription to payment through the chain, and reloads the cards. */
export const handleSubscriptionOrderCompletion = async ({ subscription }: Readonly<Order>) => {
  if (!isMemberSignedIn()) return;
  try {
    const isReactivated = subscription?.action === SubscriptionAction.Reactivate;
    // With another action, or a subscription that isn't paid through a third party, only the cards
    // are reloaded.
    if (isReactivated && getCurrentSubscription()?.billingDetails.isUsingThirdPartyPaymentProvider)
      await switchSubscriptionToWexelPayment();
    await loadMemberPaymentCards(true);
  } catch (error) {
    // The caller doesn't learn of a failure here, and one in the switch also skips the reload.
    logger.error("Could not handle subscription order completion.", error);
  }
};
