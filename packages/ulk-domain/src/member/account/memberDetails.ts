import { isTruthy } from "../../records/lists.ts";
import type { Member } from "../../sales-api/contract/members.ts";
import { getLastPayload } from "../../stores/loadable.ts";
import type { Loadable } from "../../stores/loadable.ts";
import { selector } from "../../stores/selector.ts";
import { stores } from "../../stores/stores.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";
import { getClubLevel } from "./loyaltyRecords.ts";

/** Data of the member, while they are signed in: an expired session leaves it in the store. */
export const getMemberData = <Payload>(entry: Loadable<Payload> | undefined) =>
  isMemberSignedIn() ? getLastPayload(entry) : undefined;

/** The signed-in member; undefined until loaded. */
export const getMember = () => getMemberData(stores.loyaltyTemporary.data.member);

export const getMemberPersonalDetails = () => getMember()?.personalDetails;

export const getMemberPhoto = () => getMember()?.photo ?? undefined;

const getClubMembership = () => getMember()?.clubMembership ?? undefined;

export const getMemberCards = () => getMember()?.cards ?? undefined;

/** One that doesn't say whether it is the primary card is better than none at the till. */
export const getPrimaryCard = (cards: Member["cards"] | undefined) =>
  cards?.find(({ isPrimary }) => isPrimary) ?? cards?.find(({ isPrimary }) => isPrimary !== false);

export const getPrimaryMemberCard = () => getPrimaryCard(getMemberCards());

const getMemberFriends = () => getMember()?.friends ?? undefined;

export const getMemberFriend = (friendId: string) =>
  getMemberFriends()?.find(({ id }) => id === friendId);

/** The cinemas in the member's preferences, their favourites first. */
export const getMemberPreferredSiteIds = selector(() => {
  const sites = getMemberPersonalDetails()?.preferences?.sites;
  if (!sites) return undefined;
  const { preferredSiteIds, primarySiteId, pickupSiteId } = sites;
  return [...new Set([...(preferredSiteIds ?? []), primarySiteId, pickupSiteId])].filter(isTruthy);
});

/** Whether the member's club level exempts them from the booking fee. */
export const isBookingFeeExempt = () => {
  const clubLevelId = getClubMembership()?.clubLevelId;
  const clubLevel = clubLevelId === undefined ? undefined : getClubLevel(clubLevelId);
  return clubLevel?.isExemptFromBookingFees ?? false;
};
