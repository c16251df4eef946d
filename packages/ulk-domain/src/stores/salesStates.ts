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
import type { LoadableEntry, LoadableMap, StoreMap } from "./loadable.ts";
import type { RecordsByOffer } from "./Offer.ts";

/** What can be bought. Only what is the same in the whole chain may be kept by its id alone. */
interface SalesDataState {
  ticketPricesByShowtimeId: LoadableMap<TicketPrice[]>;
  ticketTypesByOffer: RecordsByOffer<TicketType>;
  thirdPartyMemberSchemesBySiteId: LoadableMap<ThirdPartyMemberScheme[]>;

  /** By the key of a site id and an order location id. */
  siteItemProfilesByQuery: LoadableMap<ItemProfile>;
  giftShopItemProfile: LoadableEntry<ItemProfile>;
  itemsByOffer: RecordsByOffer<Item>;
  itemModifierGroupsByOffer: RecordsByOffer<ItemModifierGroup>;
  availableHoursByOffer: RecordsByOffer<AvailableHours>;
  sellableItemsForSiteByHopk: LoadableMap<Item>;

  itemAvailabilitiesByOffer: RecordsByOffer<ItemAvailability>;
  /** Have no payload: they only say that the availabilities of a place are loaded. */
  itemAvailabilitiesForSiteByQuery: LoadableMap<void>;
  itemAvailabilitiesForGiftShop: LoadableEntry<void>;

  discountsByOffer: RecordsByOffer<Discount>;
  /** By offer; each answer is replaced whole. */
  discountAvailabilitiesByOffer: LoadableMap<Record<string, DiscountAvailability>>;
  subscriptionBillingOptionsById: LoadableEntry<Record<string, SubscriptionBillingOption>>;
}

export const createSalesDataState = (): SalesDataState => ({
  ticketPricesByShowtimeId: createMap(),
  ticketTypesByOffer: createMap(),
  thirdPartyMemberSchemesBySiteId: createMap(),
  siteItemProfilesByQuery: createMap(),
  giftShopItemProfile: createNotLoaded(),
  itemsByOffer: createMap(),
  itemModifierGroupsByOffer: createMap(),
  availableHoursByOffer: createMap(),
  sellableItemsForSiteByHopk: createMap(),
  itemAvailabilitiesByOffer: createMap(),
  itemAvailabilitiesForSiteByQuery: createMap(),
  itemAvailabilitiesForGiftShop: createNotLoaded(),
  discountsByOffer: createMap(),
  discountAvailabilitiesByOffer: createMap(),
  subscriptionBillingOptionsById: createNotLoaded(),
});

interface SeatingState {
  /** By the hall that they came with, then by their ids: elsewhere food may come to the same seats. */
  areaCategoriesBySeatLayoutId: StoreMap<LoadableMap<AreaCategory>>;
  seatLayouts: LoadableMap<SeatLayout>;
  /** By showtime id. */
  seatAvailabilities: LoadableMap<ShowtimeSeatAvailability>;
  seatAvailabilityPreviews: LoadableMap<object>;
}

export const createSeatingState = (): SeatingState => ({
  areaCategoriesBySeatLayoutId: createMap(),
  seatLayouts: createMap(),
  seatAvailabilities: createMap(),
  seatAvailabilityPreviews: createMap(),
});
