/*
 * Sample elements of the two password fields, keyed by a title; the test of `PasswordField` draws
 * two of them by these keys. The new password is held in state, so that one can type in the
 * sample.
 */
import { useState } from "react";
import { defaultPasswordRules } from "../../frame/settings/fieldValidation.ts";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { CurrentPasswordField } from "./CurrentPasswordField.tsx";
import { PasswordField } from "./PasswordField.tsx";

const passwordConfig = {
  type: "Password",
  required: true,
  maxLength: 64,
  rules: defaultPasswordRules,
} as const;

/**
 * The `value` prop only fills the state at the first render. If the mounted component is drawn
 * again with another `value`, the typed password stays.
 */
const NewPassword = (props: Omit<FieldControlProps<string>, "displayText">) => {
  const [password, setPassword] = useState(props.value ?? "");
  return (
    <PasswordField
      {...props}
      displayText={{ label: "New password" }}
      validationConfig={passwordConfig}
      value={password}
      onChangeValue={setPassword}
    />
  );
};

export const passwordFieldExamples = {
  "New password": <NewPassword id="new-password" />,
  "New password, with an error": (
    <NewPassword id="refused-password" value="abcdefg1" error="Uppercase letter" />
  ),
  "Current password": (
    <CurrentPasswordField
      id="current-password"
      displayText={{ label: "Password", requiredMessage: "Please enter your password." }}
      error="Required"
    />
  ),
};
