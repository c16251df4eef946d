/*
 * Changes how many tickets of an option are chosen for a showtime. Each change works out the whole
 * new list of ticket lines and hands it to selectTickets, not just the difference. Adding keeps
 * all present lines, while setting a quantity keeps those of other options and makes this option's
 * lines anew. Arguments and limits are checked first, so a refused call leaves the selection as it
 * was.
 */
import { logger } from "../../logger/logger.ts";
import { isBookingFeeExempt } from "../../member/account/memberDetails.ts";
import type { OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { assertArguments, assertIds } from "../../validation/assertIds.ts";
import { validators } from "../../validation/validators.ts";
import {
  getMatchingTicketCount,
  getOrderShowtimeTickets,
} from "../contents/orderShowtimeContents.ts";
import { isSameTicketChoice } from "../contents/orderTickets.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { createTicketLine } from "./createTicketLine.ts";
import { selectTickets } from "./selectShowtime.ts";
import { isWithinTicketLimits } from "./ticketRoom.ts";

const { nonEmptyString, number } = validators;

const assertTickets = (task: string, showtimeId: string, quantity: number) =>
  assertArguments(task, {
    showtimeId: [showtimeId, nonEmptyString],
    quantity: [quantity, number({ min: 0 })],
  });

/**
 * `quantity` is how many tickets come on top of those already chosen, not the total wanted.
 */
const assertWithinLimits = (
  task: string,
  showtimeId: string,
  option: TicketOption,
  quantity: number,
) => {
  if (!isWithinTicketLimits(showtimeId, option.ticketTypeId, quantity))
    throw new Error(`${task}. Requested quantity exceeds order limits.`);
};

const selectMoreTickets = (
  showtimeId: string,
  lines: readonly OrderTicketLine[],
  option: TicketOption,
  quantity: number,
) => {
  // One line per ticket, each with an id of its own: a quantity of 3 gives three lines, 0 gives
  // none.
  const newLines = Array.from({ length: quantity }, () => createTicketLine(showtimeId, option));
  const allLines = [...lines, ...newLines];
  // If the guest is exempt, the fee is taken off the earlier lines too, not only off the new ones.
  selectTickets(
    showtimeId,
    isBookingFeeExempt() ? allLines.map((line) => ({ ...line, bookingFee: undefined })) : allLines,
  );
};

export const addOrderTicketForShowtime = (
  showtimeId: string,
  option: TicketOption,
  quantity = 1,
) => {
  const task = "Cannot add ticket";
  assertTickets(task, showtimeId, quantity);
  assertWithinLimits(task, showtimeId, option, quantity);
  selectMoreTickets(showtimeId, getOrderShowtimeTickets(showtimeId), option, quantity);
};

/** Returns whether the tickets could be added. */
export const tryAddOrderTicketForShowtime = (
  showtimeId: string,
  option: TicketOption,
  quantity = 1,
) => {
  // Every error ends in false, so invalid arguments look the same to the caller as exceeded
  // limits.
  try {
    addOrderTicketForShowtime(showtimeId, option, quantity);
    return true;
  } catch {
    return false;
  }
};

const getOtherTickets = (showtimeId: string, option: TicketOption) =>
  getOrderShowtimeTickets(showtimeId).filter((line) => !isSameTicketChoice(line, option));

/** Removes all tickets of an option. */
export const removeOrderTicketsForShowtime = (showtimeId: string, option: TicketOption) => {
  assertIds("Cannot remove tickets", { showtimeId });
  if (getMatchingTicketCount(showtimeId, option) > 0)
    selectTickets(showtimeId, getOtherTickets(showtimeId, option));
  else logger.debug("Cannot find matching tickets to remove.");
};

/** Fewer tickets are always possible, even if there are still too many. */
export const setOrderTicketQuantityForShowtime = (
  showtimeId: string,
  option: TicketOption,
  quantity: number,
) => {
  const task = "Cannot set ticket quantity";
  assertTickets(task, showtimeId, quantity);
  // With 2 chosen and 5 wanted, 3 are checked against the limits. With 5 chosen and 2 wanted, the
  // result is -3 and the check is skipped.
  const added = quantity - getMatchingTicketCount(showtimeId, option);
  if (added > 0) assertWithinLimits(task, showtimeId, option, added);
  if (quantity === 0) removeOrderTicketsForShowtime(showtimeId, option);
  else selectMoreTickets(showtimeId, getOtherTickets(showtimeId, option), option, quantity);
};
