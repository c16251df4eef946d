import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import { getValidationErrorMessage } from "../field/getValidationErrorMessage.ts";
import { inputPropsFromField } from "../field/inputPropsFromField.ts";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { TextArea } from "./TextArea.tsx";
import type { TextAreaProps } from "./TextArea.tsx";

export type TextAreaFieldProps = FieldControlProps<string> &
  Pick<TextAreaProps, "rows" | "columns" | "textAreaRef">;

const css = cssBlock("wx-text-area-field");

/** Several lines of text in a form. */
export const TextAreaField = (props: TextAreaFieldProps) => {
  const { error, displayText, validationConfig } = props;
  const helpText = getValidationErrorMessage(error, displayText, useI18n(), validationConfig);
  const validation = useFieldValidation({ ...props, helpText });
  return (
    <Field {...getCommonFieldProps(props, css, helpText)}>
      <TextArea {...inputPropsFromField(props, validation, helpText)} />
    </Field>
  );
};
TextAreaField.displayName = "TextAreaField";
