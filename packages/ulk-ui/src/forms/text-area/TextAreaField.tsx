/*
 * Joins the shared logic of text fields to the box with several lines. `useTextField` splits the
 * props into those for the surrounding `Field` and those for the `TextArea` in it, and both sets
 * are passed on unchanged.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { useTextField } from "../field/useTextField.ts";
import { TextArea } from "./TextArea.tsx";
import type { TextAreaProps } from "./TextArea.tsx";

export type TextAreaFieldProps = FieldControlProps<string> &
  Pick<TextAreaProps, "rows" | "columns" | "textAreaRef">;

const css = cssBlock("wx-text-area-field");

/** A text field with several lines. */
export const TextAreaField = (props: TextAreaFieldProps) => {
  const { fieldProps, inputProps } = useTextField(props, css);
  return (
    <Field {...fieldProps}>
      <TextArea {...inputProps} />
    </Field>
  );
};
TextAreaField.displayName = "TextAreaField";
