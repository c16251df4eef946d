/*
 * Turns the short card rows of the demo people into payment cards with masked numbers, whose
 * expiry is counted from the chain's current day.
 */
import type { MemberPaymentCard } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { mask } from "../chain/mask.ts";
import { afterDays } from "./afterDays.ts";
import type { Person } from "./people.ts";

/** A card that expires in so many months; its expiry date is as printed on it. */
export const createPaymentCard = (
  chain: Chain,
  id: string,
  { number, type }: { number: string; type: string },
  monthsLeft: number,
): MemberPaymentCard => {
  const [year = 0, month = 0] = afterDays(chain, 0).split("-").map(Number);
  // Counts months from year 0 with January as 0, so that years carry over. In November 2025, 3
  // months left give 2025 * 12 + 10 + 3 = 24313: month 2 of year 26.
  const months = year * 12 + month - 1 + monthsLeft;
  return {
    id,
    cardDetails: {
      maskedCardNumber: mask(number),
      type,
      expiryMonth: (months % 12) + 1,
      expiryYear: Math.floor(months / 12) % 100,
    },
    isUsedForRecurringSubscriptionBilling: false,
  };
};

export const toPaymentCards = (
  chain: Chain,
  { paymentCards = [], subscriptions }: Person,
): MemberPaymentCard[] => {
  // Either subscription is enough, but one billed through a third party doesn't count.
  const paysSubscription = [subscriptions?.current, subscriptions?.future].some(
    (one) =>
      one?.billingDetails.isRecurring && !one.billingDetails.isUsingThirdPartyPaymentProvider,
  );
  return paymentCards.map(([type, digits, monthsLeft], index) => ({
    ...createPaymentCard(
      chain,
      `card-${digits}`,
      { number: digits.padStart(16, "0"), type },
      monthsLeft,
    ),
    isUsedForRecurringSubscriptionBilling: index === 0 && paysSubscription,
  }));
};
