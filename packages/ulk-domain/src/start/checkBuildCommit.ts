import { logger } from "../logger/logger.ts";
import { domainStorageKey, localStorageOrMemory } from "../records/browserStorage.ts";
import { resetDomainStores } from "../stores/stores.ts";

/** Another build of the app may hold its state in another form, so it begins with none. */
export const checkBuildCommit = () => {
  const key = domainStorageKey("commit-id");
  const commit = String(import.meta.env.VITE_BUILD_COMMIT);
  if (localStorageOrMemory.getItem(key) === commit) return;
  logger.info("The app has new changes. Clearing ULK domain stores to reflect updates.");
  resetDomainStores();
  try {
    localStorageOrMemory.setItem(key, commit);
  } catch {
    // A full storage only has the stores cleared again at the next start.
  }
};
