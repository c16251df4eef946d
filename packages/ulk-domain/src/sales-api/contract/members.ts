/*
 * Models a member as the server returns it, together with the lists that member forms offer as
 * choices. Member refers to balance types, clubs, genres, interests and the like by id, and
 * MemberResponse brings the matching records in relatedData, so names are found by joining on
 * those ids. MemberPersonalDetails and MemberCredentials are kept apart from Member so that the
 * request that creates a member can reuse them. LoyaltyMasterData holds the wider lists from which
 * such ids are picked.
 */
import type { Address, PersonName, PhoneNumber, TranslatableText } from "./shared.ts";
import type { Site } from "./sites.ts";
import type { MemberSubscription, Subscription } from "./subscriptions.ts";
import type { Genre } from "./films.ts";

export const Gender = {
  NotSpecified: "NotSpecified",
  Male: "Male",
  Female: "Female",
  Other: "Other",
} as const;
export type Gender = keyof typeof Gender;

export const MaritalStatus = {
  NotSpecified: "NotSpecified",
  Single: "Single",
  Married: "Married",
  Partnered: "Partnered",
  Divorced: "Divorced",
  Other: "Other",
} as const;
export type MaritalStatus = keyof typeof MaritalStatus;

export const ContactMethod = {
  Sms: "Sms",
  Email: "Email",
  Mail: "Mail",
  Phone: "Phone",
  Fax: "Fax",
} as const;
export type ContactMethod = keyof typeof ContactMethod;

export const MailerFrequency = {
  Never: "Never",
  Weekly: "Weekly",
  Fortnightly: "Fortnightly",
  Monthly: "Monthly",
} as const;
export type MailerFrequency = keyof typeof MailerFrequency;

/**
 * Optional at both levels: a missing group, a missing list within it and an empty list are three
 * different states, and code that reads them must cope with each.
 */
export interface MemberPreferences {
  sites?: { primarySiteId?: string; preferredSiteIds?: string[]; pickupSiteId?: string };
  genres?: { preferredGenreIds?: string[] };
  contact?: {
    contactMethods?: ContactMethod[];
    mailerFrequency?: MailerFrequency;
    allowThirdPartyContact?: boolean;
  };
  /**
   * Both ids are numbers, matching CustomPreference, whereas site and genre ids are strings; a
   * value taken from a form field has to be converted before it is compared.
   */
  customPreferences?: { customPreferenceId: number; customPreferenceOptionIds: number[] }[];
  allowThirdPartyProfiling?: boolean;
  languageTag?: string;
}

export interface MemberPersonalDetails {
  name: PersonName;
  gender?: Gender;
  /** Year-month-day. */
  birthDate?: string;
  nationalId?: string;
  externalId?: string;
  maritalStatus?: MaritalStatus;
  educationLevelId?: string;
  occupationId?: string;
  interestSubscriptions?: { interestId: string; contactMethodIds: string[] }[];
  /**
   * The phone list is required but may be empty, so its first entry can be undefined.
   */
  contactDetails: { phoneNumbers: PhoneNumber[]; address?: Address };
  preferences: MemberPreferences;
}

/**
 * The type also permits neither field, so code that needs a login name has to check both.
 */
export interface MemberCredentials {
  username?: string;
  email?: string;
}

export interface MemberBalance {
  balanceTypeId: string;
  /**
   * Counts units and not money: with a paymentConversionRate of 0.01 in the balance type, 500
   * units are worth 5.
   */
  availableUnits: number;
  expiries: { units: number; expiresAt: string }[];
}

export interface Member {
  /** Distinguishes members without naming them. */
  hash: string;
  personalDetails: MemberPersonalDetails;
  credentials: MemberCredentials;
  /**
   * The level is optional while the club is not, so a member can belong to a club without having a
   * level in it.
   */
  clubMembership: { clubId: number; clubLevelId?: number; membershipStartDate: string };
  balances: MemberBalance[];
  cards: { cardNumber: string; isPrimary?: boolean }[];
  photo?: { uri: string; uriExpiresAt: string };
  subscriptions?: { current?: MemberSubscription; future?: MemberSubscription };
  friends?: MemberFriend[];
}

export interface MemberFriend {
  id: string;
  name: PersonName;
  photo?: { uri: string; uriExpiresAt: string };
}

export interface BalanceType {
  id: string;
  name: TranslatableText;
  unitName?: TranslatableText;
  unitDecimalPlaces: number;
  /** Money for one unit; absent if the balance can't pay for orders. */
  paymentConversionRate?: number;
  isPrimary: boolean;
}

export interface Club {
  id: number;
  name: TranslatableText;
}

export interface ClubLevel {
  id: number;
  name: TranslatableText;
  isExemptFromBookingFees: boolean;
}

/** An entry of a list that members choose from: an interest, an occupation. */
export interface MemberChoice {
  id: string;
  name: TranslatableText;
}

export interface CustomPreference {
  id: number;
  name: TranslatableText;
  options: { id: number; name: TranslatableText }[];
  /**
   * Read isUnlimited first, since maximum can be absent.
   */
  optionQuantityLimit: { isUnlimited: boolean; maximum?: number };
}

/** The options in the forms of the member programme. */
export interface LoyaltyMasterData {
  clubs: Club[];
  customPreferences: CustomPreference[];
  educationLevels: MemberChoice[];
  /**
   * Typed as a bare object, so its presence can be tested but no property can be read without
   * narrowing.
   */
  friendConfiguration?: object;
  genres: Genre[];
  interests: MemberChoice[];
  interestContactMethods: MemberChoice[];
  occupations: MemberChoice[];
  photoRequirements?: object;
  sites: { id: string; name: TranslatableText }[];
}

export interface MemberResponse {
  member: Member;
  relatedData: {
    balanceTypes: BalanceType[];
    /**
     * Optional although clubMembership.clubId is required, so a lookup of the club's name needs a
     * fallback.
     */
    club?: Club;
    clubLevel?: ClubLevel;
    educationLevel?: MemberChoice;
    genres: Genre[];
    interests: MemberChoice[];
    interestContactMethods: MemberChoice[];
    occupation?: MemberChoice;
    /**
     * Only id and name can be relied on here; other site data has to come from elsewhere.
     */
    sites: Pick<Site, "id" | "name">[];
    subscriptions: Subscription[];
  };
}
