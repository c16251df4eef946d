/*
 * Finds the name and photo to show with a member's subscription card. The setting, the card and
 * its type are checked in turn, and the first that doesn't fit ends in undefined.
 */
import {
  getMemberFriend,
  getMemberPhoto,
  getMemberTicketRedemptionCard,
} from "ulk-domain/member/account";
import { TicketRedemptionCardType } from "ulk-domain/sales-api/contract";
import type { GlobalConfig } from "../frame/settings/defaultGlobalConfig.ts";

/** Whose subscription card it is, with their photo; undefined for other cards. */
export const getSubscriptionCardHolder = (
  cardId: string | undefined,
  { subscriptions }: GlobalConfig["member"],
) => {
  const card =
    cardId && subscriptions.showMemberSubscriptionCardMemberPhotos
      ? getMemberTicketRedemptionCard(cardId)
      : undefined;
  // Also covers a card that wasn't looked up or wasn't found.
  if (card?.type !== TicketRedemptionCardType.MemberSubscriptionCard) return undefined;
  // A card with a `friendId` shows that friend's photo, never the member's own, even if the friend
  // isn't found.
  return {
    photo: card.friendId ? getMemberFriend(card.friendId)?.photo : getMemberPhoto(),
    name: card.memberName,
  };
};
