import { useCallback } from "react";
import { toCamelCase } from "ulk-domain/records";
import { fieldBlockClassName, fieldInputClassName } from "../../forms/field/fieldClassNames.ts";
import type { FieldDisplayText } from "../../forms/field/fieldTexts.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import type { FieldValidationConfigs } from "../../frame/settings/fieldValidation.ts";
import { useMemberForm } from "./MemberFormContext.ts";
import type { CommonMemberFieldProps } from "./memberFormFieldProps.ts";

interface MemberFieldProps extends CommonMemberFieldProps {
  /** In camel case it is the key of the field's value and error in the form. */
  name: string;
  displayText: FieldDisplayText;
}

const css = cssBlock("wx-member-form-field");

/**
 * Connects a field to its value, error and validation in the form. The props stay the same while other
 * fields change, so that a control in `memo` isn't drawn again with each key that is typed elsewhere.
 */
export const useMemberFieldProps = <Value>(props: MemberFieldProps) => {
  const { name, displayText, readonly, classBuilder } = props;
  const { formData, setFieldValue, validationResult, validation, validator } = useMemberForm();
  const key = toCamelCase(name);
  const values: Readonly<Record<string, unknown>> = formData;
  const configs: FieldValidationConfigs = validation;
  return {
    id: fieldInputClassName(classBuilder ?? css, name),
    name,
    className: fieldBlockClassName(css, name, classBuilder),
    displayText,
    value: values[key] as Value | undefined,
    error: validationResult.validationErrors[key],
    disabled: readonly,
    validationConfig: configs[key],
    enableValidatingIndicator: props.enableValidatingIndicator,
    validatingIconName: props.validatingIconName,
    onChangeValue: useCallback(
      (value: unknown) => {
        if (!readonly) setFieldValue(key, value);
      },
      [readonly, setFieldValue, key],
    ),
    validate: useCallback(
      (value: unknown) => validator.validateField(key, value),
      [validator, key],
    ),
  };
};
export type MemberControlProps<Value> = ReturnType<typeof useMemberFieldProps<Value>>;
