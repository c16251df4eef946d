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

/** Only the value that its type names is set. */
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

export interface DiscountAvailabilitiesResponse {
  discountAvailabilities: DiscountAvailability[];
}

/** Why the tickets of a showtime could not be saved with a discount. */
export interface DiscountAvailabilityError {
  discountId: string;
  /** While the discount isn't valid for the film. */
  filmUnavailableDateTimeRange?: DateTimeRange;
}
