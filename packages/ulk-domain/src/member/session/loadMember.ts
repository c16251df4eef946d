/*
 * Loads the signed-in member through the cache and passes what comes along to the loyalty store.
 * The request is a parameter of `loadMemberWith`, so that a sign-up can store the member from its
 * own response.
 */
import { logger } from "../../logger/logger.ts";
import type { MemberResponse } from "../../sales-api/contract/members.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";
import { isMemberSignedIn } from "./isMemberSignedIn.ts";
import { mergeMemberRelatedData } from "./mergeMemberRelatedData.ts";

const signedOutText = "Cannot load member when user is not signed in.";

export const loadMemberWith = (api: () => Promise<MemberResponse>, reload: boolean) =>
  loadWithCache({
    api,
    state: stores.loyaltyTemporary.data.member,
    cacheDuration: getCacheDuration("member"),
    onSuccess: ({ member, relatedData }, cacheDuration) => {
      // Related records and the hash go to `stores.loyalty`. Only the returned member becomes the
      // payload of the state.
      mergeMemberRelatedData(relatedData, cacheDuration);
      stores.loyalty.data.memberHash = member.hash;
      return member;
    },
    reloadCachedData: reload,
  });

export const loadMember = async (reload = false) => {
  // Checked before the cache is asked: a guest gets a rejected promise, and no request is sent.
  if (!isMemberSignedIn()) throw new Error(signedOutText);
  return loadMemberWith(() => ulkapiClient.instance.v1.loyalty.members.getCurrent(), reload);
};

export const loadMemberIfSignedIn = async (reload = false) => {
  if (isMemberSignedIn()) return loadMember(reload);
  logger.info(signedOutText);
  return undefined;
};
