import type { ContentText, ContentTextPart } from "../displayTextArea.ts";

export const ticketsTexts = {
  tickets: {
    components: {
      // `movie` is the film's title, `mins` the minutes left until the showtime.
      localNotifications: {
        livingTicketNotificationHeadingAndroid:
          "Hooray! Your movie is about to start in ${mins} minutes.",
        livingTicketNotificationBodyAndroid:
          "Access your ticket here, and remember to start your food and beverage order",
        livingTicketNotificationBodyIos:
          "Hooray! ${movie} is about to start in ${mins} minutes, click here to access your digital ticket! If you have ordered food for pick up, remember to start your order on your digital ticket.",
      },
      ticketRedemptionCodeForm: {
        addButtonLabel: "Add voucher or card",
        errorMaximumTicketsSelectedMessage:
          "You have selected the maximum number of tickets. Remove tickets or add more seats to your order to add a voucher.",
      },
      ticketRedemptionCodeFormModal: { heading: "Add voucher or card" },
    },
    omnichannel: {
      memberTicketRedemptionCardPicker: {
        errorAddCardFailedTitle: "Failed to add card",
        errorAddCardFailedMessage:
          "Card ${maskedCardNumber} could not be added to the order. Please try again.",
        errorCardDeclinedTitle: "Card declined",
        errorCardDeclinedMessage: "Card ${maskedCardNumber} can't be used for this showtime.",
        errorCardUnavailableTitle: "Card unavailable",
        errorCardUnavailableMessage: "Card ${maskedCardNumber} can't be used for this showtime.",
        heading: "Your cards",
      },
      orderBookingModePicker: {
        optionPaidModeHeading: "Buy tickets",
        optionPaidModeDescription: "Buy your tickets now and skip the queue at the cinema.",
        optionPaidModeAdvanceBookingPeriodNotificationFormat:
          "Bookings available from ${startsAt|d|Do of MMMM, h:mm A}.",
        optionPaidModeAdvanceBookingPeriodTodayNotificationFormat:
          "Tickets available today from ${startsAt|d|h:mm A}.",
        optionUnpaidModeHeading: "Make a reservation",
        optionUnpaidModeDescription:
          "Pick and reserve your seats now, then pay for tickets when you arrive at the cinema. You can make reservations up to ${unpaidBookingCutoffTime} minutes before the movie starts.",
        optionUnpaidModeAdvanceBookingPeriodNotificationFormat:
          "Reservations available from ${startsAt|d|Do of MMMM, h:mm A}.",
        optionUnpaidModeAdvanceBookingPeriodTodayNotificationFormat:
          "Reservations available today from ${startsAt|d|h:mm A}.",
        orderAlreadyExistsTitle: "Order already in progress",
        orderAlreadyExistsMessage:
          "You already have an order in progress. Please return to your order or start a new one.",
        orderAlreadyExistsActionButtonLabel: "Start new order",
      },
      showtimeSummary: {
        attributeLegendLabel: "Showtime attributes",
        attributeLegendModalHelpText: [] as ContentTextPart[],
        attributeLegendViewButtonLabel: "What do these mean?",
        runtimeLabel: "Runtime",
        screenNameLabel: "Screen",
        selectedSeatsLabel: "Seats",
        siteNameLabel: "Cinema",
        startsAtLabel: "Showtime",
        startsAtFormat: "${startsAt|d|MMM DD, HH:mm}",
      },
      ticketPicker: {
        counterLabel: "Number of tickets selected:",
        discountedTicketDetailsFormat:
          "${remainingRedemptions}/${maximumRedemptions} available. Expires ${expiresAt|d|DateLong}",
        discountedTicketExpiringSoonDetailsFormat: "Expires ${expiresAt|d|DateLong}",
        discountedTicketWithLimitedRedemptionsDetailsFormat:
          "${remainingRedemptions}/${maximumRedemptions} available",
        errorFailedToLoadRewardAvailabilitiesTitle: "Failed to load reward tickets",
        errorFailedToLoadRewardAvailabilitiesMessage:
          "Refresh to try loading your reward tickets again or try with a different showtime",
        errorFailedToSaveTitle: "Failed to save ticket selection!",
        errorFailedToSaveMessage: "Please try again",
        errorInsufficientSeatsAvailableTitle: "Not enough seats left!",
        errorInsufficientSeatsAvailableMessage:
          "Sorry, it looks like we don't have enough seats left in this showtime. Please adjust your order or try another showtime.",
        errorNoStandardTicketsAvailableTitle:
          "No standard tickets are available for current showtime",
        errorNoStandardTicketsAvailableMessage: "Try signing in or entering a voucher/code.",
        errorNoTicketsSelectedMessage: "You must select at least one ticket.",
        errorTicketUnavailableForTicketRedemptionCardMessage:
          "This ticket is not available for the applied card.",
        errorTicketsDoNotMatchAreaCategoriesMessage:
          "Your selected tickets do not match your selected seats.",
        errorTooFewTicketsSelectedMessage:
          "Your selected tickets count is less than the seats count.",
        errorTooManyTicketsSelectedMessage:
          "You have too many tickets. Remove tickets or add more seats to your order.",
        excludedBookingFeeFormat: [{ text: "plus booking fee of ${bookingFee}" }],
        failedToLoadDataTitle: "Sorry, something went wrong.",
        failedToLoadDataMessage: "Refresh your app to try loading ticket options again.",
        includedBookingFeeFormat: [{ text: "includes booking fee of ${bookingFee}" }],
        tableColumnItemHeaderLabel: "Item",
        tableColumnPriceHeaderLabel: "Price",
        tableColumnQuantityHeaderLabel: "Quantity",
        tableColumnSubtotalHeaderLabel: "Subtotal",
        ticketMultiUseRedemptionDetailsFormat:
          "${formattedCodeDetails} (${remainingRedemptions}/${maximumRedemptions} remaining)",
        ticketRedemptionCodeDetailsFormat: "${maskedCode}",
        ticketRedemptionCodeDetailsNamedFormat: "${maskedCode}",
        ticketSingleUseRedemptionDetailsFormat: "${formattedCodeDetails}",
        ticketUnlimitedUseRedemptionDetailsFormat: "${formattedCodeDetails}",
      },
      ticketRedemptionCodeForm: {
        submitButtonLabel: "Add",
        code: {
          label: "Enter a voucher or card number",
          placeholder: "Enter a voucher or card number",
          requiredMessage: "You must enter a voucher or card number.",
          lengthMessage:
            "Your voucher or card number must be at least ${minLength} characters long.",
          formatMessage: "Your barcode contains invalid characters.",
        },
        type: {
          label: "Select voucher/card",
          placeholder: "Select voucher/card",
          requiredMessage: "You must select a voucher or card type.",
        },
        voucherPin: {
          label: "PIN",
          placeholder: "PIN",
          requiredMessage: "You must enter a PIN.",
          lengthMessage: "A valid PIN must be between ${minLength} and ${maxLength} characters.",
          formatMessage: "A voucher PIN only contains numbers.",
        },
        errorFailedToAddMessage: "Your card or voucher could not be added",
        errorFailedToLoadThirdPartyMemberSchemesMessage:
          "Failed to load third-party member schemes",
        errorNoValidTicketsAvailableForThirdPartyMemberCardMessage:
          "The card you entered cannot be used for this showtime",
        errorThirdPartyMemberCardDeclinedMessage: "The card you entered could not be added",
        errorThirdPartyMemberCardAlreadyAddedMessage:
          "The card you entered has already been added to your order",
        errorNoVoucherRedemptionsLeftMessage: "This voucher has no redemptions left",
        errorTicketVoucherInvalidForFilmBetweenDatesMessage:
          "This voucher is not available for this film from ${startDate|d|DateShort} until ${endDate|d|DateShort}.",
        errorTicketVoucherInvalidForFilmDistributorMessage:
          "This voucher is not available for films from this distributor.",
        errorTicketVoucherInvalidForFilmFromDateMessage:
          "This voucher is not available for this film from ${startDate|d|DateShort}.",
        errorTicketVoucherInvalidForFilmMessage: "This voucher is not available for this film.",
        errorTicketVoucherInvalidForFilmOnDateMessage:
          "This voucher is not available for this film on ${endDate|d|DateShort}.",
        errorTicketVoucherInvalidForFilmUntilDateMessage:
          "This voucher is not available for this film until ${endDate|d|DateShort}.",
        errorTicketVoucherInvalidForPublicHolidayMessage:
          "This voucher is not available on public holidays.",
        errorVoucherAlreadyAddedMessage:
          "The voucher you entered has already been added to your order",
        errorVoucherCredentialsInvalidMessage:
          "The voucher number or PIN you entered was incorrect",
        errorVoucherExpiredMessage: "This voucher has expired",
        errorVoucherInvalidatedMessage: "This voucher cannot be used",
        errorVoucherInvalidForOrderMessage: "This voucher is not valid for this order",
        voucherCodeTypeLabel: "Voucher",
      },
    },
    pages: {
      bookingMode: { heading: "Buy or reserve?", proceedButtonLabel: "Continue" },
      // An empty list counts as a title, so the chain's own message has none at all until it is set.
      customTicketingMessageTitle: undefined as ContentText | undefined,
      customTicketingMessage: [] as ContentTextPart[],
      seatPicker: { heading: "Choose your seats", proceedButtonLabel: "Select tickets" },
      ticketPicker: { heading: "Choose your tickets", proceedButtonLabel: "Your details" },
    },
  },
};
