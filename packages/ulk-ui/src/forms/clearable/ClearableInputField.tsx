/*
 * Connects the clearable input to a field. `useTextField` splits the props into those for the
 * `Field` around it and those for the input, which pass through `useTypedText` on their way to
 * `ClearableInput`.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { Field } from "../field/Field.tsx";
import { useTextField } from "../field/useTextField.ts";
import type { InputFieldProps } from "../input/InputField.tsx";
import { useTypedText } from "../input/useTypedText.ts";
import { ClearableInput } from "./ClearableInput.tsx";

const css = cssBlock("wx-clearable-input-field");

export const ClearableInputField = (props: InputFieldProps) => {
  const { fieldProps, inputProps } = useTextField(props, css);
  return (
    <Field {...fieldProps}>
      <ClearableInput {...useTypedText(inputProps)} />
    </Field>
  );
};
ClearableInputField.displayName = "ClearableInputField";
