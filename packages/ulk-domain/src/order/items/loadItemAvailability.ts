/*
 * Loads which items are available, for a site or for the gift shop, and merges them into the menu
 * data of an offer. Both loaders hand a request and a loading state to one shared function, which
 * leaves caching to loadWithCache.
 */
import type { ItemAvailabilitiesResponse } from "../../sales-api/contract/items.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable } from "../../stores/loadable.ts";
import type { LoadableEntry } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { offerKey } from "../../stores/Offer.ts";
import type { Offer } from "../../stores/Offer.ts";
import { mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { getMenuPlace } from "../lifecycle/menuPlace.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

const loadItemAvailability = (
  offer: Offer,
  api: () => Promise<ItemAvailabilitiesResponse>,
  state: LoadableEntry<void>,
  reload: boolean,
) =>
  loadWithCache({
    api,
    state,
    cacheDuration: getCacheDuration("itemAvailabilities"),
    // Storing the list under its offer keeps places apart. The availability check looks it up by
    // the current menu place.
    onSuccess: ({ itemAvailabilities }, cacheDuration) =>
      mergeMenuRelatedData({ itemAvailabilities }, offer, cacheDuration),
    reloadCachedData: reload,
  });

/** Which items a place still has. */
export const loadSiteItemAvailability = async (place: OrderPlace, reload = false) => {
  // The site is required and checked before any request. The order location is optional and
  // selects the narrower request.
  const { siteId, siteOrderLocationId } = place;
  assertIds("Cannot load item availability", { siteId });
  const { itemAvailability } = ulkapiClient.instance.v1.sales.availability;
  return loadItemAvailability(
    place,
    () =>
      siteOrderLocationId
        ? itemAvailability.getForSiteOrderLocation(siteId, siteOrderLocationId)
        : itemAvailability.getForSite(siteId),
    ensureLoadable(stores.salesData.data.itemAvailabilitiesForSiteByQuery, offerKey(place)),
    reload,
  );
};

/**
 * There is one loading state for the gift shop, with no key for the place. The menu place is read
 * once, when the call starts, and the response is stored under it.
 */
export const loadGiftShopItemAvailability = (reload = false) =>
  loadItemAvailability(
    getMenuPlace(),
    () => ulkapiClient.instance.v1.sales.availability.itemAvailability.getForGiftShop(),
    stores.salesData.data.itemAvailabilitiesForGiftShop,
    reload,
  );
