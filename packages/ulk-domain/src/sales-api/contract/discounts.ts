import type { DateTimeRange } from "./shared.ts";

export const DiscountCalculationType = {
  SpecialPrice: "SpecialPrice",
  PercentageOff: "PercentageOff",
  PriceOff: "PriceOff",
} as const;
export type DiscountCalculationType = keyof typeof DiscountCalculationType;

export const DiscountRestriction = {
  MemberReward: "MemberReward",
  Voucher: "Voucher",
  Availability: "Availability",
} as const;
export type DiscountRestriction = keyof typeof DiscountRestriction;

/** Holds the one figure that its type names. */
export interface DiscountCalculation {
  type: DiscountCalculationType;
  specialPrice?: number;
  percentageOff?: number;
  priceOff?: number;
}

export interface Discount {
  id: string;
  restrictions: DiscountRestriction[];
  /** The member rewards that unlock it. */
  rewardIds: string[];
  expiresAt?: string;
  calculation: DiscountCalculation;
}

export interface DiscountAvailability {
  discountId: string;
  isAvailable: boolean;
}

export interface DiscountAvailabilitiesAnswer {
  discountAvailabilities: DiscountAvailability[];
}

/** Why the tickets of a showtime could not be saved with a discount. */
export interface DiscountAvailabilityError {
  discountId: string;
  /** While the discount does not count for the film. */
  filmUnavailableDateTimeRange?: DateTimeRange;
}
