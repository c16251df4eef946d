import type {
  DiscountAvailabilitiesAnswer,
  Showtime,
  Site,
  TicketPricesAnswer,
} from "ulk-domain/sales-api/contract";
import { sitesOf } from "../browsing/catalogue.ts";
import { pick } from "../browsing/pick.ts";
import { findShowtime } from "../browsing/schedule.ts";
import type { Chain } from "../chain/chain.ts";
import { found, operations } from "../chain/operations.ts";
import { isItemDiscountAvailable, itemDiscounts } from "../items/discounts.ts";
import type { DiscountId } from "../items/discounts.ts";
import { itemsOf } from "../items/menu.ts";
import { placeAt } from "../items/places.ts";
import { ticketDiscountAvailabilities, ticketDiscountsOf } from "./discounts.ts";
import { ticketPricesOf } from "./prices.ts";
import { ticketTypesOf } from "./ticketTypes.ts";

/** The discounts on food, and for a showtime those on its tickets. */
const discountAvailabilitiesAt = (
  chain: Chain,
  site: Site | undefined,
  showtime?: Showtime,
): DiscountAvailabilitiesAnswer => {
  const house = found(site, "site");
  const onFood = (Object.keys(itemDiscounts) as DiscountId[]).map((discountId) => ({
    discountId,
    isAvailable: isItemDiscountAvailable(chain, house, discountId),
  }));
  const onTickets = showtime ? ticketDiscountAvailabilities(chain, showtime) : [];
  return { discountAvailabilities: [...onTickets, ...onFood] };
};

export const ticketOperations = operations({
  "GET showtimes/{showtimeId}/ticket-prices": ({ chain, path }): TicketPricesAnswer => {
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    const ticketPrices = ticketPricesOf(chain, showtime);
    const sold = pick(
      ticketTypesOf(chain),
      ticketPrices.map((price) => price.ticketTypeId),
    );
    const nested = sold.flatMap(({ tickets = [] }) => tickets.map((one) => one.ticketTypeId));
    return {
      ticketPrices,
      relatedData: {
        ticketTypes: pick(ticketTypesOf(chain), [...sold.map(({ id }) => id), ...nested]),
        items: pick(
          itemsOf(chain),
          sold.flatMap(({ items = [] }) => items.map((one) => one.itemId)),
        ),
        discounts: pick(
          ticketDiscountsOf(chain),
          ticketPrices.map((price) => price.discountId),
        ),
      },
    };
  },

  "GET showtimes/{showtimeId}/discount-availability": ({ chain, path }) => {
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    return discountAvailabilitiesAt(chain, sitesOf(chain).get(showtime.siteId), showtime);
  },
  "GET sites/{siteId}/discount-availability": ({ chain, path }) =>
    discountAvailabilitiesAt(chain, sitesOf(chain).get(path.siteId)),
  "GET sites/{siteId}/order-locations/{locationId}/discount-availability": ({ chain, path }) =>
    discountAvailabilitiesAt(chain, placeAt(chain, path.siteId, path.locationId).site),
});
