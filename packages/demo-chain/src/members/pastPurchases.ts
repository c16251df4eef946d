/*
 * Invents the purchases that members made before the demo chain opened. The index of a purchase, 0
 * for the latest, steers its day, its cinema and what was bought. createPurchase prefers a cinema
 * visit and falls back to snacks, then adds the points. A member's list is built on the first
 * request and kept per chain, so later requests get the same array and must not change it.
 */
import type { MemberTransaction, Showtime, TicketPrice } from "ulk-domain/sales-api/contract";
import { filmsOf } from "../browsing/catalogue.ts";
import { dateOf } from "../browsing/days.ts";
import { homeZone } from "../browsing/chainCinemas.ts";
import { showtimesOn } from "../browsing/schedule.ts";
import { perChain } from "../chain/chain.ts";
import type { Chain } from "../chain/chain.ts";
import { price, total } from "../chain/money.ts";
import { atLocalTime, toZonedText } from "../chain/time.ts";
import type { GoodId } from "../items/goods.ts";
import { menuAt } from "../items/menu.ts";
import { ticketPricesOf } from "../tickets/prices.ts";

/** How often each member bought something before the chain opened. */
const purchasesBefore: Record<string, number> = { mira: 42, greta: 7 };

/**
 * With hafenspeicher listed twice, two of every five purchases happen there.
 */
const cinemas = ["hafenspeicher", "lichtspielhaus", "hafenspeicher", "schauburg", "kurhaus"];
const snacks: GoodId[][] = [
  ["popcorn-large", "lemonade", "lemonade"],
  ["nachos"],
  ["coffee", "waffle"],
];
const groups = [["adult", "adult"], ["adult"], ["adult", "adult", "adult", "adult"]];
const family = ["adult", "adult", "child", "child"];

/** Minutes after midnight. */
const afternoon = 16 * 60 + 20;

/**
 * Starts over at the end of the list: with five cinemas, index 7 gives the third. The list must
 * not be empty, or the result is undefined.
 */
const take = <T>(list: T[], index: number) => list[index % list.length] as T;

/** Every four days as far back as there are showtimes, before that every fortnight. */
const daysAgo = (index: number) => (index < 24 ? 2 + 4 * index : 98 + 14 * (index - 23));

/** The unreduced price for that kind of ticket; its type's id may end with the area. */
const findTicket = (prices: TicketPrice[], kind: string) =>
  prices.find(
    ({ ticketTypeId, restrictions }) =>
      restrictions.length === 0 && ticketTypeId.split("-")[0] === kind,
  );

/**
 * createPurchase adds the omitted fields, which follow from the index or the total.
 */
type Purchase = Omit<MemberTransaction, "id" | "siteId" | "balanceAdjustments">;

const visitCinema = (chain: Chain, showtime: Showtime, index: number): Purchase => {
  // A film that isn't in the catalogue gives undefined and counts as not for families.
  const isForFamilies = filmsOf(chain).get(showtime.filmId)?.genreIds.includes("family");
  const prices = ticketPricesOf(chain, showtime);
  const group = isForFamilies ? family : take(groups, index);
  // A kind of ticket without an unreduced price is dropped, so the group can get smaller.
  const tickets = group.flatMap((kind) => findTicket(prices, kind) ?? []);
  const fees = tickets.map(({ bookingFee }) => price(bookingFee?.amountIncludingTax ?? 0));
  return {
    createdAt: showtime.schedule.startsAt,
    totalPriceIncludingTax: total(...fees, ...tickets.map((one) => one.price)).valueIncludingTax,
    showtimes: [
      { showtimeId: showtime.id, tickets: tickets.map(({ ticketTypeId }) => ({ ticketTypeId })) },
    ],
    items: [],
  };
};

const buySnacks = (siteId: string, day: string, index: number): Purchase => {
  const itemIds = take(snacks, index);
  // Undefined for an item that isn't on this cinema's menu; the purchase lists the item all the
  // same.
  const costs = itemIds.map((id) => menuAt(siteId).items.get(id)?.prices[0]?.price);
  return {
    createdAt: toZonedText(atLocalTime(day, afternoon, homeZone), homeZone),
    totalPriceIncludingTax: total(...costs).valueIncludingTax,
    showtimes: [],
    items: itemIds.map((itemId) => ({ itemId })),
  };
};

/**
 * Takes no member, so two members have the same purchase at the same index.
 */
const createPurchase = (chain: Chain, index: number): MemberTransaction => {
  const siteId = take(cinemas, index);
  const day = dateOf(chain, -daysAgo(index));
  const shown = showtimesOn(chain, siteId, day);
  // Index 3, 7, 11 and so on are snacks only. On a day without showtimes the divisor is 1 and
  // at(0) finds nothing, so that purchase becomes snacks too.
  const showtime = index % 4 === 3 ? undefined : shown.at(index % (shown.length || 1));
  const purchase = showtime ? visitCinema(chain, showtime, index) : buySnacks(siteId, day, index);
  // One point for each whole euro: 23.80 earns 23.
  const earned = Math.floor(purchase.totalPriceIncludingTax);
  // Ids count down from T-1000 as purchases get older. Every sixth purchase, from index 5 on, also
  // spends 500 points.
  return {
    ...purchase,
    id: `T-${1000 - index}`,
    siteId,
    balanceAdjustments: [
      { balanceTypeId: "points", units: earned },
      ...(index % 6 === 5 ? [{ balanceTypeId: "points", units: -500 }] : []),
    ],
  };
};

const keptPurchases = perChain(() => new Map<string, MemberTransaction[]>());

/** What the member bought before the chain opened, the latest first. */
export const pastPurchasesOf = (chain: Chain, memberId: string) => {
  const kept = keptPurchases(chain).get(memberId);
  if (kept) return kept;
  // A member without an entry above gets an empty list, which is kept as well.
  const length = purchasesBefore[memberId] ?? 0;
  const purchases = Array.from({ length }, (_, index) => createPurchase(chain, index));
  keptPurchases(chain).set(memberId, purchases);
  return purchases;
};
