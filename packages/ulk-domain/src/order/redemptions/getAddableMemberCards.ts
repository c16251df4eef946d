/*
 * Lists the member's cards that can be offered for the order, leaving out those already in it and
 * those that aren't usable. Cards are sorted by group and, within a group, by the holder's name.
 * Member cards that haven't been loaded give an empty list.
 */
import { getMemberTicketRedemptionCards } from "../../member/account/memberCards.ts";
import {
  MemberSubscriptionCardStatus,
  TicketRedemptionCardType,
} from "../../sales-api/contract/redemptions.ts";
import type { TicketRedemptionCard } from "../../sales-api/contract/redemptions.ts";
import { selector } from "../../stores/selector.ts";
import { getOrderTicketRedemptionCards } from "../contents/orderTicketRedemptionCards.ts";

/**
 * The type is checked first, so a card of another membership ranks 2 even if it has a friendId.
 */
const getRank = ({ type, friendId }: TicketRedemptionCard) => {
  if (type === TicketRedemptionCardType.ThirdPartyMemberCard) return 2;
  return friendId ? 3 : 1;
};

const getName = ({ memberName }: TicketRedemptionCard) =>
  memberName ? `${memberName.givenName} ${memberName.familyName}` : "";

/**
 * Only subscription cards must be active; for cards of other memberships the status isn't looked
 * at.
 */
const isUsable = ({ type, status }: TicketRedemptionCard) =>
  type === TicketRedemptionCardType.ThirdPartyMemberCard ||
  (type === TicketRedemptionCardType.MemberSubscriptionCard &&
    status === MemberSubscriptionCardStatus.Active);

/**
 * The member's cards that can still be added to the order: their own first, then those of other
 * memberships, then those of friends.
 */
export const getAddableMemberCards = selector(() => {
  const addedIds = new Set(getOrderTicketRedemptionCards().map(({ id }) => id));
  return (getMemberTicketRedemptionCards() ?? [])
    .filter((card) => isUsable(card) && !addedIds.has(card.id))
    .toSorted(
      (one, other) => getRank(one) - getRank(other) || getName(one).localeCompare(getName(other)),
    );
});
