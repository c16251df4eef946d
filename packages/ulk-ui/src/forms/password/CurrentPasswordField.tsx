/*
 * Asks for an existing password. `useTextField` splits the field props into those of the frame and
 * those of the input. Unlike `PasswordField`, it shows no rules and leaves the help text as the
 * hook returns it.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { useTextField } from "../field/useTextField.ts";
import { AutoCompleteToken } from "../input/AutoCompleteToken.ts";
import { PasswordInput } from "./PasswordInput.tsx";

const css = cssBlock("wx-current-password-field");

export const CurrentPasswordField = (props: FieldControlProps<string>) => {
  const { fieldProps, inputProps } = useTextField(props, css);
  return (
    <Field {...fieldProps}>
      <PasswordInput {...inputProps} autoCompleteType={AutoCompleteToken.CurrentPassword} />
    </Field>
  );
};
CurrentPasswordField.displayName = "CurrentPasswordField";
