/*
 * Finds the price of a ticket type together with its reward or discount. The prices of a showtime
 * are put into a map once, and each lookup builds its key from the same three fields, so both
 * sides have to form the key alike.
 */
import type { TicketSource } from "../../sales-api/contract/orders.ts";
import type { TicketPrice } from "../../sales-api/contract/tickets.ts";
import { selector } from "../../stores/selector.ts";
import { ticketChoiceKey } from "../contents/orderTickets.ts";
import {
  getTicketPrices,
  isDiscountTicketPrice,
  isMemberRewardTicketPrice,
} from "../prices/ticketPrices.ts";

/** Cached, as every option reads its price whenever it is drawn. */
const getTicketPricesByChoice = selector((showtimeId: string) => {
  const pricesByChoice = new Map<string, TicketPrice>();
  // Without prices the map stays empty, and each lookup gives undefined.
  for (const price of getTicketPrices(showtimeId) ?? []) {
    const key = ticketChoiceKey({
      ticketTypeId: price.ticketTypeId,
      rewardId: isMemberRewardTicketPrice(price) ? price.rewardId : undefined,
      discountId: isDiscountTicketPrice(price) ? price.discountId : undefined,
    });
    // Of several prices with the same key, the first one listed stays.
    if (!pricesByChoice.has(key)) pricesByChoice.set(key, price);
  }
  return pricesByChoice;
});

/** The price that a ticket line or an option was made from. */
export const findTicketPriceForTicket = (
  showtimeId: string,
  { ticketTypeId, rewardId, discountId }: { ticketTypeId: string } & TicketSource,
) =>
  getTicketPricesByChoice(showtimeId).get(ticketChoiceKey({ ticketTypeId, rewardId, discountId }));
