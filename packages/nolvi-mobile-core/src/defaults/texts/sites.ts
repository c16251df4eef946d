/**
 * Holds the English wording for finding, choosing and pinning cinemas, all of it written out as
 * plain strings. `defaultLanguageText` takes it as the `sites` area, whose one section is also
 * called `sites`. A `sitePicker` appears under both `components` and `omnichannel`; the two are
 * separate entries with different keys. Equal messages are repeated per component, so new wording
 * has to be entered in each place. With 12 sites and a limit of 5, `siteCountLabel` reads "Showing
 * 12 locations (select up to 5)", while the variant for a full selection leaves the limit out.
 */
export const sitesTexts = {
  sites: {
    components: {
      singleSitePicker: {
        heading: "Choose a cinema",
        searchInputLabel: "Search by name or location",
      },
      siteDropdownWrapper: {
        placeholder: "Add a location",
        noSiteSelectedMessageTitle: "No cinema selected.",
        noSiteSelectedMessageDescription: "Please choose a cinema.",
      },
      sitePicker: {
        actionButtonLabel: "Done",
        heading: "Choose cinemas",
        searchInputLabel: "Search by name or location",
      },
    },
    omnichannel: {
      siteDetails: {
        failedToLoadDataTitle: "Sorry, something went wrong.",
        failedToLoadDataMessage: "Refresh your app to try loading cinema again.",
        maxSitesSelectedErrorMessage: "Maximum number of cinemas pinned",
        phoneNumberLabel: "Ph: ${phoneNumber}",
      },
      siteList: {
        failedToLoadDataTitle: "Sorry, something went wrong.",
        failedToLoadDataMessage: "Refresh your app to try loading cinemas again.",
        maxSitesSelectedErrorMessage: "Maximum number of cinemas pinned",
        noSitesFoundForSearchTermMessage:
          'Sorry, we couldn\'t find any locations matching "${searchTerm}".',
        searchInputPlaceholder: "Street, town or cinema",
        selectedSitesHeading: "Your Cinemas",
        unselectedSitesMessage: "Press the stars to pin your cinemas",
      },
      sitePicker: {
        failedToLoadDataTitle: "Sorry, something went wrong.",
        failedToLoadDataMessage: "Refresh your app to try loading cinemas again.",
        noSitesFoundForSearchTermMessage:
          'Sorry, we couldn\'t find any locations matching "${searchTerm}".',
        searchInputPlaceholder: "Street, town or cinema",
        siteCountLabel: "Showing ${siteCount} locations (select up to ${maximumSelectedSites})",
        siteCountLabelMaximumSelected: "Showing ${siteCount} locations (maximum selected)",
      },
    },
    pages: { site: { heading: "Cinema details" }, sites: { heading: "Cinemas" } },
  },
};
