/*
 * Decides whether the selected tickets let the guest go on, and lists what is wrong if not.
 * Without allocated seating it is enough that there is a ticket. With it, the admissions must
 * equal the selected seats, both in total and in each area that has a selected seat.
 */
import { hasAllocatedSeating } from "../../seats/hasAllocatedSeating.ts";
import { assertIds } from "../../validation/assertIds.ts";
import {
  getOrderShowtimeSeats,
  getOrderShowtimeTicketCount,
} from "../contents/orderShowtimeContents.ts";
import { countAdmissionsInArea, countSeatsInArea } from "./ticketRoom.ts";

/**
 * The first value is 0 and therefore falsy, so test for errors by the length of the list, not by
 * the truth of a value.
 */
export const TicketValidationError = {
  NoTicketsSelected: 0,
  TooManyTickets: 1,
  TooFewTickets: 2,
  TicketsDoNotMatchSelectedSeats: 3,
} as const;
export type TicketValidationError =
  (typeof TicketValidationError)[keyof typeof TicketValidationError];

type TicketValidationResult =
  | { isValid: true }
  | { isValid: false; errors: TicketValidationError[] };

const findErrors = (showtimeId: string): TicketValidationError[] => {
  const admissions = getOrderShowtimeTicketCount(showtimeId);
  if (!hasAllocatedSeating(showtimeId))
    return admissions === 0 ? [TicketValidationError.NoTicketsSelected] : [];

  const errors: TicketValidationError[] = [];
  const seats = getOrderShowtimeSeats(showtimeId);
  if (seats.length > admissions) errors.push(TicketValidationError.TooFewTickets);
  if (seats.length < admissions) errors.push(TicketValidationError.TooManyTickets);
  // Totals can agree while areas don't: two stalls seats and one balcony seat, with tickets for
  // one in the stalls and two in the balcony, are three against three, but two against one in the
  // stalls.
  const hasOtherTickets = seats.some(
    ({ areaCategoryId }) =>
      countSeatsInArea(showtimeId, areaCategoryId) !==
      countAdmissionsInArea(showtimeId, areaCategoryId),
  );
  if (hasOtherTickets) errors.push(TicketValidationError.TicketsDoNotMatchSelectedSeats);
  return errors;
};

/** Whether a guest can continue with the selected tickets. */
export const validateTicketSelections = (showtimeId: string): TicketValidationResult => {
  assertIds("Cannot validate selected tickets", { showtimeId });
  const errors = findErrors(showtimeId);
  return errors.length === 0 ? { isValid: true } : { isValid: false, errors };
};
