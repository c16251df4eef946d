/*
 * Reads what is on sale, its prices and its availability; nothing here changes data, so get is all
 * it takes from the transport. Most questions can be asked for a site, and several also for an
 * order location within a site, for the gift shop or for a showtime. The scope is part of the
 * path, and typed answers come with defaults. No method turns failures into typed errors, so
 * callers get those of the transport.
 */
import type { DiscountAvailabilitiesResponse } from "./contract/discounts.ts";
import type { ItemAvailabilitiesResponse, ItemProfileResponse } from "./contract/items.ts";
import type { ThirdPartyMemberSchemesResponse, TicketPricesResponse } from "./contract/tickets.ts";
import {
  discountAvailabilitiesResponse,
  itemAvailabilitiesResponse,
  itemProfileResponse,
  thirdPartyMemberSchemesResponse,
  ticketPricesResponse,
} from "./defaults/menu.ts";
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";

/** What can be bought, and for how much. */
export const sales = ({ get }: Transport) => ({
  masterData: {
    itemProfiles: {
      // Covers the site as a whole; a single order location has a profile of its own below.
      getForSite: (siteId: string) =>
        get<ItemProfileResponse>(path`sites/${siteId}/item-profile`, {
          defaults: itemProfileResponse,
        }),
      // Both ids are needed, the site's first: "s" and "l" give
      // sites/s/order-locations/l/item-profile. Both are strings, so the compiler won't notice if
      // they are swapped.
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<ItemProfileResponse>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/item-profile`,
          { defaults: itemProfileResponse },
        ),
      // Takes no site, as the gift shop has one profile under a fixed path.
      getForGiftShop: () =>
        get<ItemProfileResponse>(path`gift-shop/item-profile`, { defaults: itemProfileResponse }),
    },
    items: {
      // The result is unknown, so a caller must check or cast it before reading a field, and no
      // defaults are passed.
      getByHopkForSite: (siteId: string, hopk: string) =>
        get<unknown>(path`sites/${siteId}/sellable-items/by-hopk/${hopk}`),
    },
    subscriptionBillingOptions: {
      getAll: () => get<unknown>(path`subscription-billing-options`),
    },
    ticketPrices: {
      // The showtime's id is enough; the site isn't part of the path.
      getForShowtime: (showtimeId: string) =>
        get<TicketPricesResponse>(path`showtimes/${showtimeId}/ticket-prices`, {
          defaults: ticketPricesResponse,
        }),
    },
    thirdPartyMemberSchemes: {
      getForSite: (siteId: string) =>
        get<ThirdPartyMemberSchemesResponse>(path`sites/${siteId}/third-party-member-schemes`, {
          defaults: thirdPartyMemberSchemesResponse,
        }),
    },
  },
  availability: {
    itemAvailability: {
      getForSite: (siteId: string) =>
        get<ItemAvailabilitiesResponse>(path`sites/${siteId}/item-availability`, {
          defaults: itemAvailabilitiesResponse,
        }),
      // Mirrors the path of the item profile, with the last segment exchanged, so the same pair of
      // ids serves both requests.
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<ItemAvailabilitiesResponse>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/item-availability`,
          { defaults: itemAvailabilitiesResponse },
        ),
      getForGiftShop: () =>
        get<ItemAvailabilitiesResponse>(path`gift-shop/item-availability`, {
          defaults: itemAvailabilitiesResponse,
        }),
    },
    discountAvailability: {
      getForSite: (siteId: string) =>
        get<DiscountAvailabilitiesResponse>(path`sites/${siteId}/discount-availability`, {
          defaults: discountAvailabilitiesResponse,
        }),
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<DiscountAvailabilitiesResponse>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/discount-availability`,
          { defaults: discountAvailabilitiesResponse },
        ),
      // Discounts can also be asked for by showtime, which items can't.
      getForShowtime: (showtimeId: string) =>
        get<DiscountAvailabilitiesResponse>(path`showtimes/${showtimeId}/discount-availability`, {
          defaults: discountAvailabilitiesResponse,
        }),
    },
  },
});
