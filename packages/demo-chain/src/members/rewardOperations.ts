import type {
  MemberRewardAvailabilitiesAnswer,
  MemberRewardsAnswer,
  Reward,
  Showtime,
  TicketTypeAvailability,
} from "ulk-domain/sales-api/contract";
import { pick } from "../browsing/pick.ts";
import { findShowtime } from "../browsing/schedule.ts";
import { text } from "../browsing/texts.ts";
import { found, operations } from "../chain/operations.ts";
import { ticketPricesOf } from "../tickets/prices.ts";
import { relatedToRewards, rewardsOf, usableReward } from "./rewards.ts";
import { requireMember } from "./session.ts";

const onlyMondayToThursday = text(
  "Not at the weekend: this one counts from Monday to Thursday.",
  "Pas le week-end : valable du lundi au jeudi.",
);

/** Why a reward doesn't count for a showtime. */
const exceptionFrom = (rewardId: string, { schedule }: Showtime) => {
  const weekday = new Date(schedule.businessDate).getUTCDay();
  const isWeekend = weekday === 0 || weekday > 4;
  return rewardId === "weekday-ticket" && isWeekend ? onlyMondayToThursday : undefined;
};

const isRestricted = ({ restrictions }: Reward) =>
  restrictions.includes("MemberRewardAvailability");

export const rewardOperations = operations({
  "GET members/current/rewards": ({ chain, headers }): MemberRewardsAnswer => {
    const { rewards: memberRewards } = requireMember(chain, headers);
    const rewards = pick(
      rewardsOf(chain),
      memberRewards.map(({ rewardId }) => rewardId),
    );
    return { memberRewards, relatedData: { rewards, items: relatedToRewards(rewards) } };
  },

  /** For the rewards that don't count for every showtime: which tickets they pay for at this one. */
  "GET members/current/reward-availability/by-showtime/{showtimeId}": ({
    chain,
    headers,
    path,
  }): MemberRewardAvailabilitiesAnswer => {
    const entry = requireMember(chain, headers);
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    const prices = ticketPricesOf(chain, showtime);
    const restricted = [...rewardsOf(chain).values()].filter(isRestricted);
    return {
      memberRewardAvailabilities: restricted.flatMap(({ id: rewardId }) => {
        const held = usableReward(chain, entry, rewardId);
        if (!held) return [];
        const unavailableMessage = exceptionFrom(rewardId, showtime);
        const ticketTypes = prices
          .filter((row) => row.rewardId === rewardId)
          .map(({ ticketTypeId }): TicketTypeAvailability => ({
            ticketTypeId,
            isAvailable: !unavailableMessage,
            unavailableMessage,
            availableQuantity: held.availableQuantity,
          }));
        return [{ rewardId, ticketTypes }];
      }),
    };
  },
});
