import { stores } from "../../stores/stores.ts";
import { getMemberData } from "./memberDetails.ts";

/** Tells the server's rules for promoted films who is signed in, without a name. */
export const getMemberHash = () => stores.loyalty.data.memberHash;

/** What the member holds; nothing until that is loaded. */
export const getMemberRewards = () => getMemberData(stores.loyaltyTemporary.data.memberRewards);

export const getMemberReward = (rewardId: string) =>
  getMemberRewards()?.find((reward) => reward.rewardId === rewardId);
