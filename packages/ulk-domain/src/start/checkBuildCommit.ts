import { runInAction } from "mobx";
import { logger } from "../logger/logger.ts";
import { domainStorageKey, localStorageOrMemory } from "../records/browserStorage.ts";
import { resetDomainStores, stores } from "../stores/stores.ts";

/** What the guest has chosen stays: another tab would take over that there is nothing, and store it. */
const resetLoadedData = () =>
  runInAction(() => {
    const { selectedSiteIds } = stores.browsing.data;
    const { memberHash } = stores.loyalty.data;
    resetDomainStores();
    stores.browsing.data.selectedSiteIds = selectedSiteIds;
    stores.loyalty.data.memberHash = memberHash;
  });

/**
 * Another build may have stored data in another format, so each build starts without any. Clearing the stores
 * takes an old phone a while, and the very first start has nothing to clear.
 */
export const checkBuildCommit = () => {
  const key = domainStorageKey("commit-id");
  const commit = String(import.meta.env.VITE_BUILD_COMMIT);
  const lastCommit = localStorageOrMemory.getItem(key);
  if (lastCommit === commit) return;
  logger.info("The app has new changes. Clearing ULK domain stores to reflect updates.");
  if (lastCommit) resetLoadedData();
  try {
    localStorageOrMemory.setItem(key, commit);
  } catch {
    // With a full storage, the stores are just cleared again at the next start.
  }
};
