import type { Order, OrderTicketLine, TicketSource } from "../../sales-api/contract/orders.ts";
import { RefundStatus } from "../../sales-api/contract/refunds.ts";
import { TicketKind } from "../../sales-api/contract/tickets.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";
import { isStandardOrder } from "../lifecycle/orderKinds.ts";

/** The ticket lines of all showtimes; only standard orders have any. */
export const getOrderTickets = (order: Order, onlyNotRefunded = false) =>
  (isStandardOrder(order) ? (order.showtimes ?? []) : [])
    .flatMap((showtime) => showtime.tickets ?? [])
    .filter((line) => !onlyNotRefunded || line.refundStatus === RefundStatus.NotRefunded);

/** How many people the lines admit: a package as many as it has tickets. */
export const countAdmissions = (lines: readonly Pick<OrderTicketLine, "type" | "tickets">[]) =>
  lines
    .map((line) => (line.type === TicketKind.Package ? (line.tickets ?? []).length : 1))
    .reduce((sum, admissions) => sum + admissions, 0);

export const countOrderTickets = (order: Order, onlyNotRefunded = false) =>
  countAdmissions(getOrderTickets(order, onlyNotRefunded));

type TicketChoice = { ticketTypeId: string } & TicketSource;

/** Equal keys mean the same ticket type, paid for or reduced by the same thing. */
export const ticketChoiceKey = (choice: TicketChoice) => {
  const { ticketTypeId, rewardId, ticketRedemptionCardId, voucherId, discountId } = choice;
  // Undefined and null give the same text.
  return JSON.stringify([ticketTypeId, rewardId, ticketRedemptionCardId, voucherId, discountId]);
};

export const isSameTicketChoice = (a: TicketChoice, b: TicketChoice) =>
  ticketChoiceKey(a) === ticketChoiceKey(b);

/** A ticket that can be bought now, with what it would be paid for or reduced by. */
export type TicketOption = Pick<TicketPrice, "ticketTypeId" | "price" | "bookingFee"> &
  TicketSource;
