import { hasAllocatedSeating } from "../../seats/hasAllocatedSeating.ts";
import { getMatchingTicketCount } from "../contents/orderShowtimeContents.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { getTicketType, isPackageTicketPrice, toAdmissions } from "../contents/ticketTypes.ts";
import { getOrderEntityMaximum, OrderEntityType } from "../prices/orderEntities.ts";
import {
  getRewardTicketTypeAvailability,
  hasRewardAvailabilityRestriction,
} from "../prices/rewards.ts";
import { limitTicketsByPromotions, limitTicketsOfOrder } from "../prices/ticketPromotionLimits.ts";
import { selector } from "../../stores/selector.ts";
import {
  countSeatsInArea,
  getRemainingTicketQuantity,
  getRoomForTicketType,
} from "./ticketRoom.ts";

export const TicketLimitStatus = {
  NotAllowed: "NotAllowed",
  Allowed: "Allowed",
  /** More tickets are chosen than there are seats for them. */
  Invalid: "Invalid",
} as const;
export type TicketLimitStatus = keyof typeof TicketLimitStatus;

interface TicketLimits {
  status: TicketLimitStatus;
  /** How many tickets of the option there can be with the other selected tickets. */
  maxForCurrentTicketSelections: number;
  /** How many there can be without any other ticket. */
  maxForOrder: number;
}

const { Allowed, Invalid, NotAllowed } = TicketLimitStatus;

const limitTo = (status: TicketLimitStatus, quantity: number): TicketLimits => ({
  status,
  maxForCurrentTicketSelections: quantity,
  maxForOrder: quantity,
});

/** The limits set by the seats alone, if these are picked first. */
const findSeatLimits = (showtimeId: string, { ticketTypeId }: TicketOption, count: number) => {
  if (!hasAllocatedSeating(showtimeId)) return undefined;
  const ticketType = getTicketType(showtimeId, ticketTypeId);
  const seats = countSeatsInArea(showtimeId, ticketType.areaCategoryId);
  if (count === 0 && seats === 0) return limitTo(NotAllowed, 0);
  if (count > 0 && getRoomForTicketType(showtimeId, ticketTypeId) < 0)
    return limitTo(Invalid, count);
  const isPackageTooLarge =
    isPackageTicketPrice(ticketType) && seats < toAdmissions({ showtimeId, ticketTypeId }, 1);
  return isPackageTooLarge ? limitTo(NotAllowed, 0) : undefined;
};

/** Whether the option's reward pays for no such ticket of this showtime. */
export const isRewardUnavailable = (showtimeId: string, { rewardId, ticketTypeId }: TicketOption) =>
  rewardId !== undefined &&
  hasRewardAvailabilityRestriction(rewardId) &&
  !getRewardTicketTypeAvailability(rewardId, showtimeId, ticketTypeId)?.isAvailable;

const getStatusWithSeats = (showtimeId: string, option: TicketOption) =>
  isRewardUnavailable(showtimeId, option) ? NotAllowed : Allowed;

/** How many tickets of an option a guest can choose, including those already chosen. */
export const getTicketLimits = (showtimeId: string, option: TicketOption): TicketLimits => {
  const count = getMatchingTicketCount(showtimeId, option);
  const seatLimits = findSeatLimits(showtimeId, option, count);
  if (seatLimits) return seatLimits;

  const capacity = hasAllocatedSeating(showtimeId)
    ? countSeatsInArea(showtimeId, getTicketType(showtimeId, option.ticketTypeId).areaCategoryId)
    : getOrderEntityMaximum({ type: OrderEntityType.Ticket });
  return {
    status: getStatusWithSeats(showtimeId, option),
    maxForCurrentTicketSelections: count + getRemainingTicketQuantity(showtimeId, option),
    maxForOrder: limitTicketsOfOrder(showtimeId, option, capacity),
  };
};

/** How many more tickets the option's reward or discount pays for, also if all seats have a ticket already. */
export const getRemainingRedemptions = (showtimeId: string, option: TicketOption) =>
  Math.min(
    getTicketLimits(showtimeId, option).maxForOrder - getMatchingTicketCount(showtimeId, option),
    limitTicketsByPromotions(showtimeId, option, Infinity),
  );

/** Cached: it rarely changes, so that a choice draws no other ticket's row and sorts none. */
export const getTicketLimitStatus = selector(
  (showtimeId: string, option: TicketOption): TicketLimitStatus =>
    hasAllocatedSeating(showtimeId)
      ? getTicketLimits(showtimeId, option).status
      : getStatusWithSeats(showtimeId, option),
);
