/*
 * Builds the validator that setConfig runs over the merged settings and dropInvalidSettings over
 * one field at a time. Small validators are combined into sections and these into
 * configurationSchema, which takes the settings, a log function and a prefix, and returns whether
 * the settings pass. A problem is logged with the path of its field, as in
 * "order.maximumSeatsPerOrder cannot be less than 1." Because single fields are checked too, a
 * rule must not depend on another section being present.
 */
import { LogLevel } from "../logger/LogProvider.ts";
import { validators } from "../validation/validators.ts";
import { ValueType } from "../validation/valueTypes.ts";
import type {
  ApiConfiguration,
  AuthenticationConfiguration,
  CacheDurations,
  CdnConfiguration,
  Configuration,
  FenraConfiguration,
  LanguageConfiguration,
  LoyaltyConfiguration,
  OrderConfiguration,
} from "./Configuration.ts";
import {
  BookingFeeMode,
  LoyaltyAuthenticationType,
  MemberIdentifier,
  OrderTermsAndConditionsMode,
  TaxMode,
  TicketingMode,
} from "./vocabulary.ts";

const {
  any,
  array,
  boolean,
  fn,
  isEqualTo,
  nonEmptyString,
  number,
  object,
  ofType,
  oneOf,
  optional,
  string,
} = validators;

/**
 * The threshold may be given by name as well as by value, so the schema accepts the keys of
 * LogLevel next to its values.
 */
const logLevelNames = Object.keys(LogLevel) as (keyof typeof LogLevel)[];
/**
 * Zero has to pass: it is the default of several cache durations, where it means loading every
 * time, and of the cutoff for unpaid bookings, where it means no limit.
 */
const minutes = number({ min: 0 });
const atLeastOne = number({ min: 1 });

const cacheDurations = object<CacheDurations>({
  showtimes: minutes,
  tickets: minutes,
  items: minutes,
  itemAvailabilities: minutes,
  films: minutes,
  sites: minutes,
  fenra: minutes,
  member: minutes,
  loyaltyMasterData: minutes,
  journeys: minutes,
  seatAvailabilities: minutes,
  seatAvailabilityPreviews: minutes,
  seatingMasterData: minutes,
  subscriptions: minutes,
  events: minutes,
  orders: minutes,
  paymentMethods: minutes,
});

/**
 * Picks the member of the union in which getToken is required. In the other one it is optional, so
 * Extract leaves that out.
 */
type TokenAuthentication = Extract<AuthenticationConfiguration, { getToken: unknown }>;

const authentication = {
  memberIdentifier: oneOf(MemberIdentifier),
  clubId: optional(number()),
  enforceClubIdOnSignIn: boolean(),
};
/**
 * Accepts nothing but undefined, so a function left over from token authentication is reported.
 */
const cleared = ofType(ValueType.Undefined);
/**
 * Settings are merged into earlier ones, so a change of type alone from Token to Cookie still
 * carries getToken and setToken. This makes such a change fail until the host passes both as
 * undefined.
 */
const withoutToken = { ...authentication, getToken: cleared, setToken: cleared };
const { Token, Cookie, WorkstationCookie } = LoyaltyAuthenticationType;

/**
 * Keep this in step with Configuration and createDefaultConfiguration: a field unknown here is
 * rejected as "not expected", and a default that breaks a rule here would make every setConfig
 * fail that doesn't override it. The three alternatives for authentication differ by type, and
 * settings that fit none of them give one message for the whole record.
 */
export const configurationSchema = object<Configuration>({
  api: object<ApiConfiguration>({
    url: nonEmptyString,
    authTokenProvider: fn(),
    regionCode: optional(string({ minLength: 1, maxLength: 100 })),
    tenantId: optional(string({ minLength: 1, maxLength: 50 })),
  }),
  browsing: object<Configuration["browsing"]>({ maximumSelectedSites: atLeastOne }),
  cache: object<Configuration["cache"]>({ durations: cacheDurations }),
  cdn: object<CdnConfiguration>({
    wexel: object<CdnConfiguration["wexel"]>({
      url: nonEmptyString,
      mediaApiToken: optional(nonEmptyString),
    }),
    quorvex: optional(object({ url: nonEmptyString })),
  }),
  fenra: object<FenraConfiguration>({
    enabled: boolean(),
    url: string(),
    salesChannelId: string(),
    filmTerritoryShortCode: optional(string({ minLength: 1, maxLength: 5 })),
    maxAttempts: optional(number()),
    requestTimeoutInMilliseconds: optional(number()),
    requestWindowInMilliseconds: optional(number()),
  }),
  languages: array({
    minLength: 1,
    items: object<LanguageConfiguration>({
      languageTag: nonEmptyString,
      label: nonEmptyString,
      iconName: optional(nonEmptyString),
      isDefault: boolean(),
    }),
  }),
  logger: object<Configuration["logger"]>({
    thresholdLevel: oneOf([...logLevelNames, ...Object.values(LogLevel)]),
    messagePrefix: nonEmptyString,
  }),
  loyalty: object<LoyaltyConfiguration>({
    authentication: any([
      object({
        ...authentication,
        type: isEqualTo(Token),
        getToken: fn<TokenAuthentication["getToken"]>(),
        setToken: fn<TokenAuthentication["setToken"]>(),
      }),
      object({ ...withoutToken, type: isEqualTo(Cookie) }),
      object({ ...withoutToken, type: isEqualTo(WorkstationCookie) }),
    ]),
    onSignedOut: optional(fn()),
    onSignedOutFailed: optional(fn()),
  }),
  order: object<OrderConfiguration>({
    bookingFeeMode: oneOf(BookingFeeMode),
    taxMode: oneOf(TaxMode),
    ticketingMode: oneOf(TicketingMode),
    termsAndConditionsMode: oneOf(OrderTermsAndConditionsMode),
    maximumSeatsPerOrder: atLeastOne,
    maximumItemsPerOrder: atLeastOne,
    maximumModifiersPerItem: atLeastOne,
    redemptionExpiringSoonDurationInDays: number({ min: 0 }),
    admittingDuration: minutes,
    unpaidBookingCutoffTime: minutes,
    isBookingFeeApplicableToUnpaidBookings: boolean(),
    tip: object<OrderConfiguration["tip"]>({
      isEnabled: boolean(),
      includeSundryItems: boolean(),
    }),
    autofillMemberDetails: boolean(),
    autofillMemberTaxDetails: boolean(),
    disableInSeatDeliveryOnRequestScheduleForChildOrders: boolean(),
  }),
  onInitialised: optional(fn()),
});
