/** The rewards that the chain shows: it can hide some. */
export const excludeRewardsById = <Reward extends { rewardId: string }>(
  rewards: readonly Reward[],
  hiddenIds: readonly string[],
) => rewards.filter(({ rewardId }) => !hiddenIds.includes(rewardId));
