/*
 * Fills the domain stores as the module loads, then prepares the picker with two chosen cinemas
 * and its skeleton.
 */
import { setSelectedSiteIds } from "ulk-domain/browsing";
import { mergeBrowsingRelatedData } from "ulk-domain/stores";
import { exampleSites } from "../exampleSites.ts";
import { LoadedSitePicker } from "./LoadedSitePicker.tsx";
import { sitePickerDefaults } from "./SitePicker.defaults.ts";
import { SitePickerSkeleton } from "./SitePickerSkeleton.tsx";

// The picker has no prop for its choice, so the store must hold both the cinemas and the chosen
// ids. Two of the four are left to offer.
mergeBrowsingRelatedData({ sites: [...exampleSites] }, 3_600_000);
setSelectedSiteIds(["schauburg", "hafenspeicher"]);

export const sitePickerExamples = {
  "Two are chosen": <LoadedSitePicker {...sitePickerDefaults} sites={exampleSites} />,
  Loading: <SitePickerSkeleton />,
};
