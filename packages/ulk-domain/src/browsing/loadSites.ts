/*
 * Loads the cinemas of the chain, all of them or one by its id, through the shared cache. Loading
 * the list hands the records to the store and keeps just their ids, in the server's order, as the
 * payload of the list. Loading one cinema keeps the record itself in the entry for that id.
 */
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { getCacheDuration } from "../stores/getCacheDuration.ts";
import { ensureLoadable } from "../stores/loadable.ts";
import { loadWithCache } from "../stores/loadWithCache.ts";
import { mergeBrowsingRelatedData } from "../stores/relatedData.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";

export const loadSites = async () =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.sites.getAll(),
    state: stores.browsing.data.allSiteIds,
    cacheDuration: getCacheDuration("sites"),
    onSuccess: ({ sites }, cacheDuration) => {
      mergeBrowsingRelatedData({ sites }, cacheDuration);
      return sites.map(({ id }) => id);
    },
  });

export const loadSite = async (siteId: string, reload = false) => {
  // Comes before ensureLoadable, so an invalid id rejects without an entry being made for it.
  assertIds("Cannot load site", { siteId });
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.sites.getById(siteId),
    state: ensureLoadable(stores.browsing.data.sitesById, siteId),
    cacheDuration: getCacheDuration("sites"),
    onSuccess: ({ site }) => site,
    reloadCachedData: reload,
  });
};
