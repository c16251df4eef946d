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
import { notLoaded } from "./loadable.ts";
import type { Loadable, LoadableMap } from "./loadable.ts";

/** What can be bought. */
export interface SalesDataState {
  ticketPricesByShowtimeId: LoadableMap<TicketPrice[]>;
  ticketTypesById: LoadableMap<TicketType>;
  thirdPartyMemberSchemesBySiteId: LoadableMap<ThirdPartyMemberScheme[]>;

  /** By the key of a site id and an order location id. */
  siteItemProfilesByQuery: LoadableMap<ItemProfile>;
  giftShopItemProfile: Loadable<ItemProfile>;
  itemsById: LoadableMap<Item>;
  itemModifierGroupsById: LoadableMap<ItemModifierGroup>;
  availableHoursById: LoadableMap<AvailableHours>;
  sellableItemsForSiteByHopk: LoadableMap<Item>;

  itemAvailabilitiesByItemId: LoadableMap<ItemAvailability>;
  /** Have no value: they only tell that the availabilities of a place are loaded. */
  itemAvailabilitiesForSiteByQuery: LoadableMap<void>;
  itemAvailabilitiesForGiftShop: Loadable<void>;

  discountsById: LoadableMap<Discount>;
  discountAvailabilitiesByDiscountId: Loadable<Record<string, DiscountAvailability>>;
  subscriptionBillingOptionsById: Loadable<Record<string, SubscriptionBillingOption>>;
}

export const defaultSalesDataState: SalesDataState = {
  ticketPricesByShowtimeId: {},
  ticketTypesById: {},
  thirdPartyMemberSchemesBySiteId: {},
  siteItemProfilesByQuery: {},
  giftShopItemProfile: notLoaded,
  itemsById: {},
  itemModifierGroupsById: {},
  availableHoursById: {},
  sellableItemsForSiteByHopk: {},
  itemAvailabilitiesByItemId: {},
  itemAvailabilitiesForSiteByQuery: {},
  itemAvailabilitiesForGiftShop: notLoaded,
  discountsById: {},
  discountAvailabilitiesByDiscountId: notLoaded,
  subscriptionBillingOptionsById: notLoaded,
};

export interface SeatingState {
  areaCategories: LoadableMap<AreaCategory>;
  seatLayouts: LoadableMap<SeatLayout>;
  /** By showtime id. */
  seatAvailabilities: LoadableMap<ShowtimeSeatAvailability>;
  seatAvailabilityPreviews: LoadableMap<object>;
}

export const defaultSeatingState: SeatingState = {
  areaCategories: {},
  seatLayouts: {},
  seatAvailabilities: {},
  seatAvailabilityPreviews: {},
};
