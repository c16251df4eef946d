import { observer } from "mobx-react-lite";
import { MemberErrorCode } from "ulk-domain/errors";
import { updateMemberUsername } from "ulk-domain/member/account";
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

const messages = {
  updateUsernameSuccessfulMessage: "Your username has been updated.",
  updateUsernameFailedMessage: "Failed to update your username.",
  errorInvalidCurrentPasswordMessage: "The password you entered is incorrect.",
  errorUsernameAlreadyRegisteredMessage: "This username is already registered!",
};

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

const noData = { username: "", currentPassword: "" };

const { object } = validators;

const schema = object({
  ...smallFormChecks,
  config: object({
    ...formConfigSchema,
    validation: object({
      username: requiredTextFieldValidationSchema,
      currentPassword: requiredTextFieldValidationSchema,
    }),
  }),
  displayText: textsSchema(messages, formDisplayTextSchema),
  ref: smallFormRefSchema<typeof noData>(),
});

const css = cssBlock("wx-update-member-username-form");

/** Changes the name that the member may sign in with. */
export const UpdateMemberUsernameForm = observer((props: CheckedBy<typeof schema>) => {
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
        [MemberErrorCode.InvalidCurrentPassword]: {
          currentPassword: displayText.errorInvalidCurrentPasswordMessage,
        },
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
