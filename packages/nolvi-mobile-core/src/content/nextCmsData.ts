import { getSessionLanguageTag } from "ulk-domain/language";
import { localStorageOrMemory } from "ulk-domain/records";
import { whenFirstPageIsShown, whenIdle } from "ulk-ui/frame";
import { getLatePreference, setLatePreference } from "../device/latePreferences.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import type { CmsData } from "./CmsData.ts";
import { readTexts } from "./cmsDataStorage.ts";
import type { StoredCmsData } from "./cmsDataStorage.ts";
import {
  createCopy,
  isCmsDataFresh,
  readOfflineCmsData,
  readStoredCmsData,
  storeOfflineCmsData,
  unlessHidden,
} from "./storedCmsData.ts";

const { contentOnTrial, lateCmsData } = PersistentStorageKeys;

/**
 * What the server has sent since the copy on the phone. The first page drawn with it makes it the copy, a failure drops
 * it.
 */
let next: StoredCmsData | undefined;

/** In milliseconds: how long content isn't tried again after the app has failed with it. */
const pause = 60 * 60_000;

/** Where the server hides the tags, all its content is taken for the same. */
const getId = ({ configuration, languageText }: CmsData) =>
  `${configuration.entityTag} ${languageText.entityTag}`;

const recordTrial = (data: CmsData) => {
  try {
    localStorageOrMemory.setItem(contentOnTrial, `${Date.now()} ${getId(data)}`);
  } catch {
    // With a full storage, the next start tries it again.
  }
};

/** Whether the app couldn't start with this content, or was gone before it could tell. */
export const hasFailedTrial = (data: CmsData) => {
  const [time, ...id] = (localStorageOrMemory.getItem(contentOnTrial) ?? "").split(" ");
  return id.join(" ") === getId(data) && Math.abs(Date.now() - Number(time)) < pause;
};

/** Content that needs no request. */
export const readFreshCmsData = async () =>
  [await readStoredCmsData(), next].find(isCmsDataFresh)?.payload;

const keep = async (copy: StoredCmsData) => {
  next = undefined;
  await storeOfflineCmsData(copy);
  await setLatePreference(lateCmsData, null);
};

/** For all that the server sends. Returns what the app can go by. */
export const receiveCmsData = async (data: CmsData) => {
  const copy = await readOfflineCmsData();
  if (copy && hasFailedTrial(data)) {
    mobileCoreLogger.warn("The app has failed with this CMS data, going on with the copy.");
    return copy;
  }
  // An unchanged copy is good for another half an hour.
  if (data === copy) void keep(createCopy(data));
  // What was late for the last start may be on trial.
  else if (!isCmsDataFresh(next)) next = createCopy(data);
  return data;
};

/**
 * Where the network is always slow, new content never comes in time for a start. So it waits on the phone for the next
 * one, with the texts of the guest's language only: without a tag, all are requested again.
 */
export const storeLateCmsData = async (data: CmsData) => {
  await whenFirstPageIsShown();
  await whenIdle();
  if (data !== next?.payload) return;
  const languageTag = getSessionLanguageTag() ?? "";
  const texts = await readTexts(data.languageText, languageTag);
  if (!texts) return;
  const languageText = { languageText: { [languageTag]: texts } };
  await setLatePreference(lateCmsData, { ...data, languageText } satisfies CmsData);
};

export const readLateCmsData = async () => {
  try {
    const data = await getLatePreference<CmsData | null>(lateCmsData);
    if (!data || hasFailedTrial(data)) return undefined;
    next = createCopy(data);
    return data;
  } catch (error) {
    mobileCoreLogger.warn("The late CMS data can't be read.", error);
    return undefined;
  }
};

/** A guest who leaves during the start has no reason to complain of the content. */
const forgetIfHidden = () => {
  if (document.hidden && next) localStorageOrMemory.removeItem(contentOnTrial);
};

/** To be called before the app uses the content. */
export const beginTrial = (data: CmsData) => {
  if (data !== next?.payload) return;
  recordTrial(data);
  document.addEventListener("visibilitychange", forgetIfHidden);
};

/** The app can't be drawn with the content. Returns that of the copy, if there is any to go back to. */
export const failTrial = async (data: CmsData) => {
  if (data !== next?.payload) return undefined;
  next = undefined;
  recordTrial(data);
  return readOfflineCmsData();
};

/** The first page has been drawn with the content. What comes right after it may still fail. */
export const passTrial = async (data: CmsData) => {
  await unlessHidden(whenFirstPageIsShown().then(() => whenIdle()));
  if (data !== next?.payload) return;
  localStorageOrMemory.removeItem(contentOnTrial);
  await keep(next);
};
