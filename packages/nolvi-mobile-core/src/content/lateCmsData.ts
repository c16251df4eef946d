import { getSessionLanguageTag } from "ulk-domain/language";
import { whenFirstPageIsShown, whenIdle } from "ulk-ui/frame";
import { getLatePreference, setLatePreference } from "../device/latePreferences.ts";
import { mobileCoreLogger } from "../logs/loggers.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import type { CmsData } from "./CmsData.ts";
import { readTexts } from "./cmsDataStorage.ts";

// Where the network is always slow, new content never comes in time for a start. So it waits for the next one that has
// to go on without a response, beside the copy, with which the app has started.

const key = PersistentStorageKeys.lateCmsData;

/** With the texts of the guest's language only: without a tag, all are requested again. */
export const storeLateCmsData = async (data: CmsData) => {
  await whenFirstPageIsShown();
  await whenIdle();
  const languageTag = getSessionLanguageTag() ?? "";
  const texts = await readTexts(data.languageText, languageTag);
  if (!texts) return;
  await setLatePreference(key, {
    ...data,
    languageText: { languageText: { [languageTag]: texts } },
  } satisfies CmsData);
};

export const readLateCmsData = async () => {
  try {
    return (await getLatePreference<CmsData | null>(key)) ?? undefined;
  } catch (error) {
    mobileCoreLogger.warn("The late CMS data can't be read.", error);
    return undefined;
  }
};

export const removeLateCmsData = () => setLatePreference(key, null);
