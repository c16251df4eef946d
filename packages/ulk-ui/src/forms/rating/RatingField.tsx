/*
 * Puts a rating into the frame of a form field, with its error message and validation. Unlike the
 * radio group field it has no `value`: the rating input keeps the choice itself, and this field
 * only hears of changes. It passes them to the owner first, then to the validation.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { Fieldset } from "../field/Fieldset.tsx";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import { getValidationErrorMessage } from "../field/getValidationErrorMessage.ts";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { RatingInput } from "./RatingInput.tsx";
import type { RatingInputProps } from "./RatingInput.tsx";

/**
 * `value` is left out, as the rating can't be set from outside after its start. The label and the
 * handler of the input are set by the field.
 */
type RatingFieldProps = Omit<FieldControlProps<number>, "value"> &
  Omit<RatingInputProps, "ariaAttributes" | "label" | "onChange">;

const css = cssBlock("wx-rating-field");

export const RatingField = (props: RatingFieldProps) => {
  const { displayText, error, onChangeValue } = props;
  const helpText = getValidationErrorMessage(error, displayText, useI18n());
  const validation = useFieldValidation({ ...props, helpText });
  // The number goes straight to the validation, since no prop holds the current rating.
  const change = (value: number) => {
    onChangeValue?.(value);
    validation.onValueChangedValidation(value, Boolean(helpText));
  };
  return (
    <Fieldset {...getCommonFieldProps(props, css, helpText)}>
      <RatingInput
        label={displayText.label}
        mode={props.mode}
        minimum={props.minimum}
        maximum={props.maximum}
        minimumLabel={props.minimumLabel}
        maximumLabel={props.maximumLabel}
        labelPosition={props.labelPosition}
        initialValue={props.initialValue}
        disabled={props.disabled}
        onChange={change}
      />
    </Fieldset>
  );
};
RatingField.displayName = "RatingField";
