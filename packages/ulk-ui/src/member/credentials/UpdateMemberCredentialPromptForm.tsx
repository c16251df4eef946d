/*
 * Shows one credential of the member in a disabled input, with a button whose click is left to the
 * app. The fieldToUpdate prop selects the label, input type and value, and the defaults depend on
 * it too, so they are computed from the given props instead of being a fixed object. The
 * credentials come from the account store and not from the member context, so the component also
 * works outside a MemberContext.
 */
import { observer } from "mobx-react-lite";
import { getMember } from "ulk-domain/member/account";
import { validators } from "ulk-domain/validation";
import type { CheckedBy } from "ulk-domain/validation";
import { Button } from "../../basics/button/Button.tsx";
import { publicComponent } from "../../basics/public-component/publicComponent.tsx";
import { Field } from "../../forms/field/Field.tsx";
import { fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import { Input } from "../../forms/input/Input.tsx";
import { InputType } from "../../forms/input/InputType.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { sizeSchema } from "../../frame/propChecks.ts";
import { textsSchema } from "../../frame/settings/textsSchema.ts";
import { ButtonColor, Size } from "../../frame/vocabulary.ts";
import "./UpdateMemberCredentialPromptForm.css";

/** What a member signs in with, and can change. */
export const MemberCredentialField = {
  Password: "Password",
  Email: "Email",
  Username: "Username",
} as const;
/**
 * Shares its name with the constant above, so one import serves as both value and type.
 */
export type MemberCredentialField = keyof typeof MemberCredentialField;

/**
 * The Record type makes the compiler demand a label for a newly added field.
 */
const labels: Record<MemberCredentialField, string> = {
  Password: "Password",
  Email: "Email address",
  Username: "Username",
};

/**
 * Gets the props as the app gave them, before they can be relied on, hence the unknown type of the
 * field.
 */
const getDefaults = (given: object) => {
  const { fieldToUpdate } = given as { fieldToUpdate?: unknown };
  // Looks at own keys only, so that an inherited name such as "toString" doesn't count as a field.
  // A missing prop becomes the text "undefined", which isn't a key either.
  const isKnown = Object.hasOwn(labels, String(fieldToUpdate));
  // An unknown field gets the e-mail defaults, so computing them doesn't fail; the component
  // itself refuses such a field.
  const field = isKnown ? (fieldToUpdate as MemberCredentialField) : MemberCredentialField.Email;
  const actionButton = { size: Size.Small };
  return {
    config:
      field === MemberCredentialField.Password
        ? { actionButton, maskedPasswordLength: 10 }
        : { actionButton },
    displayText: { fieldLabel: labels[field], actionButtonLabel: "Change" },
    events: {},
  };
};

const { fn, number, object, oneOf, optional } = validators;

/**
 * The password length is optional because the defaults supply it for the Password field alone.
 */
const schema = object({
  fieldToUpdate: oneOf(MemberCredentialField),
  config: object({
    actionButton: object({ size: sizeSchema }),
    /** How many dots stand for the password. */
    maskedPasswordLength: optional(number({ min: 1 })),
  }),
  displayText: textsSchema({ fieldLabel: "", actionButtonLabel: "" }),
  events: object({ onActionButtonClicked: optional(fn()) }),
});

const css = cssBlock("wx-update-member-credential-prompt-form");

/**
 * Its keys are also the list of fields that the component accepts.
 */
const inputTypes: Record<MemberCredentialField, InputType> = {
  Password: InputType.Password,
  Email: InputType.Email,
  Username: InputType.Text,
};

/** Shows what the member signs in with, beside a button to change it. */
export const UpdateMemberCredentialPromptForm = observer((props: CheckedBy<typeof schema>) => {
  const { fieldToUpdate, config, displayText, events } = props;
  // Checks at runtime what the type promises, since apps may pass another name from plain
  // JavaScript.
  if (!Object.hasOwn(inputTypes, fieldToUpdate))
    throw new UnsupportedFieldNameError("UpdateMemberCredentialPromptFormField", fieldToUpdate);
  const credentials = getMember()?.credentials;
  const values: Record<MemberCredentialField, string | null | undefined> = {
    Password: ".".repeat(config.maskedPasswordLength ?? 0),
    Email: credentials?.email,
    Username: credentials?.username,
  };
  // The same ID goes to the field and its input, which ties the label to the input.
  const id = fieldInputClassName(css, fieldToUpdate);
  return (
    // Other groups have a button with the same label.
    <div className={css.block()} role="group" aria-label={displayText.fieldLabel}>
      <Field id={id} className={css.element("field")} label={displayText.fieldLabel}>
        <Input
          id={id}
          type={inputTypes[fieldToUpdate]}
          value={values[fieldToUpdate] ?? ""}
          disabled
        />
      </Field>
      <Button
        className={css.element("action-button")}
        color={ButtonColor.Tertiary}
        size={config.actionButton.size}
        label={displayText.actionButtonLabel}
        onClick={events.onActionButtonClicked}
      />
    </div>
  );
});
UpdateMemberCredentialPromptForm.displayName = "UpdateMemberCredentialPromptForm";

export const WexelUpdateMemberCredentialPromptFormComponent = publicComponent(
  UpdateMemberCredentialPromptForm,
  getDefaults,
  schema,
);
