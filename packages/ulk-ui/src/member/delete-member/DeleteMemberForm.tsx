/*
 * Asks for the current password, deletes the account with it and signs the member out shortly
 * afterwards. SmallForm runs the form and calls the submit function with the data and a captcha
 * response, if there is one; the texts for success and failure are handed to it as notifications.
 * The sign-out hangs on a timer outside the component, so it doesn't depend on the form still
 * being on the page. The messages, defaults and config checks are exported for the button that
 * shows this form in a dialog.
 */
import { observer } from "mobx-react-lite";
import { deleteMember } from "ulk-domain/member/account";
import { isMemberSignedIn, trySignMemberOut } from "ulk-domain/member/session";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import {
  formConfigDefaults,
  formConfigSchema,
  formDisplayTextSchema,
} from "../../forms/form/formConfig.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { requiredTextFieldValidationSchema } from "../../frame/settings/fieldValidationSchemas.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { SmallForm } from "../small-form/SmallForm.tsx";
import {
  currentPasswordValidation,
  smallFormChecks,
  smallFormDefaults,
  smallFormRefSchema,
} from "../small-form/smallFormProps.ts";
import { useSmallForm } from "../small-form/useSmallForm.ts";

/**
 * Only the texts for success and failure are read by name in this component. The others reach
 * SmallForm with the rest of the props.
 */
export const deleteMemberMessages = {
  deleteMemberFailedMessage: "Something went wrong. Please try again or contact the cinema.",
  errorUnknownMessage:
    "We got no answer, so we don't know whether your account was deleted. Please try again. If you can't sign in any more, it is gone.",
  errorInvalidCurrentPasswordMessage: "The password you entered is incorrect.",
  deleteMemberSucceededMessage: "Your account has been marked for deletion.",
};

/**
 * The config and texts here replace those of the small form as a whole, as a spread doesn't merge
 * nested objects.
 */
export const deleteMemberFormDefaults = {
  ...smallFormDefaults,
  config: {
    ...formConfigDefaults,
    validation: { currentPassword: currentPasswordValidation },
  },
  displayText: {
    submitButtonLabel: "Delete account",
    cancelButtonLabel: "Cancel",
    ...deleteMemberMessages,
  },
};

/**
 * The empty form, and also the source of the data's type for the submit function and the ref. A
 * new field starts here.
 */
const noData = { currentPassword: "" };

const { object } = validators;

/**
 * The button's schema spreads these checks too and adds its color and size.
 */
export const deleteMemberFormConfigChecks = {
  ...formConfigSchema,
  validation: object({ currentPassword: requiredTextFieldValidationSchema }),
};

const schema = object({
  ...smallFormChecks,
  config: object(deleteMemberFormConfigChecks),
  displayText: textsSchema(deleteMemberMessages, formDisplayTextSchema),
  ref: smallFormRefSchema<typeof noData>(),
});

const css = cssBlock("wx-delete-member-form");

/** In milliseconds: the member first reads that the account is gone. */
const signOutDelay = 2000;

/**
 * Resolves once the account is deleted, without waiting for the sign-out, so success can be
 * reported while the member is still signed in.
 */
const deleteAccount = async ({ currentPassword }: typeof noData, captchaResponse?: string) => {
  // If this rejects, nothing below runs: the member stays signed in, and the error goes to the
  // caller.
  await deleteMember(currentPassword, captchaResponse);
  // A late answer may have signed them out, and then the next one to sign in is somebody else.
  if (!isMemberSignedIn()) return;
  // Not cancelled when the form is closed, which it soon is.
  setTimeout(() => {
    // Asked again because the member may have signed out during the two seconds. Nobody awaits the
    // result, as the submit has long been finished.
    if (isMemberSignedIn()) void trySignMemberOut();
  }, signOutDelay);
};

/** Deletes the member's account, and signs them out. */
export const DeleteMemberForm = observer((props: CheckedBy<typeof schema>) => {
  const { config, displayText } = props;
  // The props are spread first, so the form, class name, submit function and messages set here win
  // over props of the same name.
  return (
    <SmallForm
      {...props}
      form={useSmallForm(noData, config.validation)}
      className={css.block()}
      submit={deleteAccount}
      success={{
        id: "delete-member-success-submit",
        text: displayText.deleteMemberSucceededMessage,
      }}
      getFailure={() => ({
        id: "delete-member-form-error-failed-to-delete-member",
        text: displayText.deleteMemberFailedMessage,
      })}
    />
  );
});
DeleteMemberForm.displayName = "DeleteMemberForm";

export const WexelDeleteMemberFormComponent = publicComponent(
  DeleteMemberForm,
  deleteMemberFormDefaults,
  schema,
);
