/*
 * Predicates that tell by its restrictions what a ticket price requires, such as a voucher or a
 * reward.
 */
import { TicketRestriction } from "../../sales-api/contract/tickets.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";

/**
 * Takes the restriction first, which makes the result usable as a filter callback; a price without
 * a list has no restriction.
 */
const has = (restriction: TicketRestriction) => (price: TicketPrice) =>
  price.restrictions?.includes(restriction) ?? false;

export const isMemberRewardTicketPrice = has(TicketRestriction.MemberReward);
export const isMemberSubscriptionCardTicketPrice = has(TicketRestriction.MemberSubscriptionCard);
export const isVoucherTicketPrice = has(TicketRestriction.Voucher);
export const isThirdPartyMemberCardTicketPrice = has(TicketRestriction.ThirdPartyMemberCard);
export const isDiscountTicketPrice = has(TicketRestriction.Discount);
