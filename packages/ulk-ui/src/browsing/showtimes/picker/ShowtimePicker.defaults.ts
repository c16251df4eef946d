import type { FilmSortingMethod } from "ulk-domain/browsing";
import type { FilmSynopsisLength, HeadingLevel } from "../../../frame/vocabulary.ts";
import type { FilmThumbnailMediaType } from "../../films/thumbnail/filmThumbnailProps.ts";
import { trailerButtonDefaults } from "../../trailers/trailerSettings.ts";

/** What the pickers of a date and of an event have in common. Each adds props of its own. */
export const showtimePickerDefaults = {
  config: {
    filmDetails: {
      show: true,
      mediaType: "Poster" as FilmThumbnailMediaType,
      headingLevel: "h2" as HeadingLevel,
    },
    filmSynopsisLength: "Shortest" as FilmSynopsisLength,
    siteDetails: { show: true, headingLevel: "h3" as HeadingLevel },
    showtimeList: { dateHeadingLevel: "h4" as HeadingLevel },
    showScreenName: false,
    attributeLegend: { show: true },
    customFilmActions: { show: true },
    actionButton: { show: true, showOnMessage: false },
    playTrailerButton: { show: true, ...trailerButtonDefaults.config },
    filmActionLink: { show: true },
    sortingMethod: "Alphabetical" as FilmSortingMethod,
  },
  displayText: {
    ...trailerButtonDefaults.displayText,
    showtimeTimeFormat: "h:mm",
    showtimeAmPmFormat: "A",
    showtimeUnavailableAdvanceBookingPeriodNotificationFormat:
      "Coming soon. Tickets on sale at ${siteName} from ${startsAt|d|Do of MMMM, h:mm A}. Please come back later.",
    showtimeUnavailableAdvanceBookingPeriodTodayNotificationFormat:
      "Coming soon. Tickets on sale at ${siteName} today from ${startsAt|d|h:mm A}. Please come back later.",
    commonAttributesListLabel: "All showtimes:",
    attributeLegendLabel: "Showtime attributes",
    attributeLegendViewButtonLabel: "What do these mean?",
    runtimeLabel: "Runtime",
    filmSynopsisLabel: "Synopsis",
    filmActionLinkText: "Show full details",
    businessDateFormat: "${businessDate|d|dddd D MMMM}",
    noSitesSelectedTitle: "No cinemas selected.",
    noSitesSelectedMessage: "Where would you like to see the movie?",
    noShowtimesTitle: "No showtimes available.",
    noShowtimesForAnyDateMessage: "Please try another selection.",
    noShowtimesForFilterMessage: "There are no showtimes that match the selected filters.",
    noShowtimesForFilterClearButtonLabel: "Clear filters",
    noShowtimesForFilmMessage:
      'There are no showtimes on this date for "${selectedFilmTitle}" at your selected cinemas.\nPlease select another cinema.',
    noShowtimesGenericMessage:
      "There are no showtimes on this date at your selected cinemas.\nPlease select another cinema.",
    noShowtimesForSiteAndFilmMessage: "This movie is not currently available at this location.",
    advanceBookingPeriodForSiteNotificationFormat:
      "Tickets on sale at ${siteName} from ${startsAt|d|Do of MMMM, h:mm A}.",
    advanceBookingPeriodForSiteTodayNotificationFormat:
      "Tickets on sale at ${siteName} today from ${startsAt|d|h:mm A}.",
    failedToLoadDataTitle: "Sorry, something went wrong.",
    failedToLoadDataMessage: "Refresh your browser to try loading your selections again.",
  },
  assets: {
    ...trailerButtonDefaults.assets,
    noSitesSelectedIconName: "location-info-message",
    noShowtimesIconName: "ticket-info-message",
    failedToLoadDataIconName: "generic-error-message",
  },
  cdnOptions: {
    censorRatingIcon: { height: 60 },
    filmThumbnailImage: { width: 200 },
    attributeIcon: { height: 40 },
    heroAttributeIcon: { height: 64 },
    promotedAttributeIcon: { height: 32 },
  },
  events: {},
};
