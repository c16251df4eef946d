/*
 * Puts a radio group into the frame of a form field. The error is first turned into a message,
 * which then goes to both the frame and the validation. A change takes the opposite way: from the
 * input to the owner, and then to the validation.
 */
import type { ChangeEvent } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { Fieldset } from "../field/Fieldset.tsx";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import { getValidationErrorMessage } from "../field/getValidationErrorMessage.ts";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { RadioGroup } from "./RadioGroup.tsx";
import type { RadioGroupProps } from "./RadioGroup.tsx";

/**
 * Callers choose the options and the look. The label and the handler of the group are set by the
 * field.
 */
export type RadioGroupFieldProps = FieldControlProps<string> &
  Pick<RadioGroupProps, "options" | "radioStyle">;

const css = cssBlock("wx-radio-group-field");

export const RadioGroupField = (props: RadioGroupFieldProps) => {
  const { displayText, error, onChangeValue } = props;
  const helpText = getValidationErrorMessage(error, displayText, useI18n());
  const validation = useFieldValidation({ ...props, helpText });
  // The validation gets the new value directly, as `props.value` still holds the old one during
  // this call. The flag tells whether a message is on display, not whether the new value is valid.
  const change = ({ currentTarget: { value } }: ChangeEvent<HTMLInputElement>) => {
    onChangeValue?.(value);
    validation.onValueChangedValidation(value, Boolean(helpText));
  };
  return (
    <Fieldset {...getCommonFieldProps(props, css, helpText)}>
      <RadioGroup
        label={displayText.label}
        options={props.options}
        value={props.value}
        onChange={change}
        radioStyle={props.radioStyle}
        disabled={props.disabled}
      />
    </Fieldset>
  );
};
RadioGroupField.displayName = "RadioGroupField";
