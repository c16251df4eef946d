/*
 * Texts for signing in, signing up and asking for a new password. Unlike the sets in ordering.ts,
 * these objects begin with the sections, with no area key around them. Texts of fields come from
 * memberFields.ts, and the sign-up form mixes them with its own messages and the password errors
 * in one flat object. There the order counts: for a key that occurs twice, the later entry wins.
 */
import { emailField, memberFields, usernameField } from "./memberFields.ts";
import { termsLabel } from "./termsLabel.ts";

/**
 * Spread into the sign-up form beside its other messages, so a key here must not occur in
 * memberFields or further down in that form, or it is lost. The messages on length and characters
 * name no numbers, so they need no placeholders and stay true when a limit changes.
 */
const passwordErrors = {
  passwordContainsEmailErrorMessage: "Please choose a password without your email address in it.",
  passwordContainsUsernameErrorMessage: "Please choose a password without your username in it.",
  passwordContainsGivenOrSurnameErrorMessage: "Please choose a password without your name in it.",
  passwordContainsDisallowedWordsErrorMessage:
    "This password has a word in it that we don't allow.",
  passwordKnownCompromisedErrorMessage:
    "This password is known from a data leak. Please choose another.",
  passwordMaximumLengthExceededErrorMessage: "This password is too long.",
  passwordMinimumLengthNotMetErrorMessage: "This password is too short.",
  passwordMinimumNumericCharactersNotMetErrorMessage: "This password needs more digits.",
  passwordMinimumNonNumericCharacterNotMetErrorMessage: "This password needs more letters.",
  passwordMinimumDistinctCharactersNotMetErrorMessage:
    "This password needs more different characters.",
};

/**
 * The identifier is the same emailField object as the email in signUp and the identifier in
 * passwordReset, so a change to it shows in all three forms. mergeTexts and translate build new
 * objects and leave it as it is.
 */
export const signIn = {
  components: { signInModal: { promptText: "New here? Collect points from your first film." } },
  omnichannel: {
    signInForm: {
      submitButtonLabel: "Sign in",
      cancelButtonLabel: "Cancel",
      errorApiIncorrectSignInCredentialsMessage: "This email and password don't belong together.",
      errorApiMemberLockedMessage:
        "Your account is locked for a while, after too many wrong passwords. Try again later or set a new password.",
      errorApiFailedSignInMessage: "We could not sign you in. Please try again.",
      identifier: emailField,
      password: { label: "Password", requiredMessage: "Please enter your password." },
    },
  },
};

/** New members agree to the terms at this address. */
export const signUp = (termsAddress: string) => ({
  omnichannel: {
    signUpForm: {
      submitButtonLabel: "Sign up",
      cancelButtonLabel: "Cancel",
      formSubmittedMessage: "Welcome! Your account is ready.",
      errorFailedToSaveTitle: "We could not sign you up",
      errorFailedToSaveMessage: "What you entered is still here. Please try again.",
      errorEmailFormatTitle: "Please check your email",
      errorEmailFormatMessage: "The email you entered has an invalid format.",
      errorEmailAlreadyRegisteredTitle: "This email has an account already",
      errorEmailAlreadyRegisteredMessage: "Sign in with it, or use another email.",
      errorUsernameAlreadyRegisteredTitle: "This username is taken",
      errorUsernameAlreadyRegisteredMessage: "Please choose another username.",
      errorMemberIdentifierNotUniqueTitle: "You have an account already",
      errorMemberIdentifierNotUniqueMessage: "Please sign in.",
      errorUnknownTitle: "We don't know whether you are signed up",
      errorUnknownMessage:
        "We got no answer. Try to sign in with this email and password, and sign up again if that fails.",
      ...passwordErrors,
      ...memberFields,
      email: emailField,
      username: usernameField,
      password: { label: "Password" },
      termsAndConditions: {
        label: termsLabel(termsAddress),
        requiredMessage: "Please agree to the terms and conditions to continue.",
      },
    },
  },
});

/**
 * The form's heading and prompt are under components, its button, error and field under
 * omnichannel, both with the key passwordResetCreateForm. The description after sending says "if"
 * on purpose of its meaning: it holds with or without an account, and so doesn't tell which
 * addresses have one.
 */
export const passwordReset = {
  components: {
    passwordResetCreateForm: {
      heading: "Forgot your password?",
      promptText: "Tell us your email and we send you a link to set a new one.",
    },
    passwordResetCreateSuccessfulMessage: {
      heading: "Check your email",
      description: "If the address has an account, a link to set a new password is on its way.",
    },
  },
  omnichannel: {
    passwordResetCreateForm: {
      submitButtonLabel: "Send me the link",
      cancelButtonLabel: "Cancel",
      errorApiFailedMessage: "We could not send the link. Please try again.",
      identifier: emailField,
    },
  },
};
