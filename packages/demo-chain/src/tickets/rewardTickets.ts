/*
 * Checks that a buyer may use the rewards that pay for the requested tickets, directly or through
 * a discount. It counts rewards in the request, in the order's other showtimes and in the member's
 * other orders, then compares the sums with what the member has and with the limits of the reward.
 * The first reward that fails ends the check with an error.
 */
import type { Showtime, TicketSource } from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { refuse } from "../chain/operations.ts";
import { findRewardException } from "../members/rewardExceptions.ts";
import { rewardsById, usableReward } from "../members/rewards.ts";
import { allOrders, findOrder } from "../orders/orders.ts";
import { invalidLoyaltyRecognition, otherTicketsOf } from "./buyer.ts";
import type { Buyer } from "./buyer.ts";
import { ticketDiscountsOf } from "./discounts.ts";

/** How many tickets each reward pays for, by itself or through a discount. */
const countRewards = (chain: Chain, tickets: TicketSource[]) => {
  const counts = new Map<string, number>();
  for (const { rewardId, discountId = "" } of tickets) {
    // A ticket bought with the discount with-a-friend counts as one half-price-ticket.
    const id = rewardId ?? ticketDiscountsOf(chain).get(discountId)?.rewardIds[0];
    if (id) counts.set(id, (counts.get(id) ?? 0) + 1);
  }
  return counts;
};

/** How often the member's other orders use a reward, without cancelled and expired ones. */
const countElsewhere = (chain: Chain, memberId: string, rewardId: string, orderId?: string) =>
  allOrders(chain)
    .filter(({ memberId: id, order }) => id === memberId && order.id !== orderId)
    .flatMap(({ order }) => findOrder(chain, order.id)?.order.showtimes ?? [])
    .reduce((sum, { tickets }) => sum + (countRewards(chain, tickets).get(rewardId) ?? 0), 0);

/** Refuses rewards that the buyer doesn't have, or can't use for the showtime. */
export const checkRewards = (
  chain: Chain,
  showtime: Showtime,
  tickets: TicketSource[],
  { member, order }: Buyer,
) => {
  // The saved tickets of this showtime are left out, because the request takes their place;
  // counting both would double them.
  const inOrder = countRewards(chain, [...tickets, ...otherTicketsOf(showtime, order)]);
  for (const [rewardId, count] of countRewards(chain, tickets)) {
    // Stays undefined without a member, so a guest is refused as soon as a ticket uses a reward.
    const given = member && usableReward(chain, member, rewardId)?.availableQuantity;
    if (!given || findRewardException(chain, rewardId, showtime))
      throw refuse(invalidLoyaltyRecognition);
    const { limitPerOrder = Infinity, limitPerShowtime = Infinity } =
      rewardsById.get(rewardId) ?? {};
    // A quantity without a value means no limit. With 1 available and 1 used in another order, 0
    // are left and a single ticket is refused.
    const left = (given.value ?? Infinity) - countElsewhere(chain, member.id, rewardId, order?.id);
    if (count > limitPerShowtime || (inOrder.get(rewardId) ?? 0) > Math.min(left, limitPerOrder))
      throw refuse(invalidLoyaltyRecognition);
  }
};
