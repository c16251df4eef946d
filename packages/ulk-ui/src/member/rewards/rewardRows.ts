import { getReward } from "ulk-domain/member/account";
import type { MemberReward, Reward } from "ulk-domain/sales-api/contract";
import { RewardActionButtonMode } from "./MemberRewardList.defaults.ts";
import type { MemberRewardListProps } from "./MemberRewardList.defaults.ts";

/** A reward that the member holds, with what it offers. */
export interface HeldReward {
  memberReward: MemberReward;
  reward: Reward;
}

export interface RewardRow {
  id: string;
  /** Undefined for the action button. */
  held?: HeldReward;
}

/** The entries of the list, the last of which can be its action button. */
export const getRewardRows = (
  memberRewards: readonly MemberReward[],
  { actionButton }: MemberRewardListProps["config"],
): RewardRow[] => {
  const rows = memberRewards.flatMap((memberReward) => {
    const reward = getReward(memberReward.rewardId);
    const id = `${memberReward.rewardId} ${memberReward.instanceNumber}`;
    return reward ? { id, held: { memberReward, reward } } : [];
  });
  const hasButton = actionButton.show && actionButton.mode === RewardActionButtonMode.ListItem;
  return hasButton ? [...rows, { id: "action-button" }] : rows;
};
