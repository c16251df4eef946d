/*
 * Separates what a reward is from what a member holds: Reward describes it, and MemberReward gives
 * the quantity and expiry of one holding. They are joined by rewardId, and the response lists both
 * sides. Whether a held reward works for a given showtime is answered separately, for each ticket
 * type.
 */
import type { DiscountCalculation } from "./discounts.ts";
import type { Item } from "./items.ts";
import type { TicketTypeAvailability } from "./redemptions.ts";
import type { QuantityValue, TranslatableText } from "./shared.ts";

export const RewardType = {
  Custom: "Custom",
  Ticket: "Ticket",
  Item: "Item",
  Discount: "Discount",
} as const;
export type RewardType = keyof typeof RewardType;

export const RewardRestriction = {
  MemberRewardAvailability: "MemberRewardAvailability",
} as const;
export type RewardRestriction = keyof typeof RewardRestriction;

export interface Reward {
  id: string;
  name: TranslatableText;
  description: TranslatableText;
  type: RewardType;
  restrictions: RewardRestriction[];
  itemId?: string;
  /** What the reward costs from a balance. */
  balanceCost?: { balanceTypeId: string; units: number };
  /**
   * Optional whatever the type is, so a type of "Discount" doesn't let the compiler assume a
   * calculation.
   */
  discountCalculation?: DiscountCalculation;
  limitPerOrder?: number;
  limitPerShowtime?: number;
}

/** A reward that the member holds. */
export interface MemberReward {
  rewardId: string;
  instanceNumber: number;
  expiresAt?: string;
  availableQuantity: QuantityValue;
}

/** For which tickets of a showtime a reward can be used. */
export interface MemberRewardAvailability {
  rewardId: string;
  ticketTypes: TicketTypeAvailability[];
}

export interface MemberRewardsResponse {
  memberRewards: MemberReward[];
  /**
   * Two joins lead to an item: rewardId finds the reward, then its optional itemId finds the entry
   * in items.
   */
  relatedData: { rewards: Reward[]; items: Item[] };
}

export interface MemberRewardAvailabilitiesResponse {
  memberRewardAvailabilities: MemberRewardAvailability[];
}
