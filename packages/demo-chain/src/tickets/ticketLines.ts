/*
 * Turns requested tickets into order lines, or throws the reason why one can't be sold. Each
 * ticket is matched with a row of the showtime's price list, which gives its price, saving and
 * booking fee. Rewards, vouchers and cards are checked after the lines are made, because their
 * limits concern several tickets together. Nothing is saved here, so a refusal leaves the order as
 * it was.
 */
import { randomUUID } from "node:crypto";
import type {
  OrderTicketLine,
  SetShowtimeRequest,
  Showtime,
  TicketPrice,
} from "ulk-domain/sales-api/contract";
import type { Chain } from "../chain/chain.ts";
import { noMoney, price } from "../chain/money.ts";
import { found, refuse, Refusal } from "../chain/operations.ts";
import { isExemptFromBookingFees } from "../members/memberships.ts";
import { unsoldLine } from "../orders/lines.ts";
import { checkCards } from "../redemptions/cards.ts";
import { checkVouchers } from "../redemptions/vouchers.ts";
import { invalidLoyaltyRecognition, otherTicketsOf } from "./buyer.ts";
import type { Buyer } from "./buyer.ts";
import { checkDiscount, invalidDiscount } from "./discountTerms.ts";
import { ticketPricesOf } from "./prices.ts";
import { checkRewards } from "./rewardTickets.ts";
import { ticketTypesById } from "./ticketTypes.ts";

type TicketRequest = SetShowtimeRequest["tickets"][number];

/** The row of the price list for a ticket, with the same reward, discount, card or voucher. */
const findPrice = (prices: TicketPrice[], ticket: TicketRequest, { order }: Buyer) => {
  const voucher = order?.vouchers.find(({ id }) => id === ticket.voucherId);
  const card = order?.ticketRedemptionCards.find(({ id }) => id === ticket.ticketRedemptionCardId);
  // An id that isn't in the order must end the search. Otherwise the ticket would look like one
  // without voucher or card and match the ordinary price.
  if ((ticket.voucherId && !voucher) || (ticket.ticketRedemptionCardId && !card)) return undefined;
  // Fields that the ticket leaves out must be missing in the row too, so a plain adult ticket
  // can't match a reward's row, and a ticket with both a discount and a reward matches none.
  return prices.find(
    (row) =>
      row.ticketTypeId === ticket.ticketTypeId &&
      row.rewardId === ticket.rewardId &&
      row.discountId === ticket.discountId &&
      row.subscriptionId === card?.subscriptionId &&
      row.thirdPartyMemberSchemeId === card?.thirdPartyMemberSchemeId &&
      (voucher
        ? row.voucherTypeCodes.includes(voucher.voucherTypeCode)
        : row.voucherTypeCodes.length === 0),
  );
};

/**
 * Chooses the error by what the ticket was to be paid with; the discount goes first.
 */
const noPriceFor = ({ ticketTypeId, discountId, rewardId }: TicketRequest) => {
  if (discountId) return refuse(invalidDiscount);
  if (rewardId) return refuse(invalidLoyaltyRecognition);
  return new Refusal(400, { message: `No price for ticket type "${ticketTypeId}".` });
};

/** Members of some levels pay no booking fee, and nobody does for a reservation. */
const paysBookingFee = ({ order, member }: Buyer) =>
  (order?.booking.mode ?? "Paid") === "Paid" && !(member && isExemptFromBookingFees(member.member));

type Admission = Pick<OrderTicketLine, "type" | "tickets" | "items" | "admissionStatus">;

/**
 * A package has no admission status itself, as its nested tickets carry theirs. The family ticket
 * becomes two adults and two children, with one large popcorn and two lemonades.
 */
const admissionOf = (ticketTypeId: string): Admission => {
  const {
    type,
    tickets = [],
    items = [],
  } = found(ticketTypesById.get(ticketTypeId), "ticket type");
  if (type === "Normal") return { type, admissionStatus: "NotAdmitted" };
  const repeat = <T>(quantity: number, one: T) => Array.from({ length: quantity }, () => one);
  return {
    type,
    tickets: tickets.flatMap(({ ticketTypeId: nested, quantity }) =>
      repeat(quantity, { ticketTypeId: nested, admissionStatus: "NotAdmitted" }),
    ),
    items: items.flatMap(({ itemId, quantity }) => repeat(quantity, { itemId })),
  };
};

/** The order lines for the requested tickets, with the prices of the price list. */
export const createTicketLines = (
  chain: Chain,
  showtime: Showtime,
  tickets: TicketRequest[],
  buyer: Buyer = {},
): OrderTicketLine[] => {
  const prices = ticketPricesOf(chain, showtime);
  const lines = tickets.map((ticket): OrderTicketLine => {
    // Goes before the search for a row, so that a holiday is refused with 10101 and not with the
    // general 10100.
    if (ticket.discountId) checkDiscount(chain, showtime, ticket.discountId);
    const row = findPrice(prices, ticket, buyer);
    if (!row) throw noPriceFor(ticket);
    // The row exists for everybody in the price list, so membership must be tested here.
    if (row.restrictions.includes("Member") && !buyer.member)
      throw refuse(invalidLoyaltyRecognition);
    // The order of the spreads matters: the request overrides the defaults, and the computed
    // fields override both. An id from the request is kept.
    return {
      ...unsoldLine,
      ...ticket,
      ...admissionOf(ticket.ticketTypeId),
      id: ticket.id ?? randomUUID(),
      price: row.price,
      amountSaved: row.discount?.amountSaved ?? noMoney,
      bookingFee:
        row.bookingFee && paysBookingFee(buyer)
          ? { ...unsoldLine, id: randomUUID(), amount: price(row.bookingFee.amountIncludingTax) }
          : undefined,
    };
  });
  checkRewards(chain, showtime, tickets, buyer);
  // A voucher can pay in several showtimes of one order, so the tickets of the others count as
  // well.
  checkVouchers(chain, [...tickets, ...otherTicketsOf(showtime, buyer.order)]);
  checkCards(chain, showtime, tickets, buyer);
  return lines;
};
