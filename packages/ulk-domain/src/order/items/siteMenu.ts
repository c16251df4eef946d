import { hasBeenLoaded } from "../../stores/loadable.ts";
import { stores } from "../../stores/stores.ts";
import { getSiteItemProfile } from "../contents/salesItems.ts";
import { orderPlaceKey } from "../lifecycle/OrderPlace.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";
import {
  loadShowtimeDiscountAvailability,
  loadSiteDiscountAvailability,
} from "../prices/loadDiscountAvailability.ts";
import { loadSiteItemAvailability } from "./loadItemAvailability.ts";
import { loadSiteItemProfile } from "./loadSiteItemProfile.ts";

/** Loads the menu of a place, with what is sold out and which discounts apply. */
export const loadSiteMenu = (place: OrderPlace, showtimeId?: string) =>
  Promise.all([
    loadSiteItemProfile(place),
    loadSiteItemAvailability(place),
    showtimeId ? loadShowtimeDiscountAvailability(showtimeId) : loadSiteDiscountAvailability(place),
  ]);

/** Undefined until all of it is loaded: without the availabilities everything looks sold out. */
export const getSiteMenu = (place: OrderPlace) => {
  const { data } = stores.salesData;
  const { itemAvailabilitiesForSiteByQuery, discountAvailabilitiesByDiscountId } = data;
  return hasBeenLoaded(itemAvailabilitiesForSiteByQuery.get(orderPlaceKey(place))) &&
    hasBeenLoaded(discountAvailabilitiesByDiscountId)
    ? getSiteItemProfile(place)
    : undefined;
};
