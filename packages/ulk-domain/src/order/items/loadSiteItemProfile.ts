/*
 * Fetches the menu of one site, or of an order location within it, through the shared cache entry
 * that `offerKey(place)` selects. Entries that `dropInvalidMenuEntries` rejects are gone before
 * anything is stored. The data that comes with the menu is merged into the stores, and the caller
 * gets the profile alone.
 */
import { toList } from "../../records/lists.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { offerKey } from "../../stores/Offer.ts";
import { mergeBrowsingRelatedData, mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";
import { dropInvalidMenuEntries } from "./dropInvalidMenuEntries.ts";

/** Loads the menu of a place. Many are loaded ahead, so this changes no order. */
export const loadSiteItemProfile = async (place: OrderPlace, reload = false) => {
  const { siteId, siteOrderLocationId } = place;
  // Only the site is required. Without an order location the menu of the whole site is requested.
  assertIds("Cannot load item profile", { siteId });
  const { itemProfiles } = ulkapiClient.instance.v1.sales.masterData;
  return loadWithCache({
    api: async () =>
      dropInvalidMenuEntries(
        await (siteOrderLocationId
          ? itemProfiles.getForSiteOrderLocation(siteId, siteOrderLocationId)
          : itemProfiles.getForSite(siteId)),
      ),
    state: ensureLoadable(stores.salesData.data.siteItemProfilesByQuery, offerKey(place)),
    cacheDuration: getCacheDuration("items"),
    onSuccess: ({ itemProfile, relatedData }, cacheDuration) => {
      mergeMenuRelatedData(relatedData, place, cacheDuration);
      // `relatedData.site` goes through `toList` because the merge takes a list of sites.
      mergeBrowsingRelatedData({ sites: toList(relatedData.site) }, cacheDuration);
      return itemProfile;
    },
    reloadCachedData: reload,
  });
};
