import { logger } from "../logger/logger.ts";
import { domainStorageKey, localStorageOrMemory } from "../records/browserStorage.ts";
import { resetDomainStores } from "../stores/stores.ts";

/**
 * Another build may have stored data in another format, so each build starts without any. Clearing the stores
 * takes an old phone a while: it is left out at the very first start, and if the app has just done it.
 */
export const checkBuildCommit = (areStoresClear = false) => {
  const key = domainStorageKey("commit-id");
  const commit = String(import.meta.env.VITE_BUILD_COMMIT);
  const lastCommit = localStorageOrMemory.getItem(key);
  if (lastCommit === commit) return;
  logger.info("The app has new changes. Clearing ULK domain stores to reflect updates.");
  if (lastCommit && !areStoresClear) resetDomainStores();
  try {
    localStorageOrMemory.setItem(key, commit);
  } catch {
    // With a full storage, the stores are just cleared again at the next start.
  }
};
