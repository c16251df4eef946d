import { getSessionLanguageTag } from "ulk-domain/language";
import type { Loadable } from "ulk-domain/stores";
import { getLatePreference, setLatePreference } from "../device/latePreferences.ts";
import { getPreference, removePreference, setPreference } from "../device/preferences.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import type { CmsData } from "./CmsData.ts";
import type { LanguageTextDocument, SentTexts } from "./documents.ts";

export interface StoredCmsData extends Loadable<CmsData> {
  payload: CmsData;
  /** From an earlier version of the app, or the app failed to start with it: only used offline. */
  isOutdated?: boolean;
}

// The copy has only the texts of the guest's language: a slow phone needs a tenth of a second for ten. Those of each
// language are stored by themselves, too.

interface StoredTexts {
  texts?: SentTexts;
}

const key = PersistentStorageKeys.cmsData;
const textsKey = (languageTag: string) => `${key}-${languageTag}`;

/** The texts that are on the phone as they are. */
let storedDocument: LanguageTextDocument | undefined;

/** The texts of one language, from the phone unless they are at hand. */
export const readTexts = async ({ languageText }: LanguageTextDocument, languageTag: string) =>
  languageText[languageTag] ?? (await getLatePreference<StoredTexts>(textsKey(languageTag)))?.texts;

/** Throws if it can't be read. */
export const readCmsDataCopy = async () => {
  const copy = await getPreference<StoredCmsData>(key);
  storedDocument = copy?.payload.languageText;
  return copy;
};

const writeCopy = async (copy: StoredCmsData, document: LanguageTextDocument) => {
  const languageTag = getSessionLanguageTag() ?? "";
  const texts = await readTexts(document, languageTag);
  const languageText = { ...document, languageText: texts ? { [languageTag]: texts } : {} };
  await setPreference(key, { ...copy, payload: { ...copy.payload, languageText } });
};

/** In steps, so that a tap waits for only one of them. Stops when `continues` says that the copy is out of date. */
export const writeCmsDataCopy = async (copy: StoredCmsData, continues: () => Promise<boolean>) => {
  const document = copy.payload.languageText;
  if (storedDocument !== document) {
    if (!(await continues())) return;
    // If the app is closed before the other languages are stored, too, the texts are no longer known by their tag.
    await writeCopy(copy, { ...document, entityTag: undefined });
    // By their tags: the texts of a language are parsed when they are read, here each in a step of its own.
    for (const tag of Object.keys(document.languageText)) {
      if (!(await continues())) return;
      const texts = document.languageText[tag];
      await setLatePreference(textsKey(tag), { texts } satisfies StoredTexts);
    }
    storedDocument = document;
  }
  if (await continues()) await writeCopy(copy, document);
};

export const removeCmsDataCopy = () => {
  storedDocument = undefined;
  return removePreference(key);
};
