/**
 * Produces the label and messages of the member form fields, mostly through `textField`, which
 * puts a lower-case name into three fixed sentences. `textField("First name")` asks "Please enter
 * your first name."; "National ID" passes its own name, as lower-casing would give "national id".
 * The backslash in `\${maxLength}` keeps that placeholder as text for later, while `${name}` is
 * filled in at once. Fields that need other messages, such as the date of birth or the choices,
 * are written out by hand.
 */
const textField = (label: string, name = label.toLowerCase()) => ({
  label,
  requiredMessage: `Please enter your ${name}.`,
  formatMessage: `Please check your ${name}: something in it does not fit.`,
  lengthMessage: `Your ${name} can have at most \${maxLength} characters.`,
});

/**
 * Has the same four keys as a `textField` result, so it can be spread in the same way. Just
 * `formatMessage` differs from what `textField("Email")` would return.
 */
export const emailField = {
  label: "Email",
  requiredMessage: "Please enter your email.",
  formatMessage: "The email you entered has an invalid format.",
  lengthMessage: "Your email can have at most ${maxLength} characters.",
};

/**
 * Becomes "Please enter your username." and so on. These sentences stay when a form replaces the
 * label, so they must also read well under "New username".
 */
export const usernameField = textField("Username");

/**
 * One object used by the email, username and password forms alike, so changing it at run time
 * would show in all three.
 */
export const currentPasswordField = {
  label: "Your password now",
  requiredMessage: "Please enter the password you sign in with.",
  formatMessage: "Please check your password.",
  lengthMessage: "Your password can have at most ${maxLength} characters.",
};

/** The fields that the forms for signing up and for changing details share. */
export const memberFields = {
  givenName: textField("First name"),
  familyName: textField("Last name"),
  mobileNumber: {
    ...textField("Mobile number"),
    subText: "For news about your showtime, never for advertising.",
  },
  homeNumber: textField("Home number"),
  nationalId: textField("National ID", "national ID"),
  externalId: textField("Customer number"),
  address: textField("Street and number"),
  suburb: textField("District"),
  city: textField("Town"),
  state: textField("State"),
  postCode: textField("Post code"),
  dateOfBirth: {
    label: "Date of birth",
    requiredMessage: "Please enter your date of birth.",
    formatMessage: "This is not a date we can read.",
    minAgeMessage: "You must be at least ${minAge} years old.",
  },
  gender: {
    label: "Gender",
    placeholder: "Select your gender",
    femaleOptionLabel: "Female",
    maleOptionLabel: "Male",
    otherOptionLabel: "Other",
    requiredMessage: "Please select your gender.",
  },
  primarySite: {
    label: "Primary cinema",
    placeholder: "Select your primary cinema",
    requiredMessage: "Please select your primary cinema.",
  },
  favouriteGenres: {
    label: "Select your favourite genres",
    requiredMessage: "Please select at least one genre.",
  },
  customPreferences: {
    maxSelectionsLabel: "Maximum ${maxSelection}",
    maxSelectionsMessage: "Please select at most ${maxSelection}.",
  },
  newsletter: {
    label: "Send me the programme every Wednesday",
    requiredMessage: "Please agree to receive the programme to continue.",
  },
  allowThirdPartyContact: {
    label: "Friends of ${cinemaChainName} may write to me too",
    requiredMessage: "Please agree to hear from our friends to continue.",
  },
  allowThirdPartyProfiling: {
    label: "${cinemaChainName} may share my visits with its market researchers",
    requiredMessage: "Please agree to share your visits to continue.",
  },
};
