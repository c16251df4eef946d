/*
 * Answers the requests for ticket prices and for the availability of discounts. Each handler first
 * looks up its showtime, site or place, so that an unknown id ends the request before anything is
 * computed. Prices come with the ticket types, items and discounts they refer to, gathered from
 * their ids. Availabilities at a showtime join those for tickets with those for items at its site;
 * the other two handlers list those for items.
 */
import type {
  DiscountAvailabilitiesResponse,
  TicketPricesResponse,
} from "ulk-domain/sales-api/contract";
import { sitesOf } from "../browsing/catalogue.ts";
import { findShowtime } from "../browsing/schedule.ts";
import { found, operations } from "../chain/operations.ts";
import { pick } from "../chain/pick.ts";
import { itemDiscountAvailabilitiesAt } from "../items/discountAvailability.ts";
import { menuAt } from "../items/menu.ts";
import { placeAt } from "../items/places.ts";
import { ticketDiscountsOf } from "./discounts.ts";
import { ticketDiscountAvailabilities } from "./discountTerms.ts";
import { ticketPricesOf } from "./prices.ts";
import { ticketTypesById } from "./ticketTypes.ts";

export const ticketOperations = operations({
  "GET showtimes/{showtimeId}/ticket-prices": ({ chain, path }): TicketPricesResponse => {
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    const ticketPrices = ticketPricesOf(chain, showtime);
    // Several prices can share a ticket type, such as adult with and without a discount, so types
    // are picked by the ids in the price rows.
    const sold = pick(
      ticketTypesById,
      ticketPrices.map((price) => price.ticketTypeId),
    );
    // Packages name further types that may have no price of their own. The companion, for
    // instance, gets into the response only through the wheelchair package.
    const nested = sold.flatMap(({ tickets = [] }) => tickets.map((one) => one.ticketTypeId));
    return {
      ticketPrices,
      relatedData: {
        ticketTypes: pick(ticketTypesById, [...sold.map(({ id }) => id), ...nested]),
        items: pick(
          menuAt(showtime.siteId).items,
          sold.flatMap(({ items = [] }) => items.map((one) => one.itemId)),
        ),
        discounts: pick(
          ticketDiscountsOf(chain),
          ticketPrices.map((price) => price.discountId),
        ),
      },
    };
  },

  "GET showtimes/{showtimeId}/discount-availability": ({
    chain,
    path,
  }): DiscountAvailabilitiesResponse => {
    const showtime = found(findShowtime(chain, path.showtimeId), "showtime");
    // Item discounts depend on the site, which is found through the showtime.
    const site = found(sitesOf(chain).get(showtime.siteId), "site");
    return {
      discountAvailabilities: [
        ...ticketDiscountAvailabilities(chain, showtime),
        ...itemDiscountAvailabilitiesAt(chain, site),
      ],
    };
  },

  "GET sites/{siteId}/discount-availability": ({ chain, path }): DiscountAvailabilitiesResponse => {
    const site = found(sitesOf(chain).get(path.siteId), "site");
    return { discountAvailabilities: itemDiscountAvailabilitiesAt(chain, site) };
  },

  "GET sites/{siteId}/order-locations/{locationId}/discount-availability": ({
    chain,
    path,
  }): DiscountAvailabilitiesResponse => {
    // The location must be found too, though the availabilities are those of its site.
    const { site } = placeAt(chain, path.siteId, path.locationId);
    return { discountAvailabilities: itemDiscountAvailabilitiesAt(chain, site) };
  },
});
