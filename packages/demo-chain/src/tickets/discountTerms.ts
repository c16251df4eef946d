/*
 * Decides whether a ticket discount applies to a showtime, from the terms in ticketDiscounts. One
 * function finds the reason for a refusal; the price list and the availabilities use it as a yes
 * or no, while checkDiscount throws it. The time limit for buying ahead is tested apart from the
 * other terms.
 */
import type {
  DiscountAvailability,
  DiscountAvailabilityError,
  Showtime,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { refuse } from "../chain/operations.ts";
import { afterOpening, hour } from "../chain/time.ts";
import { findExclusion } from "../redemptions/exclusions.ts";
import type { Exclusion } from "../redemptions/exclusions.ts";
import { ticketDiscounts } from "./discounts.ts";
import type { TicketDiscount } from "./discounts.ts";
import { occasions } from "./occasions.ts";

/**
 * The general code, for an unknown discount, a wrong time or a ticket that has no such price.
 */
export const invalidDiscount = 10100;

const codes: Record<Exclusion, number> = {
  holidays: 10101,
  "new films": 10102,
  "strict distributors": 10103,
};

/** Why a discount is not in the price list of a showtime. */
const refusalOf = (chain: Chain, showtime: Showtime, discountId: string) => {
  const discount = ticketDiscounts.get(discountId);
  if (!discount) return refuse(invalidDiscount);
  const { exclusions = [], occasion } = discount;
  // Exclusions come before the dates, so a holiday gives 10101 even if the discount has also run
  // out.
  const exclusion = findExclusion(chain, showtime, exclusions);
  if (exclusion) {
    const { reason, filmUnavailableDateTimeRange } = exclusion;
    const error: DiscountAvailabilityError = { discountId, filmUnavailableDateTimeRange };
    return refuse(codes[reason], { discountAvailabilityErrors: [error] });
  }
  const isOffered =
    afterOpening(chain, discount.validDays) > chain.now() &&
    (!occasion || occasions[occasion](showtime));
  return isOffered ? undefined : refuse(invalidDiscount);
};

export const discountsFor = (chain: Chain, showtime: Showtime) =>
  [...ticketDiscounts].filter(([id]) => !refusalOf(chain, showtime, id));

/**
 * With hoursAhead 48, a showtime exactly 48 hours away still passes and one 47 hours away does
 * not. A discount without the field has no limit.
 */
const isInTime = (chain: Chain, { schedule }: Showtime, { hoursAhead }: TicketDiscount) =>
  !hoursAhead || Date.parse(schedule.startsAt) - chain.now() >= hoursAhead * hour;

export const ticketDiscountAvailabilities = (
  chain: Chain,
  showtime: Showtime,
): DiscountAvailability[] =>
  [...ticketDiscounts].map(([discountId, discount]) => ({
    discountId,
    isAvailable: !refusalOf(chain, showtime, discountId) && isInTime(chain, showtime, discount),
  }));

/** Refuses a discount that is not valid for the showtime, or no longer. */
export const checkDiscount = (chain: Chain, showtime: Showtime, discountId: string) => {
  // refusalOf returns the refusal instead of throwing it, so it is thrown here.
  const refusal = refusalOf(chain, showtime, discountId);
  if (refusal) throw refusal;
  const discount = ticketDiscounts.get(discountId);
  if (discount && !isInTime(chain, showtime, discount)) throw refuse(invalidDiscount);
};
