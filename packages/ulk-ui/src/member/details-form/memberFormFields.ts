/*
 * Holds the names of the member form fields and what depends on them: the keys of the form's data,
 * the groups that share a control, the autocomplete tokens and the default validation. Data and
 * validation use the field names with a small first letter, so "GivenName" belongs to `givenName`.
 * Because the key types are derived from the names, a new name makes the compiler ask for entries
 * in the tables that use `satisfies`. The checks at the end are computed from the default rules,
 * whose `type` selects the schema.
 */
import type { SchemaCheck } from "ulk-domain/validation";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import type { FieldValidationConfig } from "../../frame/settings/fieldValidation.ts";
import {
  dateFieldValidationSchema,
  otherFieldValidationSchema,
  textFieldValidationSchema,
} from "../../frame/settings/fieldValidationSchemas.ts";

/** All fields that a chain can put into its forms for members. */
export const MemberFormFieldName = {
  Address: "Address",
  City: "City",
  DateOfBirth: "DateOfBirth",
  ExternalId: "ExternalId",
  FamilyName: "FamilyName",
  PrimarySite: "PrimarySite",
  FavouriteGenres: "FavouriteGenres",
  Gender: "Gender",
  GivenName: "GivenName",
  HomeNumber: "HomeNumber",
  MobileNumber: "MobileNumber",
  NationalId: "NationalId",
  Newsletter: "Newsletter",
  PostCode: "PostCode",
  Captcha: "Captcha",
  State: "State",
  Suburb: "Suburb",
  TermsAndConditions: "TermsAndConditions",
  AllowThirdPartyProfiling: "AllowThirdPartyProfiling",
  AllowThirdPartyContact: "AllowThirdPartyContact",
  CustomPreferences: "CustomPreferences",
} as const;
/**
 * A type with the same name as the object above. Keys and values are equal there, so `keyof` gives
 * the values as well.
 */
export type MemberFormFieldName = keyof typeof MemberFormFieldName;

/** What the fields are called in the validation and in the form's data. A captcha has neither. */
export type MemberFormDataKey = Uncapitalize<Exclude<MemberFormFieldName, "Captcha">>;

/**
 * A name added here gets `TextControl` and the props schema for text fields, and `textFields` must
 * then have its texts. `as const` keeps the literal names, from which the type below is derived.
 */
export const memberFormTextFieldNames = [
  MemberFormFieldName.GivenName,
  MemberFormFieldName.FamilyName,
  MemberFormFieldName.MobileNumber,
  MemberFormFieldName.HomeNumber,
  MemberFormFieldName.NationalId,
  MemberFormFieldName.ExternalId,
  MemberFormFieldName.Address,
  MemberFormFieldName.Suburb,
  MemberFormFieldName.City,
  MemberFormFieldName.State,
  MemberFormFieldName.PostCode,
] as const;
export type MemberFormTextFieldName = (typeof memberFormTextFieldNames)[number];

/**
 * Fields with a boolean value. They are drawn by `CheckboxControl`, and their schema allows
 * `checkedValue`.
 */
export const memberFormCheckboxFieldNames = [
  MemberFormFieldName.Newsletter,
  MemberFormFieldName.TermsAndConditions,
  MemberFormFieldName.AllowThirdPartyContact,
  MemberFormFieldName.AllowThirdPartyProfiling,
] as const;

/**
 * Being partial, this table doesn't make the compiler ask for a new field; one that is left out
 * gets `On` from `getMemberFieldAutoComplete`.
 */
const autoCompleteTokens: Partial<Record<MemberFormFieldName, AutoCompleteToken>> = {
  NationalId: AutoCompleteToken.Off,
  ExternalId: AutoCompleteToken.Off,
  DateOfBirth: AutoCompleteToken.Off,
  Address: AutoCompleteToken.StreetAddress,
  State: AutoCompleteToken.AddressLevel1,
  City: AutoCompleteToken.AddressLevel2,
  Suburb: AutoCompleteToken.AddressLevel3,
  FamilyName: AutoCompleteToken.FamilyName,
  GivenName: AutoCompleteToken.GivenName,
  Gender: AutoCompleteToken.Sex,
  HomeNumber: AutoCompleteToken.Tel,
  MobileNumber: AutoCompleteToken.Tel,
  PostCode: AutoCompleteToken.PostalCode,
};

export const getMemberFieldAutoComplete = (name: MemberFormFieldName) =>
  autoCompleteTokens[name] ?? AutoCompleteToken.On;

/**
 * The limit is 100 characters unless a field sets its own: `text(false, 25)` gives an optional
 * text of up to 25.
 */
const text = (required: boolean, maxLength = 100): FieldValidationConfig => ({
  type: "Text",
  required,
  maxLength,
});
/**
 * For choices and checkboxes, which have no length to limit.
 */
const other = (required: boolean): FieldValidationConfig => ({ type: "Other", required });

/** Used unless the chain configures a field's validation. */
export const defaultMemberDetailsFieldValidation = {
  givenName: text(true),
  familyName: text(true),
  mobileNumber: text(true, 25),
  homeNumber: text(false, 25),
  dateOfBirth: { type: "Date", required: true } as FieldValidationConfig,
  gender: other(true),
  nationalId: text(false),
  externalId: text(false),
  address: text(true),
  suburb: text(true),
  city: text(true),
  state: text(true),
  postCode: text(true),
  primarySite: other(false),
  favouriteGenres: other(false),
  newsletter: other(false),
  termsAndConditions: other(true),
  allowThirdPartyProfiling: other(false),
  allowThirdPartyContact: other(false),
  customPreferences: other(false),
} satisfies Record<MemberFormDataKey, FieldValidationConfig>;

/**
 * Keyed by the `type` of a default rule: `givenName` has "Text" and so gets
 * `textFieldValidationSchema`. The defaults above may use only these three types.
 * `FieldValidationConfig` also knows others, such as "Checkbox", for which the cast lookup below
 * would give undefined.
 */
const schemas = {
  Text: textFieldValidationSchema,
  Date: dateFieldValidationSchema,
  Other: otherFieldValidationSchema,
};

/** For the validation of each field, to be spread into a form's schema. */
export const memberDetailsFieldChecks = Object.fromEntries(
  Object.entries(defaultMemberDetailsFieldValidation).map(([key, { type }]) => [
    key,
    schemas[type as keyof typeof schemas],
  ]),
) as Record<keyof typeof defaultMemberDetailsFieldValidation, SchemaCheck<FieldValidationConfig>>;
