/*
 * Creates the component for a single field of the password reset form, with its own CSS block and
 * captcha action. `Identifier` is the one field name it knows.
 */
import { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { createSmallFormField } from "../small-form/createSmallFormField.tsx";
import { getIdentifierField } from "../small-form/memberIdentifier.ts";

/** One field of the form that requests a new password. */
export const WexelMemberPasswordResetCreateFormFieldComponent = createSmallFormField({
  displayName: "MemberPasswordResetCreateFormField",
  css: cssBlock("wx-member-password-reset-create-form-field"),
  captchaAction: CaptchaAction.ResetMemberPassword,
  // A function, so the factory decides when `getIdentifierField` runs.
  getFields: () => ({ Identifier: getIdentifierField() }),
});
