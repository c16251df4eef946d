/*
 * Builds the field component for the delete form from a table that maps each field name to its
 * control, texts and place in the form's data.
 */
import { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { createSmallFormField } from "../small-form/createSmallFormField.tsx";
import { CurrentPasswordControl } from "../small-form/smallFormControls.tsx";

/** One field of the form that deletes the account. */
export const WexelDeleteMemberFormFieldComponent = createSmallFormField({
  displayName: "DeleteMemberFormField",
  css: cssBlock("wx-delete-member-form-field"),
  captchaAction: CaptchaAction.UpdateMemberPassword,
  // The data key has to match the key in the form's empty data, which is also the one its
  // validation uses.
  getFields: () => ({
    CurrentPassword: {
      dataKey: "currentPassword",
      Control: CurrentPasswordControl,
      displayText: { label: "Password", requiredMessage: "Password is required." },
    },
  }),
});
