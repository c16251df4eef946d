/*
 * Connects the shared inputs to the small form around them. Each control hands its props to one
 * hook, which reads the form from context and returns what an input needs for the given data key;
 * the control spreads that into its input. No value is kept here: a change goes to the form's
 * `onChange`, and the value shown is read from the form's data.
 */
import { CheckboxField } from "../../forms/checkbox/CheckboxField.tsx";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import type { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import { InputField } from "../../forms/input/InputField.tsx";
import { InputType } from "../../forms/input/InputType.ts";
import { CurrentPasswordField } from "../../forms/password/CurrentPasswordField.tsx";
import { PasswordField } from "../../forms/password/PasswordField.tsx";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { useSmallFormContext } from "./SmallFormContext.ts";

export interface SmallFormControlProps {
  css: CssBlock;
  /** Of the field's value in the form's data. */
  dataKey: string;
  displayText: FieldDisplayText;
  /**
   * Reaches the input through the email and text controls only; the password and checkbox controls
   * don't pass it on.
   */
  autoCompleteType?: AutoCompleteToken;
}

/**
 * `Value` is the caller's claim about the data under `dataKey`: the cast below checks nothing at
 * run time. A key without data gives an undefined value.
 */
const useFieldProps = <Value,>({ css, dataKey, displayText }: SmallFormControlProps) => {
  const { validator, ...form } = useSmallFormContext();
  return {
    id: fieldInputClassName(css, dataKey),
    className: fieldBlockClassName(css, dataKey),
    name: dataKey,
    displayText,
    disabled: form.disabled,
    value: form.formData[dataKey] as Value | undefined,
    error: form.validationResult.validationErrors[dataKey],
    validationConfig: form.validationConfig[dataKey],
    validate: (value: Value | undefined) => validator.validateField(dataKey, value),
    onChangeValue: (value: Value) => form.onChange(dataKey, value),
  };
};

export const EmailControl = (props: SmallFormControlProps) => (
  <InputField
    {...useFieldProps<string>(props)}
    type={InputType.Email}
    autoCompleteType={props.autoCompleteType}
  />
);

export const TextControl = (props: SmallFormControlProps) => (
  <InputField
    {...useFieldProps<string>(props)}
    type={InputType.Text}
    autoCompleteType={props.autoCompleteType}
  />
);

export const CurrentPasswordControl = (props: SmallFormControlProps) => (
  <CurrentPasswordField {...useFieldProps<string>(props)} />
);

export const NewPasswordControl = (props: SmallFormControlProps) => (
  <PasswordField {...useFieldProps<string>(props)} />
);

export const CheckboxControl = (props: SmallFormControlProps) => (
  <CheckboxField {...useFieldProps<boolean>(props)} showLabel={false} />
);
