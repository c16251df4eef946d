import type { TicketPrice } from "ulk-domain/sales-api/contract";
import type { RewardId } from "../members/rewards.ts";
import type { AreaCategoryId } from "../seats/areaCategories.ts";
import type { Occasion } from "./occasions.ts";
import type { TicketKindId } from "./ticketKinds.ts";

/** In percent. */
export const ticketTax = 7;

/** For each ticket that costs something. */
export const bookingFee = 1.25;

/** Added for each guest who pays. */
export const eveningSupplement = 2;
export const areaSupplements: Record<AreaCategoryId, number> = {
  stalls: 0,
  balcony: 1.5,
  lounge: 4,
  open: -2,
};

/** When a reward pays for a ticket, if not always. */
export const rewardOccasions: Record<string, Occasion> = {
  "weekday-ticket": "mondayToThursday",
} satisfies Partial<Record<RewardId, Occasion>>;

/** What a guest needs for a price, as fields of its record. */
export type PriceKey = Pick<TicketPrice, "restrictions"> & Partial<TicketPrice>;

const voucher = (code: string): PriceKey => ({
  restrictions: ["Voucher"],
  voucherTypeCodes: [code],
});

const subscription = (subscriptionId: string): PriceKey => ({
  restrictions: ["MemberSubscriptionCard"],
  subscriptionId,
});

const scheme = (thirdPartyMemberSchemeId: string, isForMembers = false): PriceKey => ({
  restrictions: isForMembers ? ["ThirdPartyMemberCard", "Member"] : ["ThirdPartyMemberCard"],
  thirdPartyMemberSchemeId,
});

/** Ticket prices with a voucher or a card: the same at any time and in any seat. */
export const redemptionPrices: [TicketKindId, price: number, key: PriceKey, Occasion?][] = [
  ["adult", 0, voucher("FILM")],
  ["adult", 10.5, voucher("FAMILY")],
  ["child", 7.5, voucher("FAMILY")],
  ["pass", 0, subscription("monthly")],
  ["pass", 0, subscription("duo")],
  ["pass", 0, subscription("weekday"), "mondayToThursday"],
  ["adult", 8, scheme("uferpass")],
  ["adult", 9, scheme("filmklub")],
  ["student", 6, scheme("filmklub", true)],
];
