/*
 * Puts a checkbox group into a fieldset, and turns the event of a single box into a new list of
 * selected values. The list belongs to the caller: it goes out through `onChangeValue`, and the
 * boxes show it once it comes back as `selectedOptions`. The error message is worked out first,
 * because the validation, the fieldset and the change handler use it.
 */
import type { ChangeEvent } from "react";
import { cssBlock } from "../../frame/cssBlock.ts";
import { useI18n } from "../../frame/useUlkContext.ts";
import type { FieldControlProps } from "../field/FieldControlProps.ts";
import { Fieldset } from "../field/Fieldset.tsx";
import { getCommonFieldProps } from "../field/getCommonFieldProps.ts";
import { getValidationErrorMessage } from "../field/getValidationErrorMessage.ts";
import { useFieldValidation } from "../field/useFieldValidation.ts";
import { CheckboxGroup } from "./CheckboxGroup.tsx";
import type { CheckboxGroupProps } from "./CheckboxGroup.tsx";

type CheckboxGroupFieldProps = Omit<FieldControlProps<readonly string[]>, "value"> &
  Pick<CheckboxGroupProps, "options" | "selectedOptions">;

const css = cssBlock("wx-checkbox-group-field");

export const CheckboxGroupField = (props: CheckboxGroupFieldProps) => {
  const { displayText, selectedOptions = [], validationConfig } = props;
  const helpText = getValidationErrorMessage(props.error, displayText, useI18n(), validationConfig);
  const validation = useFieldValidation({ ...props, helpText });
  const change = ({ currentTarget: { value, checked } }: ChangeEvent<HTMLInputElement>) => {
    // Taking the value out first keeps it from being listed twice, and a checked one goes to the
    // end: with ["a", "b"], checking "c" gives ["a", "b", "c"], and unchecking "a" gives ["b"].
    const others = selectedOptions.filter((option) => option !== value);
    const selected = checked ? [...others, value] : others;
    props.onChangeValue?.(selected);
    // The new list is handed over because `selectedOptions` still holds the old one during this
    // render.
    validation.onValueChangedValidation(
      selected,
      Boolean(helpText) || validationConfig?.type === "Checkbox",
    );
  };
  return (
    <Fieldset {...getCommonFieldProps(props, css, helpText)}>
      <CheckboxGroup
        options={props.options}
        selectedOptions={selectedOptions}
        onChange={change}
        disabled={props.disabled}
      />
    </Fieldset>
  );
};
CheckboxGroupField.displayName = "CheckboxGroupField";
