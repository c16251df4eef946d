/*
 * Builds the texts for changing a member's details, email, username and password, and for deleting
 * the account. Field labels and messages come from `memberFields.ts`, so an edit there changes
 * these forms as well. Small shared objects are spread into the forms, and keys written after a
 * spread replace those it brought in. The work is done once, when the module loads, and the result
 * is plain data.
 */
import { currentPasswordField, emailField, memberFields, usernameField } from "./memberFields.ts";

/**
 * Spread into the email, username and password forms and, through `deletionTexts`, into both
 * deletion entries, so a wrong password reads the same in these places. The key must keep its
 * name, since the spread copies it as it is.
 */
const wrongPassword = { errorInvalidCurrentPasswordMessage: "This is not your password." };

/**
 * Returns a new object per call, so the three prompts share the "Save" label but no object.
 * `credentialPrompt("Change email")` gives `{ heading: "Change email", submitButtonLabel: "Save"
 * }`.
 */
const credentialPrompt = (heading: string) => ({ heading, submitButtonLabel: "Save" });

/**
 * Common to `deleteMemberButton` and `deleteMemberForm`; a change here reaches both.
 * `errorUnknownMessage` is kept apart from `deleteMemberFailedMessage` because without an answer
 * the account may already be gone, and the text must not claim that it still exists.
 */
const deletionTexts = {
  submitButtonLabel: "Delete account",
  cancelButtonLabel: "Keep my account",
  deleteMemberSucceededMessage: "Your account will be deleted. Thank you for coming.",
  deleteMemberFailedMessage: "We could not delete your account. Try again, or ask at the cinema.",
  errorUnknownMessage:
    "We got no answer, so we don't know whether your account was deleted. Please try again. If you can't sign in any more, it is gone.",
  ...wrongPassword,
};

/**
 * In `updateEmailForm` and `updateUsernameForm` the new `label` has to follow the spread: `{
 * ...emailField, label: "New email" }` keeps the messages of `emailField` but not its label
 * "Email", which would win if the order were turned round. `memberFields` is spread straight into
 * `updateMemberDetailsForm`, so its fields sit beside the button labels, and a field with the name
 * of an earlier key would replace it. `deleteMemberForm` picks just the label and the required
 * message of the password field.
 */
export const memberDetails = {
  pages: {
    updateMemberDetails: {
      updateMemberCredentialFormsHeading: "How you sign in",
    },
  },
  components: {
    updateMemberEmailPromptForm: credentialPrompt("Change email"),
    updateMemberPasswordPromptForm: credentialPrompt("Change password"),
    updateMemberUsernamePromptForm: credentialPrompt("Change username"),
  },
  omnichannel: {
    updateMemberDetailsForm: {
      cancelButtonLabel: "Cancel",
      formSubmittedMessage: "Your details are saved.",
      errorFailedToSaveTitle: "We could not save your details",
      errorFailedToSaveMessage: "What you entered is still here. Please try again.",
      ...memberFields,
    },
    updateMemberCredentialPromptForm: {
      email: { fieldLabel: "Email", actionButtonLabel: "Change" },
      password: { fieldLabel: "Password", actionButtonLabel: "Change" },
      username: { fieldLabel: "Username", actionButtonLabel: "Change" },
    },
    updateEmailForm: {
      submitButtonLabel: "Save",
      cancelButtonLabel: "Cancel",
      updateEmailSuccessfulMessage: "Your email is changed. Sign in with it from now on.",
      updateEmailFailedMessage: "We could not change your email. Please try again.",
      errorUnknownMessage:
        "We got no answer, so we don't know whether your email was changed. Please try again.",
      errorEmailAlreadyRegisteredMessage: "This email has an account already.",
      ...wrongPassword,
      email: { ...emailField, label: "New email" },
      currentPassword: currentPasswordField,
    },
    updateUsernameForm: {
      submitButtonLabel: "Save",
      cancelButtonLabel: "Cancel",
      updateUsernameSuccessfulMessage: "Your username is changed.",
      updateUsernameFailedMessage: "We could not change your username. Please try again.",
      errorUnknownMessage:
        "We got no answer, so we don't know whether your username was changed. Please try again.",
      errorUsernameAlreadyRegisteredMessage: "This username is taken.",
      ...wrongPassword,
      username: { ...usernameField, label: "New username" },
      currentPassword: currentPasswordField,
    },
    updatePasswordForm: {
      submitButtonLabel: "Save",
      cancelButtonLabel: "Cancel",
      updatePasswordSuccessfulMessage: "Your password is changed.",
      updatePasswordFailedMessage: "We could not change your password. Please try again.",
      errorUnknownMessage:
        "We got no answer, so we don't know whether your password was changed. Sign in with the new one next time, and with the old one if that fails.",
      ...wrongPassword,
      currentPassword: currentPasswordField,
      password: { label: "New password" },
    },
    deleteMemberButton: {
      ...deletionTexts,
      label: "Delete account",
      modalHeading: "Delete account",
      memberWithSubscriptionMessage:
        "You have a subscription with us. Please ask us to end it before you delete your account.",
      memberWithoutSubscriptionMessage:
        "We sign you out now and delete your account within 24 hours. Bookings you still have can then no longer be opened here.",
      dismissButtonLabel: "Ok",
    },
    deleteMemberForm: {
      ...deletionTexts,
      currentPassword: {
        label: currentPasswordField.label,
        requiredMessage: currentPasswordField.requiredMessage,
      },
    },
  },
};
