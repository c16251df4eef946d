/*
 * Plays a second tab with a frame: what the frame stores must reach the open store and survive
 * that store's next write.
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

it("keeps what the guest has chosen in another tab", async () => {
  const { data, setState } = openStore("here");
  setState({ allFilmIds: createLoadable(["ferry"], 30) });
  // Browsers notify only other documents of a change, and a frame is one.
  const otherTab = document.body.appendChild(document.createElement("iframe")).contentWindow!;
  openStore("there").setState({ selectedSiteIds: ["schauburg"] });
  // Taking the text from a store under another name leaves "here" untouched until the frame writes
  // to it.
  const text = localStorage.getItem(domainStorageKey("there")) ?? "";
  otherTab.localStorage.setItem(domainStorageKey("here"), text);

  // The notification may take a while on a busy computer.
  await expect.poll(() => data.selectedSiteIds).toEqual(["schauburg"]);
  // Still the other tab's text, without "ferry": the open store has changed its state but stored
  // nothing.
  expect(localStorage.getItem(domainStorageKey("here"))).toBe(text);
  // Only now does it store again, the new film ids together with the site.
  setState({ allFilmIds: createLoadable(["ferry", "moon"], 30) });
  expect(openStore("here").data).toMatchObject({
    allFilmIds: { payload: ["ferry", "moon"] },
    selectedSiteIds: ["schauburg"],
  });
});
