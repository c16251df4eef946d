import type { Discount, DiscountCalculation } from "./discounts.ts";
import type { Item } from "./items.ts";
import type { MonetaryValue, QuantityValue, TranslatableText } from "./shared.ts";

export const TicketKind = {
  Normal: "Normal",
  Package: "Package",
} as const;
export type TicketKind = keyof typeof TicketKind;

export const TicketRestriction = {
  Member: "Member",
  ThirdPartyMemberCard: "ThirdPartyMemberCard",
  Voucher: "Voucher",
  MemberReward: "MemberReward",
  MemberSubscriptionCard: "MemberSubscriptionCard",
  Discount: "Discount",
} as const;
export type TicketRestriction = keyof typeof TicketRestriction;

export interface TicketType {
  id: string;
  type: TicketKind;
  /** The contents of a package. */
  tickets?: { ticketTypeId: string; quantity: number }[];
  items?: { itemId: string; quantity: number }[];
  areaCategoryId?: string;
  isRestrictedToMembers: boolean;
  /** Lower ones are offered first. */
  displayPriority: number;
  description: TranslatableText;
  longDescription?: TranslatableText;
}

/** One way to buy a ticket type for a showtime. */
export interface TicketPrice {
  ticketTypeId: string;
  price: MonetaryValue;
  bookingFee?: { amountIncludingTax: number };
  restrictions: TicketRestriction[];
  /** The voucher types that may pay for it. */
  voucherTypeCodes: string[];
  rewardId?: string;
  discountId?: string;
  discount?: { amountSaved: MonetaryValue; calculation: DiscountCalculation };
  thirdPartyMemberSchemeId?: string;
  subscriptionId?: string;
}

export interface TicketPricesResponse {
  ticketPrices: TicketPrice[];
  relatedData: { ticketTypes: TicketType[]; items: Item[]; discounts: Discount[] };
}

/** A membership outside the chain whose cards unlock special prices. */
export interface ThirdPartyMemberScheme {
  id: string;
  name: TranslatableText;
  cardNumberFormat?: {
    /** Regular expressions for a whole number and for one being typed. */
    fullFormat?: string;
    partialFormat?: string;
    prefixLength?: number;
  };
  seatLimitPerCard: QuantityValue;
}

export interface ThirdPartyMemberSchemesResponse {
  thirdPartyMemberSchemes: ThirdPartyMemberScheme[];
}
