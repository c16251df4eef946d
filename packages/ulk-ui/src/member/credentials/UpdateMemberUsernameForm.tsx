/*
 * Lets a member change their username after entering their current password. SmallForm runs the
 * form, while the code here provides the start values, validation, texts and request. The same
 * data keys link the start values, the validation settings, the field errors and the field
 * components given as children, so a key has to be renamed in all of them together.
 */
import { observer } from "mobx-react-lite";
import { MemberErrorCode } from "ulk-domain/errors";
import { updateMemberUsername } from "ulk-domain/member/account";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { formConfigDefaults } from "../../forms/form/formConfig.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { requiredTextFieldValidationSchema } from "../../frame/settings/fieldValidationSchemas.ts";
import { SmallForm } from "../small-form/SmallForm.tsx";
import {
  currentPasswordValidation,
  smallFormDefaults,
  smallFormSchema,
} from "../small-form/smallFormProps.ts";
import { useSmallForm } from "../small-form/useSmallForm.ts";

/**
 * The schema and the defaults both take their texts from here. A lost answer leaves the result
 * open, which is why that text doesn't speak of a failure.
 */
const messages = {
  updateUsernameSuccessfulMessage: "Your username has been updated.",
  updateUsernameFailedMessage: "Failed to update your username.",
  errorUnknownMessage:
    "We got no answer, so we don't know whether your username was changed. Please try again.",
  errorInvalidCurrentPasswordMessage: "The password you entered is incorrect.",
  errorUsernameAlreadyRegisteredMessage: "This username is already registered!",
};

/**
 * Given settings replace the shared config and texts as a whole, so the common form settings are
 * spread in again. The const assertion keeps "Text" a literal type.
 */
const defaults = {
  ...smallFormDefaults,
  config: {
    ...formConfigDefaults,
    validation: {
      username: { type: "Text", required: true },
      currentPassword: currentPasswordValidation,
    },
  },
  displayText: { submitButtonLabel: "Update username", cancelButtonLabel: "Cancel", ...messages },
} as const;

/**
 * The empty strings are the form's start values, and the keys tell the schema which fields there
 * are.
 */
const noData = { username: "", currentPassword: "" };

/**
 * Both fields use the schema for required texts, whereas the e-mail form has a special one for its
 * address.
 */
const schema = smallFormSchema(
  noData,
  {
    username: requiredTextFieldValidationSchema,
    currentPassword: requiredTextFieldValidationSchema,
  },
  messages,
);

const css = cssBlock("wx-update-member-username-form");

/** Changes the name that the member may sign in with. */
export const UpdateMemberUsernameForm = observer((props: CheckedBy<typeof schema>) => {
  // A username that someone else has is shown as an error at the username field, not only as a
  // general failure.
  const { config, displayText } = props;
  return (
    <SmallForm
      {...props}
      form={useSmallForm(noData, config.validation)}
      className={css.block()}
      submit={updateMemberUsername}
      success={{
        id: "update-username-success-submit",
        text: displayText.updateUsernameSuccessfulMessage,
      }}
      getFailure={() => ({
        id: "update-username-error-failed-to-update-username",
        text: displayText.updateUsernameFailedMessage,
      })}
      fieldErrors={{
        [MemberErrorCode.UsernameAlreadyRegistered]: {
          username: displayText.errorUsernameAlreadyRegisteredMessage,
        },
      }}
    />
  );
});
UpdateMemberUsernameForm.displayName = "UpdateMemberUsernameForm";

export const WexelUpdateMemberUsernameFormComponent = publicComponent(
  UpdateMemberUsernameForm,
  defaults,
  schema,
);
