/**
 * English template texts for browsing, food and booking, nested by area, section and component as
 * Texts describes. Nothing is filled in here: the placeholders stand in ordinary quotes, and in
 * backticks JavaScript would try to evaluate them. Some messages are lists of parts, so that a
 * link or an action covers only a few words; spaces and full stops at the edges belong to the
 * sentence. translate looks phrases up by the whole English text, so rewording one here also means
 * changing the key of its phrase. Only tickets is a function, because its link needs an address
 * from the caller.
 */
export const browsing = {
  films: {
    omnichannel: {
      filmDetails: {
        advanceBookingPeriodNotificationFormat:
          "Tickets on sale at select cinemas from ${startsAt|d|ddd D MMM, h:mm A}.",
        releaseDateFormat: "${date|d|D MMM YYYY}",
      },
    },
  },
  general: {
    omnichannel: {
      context: {
        accessibility: {
          itemImageListRemainingCountAriaLabelFormat: "and ${remainingCount} more",
        },
      },
    },
  },
  // The app has these texts too, but uses them only if they are in the chain's content.
  events: {
    components: { eventDetailsModal: { heading: "Event details" } },
    omnichannel: {
      eventDetails: {
        descriptionLabel: "About this event",
        eventScheduleWithSameStartAndEndDateFormat: "${startDate|d|D MMM YYYY}",
        eventScheduleWithSameStartAndEndMonthFormat: "${startDate|d|D} - ${endDate|d|D MMM YYYY}",
        eventScheduleWithOnlyStartDateFormat: "${startDate|d|D MMM YYYY}",
        eventScheduleWithOnlyEndDateFormat: "Ends ${endDate|d|D MMM YYYY}",
      },
    },
    pages: {
      events: { heading: "Events" },
      eventDetails: { heading: "Event details", viewEventDetailsButtonLabel: "View event details" },
    },
  },
  showtimes: {
    omnichannel: {
      dateShowtimePicker: {
        advanceBookingPeriodForSiteNotificationFormat:
          "Tickets on sale at ${siteName} from ${startsAt|d|ddd D MMM, h:mm A}.",
        businessDateFormat: "${businessDate|d|ddd D MMM}",
        lastShowtimeForSiteOnDateMessage: [
          { text: "This film has no showtimes on this day. The last ones are on " },
          { text: "${lastScreeningDate|d|ddd D MMM}" },
          { text: "." },
        ],
        nextShowtimeForSiteOnDateMessage: [
          { text: "This film has no showtimes on this day. The next ones are on " },
          { text: "${nextScreeningDate|d|ddd D MMM}", internalAction: "NavigateToDate" },
          { text: "." },
        ],
        showtimeUnavailableAdvanceBookingPeriodNotificationFormat:
          "Coming soon. Tickets on sale at ${siteName} from ${startsAt|d|ddd D MMM, h:mm A}. Please come back later.",
      },
    },
  },
};

/** They read well with a single cinema, too. */
export const sites = {
  sites: {
    omnichannel: {
      sitePicker: {
        siteCountLabel: "Locations: ${siteCount} (select up to ${maximumSelectedSites})",
        siteCountLabelMaximumSelected: "Locations: ${siteCount} (maximum selected)",
      },
    },
  },
};

/**
 * The area and one of its pages share the name foodAndBeverage, so the page's texts sit at
 * foodAndBeverage.pages.foodAndBeverage. The required messages of percentage and amount each name
 * the other field as an alternative; reword them together. No text here has a placeholder, so
 * translate gives each one either its phrase or the language tag, unless it is listed as a name:
 * without a phrase, "Done" becomes "de: Done" for the tag "de". To change a single entry, lay a
 * second set over this one with mergeTexts, which goes down key by key; a plain spread would
 * replace the whole area.
 */
export const foodAndBeverage = {
  foodAndBeverage: {
    omnichannel: {
      orderTipForm: {
        preDefinedOptions: {
          label: "Standard percentages",
          requiredMessage: "Please choose a percentage.",
        },
        percentage: {
          label: "Percentage (%)",
          requiredMessage: "Please enter the percentage or the amount.",
          formatMessage: "A percentage is a whole number.",
        },
        amount: {
          label: "Tip amount",
          requiredMessage: "Please enter the amount or the percentage.",
        },
        submitButtonLabel: "Done",
        errorFailedToSaveTitle: "Your tip is not saved",
        errorFailedToSaveMessage: "Please try again.",
      },
    },
    pages: {
      foodAndBeverage: {
        foodAndBeverageOnlyHeading: "Food & drink",
        ticketingHeading: "Add food & drink",
        proceedButtonLabel: "Checkout",
        addTipHeading: "Change tip",
        checkoutErrorMessage: "We could not save your order. Please try again.",
      },
    },
  },
};

/**
 * Goes into tickets below by shorthand, so the name of this constant is also the key of the texts;
 * renaming it would move them. The components section has an entry of the same name with other
 * texts, and the two are not merged. The messages about a film and dates differ in the
 * placeholders they need: between dates takes startDate and endDate, from a date only startDate,
 * until a date only endDate. The one for a single day takes endDate as well, not startDate. The
 * code's length message names only a minimum, the PIN's both limits.
 */
const ticketRedemptionCodeForm = {
  submitButtonLabel: "Add",
  voucherCodeTypeLabel: "Voucher",
  code: {
    label: "Enter a voucher or card number",
    requiredMessage: "Please enter the number on your voucher or card.",
    lengthMessage: "The number has at least ${minLength} characters.",
    formatMessage: "Please check the number: something in it does not fit.",
  },
  type: {
    label: "Select voucher/card",
    requiredMessage: "Please select what you have.",
  },
  voucherPin: {
    label: "PIN",
    requiredMessage: "Please enter the PIN on your voucher.",
    lengthMessage: "The PIN has ${minLength} to ${maxLength} digits.",
    formatMessage: "The PIN has only digits.",
  },
  errorFailedToAddMessage: "We could not add your card or voucher. Please try again.",
  errorFailedToLoadThirdPartyMemberSchemesMessage:
    "Only vouchers can be added now, no cards of other clubs.",
  errorNoValidTicketsAvailableForThirdPartyMemberCardMessage:
    "This card has no ticket for this showtime.",
  errorThirdPartyMemberCardDeclinedMessage: "This card was not accepted.",
  errorThirdPartyMemberCardAlreadyAddedMessage: "This card is in your order already.",
  errorNoVoucherRedemptionsLeftMessage: "This voucher is used up.",
  errorTicketVoucherInvalidForFilmMessage: "This voucher does not count for this film.",
  errorTicketVoucherInvalidForFilmBetweenDatesMessage:
    "This voucher does not count for this film from ${startDate|d|DateShort} until ${endDate|d|DateShort}.",
  errorTicketVoucherInvalidForFilmFromDateMessage:
    "This voucher does not count for this film from ${startDate|d|DateShort}.",
  errorTicketVoucherInvalidForFilmOnDateMessage:
    "This voucher does not count for this film on ${endDate|d|DateShort}.",
  errorTicketVoucherInvalidForFilmUntilDateMessage:
    "This voucher does not count for this film until ${endDate|d|DateShort}.",
  errorTicketVoucherInvalidForFilmDistributorMessage:
    "This voucher does not count for films of this distributor.",
  errorTicketVoucherInvalidForPublicHolidayMessage:
    "This voucher does not count on public holidays.",
  errorVoucherAlreadyAddedMessage: "This voucher is in your order already.",
  errorVoucherCredentialsInvalidMessage: "This number and PIN don't belong together.",
  errorVoucherExpiredMessage: "This voucher has expired.",
  errorVoucherInvalidatedMessage: "This voucher is no longer valid.",
  errorVoucherInvalidForOrderMessage: "This voucher does not fit your order.",
};

/** The first step of a booking shows a message with a link to the house rules. */
export const tickets = (houseRulesAddress: string) => ({
  tickets: {
    components: {
      ticketRedemptionCodeForm: {
        addButtonLabel: "Add voucher or card",
        errorMaximumTicketsSelectedMessage:
          "You have a ticket for each seat. Remove a ticket to use a voucher for it.",
      },
      ticketRedemptionCodeFormModal: { heading: "Add voucher or card" },
    },
    omnichannel: {
      ticketRedemptionCodeForm,
      orderBookingModePicker: {
        optionPaidModeAdvanceBookingPeriodNotificationFormat:
          "Bookings available from ${startsAt|d|ddd D MMM, h:mm A}.",
        optionUnpaidModeAdvanceBookingPeriodNotificationFormat:
          "Reservations available from ${startsAt|d|ddd D MMM, h:mm A}.",
      },
      showtimeSummary: { startsAtFormat: "${startsAt|d|ddd D MMM, h:mm A}" },
    },
    pages: {
      // Food comes next, or the guest's details where there is none.
      ticketPicker: { proceedButtonLabel: "Continue" },
      customTicketingMessageTitle: "Good to know",
      customTicketingMessage: [
        { text: "Doors open 20 minutes before the film.\nWhat you may bring along stands in our " },
        { text: "house rules", href: houseRulesAddress, openInNewTab: true },
        { text: "." },
      ],
    },
  },
});
