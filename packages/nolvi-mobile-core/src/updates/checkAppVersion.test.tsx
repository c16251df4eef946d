import { beforeEach, expect, it } from "vitest";
import type { CmsData } from "../content/CmsData.ts";
import {
  readOfflineCmsData,
  readStoredCmsData,
  isCmsDataFresh,
  storeOfflineCmsData,
} from "../content/storedCmsData.ts";
import { getPreference, removePreference, setPreference } from "../device/preferences.ts";
import { clearSecureStorage, getSecureValue } from "../device/secureStorage.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { checkAppVersion } from "./checkAppVersion.ts";

const { appVersion, loyaltyAuthToken, dataMigrationVersion } = PersistentStorageKeys;
const content = { languageText: { languageText: {} } } as CmsData;
const token = { access_token: "a", refresh_token: "r" };

beforeEach(async () => {
  await clearSecureStorage();
  await removePreference(appVersion);
});

it("takes a member and the content along into a new version", async () => {
  await setPreference(appVersion, "6.0.0");
  await setPreference(loyaltyAuthToken, token);
  await storeOfflineCmsData(content);

  await checkAppVersion("6.1.0");
  expect(await getSecureValue(loyaltyAuthToken)).toEqual(token);
  expect(await getPreference(loyaltyAuthToken)).toBeUndefined();
  expect(await getSecureValue(dataMigrationVersion)).toBe(1);
  expect(isCmsDataFresh(await readStoredCmsData())).toBe(false);
  expect(await readOfflineCmsData()).toEqual(content);
});

it("leaves everything alone in the version that it knows", async () => {
  await checkAppVersion("6.1.0");
  await storeOfflineCmsData(content);
  await checkAppVersion("6.1.0");
  expect(isCmsDataFresh(await readStoredCmsData())).toBe(true);
});
