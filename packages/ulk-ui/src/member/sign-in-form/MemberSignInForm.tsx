/*
 * Signs a member in with an email or username and a password. The form starts from empty data,
 * checks that the configured identifier is filled in, and hands the data to `signIn`, which turns
 * it into the token request. An error goes through `getFailure`, which picks the notification's id
 * and text. The public component at the end wraps the form with its defaults and the schema that
 * checks its props.
 */
import { observer } from "mobx-react-lite";
import { configurationSettings, MemberIdentifier } from "ulk-domain/configuration";
import { MemberError, MemberErrorCode } from "ulk-domain/errors";
import { signInMember } from "ulk-domain/member/session";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { formConfigDefaults } from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import {
  otherFieldValidationSchema,
  requiredTextFieldValidationSchema,
} from "../../frame/settings/fieldValidationSchemas.ts";
import { Size } from "../../frame/vocabulary.ts";
import {
  emptyIdentifiers,
  identifierValidationChecks,
  identifierValidationDefaults,
  requireIdentifier,
  useLastValidatedEmail,
} from "../small-form/memberIdentifier.ts";
import { SmallForm } from "../small-form/SmallForm.tsx";
import {
  currentPasswordValidation,
  smallFormDefaults,
  smallFormSchema,
} from "../small-form/smallFormProps.ts";
import { useSmallForm } from "../small-form/useSmallForm.ts";

/**
 * Used both in the default texts and in the schema, so a message added here reaches both.
 */
const messages = {
  errorApiIncorrectSignInCredentialsMessage: "The credentials you entered are incorrect.",
  errorApiMemberLockedMessage:
    "Your account has been temporarily locked due to too many failed sign in attempts. Please try again later or reset your password.",
  errorApiFailedSignInMessage: "Sign in failed, please try again.",
};

/**
 * Starts from the defaults shared by the small forms and replaces `config` and `displayText` as a
 * whole, so whatever either needs has to be listed here.
 */
export const memberSignInFormDefaults = {
  ...smallFormDefaults,
  config: {
    submitButton: { ...formConfigDefaults.submitButton, size: Size.Large },
    cancelButton: { ...formConfigDefaults.cancelButton, show: false },
    validation: {
      ...identifierValidationDefaults,
      password: currentPasswordValidation,
      remember: { type: "Other", required: false },
    },
  },
  displayText: { submitButtonLabel: "Sign in", cancelButtonLabel: "Cancel", ...messages },
} as const;

/**
 * Serves as the initial data, as the source of the data's type and as input to the schema. The
 * fields find their values by these keys.
 */
const noCredentials = { ...emptyIdentifiers, password: "", remember: false };
type SignInFormData = typeof noCredentials;
export type MemberSignInFormHandle = FormHandle<SignInFormData>;

const schema = smallFormSchema(
  noCredentials,
  {
    ...identifierValidationChecks,
    password: requiredTextFieldValidationSchema,
    remember: otherFieldValidationSchema,
  },
  messages,
);

const css = cssBlock("wx-member-sign-in-form");

/**
 * Builds the request from the form data, which always holds both identifiers. With Username, club
 * 1 and enforcement on, the request has `username`, `password`, `remember`, `club_id` 1 and
 * `grant_type`, and no `email`.
 */
const signIn = (formData: SignInFormData, captchaResponse?: string) => {
  const { email, username, ...others } = formData;
  // Read at each submit and not when the module loads, so changed settings take effect.
  const { authentication } = configurationSettings.data.loyalty;
  const { memberIdentifier, clubId, enforceClubIdOnSignIn } = authentication;
  // Spreading false adds nothing, so `club_id` is left out unless it is enforced and set. The
  // comparison with undefined lets a club ID of 0 through.
  const request = {
    ...others,
    ...(memberIdentifier === MemberIdentifier.Email ? { email } : { username }),
    ...(enforceClubIdOnSignIn && clubId !== undefined && { club_id: clubId }),
    grant_type: "password",
  } as const;
  return signInMember(request, captchaResponse);
};

/**
 * Turns whatever `signIn` threw into a notification. The ids are what the tests look for, while
 * the texts can be replaced through `displayText`.
 */
const getFailure = (error: unknown, displayText: typeof messages) => {
  // Anything but a MemberError leaves the code undefined and so ends in the general message.
  const code = error instanceof MemberError ? error.errorCode : undefined;
  if (code === MemberErrorCode.InvalidCredentials)
    return {
      id: "member-sign-in-form-error-invalid-credentials",
      text: displayText.errorApiIncorrectSignInCredentialsMessage,
    };
  if (code === MemberErrorCode.MemberLocked)
    return {
      id: "member-sign-in-form-error-member-locked",
      text: displayText.errorApiMemberLockedMessage,
    };
  return {
    id: "member-sign-in-form-error-failed-to-submit",
    text: displayText.errorApiFailedSignInMessage,
  };
};

/** Signs a member in. What follows is up to `onAfterSuccessfulSubmit`. */
export const MemberSignInForm = observer((props: CheckedBy<typeof schema>) => {
  // The extra check is built from the validation config in the props, which says how the
  // identifiers are validated.
  const form = useSmallForm(noCredentials, requireIdentifier(props.config.validation));
  // Needs the form's setter, so it has to come after `useSmallForm`.
  useLastValidatedEmail(form.setFormData);
  return (
    <SmallForm
      {...props}
      form={form}
      className={css.block()}
      submit={signIn}
      getFailure={(error) => getFailure(error, props.displayText)}
    />
  );
});
MemberSignInForm.displayName = "MemberSignInForm";

/**
 * This wrapped version is the one to place on a page; the plain form above expects props that are
 * already complete and checked.
 */
export const WexelMemberSignInFormComponent = publicComponent(
  MemberSignInForm,
  memberSignInFormDefaults,
  schema,
);
