/** Leaves out the rewards that the chain hides. */
export const excludeRewardsById = <Reward extends { rewardId: string }>(
  rewards: readonly Reward[],
  hiddenIds: readonly string[],
) => rewards.filter(({ rewardId }) => !hiddenIds.includes(rewardId));
