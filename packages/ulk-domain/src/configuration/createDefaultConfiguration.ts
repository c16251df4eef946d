/*
 * Supplies the built-in settings that the configuration starts from, returns to on reset and is
 * compared with to tell whether anything has been set. They don't pass validation by themselves:
 * the sales server's address, the token provider and the media address are left undefined for the
 * host, whose first settings must bring all three.
 */
import { LogLevel } from "../logger/LogProvider.ts";
import type { Configuration } from "./Configuration.ts";
import {
  BookingFeeMode,
  LoyaltyAuthenticationType,
  MemberIdentifier,
  OrderTermsAndConditionsMode,
  TaxMode,
  TicketingMode,
} from "./vocabulary.ts";

/** A field set to undefined, so that validation reports it: absent fields are skipped. */
const toBeSet = undefined as never;

/**
 * A function, so that each caller gets records of its own. Every top-level section must be listed,
 * even onInitialised as undefined: reset assigns this record over the current one, and a section
 * missing here would keep the host's value. The authentication defaults follow the same need to
 * agree with the schema, which allows the type Cookie only with both token functions undefined.
 */
export const createDefaultConfiguration = (): Configuration => ({
  api: { url: toBeSet, authTokenProvider: toBeSet },
  browsing: { maximumSelectedSites: 5 },
  cache: {
    durations: {
      showtimes: 10,
      tickets: 30,
      items: 30,
      itemAvailabilities: 0,
      films: 30,
      sites: 30,
      fenra: 0,
      member: 30,
      loyaltyMasterData: 30,
      journeys: 30,
      seatAvailabilities: 0,
      seatAvailabilityPreviews: 1,
      seatingMasterData: 30,
      subscriptions: 30,
      events: 30,
      orders: 30,
      paymentMethods: 30,
    },
  },
  cdn: { wexel: { url: toBeSet } },
  fenra: {
    enabled: false,
    url: "",
    salesChannelId: "",
    maxAttempts: 3,
    requestTimeoutInMilliseconds: 1000,
    requestWindowInMilliseconds: 100,
  },
  languages: [
    { languageTag: "en", label: "English", iconName: "united-kingdom-flag", isDefault: true },
  ],
  logger: { thresholdLevel: LogLevel.DEBUG, messagePrefix: "Wexel Ulk Components" },
  loyalty: {
    authentication: {
      type: LoyaltyAuthenticationType.Cookie,
      memberIdentifier: MemberIdentifier.Email,
      clubId: undefined,
      enforceClubIdOnSignIn: false,
      // To be set with the type Token.
      getToken: undefined,
      setToken: undefined,
    },
    onSignedOut: undefined,
    onSignedOutFailed: undefined,
  },
  order: {
    bookingFeeMode: BookingFeeMode.Inclusive,
    taxMode: TaxMode.Inclusive,
    ticketingMode: TicketingMode.TicketFirst,
    termsAndConditionsMode: OrderTermsAndConditionsMode.Passive,
    maximumSeatsPerOrder: 20,
    maximumItemsPerOrder: 99,
    maximumModifiersPerItem: 99,
    redemptionExpiringSoonDurationInDays: 90,
    admittingDuration: 1,
    unpaidBookingCutoffTime: 0,
    isBookingFeeApplicableToUnpaidBookings: false,
    tip: { isEnabled: false, includeSundryItems: false },
    autofillMemberDetails: true,
    autofillMemberTaxDetails: false,
    disableInSeatDeliveryOnRequestScheduleForChildOrders: false,
  },
  onInitialised: undefined,
});
