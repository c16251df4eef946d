/*
 * Changes the guest's choice of cinemas in the browsing store. Adding and removing build a new
 * array and hand it to setSelectedSiteIds, so the stored array itself is not altered.
 */
import { runInAction } from "mobx";
import { stores } from "../stores/stores.ts";
import {
  getSelectedSiteIds,
  isMaximumSelectedSitesReached,
  isSiteSelected,
} from "./selectedSites.ts";

/** In place of all chosen cinemas. */
export const setSelectedSiteIds = (siteIds: readonly string[]) =>
  runInAction(() => void (stores.browsing.data.selectedSiteIds = siteIds));

export const selectSite = (siteId: string) => {
  // Comes before the limit, so choosing a cinema again doesn't throw when the maximum is reached.
  if (isSiteSelected(siteId)) return;
  if (isMaximumSelectedSitesReached())
    throw new Error(`Maximum number of selected sites reached. Cannot add site with ID ${siteId}`);
  setSelectedSiteIds([...getSelectedSiteIds(), siteId]);
};

export const unselectSite = (siteId: string) => {
  if (isSiteSelected(siteId))
    setSelectedSiteIds(getSelectedSiteIds().filter((id) => id !== siteId));
};
