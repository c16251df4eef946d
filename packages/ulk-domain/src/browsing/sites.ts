import { getLastPayload } from "../stores/loadable.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getListedRecords } from "./getListedRecords.ts";

export const getSite = (siteId: string) => getLastPayload(stores.browsing.data.sitesById[siteId]);

/** In the order of the server; nothing until they are loaded. */
export const getAllSites = selector(() =>
  getListedRecords(stores.browsing.data.allSiteIds, getSite),
);

/** The cinema of a chain that has only this one. */
export const getSingleSite = () => {
  const [site, ...others] = getAllSites() ?? [];
  return others.length === 0 ? site : undefined;
};
