/*
 * Describes the forms for joining and for changing member details, and the rules for a new
 * password. Sections give the order and grouping of fields by name, while a separate record holds
 * the limits of those names. Both forms share the same section objects and limits, so a change to
 * one of these shows in both.
 */
import { text } from "../chain/texts.ts";

const aboutYou = {
  title: text("About you", "À propos de vous"),
  fields: ["GivenName", "FamilyName", "DateOfBirth", "Gender", "MobileNumber"],
};

const address = {
  title: text("Where you live", "Où vous habitez"),
  fields: ["Address", "PostCode", "City"],
};

const taste = {
  title: text("What you like", "Ce que vous aimez"),
  fields: ["PrimarySite", "FavouriteGenres", "CustomPreferences"],
};

const news = {
  title: text("News", "Nouvelles"),
  fields: ["Newsletter", "AllowThirdPartyContact", "AllowThirdPartyProfiling"],
};

const optionalText = { required: false, maxLength: 100 };

/** Fields that are missing here are optional and have no maximum length. */
const fields = {
  GivenName: { required: true, maxLength: 50 },
  FamilyName: { required: true, maxLength: 50 },
  MobileNumber: { required: false, maxLength: 25 },
  Address: optionalText,
  PostCode: { required: false, maxLength: 10 },
  City: optionalText,
};

export const signUpForm = {
  sections: [
    {
      title: text("Your account", "Votre compte"),
      fields: ["Email", "Username", "Password"],
    },
    aboutYou,
    address,
    taste,
    news,
    { fields: ["TermsAndConditions", "Captcha"] },
  ],
  fields: {
    ...fields,
    Email: { required: true },
    Username: { required: false, maxLength: 50 },
    TermsAndConditions: { required: true },
  },
};

/**
 * Email, Username and Password are not in this form; the configuration lists them as credential
 * forms instead. Captcha stands alone here, as there are no terms to accept again.
 */
export const updateMemberDetailsForm = {
  sections: [aboutYou, address, taste, news, { fields: ["Captcha"] }],
  fields,
};

/** Each rule is a regular expression that a new password must match. */
export const passwordRules = [
  { ...text("Uppercase letter", "Lettre majuscule"), regex: "([A-Z])" },
  { ...text("Lowercase letter", "Lettre minuscule"), regex: "([a-z])" },
  { ...text("Numeric character", "Chiffre"), regex: "([0-9])" },
  { ...text("At least 8 characters", "Au moins 8 caractères"), regex: ".{8,}" },
];
