/*
 * Holds the texts and icons that the picker starts from, the schema built from them and the props
 * type derived from that schema.
 */
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";

/**
 * The placeholders stay as they are until the picker is drawn. With 11 cinemas on offer and a
 * maximum of 5, the first label becomes "Showing 11 locations (select up to 5)". Their names must
 * match the values that the picker passes.
 */
export const sitePickerDefaults = {
  displayText: {
    siteCountLabel: "Showing ${siteCount} locations (select up to ${maximumSelectedSites})",
    siteCountLabelMaximumSelected: "Showing ${siteCount} locations (maximum selected)",
    searchInputPlaceholder: "Search by name or location",
    noSitesFoundForSearchTermMessage:
      'Sorry, we couldn\'t find any locations matching "${searchTerm}".',
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading cinemas again.",
  },
  assets: {
    noSitesFoundIconName: "location-info-message",
    failedToLoadDataIconName: "generic-error-message",
    removeSelectedSiteIconName: "cross",
  },
};

export const sitePickerSchema = validators.object({
  displayText: textsSchema(sitePickerDefaults.displayText),
  assets: textsSchema(sitePickerDefaults.assets),
});
export type SitePickerProps = CheckedBy<typeof sitePickerSchema>;
