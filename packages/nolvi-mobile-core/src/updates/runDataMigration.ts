import type { MemberAuthToken } from "ulk-domain/sales-api/contract";
import { setLoyaltyAuthToken } from "../device/loyaltyAuthToken.ts";
import { getPreference, removePreference } from "../device/preferences.ts";
import { getSecureValue, setSecureValue } from "../device/secureStorage.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";

const { dataMigrationVersion, loyaltyAuthToken } = PersistentStorageKeys;

/**
 * Early versions stored the member's token in plain preferences, which other apps can read on a
 * compromised phone.
 */
const migrateToVersion1 = async () => {
  const token = await getPreference<MemberAuthToken>(loyaltyAuthToken);
  if (token) {
    await setLoyaltyAuthToken(token);
    await removePreference(loyaltyAuthToken);
  }
  mobileCoreLogger.info("Data migration to v1 completed");
};

/** Each step runs once per phone. A failed one is retried after the next update. */
export const runDataMigration = async () => {
  try {
    const version = Number(await getSecureValue(dataMigrationVersion)) || 0;
    if (version >= 1) return;
    await migrateToVersion1();
    await setSecureValue(dataMigrationVersion, 1);
  } catch (error) {
    mobileCoreLogger.error("Data migration failed:", error);
  }
};
