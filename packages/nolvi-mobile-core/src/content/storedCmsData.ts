import { withTimeout } from "ulk-domain/http";
import { localStorageOrMemory, now } from "ulk-domain/records";
import { getExpiry, LoadingState } from "ulk-domain/stores";
import type { Loadable } from "ulk-domain/stores";
import { whenFirstPageIsShown } from "ulk-ui/frame";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import type { CmsData } from "./CmsData.ts";
import {
  readCmsDataCopy,
  readTexts,
  removeCmsDataCopy,
  writeCmsDataCopy,
} from "./cmsDataStorage.ts";
import type { StoredCmsData } from "./cmsDataStorage.ts";
import { cmsApiClient } from "./createCmsClient.ts";
import type { LanguageTextDocument } from "./documents.ts";
import { loadMissingLogos } from "./getThemeAssets.ts";

const freshUntilKey = PersistentStorageKeys.contentFreshUntil;

/** In minutes: how long the copy is used without a request. The other is only what its age is counted from. */
export const CacheDurationMinutes = { CmsData: 30, OfflineCmsData: 20_160 };

/**
 * The content that the phone keeps, with which the app has started before. It has some hundred kilobytes, so it is read
 * only once.
 */
let kept: { copy?: StoredCmsData } | undefined;

/** The copy of the content on this phone, however old. */
export const readStoredCmsData = async () => {
  if (kept) return kept.copy;
  try {
    kept = { copy: await readCmsDataCopy() };
  } catch (error) {
    mobileCoreLogger.error("The stored CMS data can't be read.", error);
    kept = {};
    await removeCmsDataCopy();
  }
  return kept.copy;
};

/** The content of the copy, whatever its age: any is better than none. */
export const readOfflineCmsData = async () => (await readStoredCmsData())?.payload;

export const createCopy = (payload: CmsData): StoredCmsData => ({
  loadingState: LoadingState.Success,
  payload,
  expiresAt: getExpiry(CacheDurationMinutes.OfflineCmsData),
});

export const cmsCacheAgeInMinutes = ({ expiresAt }: Loadable<CmsData>) =>
  CacheDurationMinutes.OfflineCmsData - Math.floor((Date.parse(expiresAt ?? "") - now()) / 60_000);

export const isCmsDataFresh = (copy: StoredCmsData | undefined) => {
  if (!copy || copy.isOutdated) return false;
  const age = cmsCacheAgeInMinutes(copy);
  // Negative if the phone's clock has been set back since.
  return age >= 0 && age <= CacheDurationMinutes.CmsData;
};

/** Waits for the work, but no longer once the guest leaves: the app may be closed any time then. */
export const unlessHidden = <Result>(work: Promise<Result>) => {
  const hidden = new Promise<undefined>((resolve) => {
    if (document.hidden) resolve(undefined);
    else document.addEventListener("visibilitychange", () => resolve(undefined), { once: true });
  });
  return Promise.race([work, hidden]);
};

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/** Changes the copy, unless another has taken its place. Writing it takes an old phone some tenths of a second. */
const updateCopy = async (former: StoredCmsData, changes: Partial<StoredCmsData>) => {
  if (kept?.copy !== former) return;
  const copy = { ...former, ...changes };
  kept = { copy };
  const continues = async () => {
    await unlessHidden(nextTask());
    return kept?.copy === copy;
  };
  const freshTime = copy.isOutdated ? 0 : CacheDurationMinutes.CmsData * 60_000;
  try {
    localStorageOrMemory.setItem(freshUntilKey, String(Date.now() + freshTime));
    await writeCmsDataCopy(copy, continues);
  } catch (error) {
    localStorageOrMemory.removeItem(freshUntilKey);
    // If the storage is full, the content is only kept in memory.
    mobileCoreLogger.error("The CMS data can't be stored.", error);
  }
};

/**
 * Available at once, and written after the first page is shown, with the logos, which load later. If the guest leaves
 * earlier, it is written as it is.
 */
export const storeOfflineCmsData = async (copy: StoredCmsData) => {
  kept = { copy };
  await unlessHidden(whenFirstPageIsShown());
  const { payload } = copy;
  const assets = (await unlessHidden(loadMissingLogos(payload.assets))) ?? payload.assets;
  await updateCopy(copy, { payload: { ...payload, assets } });
};

/** For an update of the app, which may need content that the copy lacks, and for another try to start. */
export const outdateStoredCmsData = async () => {
  const copy = await readStoredCmsData();
  if (copy) await updateCopy(copy, { isOutdated: true });
};

/** In milliseconds: how long a guest waits for the texts of another language, or a start for those of its own. */
const longestTextLoad = 10_000;

/** The app was closed before all languages were stored, or the browser has removed some. */
const loadMissingTexts = async (data: CmsData) => {
  try {
    const languageText = await withTimeout(
      () => cmsApiClient.instance.salesChannel.getLanguageText<LanguageTextDocument>(),
      longestTextLoad,
    );
    const copy = kept?.copy;
    if (copy?.payload.languageText === data.languageText)
      void updateCopy(copy, { payload: { ...copy.payload, languageText } });
    return languageText;
  } catch (error) {
    mobileCoreLogger.warn("The texts that the phone lacks can't be loaded.", error);
    // The next start requests them again.
    void outdateStoredCmsData();
    return data.languageText;
  }
};

/** The content with the texts of this language, which the copy on the phone may lack. */
export const withTextsOf = async (languageTag: string, data: CmsData): Promise<CmsData> => {
  const stored = await readTexts(data.languageText, languageTag);
  if (!stored) return { ...data, languageText: await loadMissingTexts(data) };
  const languageText = { ...data.languageText, languageText: { [languageTag]: stored } };
  return { ...data, languageText };
};
