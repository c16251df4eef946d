import type {
  MemberSubscriptionCardStatus,
  SubscriptionStatus,
  TicketRedemptionCard,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { mask } from "../chain/mask.ts";
import { membersOf } from "./members.ts";
import type { MemberEntry } from "./members.ts";

/** A subscription that hasn't started has no card. */
const cardStatus: Partial<Record<SubscriptionStatus, MemberSubscriptionCardStatus>> = {
  Active: "Active",
  Frozen: "Frozen",
  OnHold: "OnHold",
};

/** The card of the member's subscription, as a list that is empty without one. */
const cardOf = ({ id, member }: MemberEntry): TicketRedemptionCard[] => {
  const { subscriptionId, status: subscriptionStatus } = member.subscriptions?.current ?? {};
  const status = subscriptionStatus && cardStatus[subscriptionStatus];
  if (!status) return [];
  return [
    {
      id: `${subscriptionId}-${id}`,
      type: "MemberSubscriptionCard",
      status,
      memberName: member.personalDetails.name,
      maskedCardNumber: mask(member.cards[0]?.cardNumber ?? ""),
      subscriptionId,
    },
  ];
};

/** The member's own card, and those of friends whose subscription is for two. */
export const redemptionCardsOf = (chain: Chain, entry: MemberEntry): TicketRedemptionCard[] => [
  ...cardOf(entry),
  ...entry.friends
    .flatMap((id) => membersOf(chain).get(id) ?? [])
    .flatMap((friend) => cardOf(friend).map((card) => ({ ...card, friendId: friend.id })))
    .filter(({ subscriptionId }) => subscriptionId === "duo"),
];
