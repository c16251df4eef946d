/*
 * Reads and changes the guest's choice of cinemas, which is kept as a list of ids in the browsing
 * store. The readers derive records and limits from that list, and the changes all end in
 * setSelectedSiteIds, which replaces it in one action. Toggling builds on selecting and
 * unselecting, but reports a full list to the guest instead of throwing.
 */
import { runInAction } from "mobx";
import { configurationSettings } from "../configuration/configurationSettings.ts";
import { showErrorNotification } from "../notifications/showNotification.ts";
import { mapDefined } from "../records/lists.ts";
import { selector } from "../stores/selector.ts";
import { stores } from "../stores/stores.ts";
import { getAllSites, getSite } from "./sites.ts";

/** The cinemas that the guest has chosen, in that order. */
export const getSelectedSiteIds = () => stores.browsing.data.selectedSiteIds;

export const getSelectedSites = selector(() => mapDefined(getSelectedSiteIds(), getSite));

/** Undefined while no cinemas are loaded. */
export const getUnselectedSites = selector(() => {
  // An empty list of cinemas gives undefined too. An empty result therefore means that every
  // loaded cinema is chosen.
  const sites = getAllSites();
  return sites?.length ? sites.filter(({ id }) => !isSiteSelected(id)) : undefined;
});

export const isSiteSelected = (siteId: string) => getSelectedSiteIds().includes(siteId);

/**
 * Also true for a list beyond the maximum, since setSelectedSiteIds takes lists of any length.
 */
export const isMaximumSelectedSitesReached = () =>
  getSelectedSiteIds().length >= configurationSettings.data.browsing.maximumSelectedSites;

/** Replaces all chosen cinemas. */
export const setSelectedSiteIds = (siteIds: readonly string[]) =>
  runInAction(() => void (stores.browsing.data.selectedSiteIds = siteIds));

export const selectSite = (siteId: string) => {
  if (isSiteSelected(siteId)) return;
  if (isMaximumSelectedSitesReached())
    throw new Error(`Maximum number of selected sites reached. Cannot add site with ID ${siteId}`);
  setSelectedSiteIds([...getSelectedSiteIds(), siteId]);
};

export const unselectSite = (siteId: string) => {
  // An id that isn't chosen leaves the stored array as it is, so observers have nothing to react
  // to.
  if (isSiteSelected(siteId))
    setSelectedSiteIds(getSelectedSiteIds().filter((id) => id !== siteId));
};

interface ToggleSelectedSiteOptions {
  siteId: string;
  /** Shown when no further cinema can be chosen. */
  errorMessage: string;
}

export const toggleSelectedSite = ({ siteId, errorMessage }: ToggleSelectedSiteOptions) => {
  // Removing is tried first, so a chosen cinema can be toggled off even when the maximum is
  // reached.
  if (isSiteSelected(siteId)) unselectSite(siteId);
  else if (!isMaximumSelectedSitesReached()) selectSite(siteId);
  else showErrorNotification({ id: "selected-sites-maximum-exceeded", messages: [errorMessage] });
};
