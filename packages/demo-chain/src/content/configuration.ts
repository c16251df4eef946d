import { longestComments } from "../items/longestComments.ts";
import { passwordRules, signUpForm, updateMemberDetailsForm } from "./memberForms.ts";

/**
 * The settings that hold in every language. Whatever the app can do is switched on. A setting that
 * is missing keeps the value that the app has built in, and so does a whole record; a record sent
 * empty would wipe the built-in one.
 */
export const areaConfiguration = {
  browsing: {
    films: {
      filmDetails: { showPlayTrailerButton: true },
      filmList: { showPlayTrailerButton: true },
      filmFilter: { showAdvanceBookings: true },
    },
    showtimes: {
      showtimePicker: {
        showPlayTrailerButton: true,
        showAttributeLegend: true,
        showScreenName: true,
      },
    },
  },

  foodAndBeverage: {
    defaultDeliveryMode: "Pickup",
    // These two have nothing to set: being there switches them on.
    inSeatItemDelivery: {},
    locationItemDelivery: {},
    tips: { order: true, inSeatDelivery: true, locationItemDelivery: true },
    itemComments: { maximumAllowedLength: longestComments.item },
    deliveryComments: { maximumAllowedLength: longestComments.delivery },
  },

  livingTicket: { admittingDuration: 20, addToCalendarEnabled: true },

  seatMap: { showAreaLabels: true, showSeatLabels: true },

  tickets: {
    captchaMode: "Invisible",
    isSeatFirstOrdering: true,
    showShowtimeAttributeLegend: true,
    bookingFees: { isInclusiveInPrice: true, showOnTickets: true },
    unpaidBookings: { allowUnpaidBookings: true, unpaidBookingCutoffTime: 30 },
    ticketRedemption: { thirdPartyMemberCards: true, voucherPin: { isRequired: false } },
  },

  transaction: {
    customerDetails: {
      autofillMemberDetails: true,
      autofillMemberTaxDetails: true,
      customerDetailsForm: {
        sections: [
          { fields: ["GivenName", "FamilyName", "Email", "PhoneNumber"] },
          { fields: ["TaxName", "TaxNumber"] },
        ],
      },
    },
    termsAndConditions: { termsAndConditionsMode: "Explicit" },
    // Being there lets members pay with their points.
    memberBalancePaymentForm: {},
  },

  loyalty: {
    signIn: { isRequired: false },
    signUp: { clubId: 1, signUpForm },
    passwordRules,
    memberDetails: {
      enabledCredentialForms: ["Email", "Password", "Username"],
      updateMemberDetailsForm,
    },
    memberRewards: { rewardIdsToHide: [] },
    memberBalance: { primaryValue: "BalanceUnits", showSecondaryValue: true },
    memberCardBarcodeType: "QrCode",
    memberPaymentCardWallet: { expiringSoonThresholdInMonths: 1 },
  },
};

export const features = [
  "Browsing",
  "Ticketing",
  "FoodAndBeverage",
  "LivingTicket",
  "Loyalty",
  "CustomStandardPages",
];
