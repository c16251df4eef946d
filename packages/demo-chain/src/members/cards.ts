/*
 * Turns a person's row into the cards they can pay with: payment cards whose expiry is counted
 * from the chain's opening, and subscription cards that redeem tickets. Card numbers pass through
 * the mask on the way out. One builder makes the redemption card of the member and of each friend,
 * and yields nothing where the current subscription has no usable status.
 */
import type {
  MemberPaymentCard,
  MemberSubscriptionCardStatus,
  SubscriptionStatus,
  TicketRedemptionCard,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { mask } from "../chain/mask.ts";
import { afterDays } from "./afterDays.ts";
import { people } from "./people.ts";
import type { Person } from "./people.ts";

export const toPaymentCards = (
  chain: Chain,
  { paymentCards = [], subscriptions }: Person,
): MemberPaymentCard[] => {
  // Either subscription is enough, but it must recur and not be billed through a third party.
  const paysSubscription = [subscriptions?.current, subscriptions?.future].some(
    (one) =>
      one?.billingDetails.isRecurring && !one.billingDetails.isUsingThirdPartyPaymentProvider,
  );
  const [year = 0, month = 0] = afterDays(chain, 0).split("-").map(Number);
  return paymentCards.map(([type, digits, monthsLeft], index) => {
    // Counts months from year 0, so that adding some carries over into the next year. Opened in
    // November 2025 with 3 months left: 24300 + 10 + 3 = 24313, which gives month 2 and year 2026,
    // shown as 26.
    const months = year * 12 + month - 1 + monthsLeft;
    return {
      id: `card-${digits}`,
      cardDetails: {
        maskedCardNumber: mask(digits.padStart(16, "0")),
        type,
        expiryMonth: (months % 12) + 1,
        // As it stands on the card.
        expiryYear: Math.floor(months / 12) % 100,
      },
      isUsedForRecurringSubscriptionBilling: index === 0 && paysSubscription,
    };
  });
};

/** A subscription that has not begun pays for nothing. */
const cardStatus: Partial<Record<SubscriptionStatus, MemberSubscriptionCardStatus>> = {
  Active: "Active",
  Frozen: "Frozen",
  OnHold: "OnHold",
};

const toRedemptionCard = ({ id, name, cardNumber, subscriptions }: Person) => {
  const { subscriptionId, status } = subscriptions?.current ?? {};
  const card: TicketRedemptionCard = {
    id: `${subscriptionId}-${id}`,
    type: "MemberSubscriptionCard",
    status: status && cardStatus[status],
    memberName: name,
    maskedCardNumber: mask(cardNumber),
    subscriptionId,
  };
  // Without a current subscription the id above would contain "undefined", but then there is no
  // status either and the card is dropped.
  return card.status ? card : undefined;
};

const isShared = ({ subscriptions }: Person) => subscriptions?.current?.subscriptionId === "duo";

/** The card of the member's subscription, and those of friends whose subscription is for two. */
export const toRedemptionCards = (person: Person): TicketRedemptionCard[] => {
  const own = toRedemptionCard(person);
  // These come in the order of `people`, not in that of the member's own list of friends.
  const friends = people.filter((one) => person.friends?.includes(one.id) && isShared(one));
  return [
    ...(own ? [own] : []),
    ...friends.flatMap((friend) => {
      const card = toRedemptionCard(friend);
      return card ? [{ ...card, friendId: friend.id }] : [];
    }),
  ];
};
