import { toList } from "../../records/lists.ts";
import type { ItemProfileResponse } from "../../sales-api/contract/items.ts";
import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { mergeBrowsingRelatedData, mergeMenuRelatedData } from "../../stores/relatedData.ts";
import { stores } from "../../stores/stores.ts";
import { assertIds } from "../../validation/assertIds.ts";
import { hasOrder } from "../lifecycle/currentOrder.ts";
import { updateOrderSelections } from "../lifecycle/orderChoices.ts";
import { orderPlaceKey } from "../lifecycle/OrderPlace.ts";
import type { OrderPlace } from "../lifecycle/OrderPlace.ts";

const storeItemProfile = ({ itemProfile, relatedData }: ItemProfileResponse, duration: number) => {
  mergeMenuRelatedData(relatedData, duration);
  mergeBrowsingRelatedData({ sites: toList(relatedData.site) }, duration);
  return itemProfile;
};

let lastPlace: OrderPlace | undefined;

/** Loads the menu of a place, and selects the place for the order until there is one. */
export const loadSiteItemProfile = async (place: OrderPlace, reload = false) => {
  const { siteId, siteOrderLocationId } = place;
  assertIds("Cannot load item profile", { siteId });
  lastPlace = place;
  const { itemProfiles } = ulkapiClient.instance.v1.sales.masterData;
  const itemProfile = await loadWithCache({
    api: () =>
      siteOrderLocationId
        ? itemProfiles.getForSiteOrderLocation(siteId, siteOrderLocationId)
        : itemProfiles.getForSite(siteId),
    state: ensureLoadable(stores.salesData.data.siteItemProfilesByQuery, orderPlaceKey(place)),
    cacheDuration: getCacheDuration("items"),
    onSuccess: storeItemProfile,
    reloadCachedData: reload,
  });
  // The guest may have gone to another place while this menu was loading.
  if (lastPlace === place && !hasOrder()) updateOrderSelections({ siteId, siteOrderLocationId });
  return itemProfile;
};
