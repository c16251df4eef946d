import type { DiscountAvailabilitiesResponse } from "./contract/discounts.ts";
import type { ItemAvailabilitiesResponse, ItemProfileResponse } from "./contract/items.ts";
import type { ThirdPartyMemberSchemesResponse, TicketPricesResponse } from "./contract/tickets.ts";
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";

/** What can be bought, and for how much. */
export const sales = ({ get }: Transport) => ({
  masterData: {
    itemProfiles: {
      getForSite: (siteId: string) => get<ItemProfileResponse>(path`sites/${siteId}/item-profile`),
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<ItemProfileResponse>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/item-profile`,
        ),
      getForGiftShop: () => get<ItemProfileResponse>(path`gift-shop/item-profile`),
    },
    items: {
      getByHopkForSite: (siteId: string, hopk: string) =>
        get<unknown>(path`sites/${siteId}/sellable-items/by-hopk/${hopk}`),
    },
    subscriptionBillingOptions: {
      getAll: () => get<unknown>(path`subscription-billing-options`),
    },
    ticketPrices: {
      getForShowtime: (showtimeId: string) =>
        get<TicketPricesResponse>(path`showtimes/${showtimeId}/ticket-prices`),
    },
    thirdPartyMemberSchemes: {
      getForSite: (siteId: string) =>
        get<ThirdPartyMemberSchemesResponse>(path`sites/${siteId}/third-party-member-schemes`),
    },
  },
  availability: {
    itemAvailability: {
      getForSite: (siteId: string) =>
        get<ItemAvailabilitiesResponse>(path`sites/${siteId}/item-availability`),
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<ItemAvailabilitiesResponse>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/item-availability`,
        ),
      getForGiftShop: () => get<ItemAvailabilitiesResponse>(path`gift-shop/item-availability`),
    },
    discountAvailability: {
      getForSite: (siteId: string) =>
        get<DiscountAvailabilitiesResponse>(path`sites/${siteId}/discount-availability`),
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<DiscountAvailabilitiesResponse>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/discount-availability`,
        ),
      getForShowtime: (showtimeId: string) =>
        get<DiscountAvailabilitiesResponse>(path`showtimes/${showtimeId}/discount-availability`),
    },
  },
});
