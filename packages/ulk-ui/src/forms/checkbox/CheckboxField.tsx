/*
 * Joins a checkbox input to the common field frame and to validation. The error is turned into a
 * help text first, and that one text is shown by the field, given to the validation hook, and
 * decides whether a change is validated.
 */
import { appendLabelPart } from "../../basics/display-text/appendLabelPart.ts";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import { getValidationErrorMessage } from "../field/getValidationErrorMessage.ts";
import { useOptionalSuffix } from "../field/Label.tsx";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { CheckboxInput } from "./CheckboxInput.tsx";

export interface CheckboxFieldProps extends FieldControlProps<boolean> {
  /** In milliseconds. */
  validatorDebounceInterval?: number;
}

const css = cssBlock("wx-checkbox-field");

export const CheckboxField = (props: CheckboxFieldProps) => {
  const { displayText, validationConfig, validatorDebounceInterval } = props;
  const helpText = getValidationErrorMessage(props.error, displayText, useI18n(), validationConfig);
  const validation = useFieldValidation({
    ...props,
    helpText,
    debounceInterval: validatorDebounceInterval,
  });
  // The label is taken out because it may still get the optional suffix.
  const { label, ...field } = getCommonFieldProps(props, css, helpText);
  const suffix = useOptionalSuffix();
  // Compares with false, so a field that leaves `required` undefined gets no suffix, and one that
  // leaves `showLabel` undefined counts as labelled. An optional "Send me news" becomes "Send me
  // news (optional)".
  const isMarkedOptional =
    field.required === false && field.showLabel !== false && !field.hideOptionalSuffixLabel;
  return (
    // The label is next to the box, and already belongs to the input.
    <Field
      {...field}
      showLabel={false}
      label={isMarkedOptional ? appendLabelPart(label, suffix) : label}
    >
      <CheckboxInput
        value={props.value}
        optionValue={props.name}
        disabled={props.disabled}
        onChangeValue={(isChecked) => {
          // The parent hears of the change first. The flag tells whether this render shows an
          // error: without one, a tick is reported but not validated yet.
          props.onChangeValue?.(isChecked);
          validation.onValueChangedValidation(isChecked, Boolean(helpText));
        }}
      />
    </Field>
  );
};
CheckboxField.displayName = "CheckboxField";
