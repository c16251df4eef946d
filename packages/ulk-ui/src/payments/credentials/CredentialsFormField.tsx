import { toCamelCase } from "ulk-domain/records";
import type { CheckedBy } from "ulk-domain/validation";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import type { textFieldDisplayTextSchema } from "../../forms/field/fieldTexts.ts";
import { helpTextIdOf } from "../../forms/field/HelpText.tsx";
import { UnsupportedFieldNameError } from "../../forms/field/UnsupportedFieldNameError.ts";
import { AutoCompleteToken } from "../../forms/input/AutoCompleteToken.ts";
import { InputField } from "../../forms/input/InputField.tsx";
import { InputMode, InputType } from "../../forms/input/InputType.ts";
import { readCode } from "../../forms/input/useTypedText.ts";
import type { CssBlock } from "../../frame/cssBlock.ts";
import { FieldValidationType } from "../../frame/settings/fieldValidation.ts";
import { useCredentialsForm } from "./CredentialsFormContext.ts";

export type CredentialsFieldTexts = CheckedBy<typeof textFieldDisplayTextSchema>;

/** The default texts of the field with the given name. */
export const credentialsFieldDefaults =
  (componentName: string, texts: Record<string, CredentialsFieldTexts>) => (given: object) => {
    const name = String((given as { name?: unknown }).name);
    const displayText = Object.hasOwn(texts, name) ? texts[name] : undefined;
    if (!displayText) throw new UnsupportedFieldNameError(componentName, name);
    return { displayText };
  };

interface CredentialsFormFieldProps {
  css: CssBlock;
  name: string;
  displayText: CredentialsFieldTexts;
  /** By default the key of the field's data. */
  inputName?: string;
}

/** One field of a form for cards or vouchers. */
export const CredentialsFormField = (props: CredentialsFormFieldProps) => {
  const { css, name, displayText } = props;
  const { formData, config, validationResult, validator, ...form } = useCredentialsForm();
  const key = toCamelCase(name);
  const id = fieldInputClassName(css, name);
  const validationConfig = config.validation[key];
  // Beside a label it says nothing new, and a field for a PIN has no room for it.
  const placeholder = config.showFieldLabels ? undefined : displayText.placeholder;
  return (
    <InputField
      id={id}
      name={props.inputName ?? key}
      className={fieldBlockClassName(css, name)}
      displayText={{ ...displayText, placeholder }}
      showLabel={config.showFieldLabels}
      // A number input would drop what isn't a number, and with it the reason for the error.
      type={InputType.Text}
      inputMode={
        validationConfig?.type === FieldValidationType.Number ? InputMode.Numeric : InputMode.Text
      }
      autoCompleteType={AutoCompleteToken.Off}
      read={readCode}
      disabled={form.disabled}
      value={formData[key]}
      error={validationResult.validationErrors[key]}
      validationConfig={validationConfig}
      validate={(value) => validator.validateField(key, value)}
      setHelpText={(text) => form.setHelpText({ id: helpTextIdOf(id), text })}
      onChangeValue={(value) => form.onChange(key, value)}
    />
  );
};
CredentialsFormField.displayName = "CredentialsFormField";
