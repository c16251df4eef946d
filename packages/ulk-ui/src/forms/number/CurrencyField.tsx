/*
 * Joins the amount input with a labelled field and its validation. The error from the props
 * becomes the help text, which is shown by the field, linked to the input by its id and also given
 * to the validation hook. Each new amount goes to the caller and to the validation; leaving the
 * input validates the current one.
 */
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import { Field } from "../field/Field.tsx";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import { getValidationErrorMessage } from "../field/getValidationErrorMessage.ts";
import { helpTextIdOf } from "../field/HelpText.tsx";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { CurrencyInput } from "./CurrencyInput.tsx";

interface CurrencyFieldProps extends FieldControlProps<number | ""> {
  /**
   * Narrows the inherited type to a required one; "" stands for an empty input and differs from an
   * amount of 0.
   */
  value: number | "";
  min: number;
}

const css = cssBlock("wx-currency-field");

/** A field for an amount of money. */
export const CurrencyField = (props: CurrencyFieldProps) => {
  const { id, value, min, displayText, disabled, error, validationConfig } = props;
  const helpText = getValidationErrorMessage(error, displayText, useI18n(), validationConfig);
  const validation = useFieldValidation({ ...props, helpText });
  return (
    <Field {...getCommonFieldProps(props, css, helpText)}>
      <CurrencyInput
        value={value}
        min={min}
        placeholder={displayText.placeholder}
        disabled={disabled}
        helpTextId={helpText ? helpTextIdOf(id) : undefined}
        onBlur={() => validation.onBlurValidation(value)}
        onChangeValue={(amount) => {
          // The validation gets `amount` and not `value`, which in this render is still the old
          // amount. The flag tells it whether a message is showing at the moment.
          props.onChangeValue?.(amount);
          validation.onValueChangedValidation(amount, Boolean(helpText));
        }}
      />
    </Field>
  );
};
CurrencyField.displayName = "CurrencyField";
