import { withTimeout } from "ulk-domain/http";
import { localStorageOrMemory, now } from "ulk-domain/records";
import { LoadingState } from "ulk-domain/stores";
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

const freshUntilKey = PersistentStorageKeys.contentFreshUntil;

/** In minutes: how long the copy is used without a request. The other is only what its age is counted from. */
export const CacheDurationMinutes = { CmsData: 30, OfflineCmsData: 20_160 };

/** The content that the app goes by. The copy has some hundred kilobytes, so it is read from the phone only once. */
let known: { copy?: StoredCmsData } | undefined;

/** The copy of the content on this phone, however old. */
export const readStoredCmsData = async () => {
  if (known) return known.copy;
  try {
    known = { copy: await readCmsDataCopy() };
  } catch (error) {
    mobileCoreLogger.error("The stored CMS data can't be read.", error);
    await removeStoredCmsData();
  }
  return known?.copy;
};

export const removeStoredCmsData = async () => {
  known = {};
  await removeCmsDataCopy();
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

/** This takes an old phone some tenths of a second. */
const write = async (copy: StoredCmsData) => {
  if (copy.isOnTrial) return;
  const continues = async () => {
    await unlessHidden(nextTask());
    // It may have been removed or replaced meanwhile.
    return known?.copy === copy;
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

/** The content of the copy, whatever its age: any is better than none. */
export const readOfflineCmsData = async () => (await readStoredCmsData())?.payload;

const createCopy = (payload: CmsData): StoredCmsData => {
  const lifetime = CacheDurationMinutes.OfflineCmsData * 60_000;
  const expiresAt = new Date(now() + lifetime).toISOString();
  return { loadingState: LoadingState.Success, payload, expiresAt };
};

/** For a start: the app goes by this content, and the phone keeps its copy. Returns what brings that back. */
export const tryCmsData = async (payload: CmsData) => {
  const former = await readStoredCmsData();
  known = { copy: { ...createCopy(payload), isOnTrial: true } };
  return () => {
    known = { copy: former };
    return former?.payload;
  };
};

type LoadAssets = () => Promise<CmsData["assets"]>;

const keep = async (copyAtFirst: StoredCmsData, loadAssets?: LoadAssets) => {
  let copy = copyAtFirst;
  known = { copy };
  await unlessHidden(whenFirstPageIsShown());
  if (loadAssets) {
    const assets = await unlessHidden(loadAssets());
    if (known?.copy !== copy || !copy.payload) return;
    copy = { ...copy, payload: { ...copy.payload, assets: assets ?? copy.payload.assets } };
    known = { copy };
  }
  await write(copy);
};

/**
 * Available at once, and written after the first page is shown, with the assets that load later. If
 * the guest leaves earlier, it is written as it is.
 */
export const storeOfflineCmsData = (payload: CmsData, loadAssets?: LoadAssets) =>
  keep(createCopy(payload), loadAssets);

/** The content of `tryCmsData` in the same way. It is as old as it was then. */
export const storeTriedCmsData = async (loadAssets?: LoadAssets) => {
  const copy = await readStoredCmsData();
  if (copy?.isOnTrial) await keep({ ...copy, isOnTrial: undefined }, loadAssets);
};

/** For an update of the app, which may need content that the copy lacks, and for another try to start. */
export const outdateStoredCmsData = async () => {
  const copy = await readStoredCmsData();
  if (!copy) return;
  const outdated = { ...copy, isOutdated: true };
  known = { copy: outdated };
  await write(outdated);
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
    if (known?.copy?.payload === data) {
      const copy = { ...known.copy, payload: { ...data, languageText } };
      known = { copy };
      void write(copy);
    }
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

export const cmsCacheAgeInMinutes = ({ expiresAt }: Loadable<CmsData>) =>
  CacheDurationMinutes.OfflineCmsData - Math.floor((Date.parse(expiresAt ?? "") - now()) / 60_000);

export const isCmsDataFresh = (copy: StoredCmsData | undefined) => {
  if (!copy?.payload || copy.isOutdated) return false;
  const age = cmsCacheAgeInMinutes(copy);
  // Negative if the phone's clock has been set back since.
  return age >= 0 && age <= CacheDurationMinutes.CmsData;
};
