import { dateOf } from "../browsing/days.ts";
import { showtimesOn } from "../browsing/schedule.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { completedOrder } from "../orders/orders.ts";
import { availabilityOf } from "../orders/seats.ts";
import { sellAtCounter } from "../payments/counter.ts";

/** How many evenings each member has tickets for; Aylin goes as often as she can. */
const visits: Record<string, number> = { mira: 2, aylin: 30 };

const siteIds = ["hafenspeicher", "lichtspielhaus", "schauburg"];

/**
 * Two available seats next to each other in one row, at the back: they are sold when a member first
 * signs in, and guests of today may be choosing theirs.
 */
const findPair = (chain: Chain, showtimeId: string) => {
  const free = availabilityOf(chain, showtimeId)
    .seatAvailabilities.filter(({ status }) => status === "Available")
    .map(({ seatId }) => seatId);
  const index = free.findLastIndex(
    (seatId, at) => free[at + 1]?.split("-")[0] === seatId.split("-")[0],
  );
  return free.slice(index, index + 2);
};

const planVisits = (chain: Chain, memberId: string, count: number) => {
  for (let index = 0; index < count; index++) {
    const date = dateOf(chain, 1 + Math.floor(index / siteIds.length));
    const showtimes = showtimesOn(chain, siteIds[index % siteIds.length] ?? "", date).filter(
      (showtime) => showtime.isAllocatedSeating && !showtime.isSoldOut,
    );
    const showtime = showtimes[index % showtimes.length];
    if (!showtime) continue;
    const { orderId } = sellAtCounter(chain, showtime.id, findPair(chain, showtime.id));
    // Set after the sale, so that it earns no points: the account has them already.
    completedOrder(chain, orderId).memberId = memberId;
  }
};

/** Buys the members' tickets for the coming days, once a chain. */
export const buyPlannedVisits = perChain((chain) => {
  for (const [memberId, count] of Object.entries(visits)) planVisits(chain, memberId, count);
});
