/*
 * Supplies the part of the configuration document that is the same for every brand and language.
 * documents.ts spreads the settings into the document's `configuration` record beside the settings
 * of each language, and sends the feature list under a top-level key of its own. Labels made with
 * text() carry their languages with them, so nothing here is picked by language tag. Comment
 * lengths and member forms come from other modules, and a change there reaches the app through
 * these records. Edits name entries by their keys, so renaming one breaks paths such as
 * configuration.loyalty.signIn.isRequired.
 */
import { text } from "../chain/texts.ts";
import { longestComments } from "../items/longestComments.ts";
import { passwordRules, signUpForm, updateMemberDetailsForm } from "./memberForms.ts";

/**
 * The settings for all languages, with every feature switched on. The app has defaults for settings
 * and whole records that are missing here; an empty record would replace its default.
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
    // These two have no settings: their presence switches them on.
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
    bookingFees: {
      isInclusiveInPrice: true,
      showOnTickets: true,
      isApplicableToUnpaidBookings: false,
    },
    unpaidBookings: { allowUnpaidBookings: true, unpaidBookingCutoffTime: 30 },
    ticketRedemption: { thirdPartyMemberCards: true, voucherPin: { isRequired: false } },
  },

  transaction: {
    customerDetails: {
      autofillMemberDetails: true,
      autofillMemberTaxDetails: true,
      customerDetailsForm: {
        sections: [
          { title: text("Who is coming?", "Qui vient ?"), fields: ["GivenName", "FamilyName"] },
          {
            title: text("Where do we send the tickets?", "Où envoyer les billets ?"),
            fields: ["Email", "PhoneNumber"],
          },
          { title: text("Invoice", "Facture"), fields: ["TaxName", "TaxNumber"] },
        ],
        fields: {
          GivenName: { required: true, maxLength: 50 },
          FamilyName: { required: true, maxLength: 50 },
          PhoneNumber: { required: true, maxLength: 25 },
        },
      },
    },
    termsAndConditions: { termsAndConditionsMode: "Explicit" },
    // Its presence lets members pay with their points.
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

/**
 * Plain names here become records in the document: "Browsing" is sent as { name: "Browsing" } in
 * featureSet.features, in the order of this list. Nothing in this module ties the names to the
 * settings above, so a feature added here gets no settings by itself.
 */
export const features = [
  "Browsing",
  "Ticketing",
  "FoodAndBeverage",
  "LivingTicket",
  "Loyalty",
  "CustomStandardPages",
];
