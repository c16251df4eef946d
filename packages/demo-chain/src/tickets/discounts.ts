import type {
  Discount,
  DiscountAvailability,
  DiscountAvailabilityError,
  Showtime,
} from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { refuse } from "../chain/operations.ts";
import type { RewardId } from "../members/rewards.ts";
import { findExclusion } from "../redemptions/exclusions.ts";
import type { Exclusion } from "../redemptions/exclusions.ts";
import { occasions } from "./occasions.ts";
import type { Occasion } from "./occasions.ts";
import type { TicketKindId } from "./ticketKinds.ts";

const hour = 60 * 60_000;
const day = 24 * hour;

interface DiscountRow extends Pick<Discount, "calculation"> {
  kind: TicketKindId;
  /** Whoever holds one of these rewards has the discount. */
  rewardIds?: RewardId[];
  occasion?: Occasion;
  exclusions?: Exclusion[];
  /** Until when a ticket must be bought, before the showtime starts. */
  hoursAhead?: number;
  /** Counted from the day the chain opened. */
  validDays?: number;
}

const ticketDiscounts: Record<string, DiscountRow> = {
  "student-card": {
    kind: "student",
    calculation: { type: "PercentageOff", percentageOff: 20 },
    exclusions: ["holidays"],
    validDays: 40,
  },
  "sunday-matinee": {
    kind: "child",
    calculation: { type: "SpecialPrice", specialPrice: 6.5 },
    occasion: "sundayMatinee",
  },
  "early-bird": {
    kind: "adult",
    calculation: { type: "PriceOff", priceOff: 2 },
    exclusions: ["new films", "strict distributors"],
    hoursAhead: 48,
  },
  "with-a-friend": {
    kind: "adult",
    calculation: { type: "PercentageOff", percentageOff: 50 },
    rewardIds: ["half-price-ticket"],
  },
};

const toDiscount = (chain: Chain, id: string, row: DiscountRow): Discount => ({
  id,
  restrictions: [
    ...(row.rewardIds ? (["MemberReward"] as const) : []),
    ...(row.hoursAhead ? (["Availability"] as const) : []),
  ],
  rewardIds: row.rewardIds ?? [],
  expiresAt: row.validDays
    ? new Date(chain.openedAt + row.validDays * day).toISOString()
    : undefined,
  calculation: row.calculation,
});

export const ticketDiscountsOf = perChain(
  (chain) =>
    new Map(Object.entries(ticketDiscounts).map(([id, row]) => [id, toDiscount(chain, id, row)])),
);

const codes: Record<Exclusion, number> = {
  holidays: 10101,
  "new films": 10102,
  "strict distributors": 10103,
};
const invalidDiscount = 10100;

/** Why the till does not give the discount for that showtime at all. */
const refusalOf = (chain: Chain, showtime: Showtime, discountId: string) => {
  const row = ticketDiscounts[discountId];
  if (!row) return refuse(invalidDiscount);
  const exclusion = findExclusion(chain, showtime, row.exclusions ?? []);
  if (exclusion) {
    const { reason, filmUnavailableDateTimeRange } = exclusion;
    const error: DiscountAvailabilityError = { discountId, filmUnavailableDateTimeRange };
    return refuse(codes[reason], { discountAvailabilityErrors: [error] });
  }
  const isOver = row.validDays && chain.openedAt + row.validDays * day <= chain.now();
  const isOffered = !isOver && (!row.occasion || occasions[row.occasion](showtime));
  return isOffered ? undefined : refuse(invalidDiscount);
};

/** The discounts that stand in the price list of a showtime. */
export const discountsFor = (chain: Chain, showtime: Showtime) =>
  Object.entries(ticketDiscounts).filter(([id]) => !refusalOf(chain, showtime, id));

const isInTime = (chain: Chain, { schedule }: Showtime, { hoursAhead }: DiscountRow) =>
  !hoursAhead || Date.parse(schedule.startsAt) - chain.now() >= hoursAhead * hour;

export const ticketDiscountAvailabilities = (
  chain: Chain,
  showtime: Showtime,
): DiscountAvailability[] =>
  Object.entries(ticketDiscounts).map(([discountId, row]) => ({
    discountId,
    isAvailable: !refusalOf(chain, showtime, discountId) && isInTime(chain, showtime, row),
  }));

/** Lets nobody have a discount that does not count for the showtime, or no longer. */
export const checkDiscount = (chain: Chain, showtime: Showtime, discountId: string) => {
  const refusal = refusalOf(chain, showtime, discountId);
  if (refusal) throw refusal;
  const row = ticketDiscounts[discountId];
  if (row && !isInTime(chain, showtime, row)) throw refuse(invalidDiscount);
};
