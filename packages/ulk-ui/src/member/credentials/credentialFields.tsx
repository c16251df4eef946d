/*
 * Defines the fields that go inside the e-mail, username and password forms. An app picks a field
 * by name, such as "CurrentPassword", and the definition behind it says which control to draw and
 * under which data key the form keeps the input. Each form has its own component, with its own
 * styles and captcha action.
 */
import { CaptchaAction } from "../../forms/captcha/CaptchaWidgetProps.ts";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { textsOfField } from "../details-form/memberFormTexts.ts";
import { createSmallFormField } from "../small-form/createSmallFormField.tsx";
import type { SmallFormField } from "../small-form/createSmallFormField.tsx";
import {
  CurrentPasswordControl,
  EmailControl,
  NewPasswordControl,
  TextControl,
} from "../small-form/smallFormControls.tsx";

/**
 * Shared by the three forms, which differ only in the wording. The data key must stay the one that
 * their start values use.
 */
const currentPassword = (label: string, word: string): SmallFormField => ({
  dataKey: "currentPassword",
  Control: CurrentPasswordControl,
  displayText: textsOfField(label, word),
});

/** One field of the form for a new e-mail address. */
export const WexelUpdateMemberEmailFormFieldComponent = createSmallFormField({
  displayName: "UpdateMemberEmailFormField",
  css: cssBlock("wx-update-member-email-form-field"),
  captchaAction: CaptchaAction.UpdateMemberEmail,
  // Autocompletion is off for the address, since the browser would tend to offer the old one.
  getFields: () => ({
    Email: {
      dataKey: "email",
      Control: EmailControl,
      displayText: textsOfField("Email", "email address"),
      autoCompleteType: AutoCompleteToken.Off,
    },
    CurrentPassword: currentPassword("Password", "password"),
  }),
});

/** One field of the form for a new username. */
export const WexelUpdateMemberUsernameFormFieldComponent = createSmallFormField({
  displayName: "UpdateMemberUsernameFormField",
  css: cssBlock("wx-update-member-username-form-field"),
  captchaAction: CaptchaAction.UpdateMemberUsername,
  // The outer keys are the names an app passes, and the data keys are those of the form's start
  // values.
  getFields: () => ({
    Username: {
      dataKey: "username",
      Control: TextControl,
      displayText: textsOfField("Username", "username"),
      autoCompleteType: AutoCompleteToken.Off,
    },
    CurrentPassword: currentPassword("Password", "password"),
  }),
});

/** One field of the form for a new password. */
export const WexelUpdateMemberPasswordFormFieldComponent = createSmallFormField({
  displayName: "UpdateMemberPasswordFormField",
  css: cssBlock("wx-update-member-password-form-field"),
  captchaAction: CaptchaAction.UpdateMemberPassword,
  // Here the label says "Current password", to tell it from the new one beside it.
  getFields: () => ({
    CurrentPassword: currentPassword("Current password", "current password"),
    Password: {
      dataKey: "password",
      Control: NewPasswordControl,
      displayText: { label: "New password" },
    },
  }),
});
