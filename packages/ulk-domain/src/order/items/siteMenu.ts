import { hasBeenLoaded } from "../../stores/loadable.ts";
import { offerKey } from "../../stores/Offer.ts";
import { stores } from "../../stores/stores.ts";
import { getSiteItemProfile } from "../contents/salesItems.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";
import { getFoodOffer } from "../prices/foodOffer.ts";
import {
  hasDiscountAvailability,
  tryLoadingDiscountAvailability,
} from "../prices/loadDiscountAvailability.ts";
import { loadSiteItemAvailability } from "./loadItemAvailability.ts";
import { loadSiteItemProfile } from "./loadSiteItemProfile.ts";

/** Loads the menu of a place, with what is sold out and which discounts apply. */
export const loadSiteMenu = async (place: OrderPlace, showtimeId?: string) => {
  if (!getMenuPlace().siteId) updateOrderSelections(place);
  await Promise.all([
    loadSiteItemProfile(place),
    loadSiteItemAvailability(place),
    tryLoadingDiscountAvailability(showtimeId ? { showtimeId } : place),
  ]);
};

/**
 * Undefined until all of it is loaded: without the availabilities everything looks sold out. Also for
 * another place than the guest's, where the same items differ.
 */
export const getSiteMenu = (place: OrderPlace) => {
  const key = offerKey(place);
  return key === offerKey(getMenuPlace()) &&
    hasBeenLoaded(stores.salesData.data.itemAvailabilitiesForSiteByQuery.get(key)) &&
    hasDiscountAvailability(getFoodOffer())
    ? getSiteItemProfile(place)
    : undefined;
};
