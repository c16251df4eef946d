/*
 * Keeps two things apart in the stores: which rewards the signed-in member holds, and what each of
 * them offers. `loadMemberRewards` fills both from one response, and the getters join them again
 * by `rewardId`. The getters only read, so nothing appears before a load has finished. What the
 * rewards can be used for is loaded per showtime, and `clearMemberRewardAvailabilities` drops
 * these answers for all showtimes at once.
 */
import { runInAction } from "mobx";
import { hasPassed } from "../../records/hasPassed.ts";
import type { MemberReward } from "../../sales-api/contract/rewards.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../../stores/loadable.ts";
import { mergeById } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { loadMemberData } from "./loadMemberData.ts";
import { getMemberData } from "./memberDetails.ts";
import { assertMemberSignedIn } from "./memberGuards.ts";

/** Identifies the member, without a name, to the service that promotes films. */
export const getMemberHash = () => stores.loyalty.data.memberHash;

/** Undefined until loaded. */
export const getMemberRewards = () => getMemberData(stores.loyaltyTemporary.data.memberRewards);

/** What the member's rewards offer. */
export const getReward = (rewardId: string) =>
  getLastPayload(stores.loyaltyTemporary.data.rewardsById.get(rewardId));

/** What the member can still use, each with what it offers. */
export const joinUnexpiredRewards = (memberRewards: readonly MemberReward[]) =>
  memberRewards.flatMap((memberReward) => {
    const reward = getReward(memberReward.rewardId);
    // An empty array makes `flatMap` drop the entry, so a reward whose offer isn't in the store is
    // left out just like an expired one. Of three rewards, one expired and one without an offer, a
    // single pair remains.
    return reward && !hasPassed(memberReward.expiresAt) ? { memberReward, reward } : [];
  });

/** Undefined until loaded. */
export const getUnexpiredMemberRewards = () => {
  const memberRewards = getMemberRewards();
  // Keeps undefined apart from an empty list, which means that the rewards are loaded but none
  // passed the join.
  return (
    memberRewards && joinUnexpiredRewards(memberRewards).map(({ memberReward }) => memberReward)
  );
};

/**
 * Searches the whole list, so it finds expired rewards, too. Undefined stands both for an unknown
 * id and for a list that isn't loaded.
 */
export const getMemberReward = (rewardId: string) =>
  getMemberRewards()?.find((reward) => reward.rewardId === rewardId);

export const loadMemberRewards = async (reload = false) => {
  assertMemberSignedIn("Cannot load member rewards when user is not signed in.");
  return loadMemberData({
    api: () => ulkapiClient.instance.v1.loyalty.members.rewards.getAll(),
    state: stores.loyaltyTemporary.data.memberRewards,
    toPayload: ({ memberRewards }) => memberRewards,
    storeRelatedData: ({ relatedData }, cacheDuration) => {
      const { loyaltyTemporary, loyalty } = stores;
      mergeById(loyaltyTemporary.data.rewardsById, relatedData.rewards, cacheDuration);
      // The load of the member's transactions merges into `itemsById` as well, so entries must be
      // added here and not replace the whole collection.
      mergeById(loyalty.data.itemsById, relatedData.items, cacheDuration);
    },
    reload,
  });
};

/** For which tickets of a showtime the member can use their rewards. */
export const loadMemberRewardAvailabilities = async (showtimeId: string, reload = false) => {
  const task = "Cannot load member reward availabilities";
  assertMemberSignedIn(`${task} when user is not signed in.`);
  // The id is the key of the store entry as well as a part of the request, so it is checked before
  // either is made.
  assertIds(task, { showtimeId });
  const { data } = stores.loyaltyTemporary;
  return loadMemberData({
    api: () =>
      ulkapiClient.instance.v1.loyalty.members.rewards.getAvailabilitiesForShowtime(showtimeId),
    state: ensureLoadable(data.memberRewardAvailabilitiesByShowtimeId, showtimeId),
    toPayload: ({ memberRewardAvailabilities }) => memberRewardAvailabilities,
    reload,
  });
};

/** To be called after an order has used rewards. */
export const clearMemberRewardAvailabilities = () =>
  runInAction(() => stores.loyaltyTemporary.data.memberRewardAvailabilitiesByShowtimeId.clear());
