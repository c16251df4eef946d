import { runInAction } from "mobx";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { logger } from "../logger/logger.ts";
import type { EntityType } from "../marketing-rules/experiences.ts";
import { getPromotedEntities } from "../marketing-rules/getPromotedEntities.ts";
import { getMemberHash } from "../member/account/memberRewards.ts";
import { ensureLoadable, getLastPayload } from "../stores/loadable.ts";
import { getCacheDuration, loadWithCache } from "../stores/loadWithCache.ts";
import { stores } from "../stores/stores.ts";

/** The films to promote in one part of a page, none after a failure; undefined until loaded. */
export const getFenraFilmsForComponent = (componentId = "") =>
  getLastPayload(stores.browsingTemporary.data.fenraFilmsForComponent.get(componentId));

/** Never fails: a page works without promoted films. */
export const loadFenraFilmsForComponent = async (entityType: EntityType, componentId?: string) => {
  if (!componentId) {
    logger.debug("Cannot load Fenra films without a componentId.");
    return undefined;
  }
  const state = ensureLoadable(stores.browsingTemporary.data.fenraFilmsForComponent, componentId);
  try {
    const { enabled, salesChannelId, filmTerritoryShortCode } = configurationSettings.data.fenra;
    return await loadWithCache({
      api: () =>
        getPromotedEntities({
          entityType,
          componentId,
          isFenraIntegrationEnabled: enabled,
          memberIdHash: getMemberHash(),
          salesChannelId,
          filmTerritoryShortCode,
        }),
      state,
      cacheDuration: getCacheDuration("fenra"),
    });
  } catch {
    // The client has logged why.
    logger.error(`Failed to load Fenra films for componentId: "${componentId}".`);
    // Lists wait for the promoted films, so that none moves when these arrive.
    if (!getLastPayload(state)) runInAction(() => state.change({ payload: [] }));
    return undefined;
  }
};

export const clearFenraFilms = () =>
  runInAction(() => stores.browsingTemporary.data.fenraFilmsForComponent.clear());
