/*
 * Spreads the related records of server responses over the browsing, sales, order and loyalty
 * stores. Records whose id is enough to find them go through `mergeById`; those that depend on
 * where they are sold go through `mergeByOffer`, under a showtime, a site or the offer that the
 * caller passes. The merge for ticket prices hands its menu part on to the menu merge, and the one
 * for orders hands some lists on to the browsing merge. These run in MobX actions, and a nested
 * action joins the outer one, so observers see a response's records all at once.
 */
import { runInAction } from "mobx";
import { toList } from "../records/lists.ts";
import type { ShowtimeAttribute } from "../sales-api/contract/attributes.ts";
import type { Discount } from "../sales-api/contract/discounts.ts";
import type { CinemaEvent } from "../sales-api/contract/events.ts";
import type {
  CastAndCrewMember,
  CensorRating,
  Film,
  FilmAdvanceBookingRule,
  Genre,
} from "../sales-api/contract/films.ts";
import type {
  AvailableHours,
  Item,
  ItemAvailability,
  ItemModifierGroup,
} from "../sales-api/contract/items.ts";
import type { Order, OrderRelatedData } from "../sales-api/contract/orders.ts";
import type { Screen } from "../sales-api/contract/seats.ts";
import type { Site } from "../sales-api/contract/sites.ts";
import type { TicketPricesResponse } from "../sales-api/contract/tickets.ts";
import { ensureMap, mergeLoadableMaps, replaceLoadableMap, toLoadableMap } from "./loadable.ts";
import type { LoadableMap } from "./loadable.ts";
import { mergeByOffer, offerKey } from "./Offer.ts";
import type { Offer } from "./Offer.ts";
import { stores } from "./stores.ts";

/** The related records in responses about films, showtimes and cinemas; each has some of them. */
export interface BrowsingRelatedData {
  films?: Film[];
  sites?: Site[];
  attributes?: ShowtimeAttribute[];
  genres?: Genre[];
  censorRatings?: CensorRating[];
  castAndCrew?: CastAndCrewMember[];
  events?: CinemaEvent[];
  screens?: Screen[];
  filmAdvanceBookingRules?: FilmAdvanceBookingRule[];
}

/** Merges records into a store's map by their ids; undefined and null count as an empty list. */
export const mergeById = <Entity extends { id: string | number }>(
  entries: LoadableMap<Entity>,
  entities: readonly Entity[] | null | undefined,
  cacheDuration: number,
) => mergeLoadableMaps(entries, toLoadableMap(entities, "id", cacheDuration));

/**
 * A response may have any of the lists, as a missing one counts as empty: `{ sites: [site] }` adds
 * records to `sitesById` alone.
 */
export const mergeBrowsingRelatedData = (related: BrowsingRelatedData, cacheDuration: number) =>
  runInAction(() => {
    const { data } = stores.browsing;
    mergeById(data.filmsById, related.films, cacheDuration);
    mergeById(data.sitesById, related.sites, cacheDuration);
    mergeById(data.attributesById, related.attributes, cacheDuration);
    mergeById(data.genresById, related.genres, cacheDuration);
    mergeById(data.censorRatingsById, related.censorRatings, cacheDuration);
    mergeById(data.castAndCrewMembersById, related.castAndCrew, cacheDuration);
    mergeById(data.eventsById, related.events, cacheDuration);
    mergeById(data.screensById, related.screens, cacheDuration);
    mergeById(data.filmAdvanceBookingRulesById, related.filmAdvanceBookingRules, cacheDuration);
  });

/** What belongs to a menu. */
interface MenuRelatedData {
  items?: Item[];
  itemModifierGroups?: ItemModifierGroup[];
  discounts?: Discount[];
  availableHours?: AvailableHours[];
  itemAvailabilities?: ItemAvailability[];
}

/**
 * The offer says where the records apply, so an item that comes with two showtimes is kept once
 * for each and neither overwrites the other. Availabilities are replaced where the rest is merged,
 * which is why an empty list has to be kept away from them.
 */
export const mergeMenuRelatedData = (
  related: MenuRelatedData,
  offer: Offer,
  cacheDuration: number,
) =>
  runInAction(() => {
    const { data } = stores.salesData;
    const { items, itemModifierGroups, discounts, availableHours, itemAvailabilities } = related;
    mergeByOffer(data.itemsByOffer, offer, items, cacheDuration);
    mergeByOffer(data.itemModifierGroupsByOffer, offer, itemModifierGroups, cacheDuration);
    mergeByOffer(data.discountsByOffer, offer, discounts, cacheDuration);
    mergeByOffer(data.availableHoursByOffer, offer, availableHours, cacheDuration);
    // An empty list is more likely a fault of the server than the end of all food.
    if (itemAvailabilities?.length)
      replaceLoadableMap(
        ensureMap(data.itemAvailabilitiesByOffer, offerKey(offer)),
        toLoadableMap(itemAvailabilities, "itemId", cacheDuration),
      );
  });

/** What the ticket prices of a showtime refer to. */
export const mergeTicketRelatedData = (
  { ticketTypes, ...menu }: Partial<TicketPricesResponse["relatedData"]>,
  showtimeId: string,
  cacheDuration: number,
) =>
  runInAction(() => {
    // Ticket types are split off because the menu merge doesn't know them. Both calls must use the
    // same offer, or the ticket types and the menu of one showtime would be kept under different
    // keys.
    const { ticketTypesByOffer } = stores.salesData.data;
    mergeByOffer(ticketTypesByOffer, { showtimeId }, ticketTypes, cacheDuration);
    mergeMenuRelatedData(menu, { showtimeId }, cacheDuration);
  });

export const mergeOrderRelatedData = (
  related: Partial<OrderRelatedData>,
  { siteId }: Pick<Order, "siteId">,
  cacheDuration: number,
) =>
  runInAction(() => {
    const { data } = stores.order;
    // These are the order store's own films; the browsing store's record of the same film isn't
    // touched.
    mergeById(data.filmsById, related.films, cacheDuration);
    // Ticket types and items of an order are kept by its site alone, so whoever looks them up here
    // needs the order's site id, not a showtime's.
    mergeByOffer(data.ticketTypesByOffer, { siteId }, related.ticketTypes, cacheDuration);
    mergeByOffer(data.itemsByOffer, { siteId }, related.items, cacheDuration);
    mergeById(data.itemPostalDeliveryMethodsById, related.itemPostalDeliveryMethods, cacheDuration);
    mergeById(data.showtimesById, related.showtimes, cacheDuration);
    // The subscription, its billing option and the balance type come as single records, while
    // `mergeById` takes lists.
    mergeById(data.subscriptionsById, toList(related.subscription), cacheDuration);
    mergeById(
      data.subscriptionBillingOptionsById,
      toList(related.subscriptionBillingOption),
      cacheDuration,
    );
    mergeById(stores.loyalty.data.balanceTypesById, toList(related.balanceType), cacheDuration);
    const { sites, screens, censorRatings } = related;
    // Picked one by one on purpose: passing `related` whole would put the order's films into the
    // browsing store too.
    mergeBrowsingRelatedData({ sites, screens, censorRatings }, cacheDuration);
  });
