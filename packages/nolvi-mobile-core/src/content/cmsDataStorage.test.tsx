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
  await writeSteps(createCopy("1", { en: "Seats", fr: "Places", it: "Posti" }), 9);
  const next = createCopy("2", { en: "Your seats", fr: "Vos places" });
  await writeSteps(next, 1);
  expect(await readCmsDataCopy()).toMatchObject({
    isOutdated: true,
    payload: { languageText: { languageText: { en: "Your seats", fr: "Places", it: "Posti" } } },
  });
  // They are whole again with the next ones.
  await writeSteps(next, 9);
  expect(await readCmsDataCopy()).toEqual(next);
});
