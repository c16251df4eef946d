import { hasAllocatedSeating } from "../../seats/hasAllocatedSeating.ts";
import { findOrderTicketType } from "../contents/orderRecords.ts";
import {
  getOrderAdmissionCount,
  getOrderShowtimeSeatCount,
  getOrderShowtimeSeats,
  getOrderShowtimeTicketCount,
  getOrderShowtimeTickets,
} from "../contents/orderShowtimeContents.ts";
import { countAdmissions } from "../contents/orderTickets.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { getTicketType, toAdmissions } from "../contents/ticketTypes.ts";
import { getOrderEntityMaximum, OrderEntityType } from "../prices/orderEntities.ts";
import { limitTicketsByPromotions } from "../prices/ticketPromotionLimits.ts";

export const countSeatsInArea = (showtimeId: string, areaCategoryId: string | undefined) =>
  getOrderShowtimeSeats(showtimeId).filter((seat) => seat.areaCategoryId === areaCategoryId).length;

/** How many people the tickets for an area admit. */
export const countAdmissionsInArea = (showtimeId: string, areaCategoryId: string | undefined) =>
  countAdmissions(
    getOrderShowtimeTickets(showtimeId).filter(
      ({ ticketTypeId }) => findOrderTicketType(ticketTypeId)?.areaCategoryId === areaCategoryId,
    ),
  );

const getRoomInOrder = () =>
  getOrderEntityMaximum({ type: OrderEntityType.Ticket }) - getOrderAdmissionCount();

/**
 * How many more people tickets of a type can admit. With seats picked first, they need seats in the
 * ticket's area; else only the order's limit for all areas applies.
 */
export const getRoomForTicketType = (showtimeId: string, ticketTypeId: string) => {
  if (!hasAllocatedSeating(showtimeId)) return getRoomInOrder();
  const { areaCategoryId } = getTicketType(showtimeId, ticketTypeId);
  return (
    countSeatsInArea(showtimeId, areaCategoryId) - countAdmissionsInArea(showtimeId, areaCategoryId)
  );
};

export const isWithinTicketLimits = (showtimeId: string, ticketTypeId: string, quantity: number) =>
  getRoomForTicketType(showtimeId, ticketTypeId) >=
  toAdmissions({ showtimeId, ticketTypeId }, quantity);

/** How many more people tickets of any type can admit. */
export const getRemainingTicketCount = (showtimeId: string) =>
  hasAllocatedSeating(showtimeId)
    ? getOrderShowtimeSeatCount(showtimeId) - getOrderShowtimeTicketCount(showtimeId)
    : getRoomInOrder();

/** How many more tickets of an option can be chosen. */
export const getRemainingTicketQuantity = (showtimeId: string, option: TicketOption) =>
  limitTicketsByPromotions(
    showtimeId,
    option,
    getRoomForTicketType(showtimeId, option.ticketTypeId),
  );
