/*
 * Lets a member replace their password after entering the current one. It hands SmallForm its
 * start values, texts and request, as the e-mail and username forms do, but the rules for the new
 * password come from the app's configuration and not from this form's props. No field errors of
 * its own are passed on.
 */
import { observer } from "mobx-react-lite";
import { updateMemberPassword } from "ulk-domain/member/account";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { formConfigDefaults } from "../../forms/form/formConfig.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { requiredTextFieldValidationSchema } from "../../frame/settings/fieldValidationSchemas.ts";
import { useConfig } from "../../frame/useUlkContext.ts";
import { SmallForm } from "../small-form/SmallForm.tsx";
import {
  currentPasswordValidation,
  smallFormDefaults,
  smallFormSchema,
} from "../small-form/smallFormProps.ts";
import { useSmallForm } from "../small-form/useSmallForm.ts";

/**
 * Without an answer either password may be the valid one, so the unknown-error text tells the
 * member which to try first.
 */
const messages = {
  updatePasswordSuccessfulMessage: "Your password has been updated.",
  updatePasswordFailedMessage: "Failed to update your password.",
  errorUnknownMessage:
    "We got no answer, so we don't know whether your password was changed. Sign in with the new one next time, and with the old one if that fails.",
  errorInvalidCurrentPasswordMessage: "The current password you entered is incorrect.",
};

/**
 * There is no rule for the new password here, because the component adds it from the app's
 * configuration.
 */
const defaults = {
  ...smallFormDefaults,
  config: {
    ...formConfigDefaults,
    validation: { currentPassword: currentPasswordValidation },
  },
  displayText: { submitButtonLabel: "Update password", cancelButtonLabel: "Cancel", ...messages },
};

/**
 * Both keys are needed, although the validation settings of this form name only the current
 * password.
 */
const noData = { password: "", currentPassword: "" };

/** The new password follows the rules that all forms share. */
const schema = smallFormSchema(
  noData,
  { currentPassword: requiredTextFieldValidationSchema },
  messages,
);

const css = cssBlock("wx-update-member-password-form");

export const UpdateMemberPasswordForm = observer((props: CheckedBy<typeof schema>) => {
  const { config, displayText } = props;
  // Spread last into the validation below, so the shared rules win over a password entry in this
  // form's own settings. With rules that ask for a capital letter, "abcdefg1" is held back and
  // "Abcdefg1" is sent.
  const { password } = useConfig().form.fieldValidation;
  return (
    <SmallForm
      {...props}
      form={useSmallForm(noData, { ...config.validation, password })}
      className={css.block()}
      submit={updateMemberPassword}
      success={{
        id: "update-password-success-submit",
        text: displayText.updatePasswordSuccessfulMessage,
      }}
      getFailure={() => ({
        id: "update-member-password-form-error-failed-to-update-password",
        text: displayText.updatePasswordFailedMessage,
      })}
    />
  );
});
UpdateMemberPasswordForm.displayName = "UpdateMemberPasswordForm";

export const WexelUpdateMemberPasswordFormComponent = publicComponent(
  UpdateMemberPasswordForm,
  defaults,
  schema,
);
