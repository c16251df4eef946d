/*
 * Builds ticket records for tests and puts them into the domain stores. The helpers for options,
 * lines and seats make the parts that a test passes to storeTickets, which resets the stores and
 * fills them in one MobX action. All of it belongs to a single showtime and a fixed set of ticket
 * types, whose ids begin with their area. A test names just what it needs, as the other records
 * have defaults.
 */
import { runInAction } from "mobx";
import type { Discount } from "../sales-api/contract/discounts.ts";
import type { Order, OrderTicketLine, TicketSource } from "../sales-api/contract/orders.ts";
import type { MemberReward, Reward } from "../sales-api/contract/rewards.ts";
import type { OrderSeat } from "../sales-api/contract/seats.ts";
import type { Showtime } from "../sales-api/contract/showtimes.ts";
import type { TicketPrice, TicketType } from "../sales-api/contract/tickets.ts";
import { createLoadable } from "../stores/loadable.ts";
import { mergeByOffer, offerKey } from "../stores/Offer.ts";
import { mergeById } from "../stores/relatedData.ts";
import { resetDomainStores, stores } from "../stores/stores.ts";

export const showtimeId = "showtime";

/** The area comes first in the id of a ticket type: "stalls adult". */
const ticketType = (id: string, admissions = 1) => ({
  id,
  type: admissions > 1 ? "Package" : "Normal",
  areaCategoryId: id.split(" ")[0],
  tickets: [{ ticketTypeId: "adult", quantity: admissions }],
});
/**
 * "stalls pair" becomes a "Package" in the area "stalls" with a ticket quantity of 2, while
 * "stalls adult" is "Normal" with a quantity of 1.
 */
const ticketTypes = [
  ticketType("stalls adult"),
  ticketType("stalls child"),
  ticketType("stalls pair", 2),
  ticketType("stalls family", 4),
  ticketType("balcony adult"),
];

/**
 * The source is spread last, so its fields are added to the option and would replace equal ones.
 */
export const option = (ticketTypeId: string, source: TicketSource = {}) => ({
  ticketTypeId,
  price: { valueIncludingTax: 10, valueExcludingTax: 9, tax: 1 },
  ...source,
});

/**
 * A line holds one empty ticket for each person admitted, so "stalls family" gets four. An id that
 * isn't in ticketTypes gives a line with no tickets and an undefined type.
 */
export const line = (ticketTypeId: string, source: TicketSource = {}) => {
  const type = ticketTypes.find(({ id }) => id === ticketTypeId);
  const tickets = Array.from({ length: type?.tickets[0]?.quantity ?? 0 }, () => ({}));
  return { ...option(ticketTypeId, source), type: type?.type, tickets } as OrderTicketLine;
};

/**
 * The seat id defaults to the area, so two seats in one area need ids of their own to be told
 * apart.
 */
export const seat = (areaCategoryId: string, seatId: string = areaCategoryId): OrderSeat => ({
  seatId,
  rowLabel: "A",
  position: { areaNumber: 1, rowNumber: 1, columnNumber: 1 },
  areaCategoryId,
  areaName: { text: areaCategoryId, translations: [] },
});

interface Tickets {
  /** The selection for the showtime. */
  seats?: OrderSeat[];
  tickets?: OrderTicketLine[];
  /**
   * Fields here replace the default id and type of the order. Without it the stores hold no order,
   * just the selection.
   */
  order?: Partial<Order>;
  ticketPrices?: Partial<TicketPrice>[];
  discounts?: Partial<Discount>[];
  rewards?: Partial<Reward>[];
  memberRewards?: Partial<MemberReward>[];
}

/** Fills the empty stores with a showtime and what a test needs. */
export const storeTickets = (records: Tickets) =>
  runInAction(() => {
    // Has to come first: a reset after the merges below would drop them, and without one the
    // records of an earlier test would remain.
    resetDomainStores();
    const { seats = [], tickets = [], order, ticketPrices = [], memberRewards = [] } = records;
    // Marked as having allocated seating, so tests of seats and tickets together need no setting
    // of their own.
    const showtime = { id: showtimeId, siteId: "site", isAllocatedSeating: true } as Showtime;
    mergeById(stores.browsing.data.showtimesById, [showtime], 10);
    const { salesData, loyaltyTemporary } = stores;
    const { ticketTypesByOffer, discountsByOffer, discountAvailabilitiesByOffer } = salesData.data;
    const offer = { showtimeId };
    mergeByOffer(ticketTypesByOffer, offer, ticketTypes as TicketType[], 10);
    const discounts = records.discounts as Discount[] | undefined;
    // On tickets, and on food.
    for (const seller of [offer, {}]) mergeByOffer(discountsByOffer, seller, discounts, 10);
    // Give a discount the id "available" for it to have an availability here; no other id gets
    // one.
    const available = { available: { discountId: "available", isAvailable: true } };
    discountAvailabilitiesByOffer.set(offerKey(offer), createLoadable(available, 10));
    salesData.data.ticketPricesByShowtimeId.set(
      showtimeId,
      createLoadable(ticketPrices as TicketPrice[], 10),
    );
    mergeById(loyaltyTemporary.data.rewardsById, (records.rewards ?? []) as Reward[], 10);
    // An empty list of member rewards is the same as none: the member is then not signed in.
    loyaltyTemporary.data.isMemberSignedIn = memberRewards.length > 0;
    loyaltyTemporary.data.memberRewards = createLoadable(memberRewards as MemberReward[], 10);
    const { data } = stores.order;
    data.order = order && ({ id: "order", type: "Standard", ...order } as Order);
    // Other selections are kept as the reset left them. The showtime is set even if no seats or
    // tickets are given, so there is a selection with empty lists.
    data.selections = { ...data.selections, showtime: { showtimeId, seats, tickets } };
  });
