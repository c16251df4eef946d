/*
 * Lets a member ask for instructions to set a new password. `useSmallForm` holds the identifiers
 * and the language tag, `SmallForm` draws them and is given `createMemberPasswordResetCode` to
 * submit them, and a failure is turned into one configurable text. The defaults and the schema are
 * both built on the shared ones for small forms.
 */
import { observer } from "mobx-react-lite";
import { getLanguageTag } from "ulk-domain/language";
import { createMemberPasswordResetCode } from "ulk-domain/member/account";
import type { CheckedBy } from "ulk-domain/validation";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { formConfigDefaults } from "../../forms/form/formConfig.ts";
import type { FormHandle } from "../../forms/form/FormProps.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { Size } from "../../frame/vocabulary.ts";
import {
  emptyIdentifiers,
  identifierValidationChecks,
  identifierValidationDefaults,
  requireIdentifier,
  useLastValidatedEmail,
} from "../small-form/memberIdentifier.ts";
import { SmallForm } from "../small-form/SmallForm.tsx";
import { smallFormDefaults, smallFormSchema } from "../small-form/smallFormProps.ts";
import { useSmallForm } from "../small-form/useSmallForm.ts";

/**
 * Used twice, in the default texts and in the schema, so a message added here reaches both.
 */
const messages = {
  errorApiFailedMessage: "Failed to send reset instructions, please try again.",
};

/**
 * The spread is shallow: `config` and `displayText` replace those of `smallFormDefaults` as a
 * whole, so whatever is needed from there must be listed again. The cancel button is hidden but
 * keeps a label for pages that show it.
 */
const defaults = {
  ...smallFormDefaults,
  config: {
    submitButton: { ...formConfigDefaults.submitButton, size: Size.Large },
    cancelButton: { ...formConfigDefaults.cancelButton, show: false },
    validation: identifierValidationDefaults,
  },
  displayText: {
    submitButtonLabel: "Send reset instructions",
    cancelButtonLabel: "Cancel",
    ...messages,
  },
};

/** The instructions come in the language in which the form was opened. */
const getEmptyData = () => ({ ...emptyIdentifiers, languageTag: getLanguageTag() ?? "" });
/**
 * Derived from the empty data, so a field added there is part of the handle's type too.
 */
export type MemberPasswordResetCreateFormHandle = FormHandle<ReturnType<typeof getEmptyData>>;

const schema = smallFormSchema(getEmptyData, identifierValidationChecks, messages);

const css = cssBlock("wx-member-password-reset-create-form");

/** Sends a member the instructions for a new password. */
export const MemberPasswordResetCreateForm = observer((props: CheckedBy<typeof schema>) => {
  // Gets the function itself, not its result, because the language is to be read for each form and
  // not once when the module loads.
  const form = useSmallForm(getEmptyData, requireIdentifier(props.config.validation));
  useLastValidatedEmail(form.setFormData);
  return (
    <SmallForm
      {...props}
      form={form}
      className={css.block()}
      submit={createMemberPasswordResetCode}
      getFailure={() => ({
        id: "password-reset-create-error-failed-to-submit",
        text: props.displayText.errorApiFailedMessage,
      })}
    />
  );
});
MemberPasswordResetCreateForm.displayName = "MemberPasswordResetCreateForm";

export const WexelMemberPasswordResetCreateFormComponent = publicComponent(
  MemberPasswordResetCreateForm,
  defaults,
  schema,
);
