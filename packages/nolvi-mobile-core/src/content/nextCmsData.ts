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

// New content is first `next`, then on trial, and then the copy on the phone.

/** What the server has sent last, until the app starts with it. */
let next: StoredCmsData | undefined;

/** New content that the app is starting with. The first page drawn with it makes it the copy, a failure drops it. */
let trial: StoredCmsData | undefined;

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

/**
 * Where the network is always slow, new content never comes in time for a start. So it waits on the phone for the next
 * one, with the texts of the guest's language only: without a tag, all are requested again.
 */
const storeNext = async () => {
  // Hidden pages draw no frame, and what came late before would outlive a newer copy.
  await unlessHidden(whenFirstPageIsShown().then(() => whenIdle()));
  const languageTag = getSessionLanguageTag() ?? "";
  const data = next?.payload;
  const texts = data && (await readTexts(data.languageText, languageTag));
  const languageText = { languageText: { [languageTag]: texts } };
  await setLatePreference(lateCmsData, texts ? { ...data, languageText } : null);
};

/** For all that the server sends. Returns what the app can go by. */
export const receiveCmsData = async (data: CmsData) => {
  const copy = await readOfflineCmsData();
  if (copy && hasFailedTrial(data)) {
    mobileCoreLogger.warn("The app has failed with this CMS data, going on with the copy.");
    return copy;
  }
  if (data === copy) {
    // Good for another half an hour. What came in between is out of date.
    next = undefined;
    trial = undefined;
    void storeOfflineCmsData(createCopy(data));
  } else next = createCopy(data);
  storeNext().catch((error: unknown) =>
    mobileCoreLogger.warn("The new CMS data can't be stored for the next start.", error),
  );
  return data;
};

export const readLateCmsData = async () => {
  try {
    const data = await getLatePreference<CmsData | null>(lateCmsData);
    return data && !hasFailedTrial(data) ? data : undefined;
  } catch (error) {
    mobileCoreLogger.warn("The late CMS data can't be read.", error);
    return undefined;
  }
};

/** A guest who leaves during the start has no reason to complain of the content. */
const forgetIfHidden = () => {
  if (document.hidden && trial) localStorageOrMemory.removeItem(contentOnTrial);
};

/** To be called before the app uses the content. */
export const beginTrial = async (data: CmsData) => {
  if (data === (await readOfflineCmsData())) return;
  if (data === next?.payload) [trial, next] = [next, undefined];
  else trial = createCopy(data);
  recordTrial(data);
  document.addEventListener("visibilitychange", forgetIfHidden);
};

/** The app can't be drawn with the content. Returns that of the copy, if there is any to go back to. */
export const failTrial = async (data: CmsData) => {
  if (data !== trial?.payload) return undefined;
  trial = undefined;
  recordTrial(data);
  return readOfflineCmsData();
};

/** The first page has been drawn with the content. What comes right after it may still fail. */
export const passTrial = async (data: CmsData) => {
  await unlessHidden(whenFirstPageIsShown().then(() => whenIdle()));
  if (data !== trial?.payload) return;
  const copy = trial;
  trial = undefined;
  localStorageOrMemory.removeItem(contentOnTrial);
  await storeOfflineCmsData(copy);
};
