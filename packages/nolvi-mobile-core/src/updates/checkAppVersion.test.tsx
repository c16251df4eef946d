/*
 * Plays starts of the app against its real storage modules: an update, a first start after an
 * installation, and starts that must change nothing. Each test prepares what the phone has stored,
 * calls checkAppVersion and reads the storage again. Only the platform is faked, and only where
 * the secure store may be cleared.
 */
import { Capacitor } from "@capacitor/core";
import { getSelectedSiteIds, setSelectedSiteIds } from "ulk-domain/browsing";
import { beforeEach, expect, it, vi } from "vitest";
import type { CmsData } from "../content/CmsData.ts";
import {
  createCopy,
  readOfflineCmsData,
  readStoredCmsData,
  isCmsDataFresh,
  storeOfflineCmsData,
} from "../content/storedCmsData.ts";
import { getPreference, removePreference, setPreference } from "../device/preferences.ts";
import { clearSecureStorage, getSecureValue, setSecureValue } from "../device/secureStorage.ts";
import { defaultAppInfo } from "../settings/build-files/AppInfo.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { checkAppVersion } from "./checkAppVersion.ts";

const { appVersion, loyaltyAuthToken, dataMigrationVersion } = PersistentStorageKeys;
const logos = { cinemaLogoDarkDataUrl: "data:", cinemaLogoLightDataUrl: "data:" };
const content = { languageText: { languageText: {} }, assets: logos } as CmsData;
const token = { access_token: "a", refresh_token: "r" };

// Without a stored version each test begins like a new installation, unless it stores one itself.
beforeEach(async () => {
  await clearSecureStorage();
  await removePreference(appVersion);
});

// The token starts in the plain preferences and has to be moved to the secure store by the data
// migration. The content is no longer fresh afterwards, so it will be loaded again, but the
// offline copy remains readable.
it("takes a member and the content along into a new version", async () => {
  await setPreference(appVersion, "6.0.0");
  await setPreference(loyaltyAuthToken, token);
  await storeOfflineCmsData(createCopy(content));

  await checkAppVersion("6.1.0");
  expect(await getSecureValue(loyaltyAuthToken)).toEqual(token);
  expect(await getPreference(loyaltyAuthToken)).toBeUndefined();
  expect(await getSecureValue(dataMigrationVersion)).toBe(1);
  expect(isCmsDataFresh(await readStoredCmsData())).toBe(false);
  expect(await readOfflineCmsData()).toEqual(content);
});

it.each([
  { start: "the first start after an installation", lastVersion: undefined, isKept: false },
  { start: "an update", lastVersion: "6.0.0", isKept: true },
])("keeps the member of an iPhone's secure store at $start: $isKept", async (row) => {
  // The secure store is cleared only on a native platform, so without this the first row would
  // keep its token.
  const platform = vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(true);
  if (row.lastVersion) await setPreference(appVersion, row.lastVersion);
  await setSecureValue(loyaltyAuthToken, token);
  await checkAppVersion("6.1.0");
  expect(await getSecureValue(loyaltyAuthToken)).toEqual(row.isKept ? token : undefined);
  // The member signs in after the first check. The second one finds 6.1.0 stored and returns
  // before it clears anything.
  await setSecureValue(loyaltyAuthToken, token);
  await checkAppVersion("6.1.0");
  expect(await getSecureValue(loyaltyAuthToken)).toEqual(token);
  // Later tests expect the browser's platform again.
  platform.mockRestore();
});

it.each([
  { start: "in the version that it knows", version: "6.1.0" },
  { start: "when the build's file was lost", version: defaultAppInfo.version },
])("leaves everything alone $start", async ({ version }) => {
  // This first check stores 6.1.0 and outdates the content, so fresh content can be stored only
  // after it.
  await checkAppVersion("6.1.0");
  await storeOfflineCmsData(createCopy(content));
  setSelectedSiteIds(["kurhaus"]);
  await checkAppVersion(version);
  expect(isCmsDataFresh(await readStoredCmsData())).toBe(true);
  expect(getSelectedSiteIds()).toEqual(["kurhaus"]);
  // The placeholder version of a lost file must not replace the known one, or the next proper
  // start would look like an update.
  expect(await getPreference(appVersion)).toBe("6.1.0");
});
