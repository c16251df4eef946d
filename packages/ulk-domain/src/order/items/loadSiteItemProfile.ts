import { toList } from "../../records/lists.ts";
import type { ItemProfileResponse } from "../../sales-api/contract/items.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { mergeBrowsingRelatedData, mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { orderPlaceKey } from "../lifecycle/OrderPlace.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

const storeItemProfile = ({ itemProfile, relatedData }: ItemProfileResponse, duration: number) => {
  mergeMenuRelatedData(relatedData, duration);
  mergeBrowsingRelatedData({ sites: toList(relatedData.site) }, duration);
  return itemProfile;
};

/** Loads the menu of a place. Many are loaded ahead, so this changes no order. */
export const loadSiteItemProfile = async (place: OrderPlace, reload = false) => {
  const { siteId, siteOrderLocationId } = place;
  assertIds("Cannot load item profile", { siteId });
  const { itemProfiles } = ulkapiClient.instance.v1.sales.masterData;
  return loadWithCache({
    api: () =>
      siteOrderLocationId
        ? itemProfiles.getForSiteOrderLocation(siteId, siteOrderLocationId)
        : itemProfiles.getForSite(siteId),
    state: ensureLoadable(stores.salesData.data.siteItemProfilesByQuery, orderPlaceKey(place)),
    cacheDuration: getCacheDuration("items"),
    onSuccess: storeItemProfile,
    reloadCachedData: reload,
  });
};
