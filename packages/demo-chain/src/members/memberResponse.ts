/*
 * Puts together what members see of themselves: their record, and beside it the full entries for
 * the ids the record mentions. The record is copied, never changed, and gets its photo and friends
 * only here, because photo addresses depend on the request's origin and on the current time. The
 * related data comes from the membership tables, the catalogue and the master data.
 */
import type { Member, MemberResponse } from "ulk-domain/sales-api/contract";
import { genresById, sitesOf } from "../browsing/catalogue.ts";
import { byId } from "../chain/byId.ts";
import type { Chain } from "../chain/chain.ts";
import { pick } from "../chain/pick.ts";
import { minute, toUtcText } from "../chain/time.ts";
import { masterDataOf } from "./masterData.ts";
import { membersOf } from "./members.ts";
import type { MemberEntry } from "./members.ts";
import { balanceTypesById, clubLevelsById, clubsById, subscriptionsById } from "./memberships.ts";

/**
 * Counted from the chain's clock at the moment of the response, so each response extends it.
 */
const minutesOfPhoto = 60;

/** The address of a photo is valid for a short time only. */
const photoOf = (chain: Chain, { photo }: MemberEntry, origin: string): Member["photo"] =>
  photo
    ? {
        uri: `${origin}/media/pictures/member/${photo}.svg`,
        uriExpiresAt: toUtcText(chain.now() + minutesOfPhoto * minute),
      }
    : undefined;

/** The member as they see themselves, with photos and friends. */
const toOwnMember = (chain: Chain, entry: MemberEntry, origin: string): Member => {
  // Friends are stored as ids, and one without an entry in this chain is left out. Of the others
  // only the id, name and photo get through, not their balances or contact details.
  const friends = entry.friends.flatMap((id) => membersOf(chain).get(id) ?? []);
  return {
    ...entry.member,
    photo: photoOf(chain, entry, origin),
    friends: friends.map((friend) => ({
      id: friend.id,
      name: friend.member.personalDetails.name,
      photo: photoOf(chain, friend, origin),
    })),
  };
};

export const memberResponse = (
  chain: Chain,
  entry: MemberEntry,
  origin: string,
): MemberResponse => {
  const { personalDetails, clubMembership, balances, subscriptions: own } = entry.member;
  // Details sent by a member may lack the interests, so an empty list stands in and the lookups
  // below find nothing.
  const { interestSubscriptions = [], preferences } = personalDetails;
  // The same lists the forms offer, so an id chosen there resolves to the same name here.
  const offered = masterDataOf(chain);
  // `preferences` can be an empty object, as a sign-up may send it, hence the fallback for `sites`
  // as a whole and for the list within.
  const { primarySiteId, preferredSiteIds = [], pickupSiteId } = preferences.sites ?? {};
  // Where a member can have just one, such as the club or the occupation, the first match is
  // taken, which is undefined if there is none. The others stay lists.
  return {
    member: toOwnMember(chain, entry, origin),
    relatedData: {
      balanceTypes: pick(
        balanceTypesById,
        balances.map(({ balanceTypeId }) => balanceTypeId),
      ),
      club: pick(clubsById, [clubMembership.clubId])[0],
      clubLevel: pick(clubLevelsById, [clubMembership.clubLevelId])[0],
      educationLevel: pick(byId(offered.educationLevels), [personalDetails.educationLevelId])[0],
      genres: pick(genresById, preferences.genres?.preferredGenreIds ?? []),
      interests: pick(
        byId(offered.interests),
        interestSubscriptions.map(({ interestId }) => interestId),
      ),
      interestContactMethods: pick(
        byId(offered.interestContactMethods),
        interestSubscriptions.flatMap(({ contactMethodIds }) => contactMethodIds),
      ),
      occupation: pick(byId(offered.occupations), [personalDetails.occupationId])[0],
      sites: pick(sitesOf(chain), [primarySiteId, ...preferredSiteIds, pickupSiteId]),
      subscriptions: pick(subscriptionsById, [
        own?.current?.subscriptionId,
        own?.future?.subscriptionId,
      ]),
    },
  };
};
