import { Preferences } from "@capacitor/preferences";
import { LoadingState } from "ulk-domain/stores";
import { beforeEach, expect, it } from "vitest";
import type { CmsData } from "./CmsData.ts";
import { readCmsDataCopy, removeCmsDataCopy, writeCmsDataCopy } from "./cmsDataStorage.ts";

beforeEach(removeCmsDataCopy);

const createCopy = (entityTag: string, texts: Record<string, string>) => ({
  loadingState: LoadingState.Success,
  payload: {
    configuration: { entityTag: "settings" },
    languageText: { entityTag, languageText: texts as object },
    assets: {},
  } as CmsData,
});

const writeSteps = (copy: ReturnType<typeof createCopy>, steps: number) => {
  let left = steps;
  return writeCmsDataCopy(copy, async () => left-- > 0);
};

const readTexts = async () => (await readCmsDataCopy())?.payload?.languageText;

it("stores the texts of each language by themselves", async () => {
  const copy = createCopy("1", { en: "Seats", fr: "Places", it: "Posti" });
  await writeSteps(copy, 9);
  expect(await readCmsDataCopy()).toEqual(copy);

  const next = createCopy("2", { en: "Your seats", fr: "Vos places" });
  await writeSteps(next, 9);
  expect(await readCmsDataCopy()).toEqual(next);
  expect((await Preferences.keys()).keys.filter((key) => key.endsWith("-it"))).toEqual([]);
});

it("has the app ask again for texts that it was storing when it was closed", async () => {
  await writeSteps(createCopy("1", { en: "Seats", fr: "Places" }), 9);
  await writeSteps(createCopy("2", { en: "Your seats", fr: "Vos places" }), 1);
  expect(await readTexts()).toEqual({ languageText: { en: "Your seats", fr: "Places" } });
  // They are whole again with the next ones.
  await writeSteps(createCopy("2", { en: "Your seats", fr: "Vos places" }), 9);
  expect(await readTexts()).toHaveProperty("entityTag", "2");
});
