/*
 * Defines the flat data that member forms edit and fills it from the nested record of the API.
 * `memberFormDataFromPersonalDetails` replaces absent parts with the same empty values as
 * `defaultMemberFormData`, so that fields get a string, list or boolean; only `gender` may be
 * undefined. `hasNewsletter` folds two contact settings into one flag.
 */
import {
  ContactMethod,
  Gender,
  MailerFrequency,
  PhoneNumberType,
} from "ulk-domain/sales-api/contract";
import type { MemberPersonalDetails, MemberPreferences } from "ulk-domain/sales-api/contract";
import type { MemberFormDataKey } from "./memberFormFields.ts";

/** What a form for a member's details holds, whichever fields it shows. */
export type MemberFormData = Readonly<{
  givenName: string;
  familyName: string;
  mobileNumber: string;
  homeNumber: string;
  /** Year-month-day, or empty. */
  dateOfBirth: string;
  /**
   * Undefined if nothing is chosen; the API's `NotSpecified` becomes undefined too.
   */
  gender?: Gender;
  nationalId: string;
  externalId: string;
  address: string;
  suburb: string;
  city: string;
  state: string;
  postCode: string;
  /** A site's id, or empty. */
  primarySite: string;
  /**
   * Genre ids, the same as the `value` of the options from `getGenreOptions`.
   */
  favouriteGenres: readonly string[];
  newsletter: boolean;
  /**
   * Not read from the member's record: it starts as false for existing members too.
   */
  termsAndConditions: boolean;
  allowThirdPartyContact: boolean;
  allowThirdPartyProfiling: boolean;
  /** The selected option ids by preference id. */
  customPreferences: Readonly<Record<string, readonly number[]>>;
}>;

/**
 * `satisfies` demands a default for each data key, even for `gender`, which is optional in the
 * type. A new field name therefore doesn't compile until it has a value here.
 */
export const defaultMemberFormData: MemberFormData = {
  givenName: "",
  familyName: "",
  mobileNumber: "",
  homeNumber: "",
  dateOfBirth: "",
  gender: undefined,
  nationalId: "",
  externalId: "",
  address: "",
  suburb: "",
  city: "",
  state: "",
  postCode: "",
  primarySite: "",
  favouriteGenres: [],
  newsletter: false,
  termsAndConditions: false,
  allowThirdPartyContact: false,
  allowThirdPartyProfiling: false,
  customPreferences: {},
} satisfies Record<MemberFormDataKey, unknown>;

/** Whether the member gets the newsletter. */
export const hasNewsletter = ({ contactMethods, mailerFrequency }: ContactPreferences) =>
  Boolean(contactMethods?.includes(ContactMethod.Email)) &&
  mailerFrequency !== MailerFrequency.Never;
/**
 * Excludes null and undefined. An empty object can stand in for them, as `hasNewsletter({})` is
 * false.
 */
export type ContactPreferences = NonNullable<MemberPreferences["contact"]>;

export const memberFormDataFromPersonalDetails = (
  details: MemberPersonalDetails,
): MemberFormData => {
  // Members who joined at a cinema may have neither.
  const address = details.contactDetails?.address;
  // The parts taken out here are mapped one by one below; of the rest only
  // `allowThirdPartyProfiling` is read.
  const { sites, genres, contact, customPreferences, ...preferences } = details.preferences ?? {};
  // The first number of the wanted type wins, and a missing one becomes an empty string.
  const getNumber = (wanted: PhoneNumberType) =>
    details.contactDetails?.phoneNumbers?.find(({ type }) => type === wanted)?.number ?? "";
  // The primary site goes before the first preferred one: with only `preferredSiteIds: ["a", "b"]`
  // the result is "a". The list of custom preferences becomes a record, so id 2 with the options
  // 21 and 23 gives `{ 2: [21, 23] }`; if an id occurred twice, the last entry would win.
  return {
    givenName: details.name.givenName ?? "",
    familyName: details.name.familyName ?? "",
    mobileNumber: getNumber(PhoneNumberType.Mobile),
    homeNumber: getNumber(PhoneNumberType.Home),
    dateOfBirth: details.birthDate ?? "",
    gender: details.gender === Gender.NotSpecified ? undefined : (details.gender ?? undefined),
    nationalId: details.nationalId ?? "",
    externalId: details.externalId ?? "",
    address: address?.line1 ?? "",
    suburb: address?.suburb ?? "",
    city: address?.city ?? "",
    state: address?.state ?? "",
    postCode: address?.postCode ?? "",
    primarySite: sites?.primarySiteId ?? sites?.preferredSiteIds?.[0] ?? "",
    favouriteGenres: genres?.preferredGenreIds ?? [],
    newsletter: hasNewsletter(contact ?? {}),
    termsAndConditions: false,
    allowThirdPartyContact: contact?.allowThirdPartyContact ?? false,
    allowThirdPartyProfiling: preferences.allowThirdPartyProfiling ?? false,
    customPreferences: Object.fromEntries(
      (customPreferences ?? []).map(({ customPreferenceId, customPreferenceOptionIds }) => [
        customPreferenceId,
        customPreferenceOptionIds,
      ]),
    ),
  };
};
