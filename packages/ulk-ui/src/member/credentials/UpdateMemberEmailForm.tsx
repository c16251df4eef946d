/*
 * Lets a member change their e-mail address after entering their current password. The generic
 * SmallForm does the work, and this code supplies what is particular to the address: start values,
 * validation, texts, the request and the error that belongs to one field. The field components are
 * passed as children and store their input under the keys of the start values.
 */
import { observer } from "mobx-react-lite";
import { MemberErrorCode } from "ulk-domain/errors";
import { updateMemberEmail } from "ulk-domain/member/account";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { formConfigDefaults } from "../../forms/form/formConfig.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import {
  requiredEmailFieldValidationSchema,
  requiredTextFieldValidationSchema,
} from "../../frame/settings/fieldValidationSchemas.ts";
import { SmallForm } from "../small-form/SmallForm.tsx";
import {
  currentPasswordValidation,
  smallFormDefaults,
  smallFormSchema,
} from "../small-form/smallFormProps.ts";
import { useSmallForm } from "../small-form/useSmallForm.ts";

/**
 * Used twice below, as default texts and in the schema, so a text added here reaches both. The
 * unknown-error text claims neither success nor failure, because without an answer the change may
 * have happened.
 */
const messages = {
  updateEmailSuccessfulMessage: "Your email address has been updated.",
  updateEmailFailedMessage: "Failed to update your email.",
  errorUnknownMessage:
    "We got no answer, so we don't know whether your email was changed. Please try again.",
  errorInvalidCurrentPasswordMessage: "The password you entered is incorrect.",
  errorEmailAlreadyRegisteredMessage: "This email is already registered!",
};

/**
 * The keys after the spread replace shared ones of the same name as a whole, without merging them.
 * The const assertion keeps "Email" a literal type instead of a plain string.
 */
const defaults = {
  ...smallFormDefaults,
  config: {
    ...formConfigDefaults,
    validation: {
      email: { type: "Email", required: true },
      currentPassword: currentPasswordValidation,
    },
  },
  displayText: { submitButtonLabel: "Update email", cancelButtonLabel: "Cancel", ...messages },
} as const;

/**
 * Its keys must match the data keys of the fields in credentialFields.tsx. The schema and the form
 * both start from it.
 */
const noData = { email: "", currentPassword: "" };

const schema = smallFormSchema(
  noData,
  { email: requiredEmailFieldValidationSchema, currentPassword: requiredTextFieldValidationSchema },
  messages,
);

const css = cssBlock("wx-update-member-email-form");

/** Changes the address that the member gets mail at, and may sign in with. */
export const UpdateMemberEmailForm = observer((props: CheckedBy<typeof schema>) => {
  // An address that is already taken is reported at the e-mail field through fieldErrors, where
  // the member can correct it.
  const { config, displayText } = props;
  return (
    <SmallForm
      {...props}
      form={useSmallForm(noData, config.validation)}
      className={css.block()}
      submit={updateMemberEmail}
      success={{
        id: "update-email-success-submit",
        text: displayText.updateEmailSuccessfulMessage,
      }}
      getFailure={() => ({
        id: "update-member-email-form-error-failed-to-update-email",
        text: displayText.updateEmailFailedMessage,
      })}
      fieldErrors={{
        [MemberErrorCode.EmailAlreadyRegistered]: {
          email: displayText.errorEmailAlreadyRegisteredMessage,
        },
      }}
    />
  );
});
UpdateMemberEmailForm.displayName = "UpdateMemberEmailForm";

export const WexelUpdateMemberEmailFormComponent = publicComponent(
  UpdateMemberEmailForm,
  defaults,
  schema,
);
