import { ulkapiClient } from "../../sales-api/ulkapiClient.ts";
import { ensureLoadable, getLastPayload } from "../../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../../stores/loadWithCache.ts";
import { stores } from "../../stores/stores.ts";

/** The memberships outside the chain whose cards a cinema takes. */
export const getThirdPartyMemberSchemes = (siteId: string) =>
  getLastPayload(stores.salesData.data.thirdPartyMemberSchemesBySiteId.get(siteId));

export const getThirdPartyMemberScheme = (siteId: string, schemeId: string | undefined) =>
  getThirdPartyMemberSchemes(siteId)?.find(({ id }) => id === schemeId);

export const loadThirdPartyMemberSchemes = (siteId: string, reload = false) =>
  loadWithCache({
    api: () => ulkapiClient.instance.v1.sales.masterData.thirdPartyMemberSchemes.getForSite(siteId),
    state: ensureLoadable(stores.salesData.data.thirdPartyMemberSchemesBySiteId, siteId),
    cacheDuration: getCacheDuration("tickets"),
    onSuccess: ({ thirdPartyMemberSchemes }) => thirdPartyMemberSchemes,
    reloadCachedData: reload,
  });
