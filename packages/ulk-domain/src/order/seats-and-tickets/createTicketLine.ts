/*
 * Builds the line that stands for a chosen ticket until the order is saved. The option gives the
 * choice, the ticket type gives the kind and contents, and the price found for the same choice
 * gives the amount saved. Later fields win over those spread before them.
 */
import { monetaryValueFromAmount, zeroMonetaryValue } from "../../money/money.ts";
import { createUuid } from "../../records/createUuid.ts";
import { AdmissionStatus } from "../../sales-api/contract/orders.ts";
import type { OrderTicketLine } from "../../sales-api/contract/orders.ts";
import { TicketKind } from "../../sales-api/contract/tickets.ts";
import type { TicketType } from "../../sales-api/contract/tickets.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { getTicketType } from "../contents/ticketTypes.ts";
import { unsavedLine } from "../lifecycle/unsavedLine.ts";
import { isDiscountTicketPrice, isMemberRewardTicketPrice } from "../prices/ticketPrices.ts";
import { findTicketPriceForTicket } from "./findTicketPriceForTicket.ts";

const getAmountSaved = (showtimeId: string, option: TicketOption) => {
  // A price that isn't found, is neither a discount nor a member reward, or names no saved amount
  // counts as zero saved.
  const price = findTicketPriceForTicket(showtimeId, option);
  const isReduced = price && (isDiscountTicketPrice(price) || isMemberRewardTicketPrice(price));
  return (isReduced ? price.discount?.amountSaved : undefined) ?? zeroMonetaryValue;
};

/**
 * All places hold the same object, not copies, so an entry must not be changed in place.
 */
const repeat = <Entry>(quantity: number, entry: Entry) =>
  Array.from({ length: quantity }, () => entry);

const getContents = ({ type, tickets, items }: TicketType): Partial<OrderTicketLine> => {
  const admissionStatus = AdmissionStatus.NotAdmitted;
  // Other kinds carry the admission status on each ticket inside them. Quantities are unrolled
  // there: 2 of one ticket type and 1 of another give three entries.
  if (type === TicketKind.Normal) return { admissionStatus };
  return {
    tickets: (tickets ?? []).flatMap(({ ticketTypeId, quantity }) =>
      repeat(quantity, { ticketTypeId, admissionStatus }),
    ),
    items: (items ?? []).flatMap(({ itemId, quantity }) => repeat(quantity, { itemId })),
  };
};

/** A ticket as the order is expected to have it once it is saved. */
export const createTicketLine = (showtimeId: string, option: TicketOption): OrderTicketLine => {
  // The fee is kept out of the spread because the line needs it in another form, with its own id
  // and a monetary value.
  const { bookingFee, ...choice } = option;
  const ticketType = getTicketType(showtimeId, option.ticketTypeId);
  return {
    ...choice,
    ...unsavedLine,
    id: createUuid(),
    type: ticketType.type,
    ...getContents(ticketType),
    amountSaved: getAmountSaved(showtimeId, option),
    bookingFee: bookingFee
      ? {
          ...unsavedLine,
          id: createUuid(),
          amount: monetaryValueFromAmount(bookingFee.amountIncludingTax),
        }
      : undefined,
  };
};
