/*
 * Holds the settings that the app has built in, and two lists of field names that tell what null
 * from the chain means for those fields. Settings that depend on the language lie under
 * languageVariantConfiguration, where en is the one entry, in step with primaryLanguageTag and
 * allLanguageTags below. As lists are replaced whole, a chain that sends one navigation item has
 * that one and none of the seven here. The object is a single shared value that isn't frozen, so
 * whoever merges into it must work on a copy, or the defaults change for all other readers.
 */
import {
  CmsBarcodeType,
  CmsScreenPosition,
  CmsTermsAndConditionsMode,
  CustomerDetailsField,
  DefaultPageMobile,
  FeatureName,
  FilmTrailerSource,
  NavigationItemType,
} from "./vocabulary.ts";

/**
 * Records of an area that switch something on by being there: the chain turns it off by sending null for them. All
 * others are always there for those who read them, if need be without settings.
 */
export const switches = [
  "dealVoucherForm",
  "foodAndBeverage",
  "giftCardPaymentForm",
  "itemDeliveries",
  "pin",
  "ticketRedemption",
] as const;
/**
 * The union of the six names, not string, because the list is declared as const: a name added
 * there belongs to the type at once. Nothing ties the names to the keys of the defaults, so a
 * renamed field has to be renamed in both. The names carry no path either: foodAndBeverage stands
 * both directly under configuration and under tickets, and pin lies inside dealVoucherForm, so it
 * goes when that form goes. The defaults have a record for each name. For ticketRedemption it is
 * empty, which is enough, since being there is what counts.
 */
export type Switch = (typeof switches)[number];

/** Settings that the app can't do without, such as one of several ways. Null leaves the built-in ones. */
export const choices = [
  "barcodeType",
  "customerDetailsForm",
  "defaultDeliveryMode",
  "filmSortingMethod",
  "filmThumbnailMediaType",
  "screenPosition",
  "sections",
] as const;
/**
 * The union of the seven names in the list. Each has a value in the defaults, and a new name needs
 * one too, or null would leave nothing to go by. For example, null for screenPosition leaves Top,
 * and null for filmSortingMethod leaves Alphabetical. Both customerDetailsForm and the sections
 * inside it are listed, so null for the sections alone still leaves the one section with its four
 * fields. No name may be in both lists, as null removes a switch but keeps a choice.
 */
export type Choice = (typeof choices)[number];

/**
 * The configuration under that of the chain, whose values win and whose lists replace those here
 * whole. Null removes a value.
 */
export const defaultCmsConfiguration = {
  configuration: {
    browsing: {
      films: {
        filmDetails: { showPlayTrailerButton: false },
        filmFilter: { showAdvanceBookings: false },
        filmHeroBanner: { filmId: "" },
        filmList: { showPlayTrailerButton: false },
        filmSortingMethod: "Alphabetical",
        filmTrailerSource: FilmTrailerSource.Quorvex,
      },
      showtimes: {
        showtimePicker: {
          showAttributeLegend: false,
          showPlayTrailerButton: false,
          showScreenName: false,
        },
      },
    },
    foodAndBeverage: {
      defaultDeliveryMode: "Pickup",
      showNormalItemModifierImages: true,
      showParentSalesItemOptionImages: true,
    },
    languageVariantConfiguration: {
      en: {
        shared: {
          browsing: { filmThumbnailMediaType: "Poster" },
          initial: {
            localisation: {
              currency: {
                symbol: "$",
                // %s is the symbol, %v the value.
                format: "%s%v",
                decimalSeparator: ".",
                decimalPrecision: 2,
                thousandsSeparator: ",",
                nonNumberPlaceholder: "NaN",
              },
              dateTime: {
                formats: {
                  dateLong: "D MMMM YYYY",
                  dateShort: "DD/MM/YYYY",
                  timeLong: "HH:mm:ss",
                  timeShort: "HH:mm",
                },
                isSundayFirstDayOfWeek: false,
              },
              languages: [{ languageTag: "en", displayName: "English", isDefault: true }],
            },
            services: {
              datadog: { trackingEnabled: false },
              // Without the chain's own word, no app is too old.
              minimumAppVersion: "",
              nolviBaseUrl: "",
              wexelCdnUrl: "",
              wexelOstrel: { url: "", regionCode: "US" },
            },
          },
          navigation: {
            items: [
              { type: NavigationItemType.DefaultPage, page: DefaultPageMobile.Films },
              { type: NavigationItemType.DefaultPage, page: DefaultPageMobile.Events },
              { type: NavigationItemType.DefaultPage, page: DefaultPageMobile.FoodAndBeverage },
              { type: NavigationItemType.DefaultPage, page: DefaultPageMobile.Sites },
              { type: NavigationItemType.DefaultPage, page: DefaultPageMobile.Watchlist },
              {
                type: NavigationItemType.External,
                embedPage: true,
                link: { href: "https://example.com", text: "Embedded page", translations: [] },
              },
              {
                type: NavigationItemType.External,
                embedPage: false,
                link: { href: "https://example.org", text: "External link", translations: [] },
              },
            ],
          },
        },
        standardPages: { siteDetails: [] },
      },
    },
    livingTicket: {
      addFoodEnabled: true,
      addToCalendarEnabled: false,
      /** Minutes before the start from which a showtime counts as admitting. */
      admittingDuration: 20,
      appleWalletEnabled: true,
      barcodeType: CmsBarcodeType.QrCode,
      googlePayEnabled: true,
      itemDeliveries: {
        enableInSeatDeliveryOnRequestScheduleForChildOrders: true,
        showPreparationPrompt: true,
      },
      refundEnabled: true,
      swapSeatsEnabled: true,
    },
    seatMap: {
      screenPosition: CmsScreenPosition.Top,
      selectionRules: {
        allowMultipleSeatGapBetweenSelectedSeats: true,
        allowSinglePartialSofa: true,
        allowSingleSeatGapBetweenSofaAndUnavailableSeats: true,
        allowSingleSeatGapBetweenSofaSeatsAndAisle: true,
        cannotLeaveGapsBetweenSelectedSeats: true,
        cannotLeaveSingleSeatGapFromAisle: true,
        cannotLeaveSingleSeatGapFromUnavailableSeat: true,
        mustFillSofaSeats: true,
        mustSelectAssociatedWheelchairSeat: true,
      },
      showAreaLabels: false,
      showSeatLabels: false,
    },
    tickets: {
      bookingFees: {
        isApplicableToUnpaidBookings: true,
        isInclusiveInPrice: false,
        showOnOrder: true,
        showOnTickets: false,
      },
      captchaMode: "Disabled",
      foodAndBeverage: {},
      isSeatFirstOrdering: true,
      maximumAllowedTicketsInAnOrder: 10,
      redemptionExpiringSoonDurationInDays: 90,
      showShowtimeAttributeLegend: false,
      showTicketsForUnselectedAreaCategories: true,
      ticketRedemption: {},
      unpaidBookings: {
        allowUnpaidBookings: false,
        /** Minutes before the showtime. */
        unpaidBookingCutoffTime: 0,
      },
      upcomingSessions: {
        allowLocalNotificationsAndAutoOpenTicket: true,
        /** Minutes before the showtime. */
        localNotificationAutoOpenTicketThreshold: 15,
      },
    },
    transaction: {
      customerDetails: {
        autofillMemberDetails: true,
        autofillMemberTaxDetails: false,
        customerDetailsForm: {
          fields: {
            [CustomerDetailsField.GivenName]: { required: false },
            [CustomerDetailsField.FamilyName]: { required: false },
            [CustomerDetailsField.Email]: { required: true },
            [CustomerDetailsField.PhoneNumber]: { required: false },
          },
          sections: [
            {
              fields: [
                CustomerDetailsField.GivenName,
                CustomerDetailsField.FamilyName,
                CustomerDetailsField.Email,
                CustomerDetailsField.PhoneNumber,
              ],
            },
          ],
        },
      },
      dealVoucherForm: { pin: { isRequired: false } },
      giftCardPaymentForm: { requirePin: true },
      isTaxInclusiveMode: true,
      maximumAllowedItemsInAnOrder: 99,
      /** Seconds before the order expires at which the guest is warned. */
      orderExpiryExtensionTime: 120,
      termsAndConditions: { termsAndConditionsMode: CmsTermsAndConditionsMode.Passive },
    },
  },
  featureSet: {
    features: [
      { name: FeatureName.Browsing },
      { name: FeatureName.LivingTicket },
      { name: FeatureName.Ticketing },
      { name: FeatureName.FoodAndBeverage },
      { name: FeatureName.CustomStandardPages },
    ],
  },
  languages: { allLanguageTags: ["en"], primaryLanguageTag: "en" },
  themes: { allAssetsAndThemes: {}, selectedThemeName: "default" },
};
