/*
 * Defines the fields that can stand inside the sign-in form, by mapping each public name to a data
 * key, a control and default texts. The shared factory does the drawing.
 */
import { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { createSmallFormField } from "../small-form/createSmallFormField.tsx";
import { getIdentifierField } from "../small-form/memberIdentifier.ts";
import { CheckboxControl, CurrentPasswordControl } from "../small-form/smallFormControls.tsx";

/** One field of the sign-in form. */
export const WexelMemberSignInFormFieldComponent = createSmallFormField({
  displayName: "MemberSignInFormField",
  css: cssBlock("wx-member-sign-in-form-field"),
  captchaAction: CaptchaAction.MemberSignIn,
  // A function, so the identifier field is looked up when the fields are needed, not when the
  // module loads. Each `dataKey` has to be a key of the form's data.
  getFields: () => ({
    Identifier: getIdentifierField(),
    Password: {
      dataKey: "password",
      Control: CurrentPasswordControl,
      displayText: { label: "Password", requiredMessage: "Password is required." },
    },
    Remember: {
      dataKey: "remember",
      Control: CheckboxControl,
      displayText: {
        label: "Keep me signed in",
        requiredMessage: "Keep me signed in is required.",
      },
    },
  }),
});
