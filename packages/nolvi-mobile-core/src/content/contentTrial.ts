import { localStorageOrMemory } from "ulk-domain/records";
import { whenFirstPageIsShown, whenIdle } from "ulk-ui/frame";
import { PersistentStorageKeys } from "../storageKeys.ts";
import type { CmsData } from "./CmsData.ts";
import { removeLateCmsData } from "./lateCmsData.ts";
import { getLogoLoader } from "./getThemeAssets.ts";
import {
  readOfflineCmsData,
  storeTriedCmsData,
  tryCmsData,
  unlessHidden,
} from "./storedCmsData.ts";

// New content is on trial until the first page has been drawn with it. Until then the phone keeps its copy, with which
// the app has started before.

const key = PersistentStorageKeys.contentOnTrial;

/** In milliseconds: how long content isn't tried again after the app has failed with it. */
const pause = 60 * 60_000;

let trial: { data: CmsData; restoreCopy: () => CmsData | undefined } | undefined;

/** Where the server hides the tags, all its content is taken for the same. */
const getId = ({ configuration, languageText }: CmsData) =>
  `${configuration.entityTag} ${languageText.entityTag}`;

const record = (data: CmsData) => {
  try {
    localStorageOrMemory.setItem(key, `${Date.now()} ${getId(data)}`);
  } catch {
    // With a full storage, the next start tries it again.
  }
};

/** Whether the app couldn't start with this content, or was gone before it could tell. */
export const hasFailedTrial = (data: CmsData) => {
  const [time, ...id] = (localStorageOrMemory.getItem(key) ?? "").split(" ");
  return id.join(" ") === getId(data) && Math.abs(Date.now() - Number(time)) < pause;
};

/** A guest who leaves during the start has no reason to complain of the content. */
const forgetIfHidden = () => {
  if (document.hidden && trial) localStorageOrMemory.removeItem(key);
};

/** To be called before the app uses the content. */
export const beginTrial = async (data: CmsData) => {
  if (data === (await readOfflineCmsData())) return;
  trial = { data, restoreCopy: await tryCmsData(data) };
  record(data);
  document.addEventListener("visibilitychange", forgetIfHidden);
};

/** The app can't be drawn with the content. Returns that of the copy, if there is any to go back to. */
export const failTrial = () => {
  if (!trial) return undefined;
  const { data, restoreCopy } = trial;
  trial = undefined;
  record(data);
  return restoreCopy();
};

/** The first page has been drawn. What comes right after it may still fail. */
export const passTrial = async () => {
  const passing = trial;
  if (!passing) return;
  await unlessHidden(whenFirstPageIsShown().then(() => whenIdle()));
  if (trial !== passing) return;
  trial = undefined;
  localStorageOrMemory.removeItem(key);
  await storeTriedCmsData(getLogoLoader(passing.data.assets));
  await removeLateCmsData();
};
