import type { LogLevel } from "../logger/LogProvider.ts";
import type { MemberAuthToken } from "../sales-api/contract/member-account.ts";
import type {
  BookingFeeMode,
  LoyaltyAuthenticationType,
  MemberIdentifier,
  OrderTermsAndConditionsMode,
  TaxMode,
  TicketingMode,
} from "./vocabulary.ts";

/** Returns the app's bearer token. Called with whether the last one still serves if this fails. */
export type AuthTokenProvider = (isLastTokenValid?: boolean) => Promise<string>;

type MaybePromise<Value> = Value | Promise<Value>;

export interface ApiConfiguration {
  /** Of the sales server. The host must set it. */
  url: string;
  /** The host must set it. */
  authTokenProvider: AuthTokenProvider;
  regionCode?: string;
  tenantId?: string;
}

/** Minutes for which each kind of loaded data counts as fresh; 0 loads it every time. */
export interface CacheDurations {
  showtimes: number;
  tickets: number;
  items: number;
  itemAvailabilities: number;
  films: number;
  sites: number;
  /** Promoted films. */
  fenra: number;
  member: number;
  loyaltyMasterData: number;
  journeys: number;
  seatAvailabilities: number;
  seatAvailabilityPreviews: number;
  seatingMasterData: number;
  subscriptions: number;
  events: number;
  /** Completed ones. */
  orders: number;
  paymentMethods: number;
}

export interface CdnConfiguration {
  /** The chain's own media. The host must set the address. */
  wexel: { url: string; mediaApiToken?: string };
  /** The distributors' media, for films that carry a release id. */
  quorvex?: { url: string };
}

/** The service that promotes films. */
export interface FenraConfiguration {
  enabled: boolean;
  url: string;
  salesChannelId: string;
  filmTerritoryShortCode?: string;
  maxAttempts?: number;
  requestTimeoutInMilliseconds?: number;
  /** Requests made within this time go out as one. */
  requestWindowInMilliseconds?: number;
}

export interface LanguageConfiguration {
  languageTag: string;
  /** As offered to the guest. */
  label: string;
  iconName?: string;
  isDefault: boolean;
}

/** Going back to cookies needs both functions cleared. */
export type AuthenticationConfiguration = {
  memberIdentifier: MemberIdentifier;
  clubId?: number;
  enforceClubIdOnSignIn: boolean;
} & (
  | {
      type: typeof LoyaltyAuthenticationType.Token;
      getToken: () => MaybePromise<MemberAuthToken | undefined>;
      /** Without a token it deletes the stored one. */
      setToken: (token?: MemberAuthToken) => MaybePromise<void>;
    }
  | {
      type: Exclude<LoyaltyAuthenticationType, typeof LoyaltyAuthenticationType.Token>;
      getToken?: undefined;
      setToken?: undefined;
    }
);

export interface LoyaltyConfiguration {
  authentication: AuthenticationConfiguration;
  /** Called with whether the session ended by itself. */
  onSignedOut?: (hasSessionEnded: boolean) => MaybePromise<void>;
  /** Returns true to sign the member out on the device only. */
  onSignedOutFailed?: () => MaybePromise<boolean>;
}

export interface OrderConfiguration {
  bookingFeeMode: BookingFeeMode;
  taxMode: TaxMode;
  ticketingMode: TicketingMode;
  termsAndConditionsMode: OrderTermsAndConditionsMode;
  maximumSeatsPerOrder: number;
  /** Also of a modifier group that has no maximum. */
  maximumItemsPerOrder: number;
  maximumModifiersPerItem: number;
  /** From how many days before its expiry a reward counts as expiring soon; 0 for never. */
  redemptionExpiringSoonDurationInDays: number;
  /** Minutes before the showtime from which an order shows as admitting. */
  admittingDuration: number;
  /** Minutes before the showtime when booking without paying ends; 0 for no limit. */
  unpaidBookingCutoffTime: number;
  isBookingFeeApplicableToUnpaidBookings: boolean;
  tip: { isEnabled: boolean; includeSundryItems: boolean };
  autofillMemberDetails: boolean;
  autofillMemberTaxDetails: boolean;
  disableInSeatDeliveryOnRequestScheduleForChildOrders: boolean;
}

/** The settings of the cinema layer. */
export interface Configuration {
  api: ApiConfiguration;
  browsing: { maximumSelectedSites: number };
  cache: { durations: CacheDurations };
  cdn: CdnConfiguration;
  fenra: FenraConfiguration;
  languages: readonly LanguageConfiguration[];
  logger: { thresholdLevel: LogLevel | keyof typeof LogLevel; messagePrefix: string };
  loyalty: LoyaltyConfiguration;
  order: OrderConfiguration;
  /** Called when the layer has started. */
  onInitialised?: () => MaybePromise<void>;
}
