/*
 * Calculates how many tickets of an option fit, given the room and whatever pays for them. Limits
 * are first brought to one unit, people, then the lowest is taken and converted back into whole
 * tickets. The two exported functions share this calculation: one asks for what is left beside the
 * order's present tickets, the other for what an order can have in total.
 */
import type { TicketSource } from "../../sales-api/contract/orders.ts";
import { getTicketRedemptionCardAdmissionCount } from "../contents/orderTicketRedemptionCards.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { getVoucherRedemptions, getVoucherTicketCount } from "../contents/orderVouchers.ts";
import { toAdmissions } from "../contents/ticketTypes.ts";
import { getDiscountQuantityLimit, getRemainingDiscountQuantity } from "./discounts.ts";
import { OrderEntityType } from "./orderEntities.ts";
import type { TicketEntity } from "./orderEntities.ts";
import {
  getSeatLimitPerCard,
  getTicketRedemptionCardQuantityLimit,
} from "./ticketRedemptionCardLimits.ts";
import { getRemainingRewardAdmissions, getRewardQuantityLimit } from "./ticketRewardLimits.ts";

/** How many people of an order it pays for, and how many more. */
interface PromotionLimits {
  getLimit: (id: string, ticket: TicketEntity) => number;
  getRemaining: (id: string, ticket: TicketEntity) => number;
}

/** Discounts and vouchers count tickets, a package as one; rewards and cards count people. */
const inAdmissions =
  (countTickets: (id: string, ticket: TicketEntity) => number) =>
  (id: string, ticket: TicketEntity) =>
    toAdmissions(ticket, countTickets(id, ticket));

/**
 * The Record type requires an entry for each kind of source, so a new kind can't be added to
 * TicketSource without limits here.
 */
const limitsBySource: Record<keyof TicketSource, PromotionLimits> = {
  discountId: {
    getLimit: inAdmissions(getDiscountQuantityLimit),
    getRemaining: inAdmissions(getRemainingDiscountQuantity),
  },
  rewardId: {
    getLimit: getRewardQuantityLimit,
    getRemaining: getRemainingRewardAdmissions,
  },
  voucherId: {
    getLimit: inAdmissions(getVoucherRedemptions),
    getRemaining: inAdmissions((id) => getVoucherRedemptions(id) - getVoucherTicketCount(id)),
  },
  ticketRedemptionCardId: {
    getLimit: getTicketRedemptionCardQuantityLimit,
    // Two limits apply: the places for this ticket type, and the seats per card across types. With
    // 3 seats per card and one taken, 2 people remain even if the type has 4 places. A card
    // without a seat limit is bound by the first only.
    getRemaining: (id, ticket) =>
      Math.min(
        getTicketRedemptionCardQuantityLimit(id, ticket) -
          getTicketRedemptionCardAdmissionCount(id, ticket.ticketTypeId),
        (getSeatLimitPerCard(id, ticket.showtimeId) ?? Infinity) -
          getTicketRedemptionCardAdmissionCount(id),
      ),
  },
};

/**
 * The kind is chosen first, which gives two functions that can't drift apart in how they
 * calculate.
 */
const limitTickets =
  (kind: keyof PromotionLimits) =>
  (showtimeId: string, option: TicketOption, admissions: number) => {
    const { ticketTypeId } = option;
    const ticket = { type: OrderEntityType.Ticket, showtimeId, ticketTypeId };
    const sources = Object.keys(limitsBySource) as (keyof TicketSource)[];
    // A source that the option doesn't use gives Infinity and so never lowers the result; without
    // any source only the room counts.
    const limits = sources.map((source) => {
      const id = option[source];
      return id ? limitsBySource[source][kind](id, ticket) : Infinity;
    });
    // Rounds down, as part of a package can't be sold: room for 7 gives 3 tickets for two. A
    // voucher with 2 redemptions left still pays for 2 packages, since the conversion to people
    // and this division cancel out.
    return Math.floor(Math.min(admissions, ...limits) / toAdmissions(ticket, 1));
  };

/** How many more tickets of an option can be chosen if there is room for this many people. */
export const limitTicketsByPromotions = limitTickets("getRemaining");

/** How many of them the whole order can have. */
export const limitTicketsOfOrder = limitTickets("getLimit");
