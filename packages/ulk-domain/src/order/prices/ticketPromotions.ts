/*
 * Answers questions about the promotion on a ticket: whether it is for members, limited in number
 * or about to expire. Discounts are looked up with an entity built from the showtime, rewards
 * through the reward functions. For limits and expiry a discount takes precedence, so a ticket
 * with both is judged by its discount alone.
 */
import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { now } from "../../records/now.ts";
import type { TicketSource } from "../../sales-api/contract/orders.ts";
import { findTicketType } from "../contents/ticketTypes.ts";
import { getDiscountExpiry, getRequiredRewardIds, isDiscountQuantityLimited } from "./discounts.ts";
import { OrderEntityType } from "./orderEntities.ts";
import { getEarliestRewardExpiry, isRewardQuantityLimited } from "./rewards.ts";

/** A ticket line or an option to buy one. */
type Ticket = { ticketTypeId: string } & TicketSource;

const toEntity = (showtimeId: string) => ({ type: OrderEntityType.Ticket, showtimeId });

/** Whether only members can have the ticket. */
export const isLoyaltyTicket = (
  showtimeId: string,
  { ticketTypeId, rewardId, discountId }: Ticket,
) =>
  Boolean(rewardId) ||
  findTicketType(showtimeId, ticketTypeId)?.isRestrictedToMembers ||
  getRequiredRewardIds(discountId, toEntity(showtimeId)) !== undefined;

/** Whether the discount or reward is limited to fewer tickets than an order can have. */
export const isTicketPromotionLimited = (showtimeId: string, { discountId, rewardId }: Ticket) => {
  const entity = toEntity(showtimeId);
  if (discountId) return isDiscountQuantityLimited(discountId, entity);
  return rewardId ? isRewardQuantityLimited(rewardId, entity) : false;
};

/**
 * A ticket with neither promotion gives undefined, which isRedemptionExpiringSoon takes as not
 * expiring.
 */
export const getTicketPromotionExpiry = (showtimeId: string, { discountId, rewardId }: Ticket) => {
  if (discountId) return getDiscountExpiry(discountId, toEntity(showtimeId));
  return rewardId ? getEarliestRewardExpiry([rewardId]) : undefined;
};

/**
 * A setting of 0 days or less turns this off. With 3 days, at noon on 10 May the cutoff is noon on
 * 13 May: an expiry at 11:00 that day counts, one at exactly noon doesn't, and one already past
 * does.
 */
export const isRedemptionExpiringSoon = (showtimeId: string, ticket: Ticket) => {
  const { redemptionExpiringSoonDurationInDays: days } = configurationSettings.data.order;
  const expiry = days > 0 ? getTicketPromotionExpiry(showtimeId, ticket) : undefined;
  const soon = new Date(now());
  soon.setDate(soon.getDate() + days);
  return expiry !== undefined && expiry < soon;
};
