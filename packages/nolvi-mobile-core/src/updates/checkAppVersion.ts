import { resetDomainStores } from "ulk-domain/stores";
import { outdateStoredCmsData } from "../content/storedCmsData.ts";
import { getPreference, setPreference } from "../device/preferences.ts";
import { PersistentStorageKeys } from "../device/storageKey.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { runDataMigration } from "./runDataMigration.ts";

/** At the first start of a new version, what the earlier one has kept may no longer fit. */
export const checkAppVersion = async (version: string) => {
  const key = PersistentStorageKeys.appVersion;
  if ((await getPreference<string>(key)) === version) return;
  mobileCoreLogger.info("App version changed. Clearing ULK domain stores and mobile cms data.");
  resetDomainStores();
  // The copy stays for a start without a network: the guest's ticket is behind it.
  await outdateStoredCmsData();
  await setPreference(key, version);
  await runDataMigration();
};
