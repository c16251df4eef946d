import { logger } from "../../logger/logger.ts";
import type { MemberAnswer } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getCacheDuration } from "../../stores/getCacheDuration.ts";
import { loadWithCache } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { isMemberSignedIn } from "./isMemberSignedIn.ts";
import { mergeMemberRelatedData } from "./mergeMemberRelatedData.ts";

const signedOutText = "Cannot load member when user is not signed in.";

/** Puts the member that a call answers with into the stores, unless they have signed out meanwhile. */
export const loadMemberWith = (api: () => Promise<MemberAnswer>, reload: boolean) => {
  const state = stores.loyaltyTemporary.data.member;
  return loadWithCache({
    api,
    state,
    cacheDuration: getCacheDuration("member"),
    onSuccess: ({ member, relatedData }, cacheDuration) => {
      // Signing out and in put a new entry in the place of this one.
      if (state === stores.loyaltyTemporary.data.member) {
        mergeMemberRelatedData(relatedData, cacheDuration);
        stores.loyalty.data.memberHash = member.hash;
      }
      return member;
    },
    reloadCachedData: reload,
  });
};

export const loadMember = async (reload = false) => {
  if (!isMemberSignedIn()) throw new Error(signedOutText);
  return loadMemberWith(() => ulkapiClient.instance.v1.loyalty.members.getCurrent(), reload);
};

export const loadMemberIfSignedIn = async (reload = false) => {
  if (isMemberSignedIn()) return loadMember(reload);
  logger.info(signedOutText);
  return undefined;
};
