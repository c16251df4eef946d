import type { DiscountAvailabilitiesAnswer } from "./contract/discounts.ts";
import type { ItemAvailabilitiesAnswer, ItemProfileAnswer } from "./contract/items.ts";
import type { ThirdPartyMemberSchemesAnswer, TicketPricesAnswer } from "./contract/tickets.ts";
import type { Transport } from "./createTransport.ts";
import { path } from "./path.ts";

/** What can be bought, and for how much. */
export const sales = ({ get }: Transport) => ({
  masterData: {
    itemProfiles: {
      getForSite: (siteId: string) => get<ItemProfileAnswer>(path`sites/${siteId}/item-profile`),
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<ItemProfileAnswer>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/item-profile`,
        ),
      getForGiftShop: () => get<ItemProfileAnswer>(path`gift-shop/item-profile`),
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
        get<TicketPricesAnswer>(path`showtimes/${showtimeId}/ticket-prices`),
    },
    thirdPartyMemberSchemes: {
      getForSite: (siteId: string) =>
        get<ThirdPartyMemberSchemesAnswer>(path`sites/${siteId}/third-party-member-schemes`),
    },
  },
  availability: {
    itemAvailability: {
      getForSite: (siteId: string) =>
        get<ItemAvailabilitiesAnswer>(path`sites/${siteId}/item-availability`),
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<ItemAvailabilitiesAnswer>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/item-availability`,
        ),
      getForGiftShop: () => get<ItemAvailabilitiesAnswer>(path`gift-shop/item-availability`),
    },
    discountAvailability: {
      getForSite: (siteId: string) =>
        get<DiscountAvailabilitiesAnswer>(path`sites/${siteId}/discount-availability`),
      getForSiteOrderLocation: (siteId: string, siteOrderLocationId: string) =>
        get<DiscountAvailabilitiesAnswer>(
          path`sites/${siteId}/order-locations/${siteOrderLocationId}/discount-availability`,
        ),
      getForShowtime: (showtimeId: string) =>
        get<DiscountAvailabilitiesAnswer>(path`showtimes/${showtimeId}/discount-availability`),
    },
  },
});
