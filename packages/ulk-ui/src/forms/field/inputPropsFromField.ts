/*
 * Splits off the props that concern the field as a whole, passes the rest to the input, and
 * connects blur and change to the validation.
 */
import type { DisplayTextLabel } from "ulk-domain/notifications";
import type { FieldControlProps } from "./FieldControlProps.ts";
import { helpTextIdOf } from "./HelpText.tsx";
import type { FieldValidation } from "./useFieldValidation.ts";

/** The props for the input of a field, connected to its validation. */
export const inputPropsFromField = <Props extends FieldControlProps<string>>(
  props: Props,
  validation: FieldValidation<string>,
  helpText?: DisplayTextLabel,
) => {
  // `id` stays in `control`, and `helpTextId` is built from the same id, so the two belong
  // together.
  const {
    className: _className,
    displayText,
    error: _error,
    hideOptionalSuffixLabel: _hideOptionalSuffixLabel,
    setHelpText: _setHelpText,
    showLabel: _showLabel,
    validate: _validate,
    validationConfig,
    ...control
  } = props;
  return {
    ...control,
    placeholder: displayText.placeholder,
    maxLength:
      validationConfig && "maxLength" in validationConfig ? validationConfig.maxLength : undefined,
    helpTextId: helpText ? helpTextIdOf(props.id) : undefined,
    isValidating: validation.isValidating,
    onBlur: () => validation.onBlurValidation(props.value),
    // The owner learns the new value before its validation starts. A visible help text forces the
    // check, so that it can disappear during typing.
    onChangeValue: (value: string) => {
      props.onChangeValue?.(value);
      validation.onValueChangedValidation(value, Boolean(helpText));
    },
  };
};
