/*
 * Turns the ticket prices stored for a showtime into the options a guest can choose. A price is
 * first filtered by the rules of its restrictions, then expanded into one option per source that
 * can pay for it, such as two options for two fitting vouchers. Both exported functions share this
 * path and differ only in the filter, as one also keeps prices that match tickets already in the
 * order. Nothing is loaded here, so the prices have to be in the store before.
 */
import { warnOnce } from "../../logger/warnOnce.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";
import { selector } from "../../stores/selector.ts";
import { getMatchingTicketCount } from "../contents/orderShowtimeContents.ts";
import type { TicketOption } from "../contents/orderTickets.ts";
import { OrderEntityType } from "./orderEntities.ts";
import { getTicketPrices } from "./ticketPrices.ts";
import { ticketRestrictionRules } from "./ticketRestrictionRules.ts";
import type { TicketRestrictionRule } from "./ticketRestrictionRules.ts";

const findRule = (restriction: string) =>
  (ticketRestrictionRules as Partial<Record<string, TicketRestrictionRule>>)[restriction];

/**
 * A restriction is exclusive if its rule has getSources, meaning that something particular has to
 * pay for the ticket. Restrictions without a known rule are left out here and dealt with in
 * isTicketPriceSellable.
 */
const getExclusiveRestrictions = ({ restrictions }: TicketPrice) =>
  (restrictions ?? []).filter((restriction) => findRule(restriction)?.getSources);

/** Whether this guest can buy tickets at the price now. */
const isTicketPriceSellable = (showtimeId: string, price: TicketPrice) => {
  const { ticketTypeId, restrictions } = price;
  const exclusive = getExclusiveRestrictions(price);
  // toTicketOptions takes the sources of the first exclusive restriction only, so a second one
  // would go unpaid if such a price got through.
  if (exclusive.length > 1) {
    const list = exclusive.join(", ");
    warnOnce(
      `Cannot sell ticket '${ticketTypeId}' as it has multiple exclusive restrictions: ${list}.`,
    );
    return false;
  }
  const ticket = { type: OrderEntityType.Ticket, showtimeId, ticketTypeId };
  // Without restrictions this is true, so a plain price is open to everyone.
  return (restrictions ?? []).every((restriction) => {
    const rule = findRule(restriction);
    if (!rule)
      warnOnce(`Cannot sell ticket '${ticketTypeId}' with unknown restriction '${restriction}'.`);
    // An unknown restriction counts as not met: rather no sale than one that the server may
    // refuse.
    return rule?.isMet(price, ticket) ?? false;
  });
};

const toTicketOptions = (price: TicketPrice): TicketOption[] => {
  const { ticketTypeId, bookingFee } = price;
  const [restriction = ""] = getExclusiveRestrictions(price);
  // A price without an exclusive restriction gets one empty source and so one option. An empty
  // list from getSources gives no option at all.
  const sources = findRule(restriction)?.getSources?.(price) ?? [{}];
  return sources.map((source) => ({ ticketTypeId, price: price.price, bookingFee, ...source }));
};

/**
 * The filter below makes a new array for each call, yet callers get the same options array as long
 * as nothing has changed; the tests check that with toBe.
 */
const getTicketOptions = selector((prices: readonly TicketPrice[]) =>
  prices.flatMap(toTicketOptions),
);

const selectTicketOptions = (showtimeId: string, isOffered: (price: TicketPrice) => boolean) => {
  // Checked each time: a reward may have expired since.
  const prices = getTicketPrices(showtimeId)?.filter(isOffered);
  // Undefined means not loaded yet, an empty array that nothing can be bought.
  return prices && getTicketOptions(prices);
};

/** The tickets that a guest can buy, in the order of the prices; undefined until loaded. */
export const getSellableTicketOptions = (showtimeId: string) =>
  selectTicketOptions(showtimeId, (price) => isTicketPriceSellable(showtimeId, price));

/** Sellable tickets and those that the guest has, or they couldn't remove one whose discount has ended. */
export const getOfferedTicketOptions = (showtimeId: string) =>
  selectTicketOptions(
    showtimeId,
    (price) =>
      isTicketPriceSellable(showtimeId, price) ||
      toTicketOptions(price).some((option) => getMatchingTicketCount(showtimeId, option) > 0),
  );
