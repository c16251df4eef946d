import { outdateStoredCmsData } from "../content/storedCmsData.ts";
import { isNativePlatform } from "../device/platform.ts";
import { hasPreference, setPreference, tryGetPreference } from "../device/preferences.ts";
import { clearSecureStorage } from "../device/secureStorage.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { defaultAppInfo } from "../settings/build-files/AppInfo.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { runDataMigration } from "./runDataMigration.ts";

/**
 * iPhones keep the secure store when the app is deleted: whoever installs it again would be signed in as the last
 * member. Returns whether it is now this installation's own.
 */
const clearFormerInstallation = async () => {
  try {
    await clearSecureStorage();
    return true;
  } catch (error) {
    mobileCoreLogger.error("The secure store can't be cleared.", error);
    return false;
  }
};

/** At the first start of a new version, what the phone has stored may no longer fit. */
export const checkAppVersion = async (version: string) => {
  // The build's file didn't arrive: that says nothing about the version.
  if (version === defaultAppInfo.version) return;
  const key = PersistentStorageKeys.appVersion;
  const lastVersion = await tryGetPreference<string>(key);
  if (lastVersion === version) return;
  // The stored version goes with the app. Without it, the next start tries again.
  const isFirstStart = isNativePlatform() && !(await hasPreference(key));
  if (isFirstStart && !(await clearFormerInstallation())) return;
  mobileCoreLogger.info("App version changed. Clearing ULK domain stores and mobile cms data.");
  // The copy stays for offline starts: without it the guest can't open their ticket.
  await outdateStoredCmsData();
  try {
    await setPreference(key, version);
  } catch (error) {
    // If the storage is full, all this runs again at the next start.
    mobileCoreLogger.error("The app version can't be stored.", error);
  }
  await runDataMigration();
};
