/*
 * Supplies the default texts and settings of the member form fields and of the details form. For a
 * single field, `getMemberFormFieldDefaults` joins the entries of `fieldTexts` and `configs` under
 * the field's name, in the shape of `MemberFormFieldProps`. Placeholders such as `${maxLength}`
 * remain in the texts as plain characters and are not evaluated here. The form's own messages and
 * button labels are merged into one object of defaults, with a schema beside it.
 */
import { validators } from "ulk-domain/validation";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import type { MemberFormFieldProps } from "./memberFormFieldProps.ts";
import type { MemberFormFieldName, MemberFormTextFieldName } from "./memberFormFields.ts";
import { GenderFieldType } from "./memberFormOptions.ts";

/** The texts of a field with one line. */
export const textsOfField = (label: string, word: string) => ({
  label,
  requiredMessage: `Please enter your ${word}.`,
  formatMessage: `The ${word} you entered is invalid.`,
  lengthMessage: `Your ${word} must contain less than \${maxLength} characters.`,
});

/**
 * `satisfies` demands texts for each name in `memberFormTextFieldNames`. The second argument goes
 * into the middle of sentences, hence the small letters: "city" gives "Please enter your city."
 */
const textFields = {
  GivenName: textsOfField("Given name", "given name"),
  FamilyName: textsOfField("Family name", "family name"),
  MobileNumber: textsOfField("Mobile number", "mobile number"),
  HomeNumber: textsOfField("Home number", "home number"),
  NationalId: textsOfField("National ID", "national ID"),
  ExternalId: textsOfField("External ID", "external ID"),
  Address: textsOfField("Address", "address"),
  Suburb: textsOfField("Suburb", "suburb"),
  City: textsOfField("City", "city"),
  State: textsOfField("State", "state"),
  PostCode: textsOfField("Post code", "post code"),
} satisfies Record<MemberFormTextFieldName, object>;

/**
 * The quotes must not become backticks, or `${maxSelection}` would be evaluated here instead of
 * staying a placeholder. The public section uses these texts as its defaults too.
 */
export const customPreferencesTexts = {
  maxSelectionsLabel: "Maximum ${maxSelection}",
  maxSelectionsMessage: "Number of preferences selected must be a maximum of ${maxSelection}",
};

/**
 * Also the list of supported names for `getMemberFormFieldDefaults`. Captcha has no texts, but its
 * key has to exist: `satisfies` demands it, and without it the name would be rejected as
 * unsupported.
 */
const fieldTexts = {
  ...textFields,
  DateOfBirth: {
    label: "Date of birth",
    requiredMessage: "Please enter your date of birth.",
    formatMessage: "The date of birth you entered is invalid.",
    minAgeMessage: "You must be at least ${minAge} years old to sign up.",
  },
  Gender: {
    label: "Gender",
    placeholder: "Select your gender",
    femaleOptionLabel: "Female",
    maleOptionLabel: "Male",
    otherOptionLabel: "Other",
    requiredMessage: "Please select your gender.",
  },
  PrimarySite: {
    label: "Primary cinema",
    placeholder: "Select your primary cinema",
    requiredMessage: "Please select your primary cinema.",
  },
  FavouriteGenres: {
    label: "Select your favourite genres",
    requiredMessage: "Please select at least one of your favourite genres.",
  },
  Newsletter: {
    label:
      "Yes, I would like to receive newsletters and promotional offers from ${cinemaChainName}.",
    requiredMessage: "Please agree to receive the newsletter to continue.",
  },
  TermsAndConditions: {
    label: "Yes, I agree to the Terms and Conditions of ${cinemaChainName}",
    requiredMessage: "Please agree to the terms and conditions to continue.",
  },
  AllowThirdPartyContact: {
    label: "Yes, I would like to receive newsletters and promotional content from third-parties.",
    requiredMessage:
      "Please agree to receive newsletters and promotional content from third-parties to continue.",
  },
  AllowThirdPartyProfiling: {
    label: "Allow my data to be shared with ${cinemaChainName} market analysis partners.",
    requiredMessage:
      "Please agree to allow your data to be shared with ${cinemaChainName} market analysis partners to continue.",
  },
  CustomPreferences: customPreferencesTexts,
  Captcha: undefined,
} satisfies Record<MemberFormFieldName, object | undefined>;

/**
 * Lists the fields whose schema demands a `config` object. The one for `DateOfBirth` is empty
 * because its mask is optional while the object is not.
 */
const configs: Partial<Record<MemberFormFieldName, object>> = {
  DateOfBirth: {},
  PrimarySite: { enableSearch: true },
  Gender: { type: GenderFieldType.RadioGroup },
};

/** The default texts and settings of a field. */
export const getMemberFormFieldDefaults = ({ name }: { name: string }, componentName: string) => {
  // `hasOwn` rejects inherited names such as "toString", which `in` would accept. The check has to
  // come before the cast, which relies on it.
  if (!Object.hasOwn(fieldTexts, name)) throw new UnsupportedFieldNameError(componentName, name);
  const fieldName = name as MemberFormFieldName;
  // A part that is undefined is left out of the result, not set to undefined: "City" gets no
  // `config` key, and "Captcha" gives just `{ name: "Captcha" }`.
  const [config, displayText] = [configs[fieldName], fieldTexts[fieldName]];
  return {
    name: fieldName,
    ...(config && { config }),
    ...(displayText && { displayText }),
  } as MemberFormFieldProps;
};

const buttonTexts = { submitButtonLabel: "Sign up", cancelButtonLabel: "Cancel" };
/**
 * Separate from the button labels because `textsSchema` takes these messages as a whole.
 */
export const memberFormMessages = {
  formSubmittedMessage: "Your details have been submitted.",
  errorFailedToSaveTitle: "Failed to sign up!",
  errorFailedToSaveMessage: "Refresh your browser to try saving again.",
};

/**
 * The two groups have no key in common, so neither overrides a text of the other.
 */
export const defaultMemberDetailsFormDisplayText = { ...buttonTexts, ...memberFormMessages };

/**
 * May be absent, but not an empty string.
 */
const optionalText = validators.optional(validators.nonEmptyString);

/**
 * The button labels are listed one by one, so a new text in `buttonTexts` needs its own entry
 * here, while a new message is passed on with `memberFormMessages`.
 */
export const memberDetailsFormDisplayTextSchema = textsSchema(memberFormMessages, {
  submitButtonLabel: optionalText,
  cancelButtonLabel: optionalText,
});
