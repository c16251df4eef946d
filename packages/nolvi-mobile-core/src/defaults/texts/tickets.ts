/*
 * Gives the English wording for choosing tickets, redeeming vouchers and cards, and the reminder
 * before a showtime. Some component entries are `ulk-ui` defaults taken as they are, others are
 * spread and then extended or overridden, and the form fields are written out here. The type
 * imports serve the entries that start out empty, whose casts keep them open to texts of the right
 * shape. The export becomes the `tickets` area of `defaultLanguageText`.
 */
import {
  bookingModeTexts,
  redemptionCardPickerTexts,
  redemptionCodeFormTexts,
  showtimeSummaryTexts,
  ticketPickerTexts,
} from "ulk-ui/default-texts";
import type { ContentText, ContentTextPart } from "../displayTextArea.ts";

/**
 * `memberTicketRedemptionCardPicker` and `orderBookingModePicker` point at the library's own
 * objects, so changing a word there calls for a spread with an override, not an assignment that
 * would alter the shared object. In `showtimeSummary` the empty help text comes after the spread
 * and so replaces any text of that key. With 2 of 5 redemptions left, the discount line starts
 * "2/5 available."; its expiry uses the named format `DateLong` instead of date tokens. The
 * booking fee texts are lists of one part, so a style can be added without changing their shape.
 */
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
      memberTicketRedemptionCardPicker: redemptionCardPickerTexts,
      orderBookingModePicker: bookingModeTexts,
      showtimeSummary: {
        ...showtimeSummaryTexts,
        attributeLegendModalHelpText: [] as ContentTextPart[],
      },
      ticketPicker: {
        ...ticketPickerTexts,
        discountedTicketDetailsFormat:
          "${remainingRedemptions}/${maximumRedemptions} available. Expires ${expiresAt|d|DateLong}",
        errorFailedToLoadRewardAvailabilitiesMessage:
          "Refresh to try loading your reward tickets again or try with a different showtime",
        errorFailedToSaveMessage: "Please try again",
        excludedBookingFeeFormat: [{ text: "plus booking fee of ${bookingFee}" }],
        failedToLoadDataMessage: "Refresh your app to try loading ticket options again.",
        includedBookingFeeFormat: [{ text: "includes booking fee of ${bookingFee}" }],
        ticketRedemptionCodeDetailsNamedFormat: "${maskedCode}",
      },
      ticketRedemptionCodeForm: {
        ...redemptionCodeFormTexts,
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
