/*
 * Checks that a store takes over a choice written by another document without writing it back, and
 * that its own next write keeps that choice.
 */
import { expect, it } from "vitest";
import { domainStorageKey } from "../records/browserStorage.ts";
import { createDomainStore } from "./createDomainStore.ts";
import { createLoadable, createNotLoaded } from "./loadable.ts";
import type { LoadableEntry } from "./loadable.ts";

const openStore = (name: string) =>
  createDomainStore<{ allFilmIds: LoadableEntry<string[]>; selectedSiteIds: string[] }>({
    type: "BrowserLocal",
    name,
    createState: () => ({ allFilmIds: createNotLoaded(), selectedSiteIds: [] }),
  });

it("keeps what the guest has chosen in another page of the app", async () => {
  const { data, setState } = openStore("here");
  setState({ allFilmIds: createLoadable(["ferry"], 30) });
  // A browser tells only other documents of a change, and a frame is one.
  const otherPage = document.body.appendChild(document.createElement("iframe")).contentWindow!;
  // The second store only supplies a text in the stored format; the frame then copies it to the
  // first store's key, as another page would.
  openStore("there").setState({ selectedSiteIds: ["schauburg"] });
  const text = localStorage.getItem(domainStorageKey("there")) ?? "";
  otherPage.localStorage.setItem(domainStorageKey("here"), text);

  // A busy computer takes its time to tell.
  await expect.poll(() => data.selectedSiteIds, { timeout: 10_000 }).toEqual(["schauburg"]);
  expect(localStorage.getItem(domainStorageKey("here"))).toBe(text);
  // This write holds the whole state, so had the choice not been taken over before, it would store
  // an empty list of sites again.
  setState({ allFilmIds: createLoadable(["ferry", "moon"], 30) });
  expect(openStore("here").data).toMatchObject({
    allFilmIds: { payload: ["ferry", "moon"] },
    selectedSiteIds: ["schauburg"],
  });
});
