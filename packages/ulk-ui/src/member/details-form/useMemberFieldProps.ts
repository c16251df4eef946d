import { toCamelCase } from "ulk-domain/records";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import { useMemberForm } from "./MemberFormContext.ts";
import type { CommonMemberFieldProps } from "./memberFormFieldProps.ts";

export interface MemberFieldProps extends CommonMemberFieldProps {
  /** In camel case it is the key of the field's value and error in the form. */
  name: string;
  displayText: FieldDisplayText;
}

export const memberFieldCss = cssBlock("wx-member-form-field");

/** Connects a field to its value, error and validation in the form. */
export const useMemberFieldProps = <Value>(props: MemberFieldProps) => {
  const { name, displayText, readonly, classBuilder } = props;
  const { formData, setFieldValue, validationResult, validation, validator } = useMemberForm();
  const key = toCamelCase(name);
  const values: Readonly<Record<string, unknown>> = formData;
  const configs: FieldValidationConfigs = validation;
  return {
    id: fieldInputClassName(classBuilder ?? memberFieldCss, name),
    name,
    className: fieldBlockClassName(memberFieldCss, name, classBuilder),
    displayText,
    value: values[key] as Value | undefined,
    error: validationResult.validationErrors[key],
    disabled: readonly,
    validationConfig: configs[key],
    enableValidatingIndicator: props.enableValidatingIndicator,
    validatingIconName: props.validatingIconName,
    onChangeValue: (value: Value) => {
      if (!readonly) setFieldValue(key, value);
    },
    validate: (value: Value | undefined) => validator.validateField(key, value),
  };
};
