/*
 * Writes copies of the chain's content in a limited number of steps and reads them back, to show
 * which texts end up in the copy and which are stored by language. The tests share one storage and
 * the module's memory of the last stored document.
 */
import { setLanguageTag } from "ulk-domain/language";
import { LoadingState } from "ulk-domain/stores";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { getPreference, setPreference } from "../device/preferences.ts";
import { PersistentStorageKeys } from "../storageKeys.ts";
import type { CmsData } from "./CmsData.ts";
import {
  readCmsDataCopy,
  readTexts,
  removeCmsDataCopy,
  writeCmsDataCopy,
} from "./cmsDataStorage.ts";

const frenchKey = `${PersistentStorageKeys.cmsData}-fr`;

beforeEach(async () => {
  // Forgets the copy and the document in memory, but the texts stored by language stay for the
  // next test.
  await removeCmsDataCopy();
  setLanguageTag("en");
});
afterEach(() => vi.unstubAllGlobals());

const createCopy = (entityTag: string, texts: Record<string, string | null>) => ({
  loadingState: LoadingState.Success,
  payload: {
    configuration: { entityTag: "settings" },
    languageText: { entityTag, languageText: texts as object },
    assets: {},
  } as CmsData,
});

/**
 * `continues` is true for the first `steps` calls. Two languages take four: one for the untagged
 * copy, one for each language and one for the tagged copy, so 9 never stops a write.
 */
const writeSteps = (copy: ReturnType<typeof createCopy>, steps: number) => {
  let left = steps;
  return writeCmsDataCopy(copy, async () => left-- > 0);
};

const readFrench = async () => {
  const copy = await readCmsDataCopy();
  return copy?.payload && readTexts(copy.payload.languageText, "fr");
};

it.each([
  { browser: "any browser", caches: globalThis.caches, isAmongPreferences: false },
  { browser: "a browser without a cache", caches: undefined, isAmongPreferences: true },
])("reads only the guest's language at a start in $browser", async (row) => {
  vi.stubGlobal("caches", row.caches);
  await writeSteps(createCopy("1", { en: "Seats", fr: "Places" }), 9);
  expect(await readCmsDataCopy()).toEqual(createCopy("1", { en: "Seats" }));
  expect(await readFrench()).toBe("Places");
  expect(Boolean(await getPreference(frenchKey))).toBe(row.isAmongPreferences);

  setLanguageTag("fr");
  // This document has no French, so the copy gets "Places" from the texts stored by the write
  // above.
  await writeSteps(createCopy("1", { en: "Seats" }), 9);
  expect(await readCmsDataCopy()).toEqual(createCopy("1", { fr: "Places" }));
});

it("stores no texts for a language that the chain lists without any", async () => {
  // The null has to replace any French texts that an earlier test left behind.
  await writeSteps(createCopy("1", { en: "Seats", fr: null }), 9);
  expect(await readFrench()).toBeFalsy();
});

it("has the app ask again for texts that it was storing when it was closed", async () => {
  await writeSteps(createCopy("1", { en: "Seats", fr: "Places" }), 9);
  const next = createCopy("2", { en: "Your seats", fr: "Vos places" });
  // The two steps go to the untagged copy and the English texts, so French keeps its old wording.
  await writeSteps(next, 2);
  const { payload } = (await readCmsDataCopy()) ?? {};
  expect(payload?.languageText).toEqual({ languageText: { en: "Your seats" } });
  expect(await readFrench()).toBe("Places");
  // They are whole again with the next ones.
  await writeSteps(next, 9);
  expect(await readCmsDataCopy()).toEqual(createCopy("2", { en: "Your seats" }));
});

it("reads the texts that earlier versions stored among the preferences", async () => {
  // Without this cache, the French texts can only come from the preferences.
  await globalThis.caches.delete("WexelNolviMobile:late-preferences");
  const copy = { ...createCopy("1", {}), languageTags: ["en", "fr"] };
  await setPreference(PersistentStorageKeys.cmsData, copy);
  await setPreference(frenchKey, { entityTag: "1", texts: "Places" });
  expect(await readFrench()).toBe("Places");
});
