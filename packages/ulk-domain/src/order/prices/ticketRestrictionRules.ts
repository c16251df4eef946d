/*
 * Maps each kind of price restriction to a rule that says whether the guest meets it and, where
 * something pays for or reduces the ticket, which sources do so. Discounts and cards count as met
 * while their quantity limit for the ticket is above 0. The voucher rule looks only at the type
 * codes of the price, not at the ticket.
 */
import { isMemberSignedIn } from "../../member/session/isMemberSignedIn.ts";
import type { TicketSource } from "../../sales-api/contract/orders.ts";
import type { TicketRedemptionCard } from "../../sales-api/contract/redemptions.ts";
import type { TicketPrice, TicketRestriction } from "../../sales-api/contract/tickets.ts";
import {
  getSubscriptionTicketRedemptionCards,
  getThirdPartySchemeTicketRedemptionCards,
} from "../contents/orderTicketRedemptionCards.ts";
import { getOrderVouchersForTypeCodes, hasRedeemableVoucher } from "../contents/orderVouchers.ts";
import { getDiscountQuantityLimit } from "./discounts.ts";
import type { TicketEntity } from "./orderEntities.ts";
import { isPromotionRefused } from "./refusedPromotions.ts";
import { getRewardAvailability } from "./rewards.ts";
import { getTicketRedemptionCardQuantityLimit } from "./ticketRedemptionCardLimits.ts";
import { getRewardQuantityLimit } from "./ticketRewardLimits.ts";

/** Decides whether a restricted price is available to this guest. */
export interface TicketRestrictionRule {
  isMet: (price: TicketPrice, ticket: TicketEntity) => boolean;
  /** What its tickets can be paid for or reduced by. A price has at most one such restriction. */
  getSources?: (price: TicketPrice) => readonly TicketSource[];
}

const isUsableCard = (ticket: TicketEntity) => (card: TicketRedemptionCard) =>
  getTicketRedemptionCardQuantityLimit(card.id, ticket) > 0;

/**
 * One usable card is enough for isMet, but getSources lists every card found, even one with a
 * limit of 0. With two cards limited to 0 and 2, the price is available and both come back, so the
 * limit still has to be checked per card.
 */
const paidByCards = (
  getCards: (price: TicketPrice) => readonly TicketRedemptionCard[],
): TicketRestrictionRule => ({
  isMet: (price, ticket) => getCards(price).some(isUsableCard(ticket)),
  getSources: (price) => getCards(price).map((card) => ({ ticketRedemptionCardId: card.id })),
});

/**
 * The Record type makes a restriction without an entry here a type error.
 */
export const ticketRestrictionRules: Record<TicketRestriction, TicketRestrictionRule> = {
  Member: { isMet: isMemberSignedIn },
  MemberReward: {
    // A refused reward fails whatever its quantity. Otherwise one condition is enough: a known
    // availability for the showtime keeps the price available even at a limit of 0.
    isMet: ({ rewardId = "" }, ticket) =>
      !isPromotionRefused("rewardId", rewardId) &&
      (getRewardAvailability(rewardId, ticket.showtimeId) !== undefined ||
        getRewardQuantityLimit(rewardId, ticket) > 0),
    getSources: ({ rewardId }) => [{ rewardId }],
  },
  Discount: {
    isMet: ({ discountId = "" }, ticket) => getDiscountQuantityLimit(discountId, ticket) > 0,
    getSources: ({ discountId }) => [{ discountId }],
  },
  Voucher: {
    isMet: ({ voucherTypeCodes }) => hasRedeemableVoucher(voucherTypeCodes),
    getSources: ({ voucherTypeCodes }) =>
      getOrderVouchersForTypeCodes(voucherTypeCodes).map(({ id }) => ({ voucherId: id })),
  },
  MemberSubscriptionCard: paidByCards(({ subscriptionId = "" }) =>
    getSubscriptionTicketRedemptionCards(subscriptionId),
  ),
  ThirdPartyMemberCard: paidByCards(({ thirdPartyMemberSchemeId = "" }) =>
    getThirdPartySchemeTicketRedemptionCards(thirdPartyMemberSchemeId),
  ),
};
