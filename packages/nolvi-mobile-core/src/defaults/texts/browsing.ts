/*
 * Holds the English wording for events, films and showtimes as nested constant objects, gathered
 * into one export that `defaultLanguageText` places under its `browsing` key. Nothing is computed
 * here. Each `${...}` sits in an ordinary quoted string, so JavaScript leaves it as literal text
 * to be filled in when the wording is shown; in a backtick string the braces would be read as code
 * and break the module. Values are templates or lists of parts, and the type import serves only to
 * give an empty list its element type.
 */
import type { ContentTextPart } from "../displayTextArea.ts";

/**
 * The schedule templates have one key per date case, so a month or year shared by both ends is
 * written once. With the usual date tokens, 3 to 5 May 2025 becomes "3 - 5 May 2025" in the
 * details, while 30 May to 2 June becomes "30 May - 2 Jun 2025". The list variants leave the year
 * out to stay short. `descriptionLabel` is cast because a bare `undefined` would not tell the type
 * checker that a string may stand there.
 */
const events = {
  components: { eventDetailsModal: { heading: "Event details" } },
  omnichannel: {
    eventDetails: {
      actionButtonLabel: "View showtimes",
      // Without it the description has no heading.
      descriptionLabel: undefined as string | undefined,
      eventScheduleWithSameStartAndEndDateFormat: "${startDate|d|D MMMM YYYY}",
      eventScheduleWithDifferentStartAndEndMonthFormat:
        "${startDate|d|D MMM} - ${endDate|d|D MMM YYYY}",
      eventScheduleWithSameStartAndEndMonthFormat: "${startDate|d|D} - ${endDate|d|D MMMM YYYY}",
      eventScheduleWithOnlyStartDateFormat: "${startDate|d|D MMMM YYYY}",
      eventScheduleWithOnlyEndDateFormat: "Ends ${endDate|d|D MMMM YYYY}",
    },
    eventList: {
      eventScheduleWithSameStartAndEndDateFormat: "${startDate|d|D MMM}",
      eventScheduleWithDifferentStartAndEndMonthFormat: "${startDate|d|D MMM} - ${endDate|d|D MMM}",
      eventScheduleWithSameStartAndEndMonthFormat: "${startDate|d|D} - ${endDate|d|D MMM}",
      eventScheduleWithOnlyStartDateFormat: "${startDate|d|D MMM}",
      eventScheduleWithOnlyEndDateFormat: "Ends ${endDate|d|D MMM}",
      failedToLoadDataTitle: "Sorry, something went wrong",
      failedToLoadDataMessage: "Refresh your app to try loading events again.",
      noEventsTitle: "Sorry, there are no events!",
    },
  },
  pages: {
    eventDetails: { heading: "Event details", viewEventDetailsButtonLabel: "View event details" },
    events: { heading: "Events" },
  },
};

/**
 * Keys below a component name may be any string as far as `DisplayTextArea` is concerned, so a
 * misspelt one still compiles and the mistake shows only as a missing text. The advance booking
 * notice comes in two forms: a start on 5 March at 18:30 reads "from 5th of March, 6:30 PM", and
 * the form for today drops the date. `noFilmsForFilterOptionTitle` is in single quotes because its
 * text contains double quotes around `${label}`.
 */
const films = {
  components: {
    filmDetailsModal: { heading: "Film details" },
    filmFilterModal: {
      heading: "Film filter",
      genreFilterLabel: "Genre",
      attributeFilterLabel: "Experience",
      eventFilterLabel: "Event",
      accordionHeaderClearFiltersButtonLabel: "Clear filters",
      doneButtonLabel: "Done",
    },
  },
  omnichannel: {
    filmContext: {
      failedToLoadDataTitle: "Sorry, something went wrong",
      failedToLoadDataMessage: "Refresh your app or try loading the film again.",
      failedToLoadDataRetryButtonLabel: "Retry",
    },
    filmDetails: {
      actionButtonLabel: "View showtimes",
      actorsLabel: "Actors",
      advanceBookingPeriodNotificationFormat:
        "Tickets on sale at select cinemas from ${startsAt|d|Do of MMMM, h:mm A}.",
      advanceBookingPeriodTodayNotificationFormat:
        "Tickets on sale at select cinemas today from ${startsAt|d|h:mm A}.",
      directorsLabel: "Directors",
      failedToLoadTrailerTitle: "Sorry, something went wrong",
      failedToLoadTrailerRetryButtonLabel: "Retry",
      playTrailerButtonLabel: "Play trailer",
      releaseDateFormat: "${date|d|D MMMM YYYY}",
      releaseDateLabel: "Release date",
      runtimeLabel: "Runtime",
      synopsisLabel: "Synopsis",
    },
    filmHeroBanner: {
      actionButtonLabel: "View showtimes",
      failedToLoadDataTitle: "Sorry, something went wrong",
      failedToLoadDataMessage: "Refresh your app to try loading the film banner again.",
      failedToLoadTrailerTitle: "Sorry, something went wrong",
      failedToLoadTrailerRetryButtonLabel: "Retry",
      playTrailerButtonLabel: "Play trailer",
    },
    filmList: {
      failedToLoadDataTitle: "Sorry, something went wrong",
      failedToLoadDataMessage: "Refresh your app to try loading films again.",
      failedToLoadTrailerTitle: "Sorry, something went wrong",
      failedToLoadTrailerRetryButtonLabel: "Retry",
      noFilmsTitle: "Sorry, there are no films!",
      noFilmsForFilterClearButtonLabel: "Clear all filters",
      noFilmsForFilterOptionTitle: 'There are no "${label}" films',
      noFilmsForFilterOptionMessage: "Choose another filter option to view films",
      noFilmsForMultipleFiltersMessage: "There are no results matching the selected filters",
      noFilmsForSelectedSitesTitle: "Sorry, there are no films at your selected cinemas",
      noFilmsForSelectedSitesDescription: "Choose another cinema to view films",
      playTrailerButtonLabel: "Play trailer",
    },
  },
  pages: {
    filmDetails: { heading: "Film showtime", viewDetailsButtonLabel: "View details" },
    films: { heading: "Films" },
  },
};

/**
 * These texts belong to no single component, hence the `context` level, whose entries the
 * library's components share. `runtimeFormat` expects hours and minutes already split: 135 minutes
 * has to arrive as 2 and 15 to read "2h 15m".
 */
const general = {
  omnichannel: {
    context: {
      accessibility: {
        eventGalleryImageAltTextFormat: "Gallery image for ${eventName}",
        eventPosterAltTextFormat: "Theatrical poster for ${eventName}",
        filmStillAltTextFormat: "Film still for ${filmTitle}",
      },
      films: {
        advanceBookingLabel: "Advance bookings",
        comingSoonLabel: "Coming soon",
        nowShowingLabel: "Now showing",
        preBookNowLabel: "Pre-book now",
        runtimeFormat: "${hours}h ${minutes}m",
      },
      filters: { allOptionLabel: "All" },
      showtimes: { soldOutLabel: "SOLD OUT" },
    },
  },
  pages: { home: { myOrdersTabLabel: "My orders", myRewardsTabLabel: "My rewards" } },
};

/**
 * Sentences given as lists are cut where one piece needs its own behaviour. In
 * `nextShowtimeForSiteOnDateMessage` only the date carries `internalAction`, so the words around
 * it do nothing when tapped. The space that ends the first part is needed, or the words and the
 * date would run together. `showtimeTimeFormat` and `showtimeAmPmFormat` are bare date patterns
 * without `${...}`, kept apart so that 19:05 gives "7:05" and "PM" as separate pieces. The cast on
 * the empty help text keeps its type open to real parts.
 */
const showtimes = {
  omnichannel: {
    dateShowtimePicker: {
      actionButtonLabel: "Add cinemas",
      advanceBookingPeriodForSiteNotificationFormat:
        "Tickets on sale at ${siteName} from ${startsAt|d|Do of MMMM, h:mm A}.",
      advanceBookingPeriodForSiteTodayNotificationFormat:
        "Tickets on sale at ${siteName} today from ${startsAt|d|h:mm A}.",
      allFilmsToggleLabel: "Show all films",
      attributeLegendLabel: "Showtime attributes",
      attributeLegendModalHelpText: [] as ContentTextPart[],
      attributeLegendViewButtonLabel: "What do these mean?",
      businessDateFormat: "${businessDate|d|dddd D MMMM}",
      commonAttributesListLabel: "All showtimes:",
      datePickerTodayDateFormat: [{ text: "Today" }],
      failedToLoadDataTitle: "Sorry, something went wrong",
      failedToLoadDataMessage: "Refresh your app to try loading your selections again.",
      failedToLoadTrailerTitle: "Sorry, something went wrong",
      failedToLoadTrailerRetryButtonLabel: "Retry",
      filmActionLinkText: "Show full details",
      lastShowtimeForSiteOnDateMessage: [
        { text: "This movie is not available on this date. Last screening is on the " },
        { text: "${lastScreeningDate|d|Do of MMMM}" },
        { text: "." },
      ],
      nextShowtimeForSiteOnDateMessage: [
        { text: "This movie is not available on this date. Next screening is on the " },
        { text: "${nextScreeningDate|d|Do of MMMM}", internalAction: "NavigateToDate" },
        { text: "." },
      ],
      noShowtimesTitle: "No showtimes available",
      noShowtimesForAnyDateMessage: "Please try another selection",
      noShowtimesForFilmMessage:
        'There are no showtimes on this date for "${selectedFilmTitle}" at your selected cinemas. Please select another cinema.',
      noShowtimesForFilterClearButtonLabel: "Clear filters",
      noShowtimesForFilterMessage: "There are no showtimes that match the selected filters",
      noShowtimesForSiteAndFilmMessage: "This movie is not currently available at this location",
      noShowtimesGenericMessage:
        "There are no showtimes on this date at your selected cinemas. Please select another cinema.",
      noSitesSelectedTitle: "No cinemas selected",
      noSitesSelectedMessage: "Where would you like to see the movie?",
      playTrailerButtonLabel: "Play trailer",
      runtimeLabel: "Runtime",
      showtimeAmPmFormat: "A",
      showtimeTimeFormat: "h:mm",
      showtimeUnavailableAdvanceBookingPeriodNotificationFormat:
        "Coming soon. Tickets on sale at ${siteName} from ${startsAt|d|Do of MMMM, h:mm A}. Please come back later.",
      showtimeUnavailableAdvanceBookingPeriodTodayNotificationFormat:
        "Coming soon. Tickets on sale at ${siteName} today from ${startsAt|d|h:mm A}. Please come back later.",
    },
  },
};

/**
 * The shorthand turns the constant names into section keys, so renaming `films` above would also
 * move its texts away from `browsing.films`. Each section must keep its `components`,
 * `omnichannel` and `pages` levels, since `DisplayTextArea` is built on them.
 */
export const browsingTexts = { events, films, general, showtimes };
