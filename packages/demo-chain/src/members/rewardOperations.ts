/*
 * Answers two requests about the rewards of the signed-in member: which ones are left, and which
 * tickets they pay for at one showtime. Both find the member through the request's headers and
 * start from rewardsLeft, so used-up rewards appear in neither.
 */
import type {
  MemberRewardAvailabilitiesResponse,
  MemberRewardsResponse,
} from "ulk-domain/sales-api/contract";
import { findShowtime } from "../browsing/schedule.ts";
import { found, operations } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { ticketPricesOf } from "../tickets/prices.ts";
import { findRewardException } from "./rewardExceptions.ts";
import { relatedToRewards, rewardsLeft, rewardsById, usableReward } from "./rewards.ts";
import { requireMember } from "./session.ts";

export const rewardOperations = operations({
  "GET members/current/rewards": ({ chain, headers }): MemberRewardsResponse => {
    // Expired rewards stay in this list, since rewardsLeft looks only at quantities.
    const memberRewards = rewardsLeft(requireMember(chain, headers));
    const rewards = pick(
      rewardsById,
      memberRewards.map(({ rewardId }) => rewardId),
    );
    return { memberRewards, relatedData: { rewards, items: relatedToRewards(rewards) } };
  },

  /** For rewards that aren't valid for every showtime: the tickets that they pay for at this one. */
  "GET members/current/reward-availability/by-showtime/{showtimeId}": ({
    chain,
    headers,
    path,
  }): MemberRewardAvailabilitiesResponse => {
    const entry = requireMember(chain, headers);
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    const prices = ticketPricesOf(chain, showtime);
    // rewardsLeft drops what is used up and usableReward what has expired; a reward has to pass
    // both. Those without restrictions are left out.
    const held = rewardsLeft(entry).filter(({ rewardId }) => {
      const { restrictions = [] } = rewardsById.get(rewardId) ?? {};
      return restrictions.length > 0 && usableReward(chain, entry, rewardId);
    });
    return {
      memberRewardAvailabilities: held.map(({ rewardId, availableQuantity }) => {
        // The exception concerns the reward as a whole, so all its ticket types share the result.
        // Barred tickets are still listed, with the message that explains why.
        const unavailableMessage = findRewardException(chain, rewardId, showtime);
        const isAvailable = !unavailableMessage;
        return {
          rewardId,
          ticketTypes: prices
            .filter((row) => row.rewardId === rewardId)
            .map(({ ticketTypeId }) => ({
              ticketTypeId,
              isAvailable,
              availableQuantity,
              unavailableMessage,
            })),
        };
      }),
    };
  },
});
