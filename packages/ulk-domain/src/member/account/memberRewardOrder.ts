import { now } from "../../records/now.ts";
import type { MemberReward } from "../../sales-api/contract/rewards.ts";
import type { TranslatableText } from "../../sales-api/contract/shared.ts";
import { joinUnexpiredRewards } from "./memberRewards.ts";

/** Without a threshold there is no such tag. */
interface RewardTagThresholds {
  expiryTagThresholdInDays?: number;
  quantityTagThreshold?: number;
}

const millisecondsOfDay = 86_400_000;

/** In whole days, so 0 on the last one; undefined for a reward that doesn't expire. */
export const getDaysUntilExpiry = ({ expiresAt }: MemberReward) =>
  expiresAt
    ? Math.floor(Math.max(0, Date.parse(expiresAt) - now()) / millisecondsOfDay)
    : undefined;

const keepUpTo = (threshold: number | undefined, value: number | undefined) =>
  threshold !== undefined && value !== undefined && value <= threshold ? value : undefined;

/** What is running out: the days or the quantity that the member has left. */
export const getRewardTags = (memberReward: MemberReward, thresholds: RewardTagThresholds) => {
  const { isUnlimited, value } = memberReward.availableQuantity;
  return {
    daysLeft: keepUpTo(thresholds.expiryTagThresholdInDays, getDaysUntilExpiry(memberReward)),
    quantityLeft: keepUpTo(thresholds.quantityTagThreshold, isUnlimited ? undefined : value),
  };
};

/** The smaller number first, an absent one last. */
const compareLeft = (one = Infinity, other = Infinity) => (one === other ? 0 : one - other);

interface TextOrder {
  compareTranslatable(one: TranslatableText, other: TranslatableText): number;
}

/** Those that can still be used: first what expires soon, then what is nearly used up. */
export const sortMemberRewards = (
  memberRewards: readonly MemberReward[],
  thresholds: RewardTagThresholds,
  i18n: TextOrder,
) =>
  joinUnexpiredRewards(memberRewards)
    .map((held) => ({ ...held, ...getRewardTags(held.memberReward, thresholds) }))
    .toSorted(
      (one, other) =>
        compareLeft(one.daysLeft, other.daysLeft) ||
        compareLeft(one.quantityLeft, other.quantityLeft) ||
        i18n.compareTranslatable(one.reward.name, other.reward.name),
    )
    .map(({ memberReward }) => memberReward);
