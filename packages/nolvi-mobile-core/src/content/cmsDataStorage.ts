import { Preferences } from "@capacitor/preferences";
import type { Loadable } from "ulk-domain/stores";
import { getPreference, removePreference, setPreference } from "../device/preferences.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import type { CmsData } from "./CmsData.ts";
import type { LanguageTextDocument, LanguageTexts } from "./documents.ts";

export interface StoredCmsData extends Loadable<CmsData> {
  /** From an earlier version of the app, or the app failed to start with it: only used offline. */
  isOutdated?: boolean;
}

// The texts of each language are stored by themselves: a slow phone needs half a second for ten.

interface StoredTexts {
  /** Of the document that they come from. */
  entityTag?: string;
  texts: LanguageTexts;
}

interface StoredWithoutTexts extends StoredCmsData {
  /** Missing where an earlier version of the app has stored everything in one piece. */
  languageTags?: readonly string[];
}

const key = PersistentStorageKeys.cmsData;
const textsKey = (languageTag: string) => `${key}-${languageTag}`;

/** The texts that are on the phone as they are. */
let storedDocument: LanguageTextDocument | undefined;

const removeTextsExcept = async (languageTags: readonly string[]) => {
  const { keys } = await Preferences.keys();
  const kept = languageTags.map(textsKey);
  const others = keys.filter((name) => name.startsWith(textsKey("")) && !kept.includes(name));
  await Promise.all(others.map(removePreference));
};

/** Throws if it can't be read. */
export const readCmsDataCopy = async (): Promise<StoredCmsData | undefined> => {
  const stored = await getPreference<StoredWithoutTexts>(key);
  if (!stored?.payload || !stored.languageTags) return stored;
  const { languageTags, payload, ...copy } = stored;
  const { entityTag } = payload.languageText;
  const languages = await Promise.all(
    languageTags.map(async (tag) => ({
      tag,
      ...(await getPreference<StoredTexts>(textsKey(tag))),
    })),
  );
  const languageText = Object.fromEntries(
    languages.flatMap(({ tag, texts }) => (texts ? [[tag, texts]] : [])),
  );
  const document: LanguageTextDocument = { ...payload.languageText, languageText };
  // If the app was closed between two languages, or another tab has stored its own, the texts still serve, but
  // are requested again.
  const isWhole = languages.every((one) => one.texts && one.entityTag === entityTag);
  if (isWhole) storedDocument = document;
  else copy.isOutdated = true;
  return { ...copy, payload: { ...payload, languageText: document } };
};

/** In steps, so that a tap waits for only one of them. Stops when `continues` says that the copy is out of date. */
export const writeCmsDataCopy = async (
  { payload, ...copy }: StoredCmsData,
  continues: () => Promise<boolean>,
) => {
  if (!payload) return;
  const { languageText: texts, ...document } = payload.languageText;
  const languageTags = Object.keys(texts);
  if (storedDocument !== payload.languageText) {
    storedDocument = undefined;
    for (const [tag, ofLanguage] of Object.entries(texts)) {
      if (!(await continues())) return;
      const { entityTag } = document;
      await setPreference(textsKey(tag), { entityTag, texts: ofLanguage } satisfies StoredTexts);
    }
  }
  if (!(await continues())) return;
  const withoutTexts = { ...payload, languageText: { ...document, languageText: {} } };
  await setPreference(key, {
    ...copy,
    payload: withoutTexts,
    languageTags,
  } satisfies StoredWithoutTexts);
  if (storedDocument === payload.languageText) return;
  storedDocument = payload.languageText;
  // Only now: until then the copy before needs them.
  await removeTextsExcept(languageTags);
};

export const removeCmsDataCopy = async () => {
  storedDocument = undefined;
  await removePreference(key);
  await removeTextsExcept([]);
};
