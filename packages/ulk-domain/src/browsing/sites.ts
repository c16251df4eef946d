import { isNotFound } from "../sales-api/failures.ts";
import { ulkapiClient } from "../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { mergeBrowsingRelatedData } from "../stores/relatedData.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { assertIds } from "../validation/assertIds.ts";
import { getListedRecords } from "./getListedRecords.ts";

export const getSite = (siteId: string) =>
  getLastPayload(stores.browsing.data.sitesById.get(siteId));

/** In the server's order; undefined until loaded. */
export const getAllSites = selector(() =>
  getListedRecords(stores.browsing.data.allSiteIds, getSite),
);

/** The cinema of a chain that has only this one. */
export const getSingleSite = () => {
  const [site, ...others] = getAllSites() ?? [];
  return others.length === 0 ? site : undefined;
};

/** A cinema that has closed would count towards the limit, and each request that names it fails. */
const unpinClosedSites = (siteIds: readonly string[]) => {
  const { data } = stores.browsing;
  const openIds = data.selectedSiteIds.filter((id) => siteIds.includes(id));
  // An empty list is more likely a fault of the server than the end of the chain.
  if (siteIds.length > 0 && openIds.length < data.selectedSiteIds.length)
    data.selectedSiteIds = openIds;
};

export const loadSites = async (reload = false) =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.sites.getAll(),
    state: stores.browsing.data.allSiteIds,
    cacheDuration: getCacheDuration("sites"),
    onSuccess: ({ sites }, cacheDuration) => {
      mergeBrowsingRelatedData({ sites }, cacheDuration);
      const siteIds = sites.map(({ id }) => id);
      unpinClosedSites(siteIds);
      return siteIds;
    },
    reloadCachedData: reload,
  });

/** For `catch`: a cinema that isn't found may have closed. The new list unpins it. */
export const reloadSitesIfNotFound = async (failure: unknown): Promise<never> => {
  if (await isNotFound(failure)) await loadSites(true).catch(() => undefined);
  throw failure;
};

export const loadSite = async (siteId: string, reload = false) => {
  assertIds("Cannot load site", { siteId });
  return loadWithCache({
    api: () => ulkapiClient.instance.v1.browsing.masterData.sites.getById(siteId),
    state: ensureLoadable(stores.browsing.data.sitesById, siteId),
    cacheDuration: getCacheDuration("sites"),
    onSuccess: ({ site }) => site,
    reloadCachedData: reload,
  });
};
