/*
 * Holds the terms of the ticket discounts and turns them into the records that guests receive. The
 * terms are the same for every chain, but an expiry date counts from the chain's opening, so the
 * records are made for a given chain. Kinds, exclusions and occasions stay out of the records and
 * are applied when prices are listed or checked.
 */
import type { Discount } from "ulk-domain/sales-api/contract";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { afterOpening, toUtcText } from "../chain/time.ts";
import type { RewardId } from "../members/rewards.ts";
import type { Exclusion } from "../redemptions/exclusions.ts";
import type { Occasion } from "./occasions.ts";
import type { TicketKindId } from "./ticketKinds.ts";

export interface TicketDiscount extends Pick<Discount, "calculation"> {
  /**
   * The one kind of ticket whose price it reduces; other kinds get no row with this discount.
   */
  kind: TicketKindId;
  /** The discount is only for members with this reward. */
  rewardId?: RewardId;
  /**
   * Must hold for the showtime, or the discount is left out of the price list.
   */
  occasion?: Occasion;
  exclusions?: Exclusion[];
  /** How long before the showtime a ticket must be bought. */
  hoursAhead?: number;
  /** Counted from the day the chain opened. */
  validDays?: number;
}

/** Discounts that need neither a voucher nor a card. */
export const ticketDiscounts = new Map<string, TicketDiscount>([
  [
    "student-card",
    {
      kind: "student",
      calculation: { type: "PercentageOff", percentageOff: 20 },
      exclusions: ["holidays"],
      validDays: 40,
    },
  ],
  [
    "sunday-matinee",
    {
      kind: "child",
      calculation: { type: "SpecialPrice", specialPrice: 6.5 },
      occasion: "sundayMatinee",
    },
  ],
  [
    "early-bird",
    {
      kind: "adult",
      calculation: { type: "PriceOff", priceOff: 2 },
      exclusions: ["new films", "strict distributors"],
      hoursAhead: 48,
    },
  ],
  [
    "with-a-friend",
    {
      kind: "adult",
      calculation: { type: "PercentageOff", percentageOff: 50 },
      rewardId: "half-price-ticket",
    },
  ],
]);

/**
 * For example, early-bird gets the restriction "Availability" and no expiry, and with-a-friend
 * gets "MemberReward" with half-price-ticket as its reward.
 */
const toRecord = (chain: Chain, id: string, discount: TicketDiscount): Discount => {
  const { rewardId, hoursAhead, validDays, calculation } = discount;
  // Kept as a constant so that TypeScript knows below that rewardId is defined.
  const isForHolders = rewardId !== undefined;
  return {
    id,
    restrictions: [
      ...(isForHolders ? (["MemberReward"] as const) : []),
      ...(hoursAhead ? (["Availability"] as const) : []),
    ],
    rewardIds: isForHolders ? [rewardId] : [],
    expiresAt: validDays ? toUtcText(afterOpening(chain, validDays)) : undefined,
    calculation,
  };
};

export const ticketDiscountsOf = perChain(
  (chain) =>
    new Map([...ticketDiscounts].map(([id, discount]) => [id, toRecord(chain, id, discount)])),
);
