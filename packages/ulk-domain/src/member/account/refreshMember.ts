import { logger } from "../../logger/logger.ts";
import { isMemberSignedIn } from "../session/isMemberSignedIn.ts";
import { loadMember } from "../session/loadMember.ts";
import { clearMemberRewardAvailabilities, loadMemberRewards } from "./memberRewards.ts";

/**
 * Loads again what every purchase and refund changes, here or at the till: the member's points and
 * rewards. Never fails: the known ones stay.
 */
export const refreshMember = async () => {
  if (isMemberSignedIn())
    try {
      await Promise.all([loadMember(true), loadMemberRewards(true)]);
    } catch (error) {
      logger.error("Failed to reload the member's points and rewards.", error);
    }
  clearMemberRewardAvailabilities();
};
