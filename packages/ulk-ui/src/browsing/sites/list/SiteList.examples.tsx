/*
 * Fills the domain stores as the module loads, then prepares the list with pins, without them and
 * as a grid, besides its skeleton.
 */
import { setSelectedSiteIds } from "ulk-domain/browsing";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";
import { exampleSites } from "../exampleSites.ts";
import { LoadedSiteList } from "./LoadedSiteList.tsx";
import { siteListDefaults, SiteListMode } from "./SiteList.defaults.ts";
import { SiteListSkeleton } from "./SiteListSkeleton.tsx";

// The list takes its cinemas as a prop but its pins from the store, so both must know the same
// cinemas. The spread turns the readonly examples into an ordinary array.
mergeBrowsingRelatedData({ sites: [...exampleSites] }, 3_600_000);
setSelectedSiteIds(["schauburg", "hafenspeicher"]);

/**
 * The given settings come last and win key by key, so an empty object keeps the list mode without
 * stars.
 */
const list = (config: { mode?: SiteListMode; enableSiteSelection?: boolean }) => (
  <LoadedSiteList
    {...siteListDefaults}
    config={{ ...siteListDefaults.config, ...config }}
    sites={exampleSites}
  />
);

export const siteListExamples = {
  "Two are pinned": list({ enableSiteSelection: true }),
  "To choose one": list({}),
  "In a grid": list({ mode: SiteListMode.Grid, enableSiteSelection: true }),
  Loading: <SiteListSkeleton mode={SiteListMode.List} />,
};
