/*
 * Holds the settings that a cinema list starts from, the schema that describes them and the props
 * type derived from that schema. The schemas for texts and icons are built from the defaults, so
 * these are listed only once.
 */
import type { Site } from "ulk-domain/sales-api/contract";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { textsSchema } from "../../../frame/settings/textsSchema.ts";

/** How the rows are laid out. */
export const SiteListMode = { Grid: "Grid", List: "List" } as const;
/**
 * The type shares its name with the object above. It is made of the object's keys, while the
 * settings use its values, so each key has to equal its value.
 */
export type SiteListMode = keyof typeof SiteListMode;

/**
 * The search term's placeholder stands in ordinary quotes, so JavaScript leaves it as it is. It is
 * filled in when the message is drawn.
 */
export const siteListDefaults = {
  config: { mode: SiteListMode.List, enableSiteSelection: false },
  displayText: {
    searchInputPlaceholder: "Search by name or location",
    noSitesFoundForSearchTermMessage:
      'Sorry, we couldn\'t find any locations matching "${searchTerm}".',
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading cinemas again.",
    selectedSitesHeading: "Your Cinemas",
    unselectedSitesMessage: "Press the stars to pin your cinemas",
    maxSitesSelectedErrorMessage: "Maximum number of cinemas pinned",
  },
  assets: {
    noSitesFoundIconName: "location-info-message",
    failedToLoadDataIconName: "generic-error-message",
  },
  events: {},
};

const { boolean, fn, object, oneOf, optional } = validators;

/**
 * The link factory and the click handler have no default and stay undefined unless they are given.
 * The mode is required, which the defaults satisfy.
 */
export const siteListSchema = object({
  config: object({
    mode: oneOf(SiteListMode),
    /** Whether each cinema has a star that pins it. */
    enableSiteSelection: optional(boolean()),
    /** Gives a cinema's link its address. */
    siteUrlFactory: optional(fn<(site: Site) => string>()),
  }),
  displayText: textsSchema(siteListDefaults.displayText),
  assets: textsSchema(siteListDefaults.assets),
  events: object({ onSiteClicked: optional(fn<(site: Site) => void>()) }),
});
export type SiteListProps = CheckedBy<typeof siteListSchema>;
