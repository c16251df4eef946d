/*
 * Joins a label, an input and a message into one text field. The error becomes a help text, which
 * goes to the validation, the input and the surrounding Field alike. The text typed passes through
 * useTypedText, so the form gets it trimmed while the input shows it as typed.
 */
import { useRef } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useUlkContext } from "../../frame/useUlkContext.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import {
  EmailSuggestionAction,
  getEmailSuggestionMessage,
  getValidationErrorMessage,
} from "../field/getValidationErrorMessage.ts";
import { inputPropsFromField } from "../field/inputPropsFromField.ts";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { Input } from "./Input.tsx";
import type { InputHandle, InputProps } from "./InputProps.ts";
import { useTypedText } from "./useTypedText.ts";
import type { TypedTextProps } from "./useTypedText.ts";

export type InputFieldProps = FieldControlProps<string> &
  TypedTextProps &
  Pick<InputProps, "type" | "inputMode" | "mask" | "autoCompleteType" | "onKeyDown">;

const css = cssBlock("wx-input-field");

/** A text field with one line. For misspelt e-mail addresses it suggests a correction. */
export const InputField = (props: InputFieldProps) => {
  const { error, displayText, validationConfig } = props;
  const { i18n, displayText: texts } = useUlkContext();
  const input = useRef<InputHandle>(null);

  // Only e-mail fields can have a suggestion. It comes before the ordinary message, which is used
  // when this is undefined.
  const suggestion =
    validationConfig?.type === "Email"
      ? getEmailSuggestionMessage(error, texts.form.emailSuggestionFormat)
      : undefined;
  const helpText =
    suggestion ?? getValidationErrorMessage(error, displayText, i18n, validationConfig);
  const validation = useFieldValidation({ ...props, helpText });
  // Wraps the change handler made from the field's props: "Mira " is reported as "Mira", but the
  // space stays visible.
  const inputProps = useTypedText(inputPropsFromField(props, validation, helpText));

  // Takes the same way as typing, so the remembered text and the form's value change together.
  const acceptSuggestion = () => {
    // Errors can also be plain strings such as "Required", which carry no address.
    const address = typeof error === "object" ? error.value : undefined;
    inputProps.onChangeValue(address ?? "");
    // Brings the guest back from the message to the text.
    input.current?.focus();
  };
  const internalActions = [
    { name: EmailSuggestionAction.AcceptEmailSuggestion, action: acceptSuggestion },
  ];
  return (
    <Field {...getCommonFieldProps(props, css, helpText)} internalActions={internalActions}>
      <Input {...inputProps} ref={input} />
    </Field>
  );
};
InputField.displayName = "InputField";
