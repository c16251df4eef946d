import type { DiscountAvailability } from "../sales-api/contract/discounts.ts";
import type { Discount } from "../sales-api/contract/discounts.ts";
import type {
  AvailableHours,
  Item,
  ItemAvailability,
  ItemModifierGroup,
  ItemProfile,
} from "../sales-api/contract/items.ts";
import type {
  AreaCategory,
  SeatLayout,
  ShowtimeSeatAvailability,
} from "../sales-api/contract/seats.ts";
import type { SubscriptionBillingOption } from "../sales-api/contract/subscriptions.ts";
import type {
  ThirdPartyMemberScheme,
  TicketPrice,
  TicketType,
} from "../sales-api/contract/tickets.ts";
import { createNotLoaded, createMap } from "./loadable.ts";
import type { LoadableEntry, LoadableMap } from "./loadable.ts";

/** What can be bought. */
interface SalesDataState {
  ticketPricesByShowtimeId: LoadableMap<TicketPrice[]>;
  ticketTypesById: LoadableMap<TicketType>;
  thirdPartyMemberSchemesBySiteId: LoadableMap<ThirdPartyMemberScheme[]>;

  /** By the key of a site id and an order location id. */
  siteItemProfilesByQuery: LoadableMap<ItemProfile>;
  giftShopItemProfile: LoadableEntry<ItemProfile>;
  itemsById: LoadableMap<Item>;
  itemModifierGroupsById: LoadableMap<ItemModifierGroup>;
  availableHoursById: LoadableMap<AvailableHours>;
  sellableItemsForSiteByHopk: LoadableMap<Item>;

  itemAvailabilitiesByItemId: LoadableMap<ItemAvailability>;
  /** Have no payload: they only say that the availabilities of a place are loaded. */
  itemAvailabilitiesForSiteByQuery: LoadableMap<void>;
  itemAvailabilitiesForGiftShop: LoadableEntry<void>;

  discountsById: LoadableMap<Discount>;
  discountAvailabilitiesByDiscountId: LoadableEntry<Record<string, DiscountAvailability>>;
  subscriptionBillingOptionsById: LoadableEntry<Record<string, SubscriptionBillingOption>>;
}

export const createSalesDataState = (): SalesDataState => ({
  ticketPricesByShowtimeId: createMap(),
  ticketTypesById: createMap(),
  thirdPartyMemberSchemesBySiteId: createMap(),
  siteItemProfilesByQuery: createMap(),
  giftShopItemProfile: createNotLoaded(),
  itemsById: createMap(),
  itemModifierGroupsById: createMap(),
  availableHoursById: createMap(),
  sellableItemsForSiteByHopk: createMap(),
  itemAvailabilitiesByItemId: createMap(),
  itemAvailabilitiesForSiteByQuery: createMap(),
  itemAvailabilitiesForGiftShop: createNotLoaded(),
  discountsById: createMap(),
  discountAvailabilitiesByDiscountId: createNotLoaded(),
  subscriptionBillingOptionsById: createNotLoaded(),
});

interface SeatingState {
  areaCategories: LoadableMap<AreaCategory>;
  seatLayouts: LoadableMap<SeatLayout>;
  /** By showtime id. */
  seatAvailabilities: LoadableMap<ShowtimeSeatAvailability>;
  seatAvailabilityPreviews: LoadableMap<object>;
}

export const createSeatingState = (): SeatingState => ({
  areaCategories: createMap(),
  seatLayouts: createMap(),
  seatAvailabilities: createMap(),
  seatAvailabilityPreviews: createMap(),
});
