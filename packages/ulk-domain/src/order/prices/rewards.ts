import { getMemberData } from "../../member/account/memberDetails.ts";
import { getMemberRewards, getReward } from "../../member/account/memberRewards.ts";
import { hasPassed } from "../../records/hasPassed.ts";
import { RewardRestriction } from "../../sales-api/contract/rewards.ts";
import type { Reward } from "../../sales-api/contract/rewards.ts";
import { stores } from "../../stores/stores.ts";
import { getLowestLimit, getOrderEntityMaximum, toLimit } from "./orderEntities.ts";
import type { OrderEntity } from "./orderEntities.ts";
import { isPromotionRefused } from "./refusedPromotions.ts";

const isLimitedToShowtimes = ({ restrictions }: Reward) =>
  restrictions?.includes(RewardRestriction.MemberRewardAvailability);

/** Whether the server decides for which tickets of a showtime the reward can be used. */
export const hasRewardAvailabilityRestriction = (rewardId: string) => {
  const reward = getReward(rewardId);
  return reward !== undefined && isLimitedToShowtimes(reward);
};

/** Without expired and other ones that the server lists but refuses. */
const getHeldRewards = (rewardIds: readonly string[]) =>
  (getMemberRewards() ?? []).filter(
    ({ rewardId, expiresAt }) =>
      rewardIds.includes(rewardId) &&
      !hasPassed(expiresAt) &&
      !isPromotionRefused("rewardId", rewardId),
  );

/** Those of some rewards that the member has, needn't buy from a balance first, and that the chain hasn't deleted. */
export const getUsableRewards = (rewardIds: readonly string[]) =>
  getHeldRewards(rewardIds).flatMap((memberReward) => {
    const reward = getReward(memberReward.rewardId);
    if (!reward || (reward.balanceCost && !isLimitedToShowtimes(reward))) return [];
    return { reward, memberReward };
  });

/** How often some rewards together can be used in one order; can be infinite. */
export const getRewardAvailableQuantity = (rewardIds: readonly string[]) =>
  getUsableRewards(rewardIds)
    .map(({ reward, memberReward }) =>
      getLowestLimit(reward.limitPerOrder, toLimit(memberReward.availableQuantity)),
    )
    .reduce((sum, quantity) => sum + quantity, 0);

export const isRewardQuantityLimited = (rewardId: string, entity: OrderEntity) =>
  !getHeldRewards([rewardId])[0]?.availableQuantity?.isUnlimited ||
  getRewardAvailableQuantity([rewardId]) < getOrderEntityMaximum(entity);

/** When the first of them expires. */
export const getEarliestRewardExpiry = (rewardIds: readonly string[]) => {
  const times = getHeldRewards(rewardIds).flatMap(({ expiresAt }) =>
    expiresAt ? Date.parse(expiresAt) : [],
  );
  return times.length > 0 ? new Date(Math.min(...times)) : undefined;
};

/** Whether a reward can be used for a ticket type of a showtime, and how often. */
export const getRewardTicketTypeAvailability = (
  rewardId: string,
  showtimeId: string,
  ticketTypeId: string,
) =>
  getRewardAvailability(rewardId, showtimeId)?.ticketTypes.find(
    (ticketType) => ticketType.ticketTypeId === ticketTypeId,
  );

const hasExpired = (rewardId: string) => {
  const held = (getMemberRewards() ?? []).filter((reward) => reward.rewardId === rewardId);
  return held.length > 0 && held.every(({ expiresAt }) => hasPassed(expiresAt));
};

/** What the server has said of a reward for a showtime, which it may have done before that expired. */
export const getRewardAvailability = (rewardId: string, showtimeId: string) =>
  hasExpired(rewardId)
    ? undefined
    : getMemberData(
        stores.loyaltyTemporary.data.memberRewardAvailabilitiesByShowtimeId.get(showtimeId),
      )?.find((availability) => availability.rewardId === rewardId);
