import { getReward } from "../../member/account/memberRewards.ts";
import { getOrderTicketLinesWith } from "../contents/orderShowtimes.ts";
import { countAdmissions } from "../contents/orderTickets.ts";
import { toAdmissions } from "../contents/ticketTypes.ts";
import { getLowestLimit, getOrderEntityMaximum, toLimit } from "./orderEntities.ts";
import type { TicketEntity } from "./orderEntities.ts";
import {
  getRewardAvailableQuantity,
  getRewardTicketTypeAvailability,
  hasRewardAvailabilityRestriction,
} from "./rewards.ts";

/** How many people of an order the reward pays for, with tickets of one type for one showtime. */
export const getRewardQuantityLimit = (rewardId: string, ticket: TicketEntity) => {
  const reward = getReward(rewardId);
  if (!reward) return 0;
  const { showtimeId, ticketTypeId } = ticket;
  const limit = Math.min(
    getOrderEntityMaximum(ticket),
    toAdmissions(ticket, getRewardAvailableQuantity([rewardId])),
  );
  if (!hasRewardAvailabilityRestriction(rewardId)) return limit;
  const availability = getRewardTicketTypeAvailability(rewardId, showtimeId, ticketTypeId);
  return getLowestLimit(
    limit,
    toAdmissions(ticket, toLimit(availability?.availableQuantity)),
    reward.limitPerShowtime,
  );
};

/** How many more people it pays for; below 0 if more tickets are chosen than it allows. */
export const getRemainingRewardAdmissions = (rewardId: string, ticket: TicketEntity) => {
  const { ticketTypeId } = ticket;
  const lines = getOrderTicketLinesWith({ rewardId });
  const linesOfType = getOrderTicketLinesWith({ rewardId, ticketTypeId });
  const { limitPerShowtime } = getReward(rewardId) ?? {};
  return Math.min(
    getRewardQuantityLimit(rewardId, ticket) - countAdmissions(linesOfType),
    // The reward is used up by tickets of all types together.
    toAdmissions(ticket, getRewardAvailableQuantity([rewardId]) - lines.length),
    (limitPerShowtime ?? Infinity) - countAdmissions(lines),
  );
};
