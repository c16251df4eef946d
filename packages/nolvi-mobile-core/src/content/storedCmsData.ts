import { hasPassed, now } from "ulk-domain/records";
import { LoadingState } from "ulk-domain/stores";
import type { Loadable } from "ulk-domain/stores";
import { whenFirstPageIsThere } from "ulk-ui/frame";
import { getPreference, removePreference, setPreferenceText } from "../device/preferences.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import type { CmsData } from "./CmsData.ts";

const key = PersistentStorageKeys.cmsData;

/** In minutes: how long the copy is used without asking, and how long without a network. */
export const CacheDurationMinutes = { CmsData: 30, OfflineCmsData: 20_160 };

interface StoredCmsData extends Loadable<CmsData> {
  /** Of an earlier version of the app: only good for a start without a network. */
  isOutdated?: boolean;
}

/** The copy weighs some hundred kilobytes: it is read from the phone once. */
let known: { copy?: StoredCmsData } | undefined;

/** The copy of the content on this phone, however old. */
export const readStoredCmsData = async () => {
  if (known) return known.copy;
  try {
    known = { copy: await getPreference<StoredCmsData>(key) };
  } catch (error) {
    mobileCoreLogger.error("The stored CMS data can't be read.", error);
    await removeStoredCmsData();
  }
  return known?.copy;
};

export const removeStoredCmsData = async () => {
  known = {};
  await removePreference(key);
};

/** There may be no next task for a guest who leaves the app. */
const nextTaskOrLeave = () =>
  new Promise((resolve) => {
    setTimeout(resolve);
    document.addEventListener("visibilitychange", resolve, { once: true });
  });

/** Known at once; an old phone takes some tenths of a second to write it. */
const store = async (copy: StoredCmsData, whenToWrite?: Promise<void>) => {
  known = { copy };
  await whenToWrite;
  const text = JSON.stringify(copy);
  // A tap that comes between waits for one half only.
  if (!document.hidden) await nextTaskOrLeave();
  // It may have been removed or replaced meanwhile.
  if (known?.copy !== copy) return;
  try {
    await setPreferenceText(key, text);
  } catch (error) {
    // A full phone has the content for this run.
    mobileCoreLogger.error("The CMS data can't be stored.", error);
  }
};

/** The copy while it is good for a start without a network. */
export const readOfflineCmsData = async () => {
  const copy = await readStoredCmsData();
  if (copy?.payload && !hasPassed(copy.expiresAt)) return copy.payload;
  if (copy) await removeStoredCmsData();
  return undefined;
};

/** A start shows its first page before. */
export const storeOfflineCmsData = (payload: CmsData) => {
  const lifetime = CacheDurationMinutes.OfflineCmsData * 60_000;
  const expiresAt = new Date(now() + lifetime).toISOString();
  return store({ loadingState: LoadingState.Success, payload, expiresAt }, whenFirstPageIsThere());
};

/** After an update of the app, which may need what the copy lacks. */
export const outdateStoredCmsData = async () => {
  const copy = await readStoredCmsData();
  if (copy) await store({ ...copy, isOutdated: true });
};

export const cmsCacheAgeInMinutes = ({ expiresAt }: Loadable<CmsData>) =>
  CacheDurationMinutes.OfflineCmsData - Math.floor((Date.parse(expiresAt ?? "") - now()) / 60_000);

export const isCmsDataFresh = (copy: StoredCmsData | undefined) => {
  if (!copy?.payload || copy.isOutdated) return false;
  const age = cmsCacheAgeInMinutes(copy);
  // Below zero the phone's clock has been set back since.
  return age >= 0 && age <= CacheDurationMinutes.CmsData;
};
