import { configurationSettings } from "../../configuration/configurationSettings.ts";
import { now } from "../../records/now.ts";
import type { TicketSource } from "../../sales-api/contract/orders.ts";
import { findOrderTicketType } from "../contents/orderRecords.ts";
import { getDiscountExpiry, getRequiredRewardIds, isDiscountQuantityLimited } from "./discounts.ts";
import { OrderEntityType } from "./orderEntities.ts";
import { getEarliestRewardExpiry, isRewardQuantityLimited } from "./rewards.ts";

/** A ticket line or an option to buy one. */
type Ticket = { ticketTypeId: string } & TicketSource;

const entity = { type: OrderEntityType.Ticket };

/** Whether only members can have the ticket. */
export const isLoyaltyTicket = ({ ticketTypeId, rewardId, discountId }: Ticket) =>
  Boolean(rewardId) ||
  findOrderTicketType(ticketTypeId)?.isRestrictedToMembers ||
  getRequiredRewardIds(discountId) !== undefined;

/** Whether the discount or reward is limited to fewer tickets than an order can have. */
export const isTicketPromotionLimited = ({ discountId, rewardId }: Ticket) => {
  if (discountId) return isDiscountQuantityLimited(discountId, entity);
  return rewardId ? isRewardQuantityLimited(rewardId, entity) : false;
};

export const getTicketPromotionExpiry = ({ discountId, rewardId }: Ticket) => {
  if (discountId) return getDiscountExpiry(discountId);
  return rewardId ? getEarliestRewardExpiry([rewardId]) : undefined;
};

export const isRedemptionExpiringSoon = (ticket: Ticket) => {
  const { redemptionExpiringSoonDurationInDays: days } = configurationSettings.data.order;
  const expiry = days > 0 ? getTicketPromotionExpiry(ticket) : undefined;
  const soon = new Date(now());
  soon.setDate(soon.getDate() + days);
  return expiry !== undefined && expiry < soon;
};
